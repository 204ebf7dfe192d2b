/*
 * Reads a play into checked lines, then carries them out one after the other and gathers what went
 * wrong. Read cuts each row with Words, holds it against s_forms, lets Repeated write out ranges
 * and Used put another play's lines in its place, so a badly written line is reported before the
 * first step runs. Run then has Alone set up a fresh game around Follow, which hands each Line to
 * Do; Do acts, or for "expect" asks Found. Scene, Store, Device, Dice and Log are shared state,
 * which Alone prepares before the first step.
 */
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Lumora.Stage;

/// <summary>The language of plays: one line, one step. docs/plays.md tells all of them.</summary>
public sealed partial class Play
{
    /// <summary>A line of a play, after repetitions have been written out.</summary>
    sealed record Line(string Place, string Text, Word[] Words)
    {
        public string Command => Words[0].Text;
    }

    // ---------------------------------------------------------------- running

    /// <summary>
    /// Plays a file from its beginning: a new device, an empty folder, always the same draws. Gives what went wrong,
    /// nothing when all went well; after it, something may go on with the game as it stands then.
    /// </summary>
    public static List<string> Run(string file, Action<string>? log = null, Action<List<string>>? after = null)
    {
        try
        {
            var lines = Read(file);
            List<string> wrong = [];
            Alone(
                log,
                () =>
                {
                    wrong = Follow(lines);
                    // The call runs inside Alone, before its clean-up, and gets the very list that
                    // Run returns, so what it adds is reported too.
                    after?.Invoke(wrong);
                }
            );
            return wrong;
        }
        catch (PlayFailed e)
        {
            return [e.Message];
        }
    }

    /// <summary>Does something on a computer that has never seen the game.</summary>
    internal static void Alone(Action<string>? log, Action what)
    {
        var folder = Path.Combine(Path.GetTempPath(), "lumora-play_" + Guid.NewGuid().ToString("N")[..12]);
        Scene.Rewind();
        Log.Written = log ?? (_ => { });
        Device.Now = new TestDevice(folder);
        Store.InMemory = true;
        Dice.Forget();
        Dice.Seed(1);
        Anew();
        Store.Open(folder);
        try
        {
            what();
        }
        finally
        {
            // This runs even when a step throws. The store is closed before its folder is deleted,
            // and as nothing here creates the folder directly, its existence is checked.
            App.End();
            Scene.Clear();
            Store.Close();
            Log.Written = null;
            if (Directory.Exists(folder))
                Directory.Delete(folder, true);
        }
    }

    /// <summary>Plays some lines on the game and device that are there: for C# tests.</summary>
    public static List<string> Follow(string lines) => Follow(Read("play", lines, 0));

    static List<string> Follow(IEnumerable<Line> lines)
    {
        var wrong = new List<string>();
        var play = new Play();
        foreach (var line in lines)
        {
            // The count of logged errors before the line; another count after it means that an
            // error was logged during this line, even if nothing was thrown.
            var errors = Log.Errors;
            string? found;
            var stop = false;
            try
            {
                found = play.Do(line);
            }
            catch (Exception e)
            {
                found = e is PlayFailed ? e.Message : e.ToString();
                // Later steps build on this one, so an exception ends the play, except in an
                // "expect", which only looks. A mere mismatch or a logged error does not stop it.
                stop = line.Command != "expect";
            }
            if (found != null)
                wrong.Add($"{line.Place}: {line.Text}\n    {found}");
            if (Log.Errors != errors)
                wrong.Add($"{line.Place}: {line.Text}\n    the log tells an error: {Log.LastError}");
            if (!stop)
                continue;
            wrong.Add("    the rest was not played");
            break;
        }
        return wrong;
    }

    // ---------------------------------------------------------------- reading

    static List<Line> Read(string file) =>
        File.Exists(file) ? Read(file, File.ReadAllText(file), 0) : throw new PlayFailed("there is no play " + file);

    static List<Line> Read(string file, string text, int depth)
    {
        var lines = new List<Line>();
        var number = 0;
        foreach (var raw in text.Split('\n'))
        {
            // Empty rows and comments count as well, so the number is the one an editor shows.
            var place = $"{file}:{++number}";
            var words = Words(raw, place);
            if (words.Count == 0)
                continue;
            // An "expect" is looked up with its second word: "expect store KEY VALUE" has 4 words,
            // 3 after the first, which is how Least and Most count. A lone "expect" has no entry
            // and is refused.
            var name = words[0].Text == "expect" && words.Count > 1 ? "expect " + words[1].Text : words[0].Text;
            if (!s_forms.TryGetValue(name, out var form) || words.Count - 1 < form.Least || words.Count - 1 > form.Most)
            {
                // After a failed lookup form is the default tuple, whose Form is null; otherwise
                // only the number of words was wrong.
                var help = form.Form == null ? "there is no such line" : "it is written: " + form.Form;
                throw new PlayFailed($"{place}: {raw.Trim()}\n    {help}");
            }

            // Ranges are written out before "use" is followed, so "use part{1..3}.play" brings in
            // three plays, one after the other, at this point.
            foreach (var line in Repeated(words, place))
                lines.AddRange(line.Command == "use" ? Used(line, file, depth) : [line]);
        }
        return lines;
    }

    static List<Line> Used(Line line, string file, int depth)
    {
        var other =
            Nearest(Path.Combine(Path.GetDirectoryName(file) ?? "", line.Words[1].Text))
            ?? throw new PlayFailed($"{line.Place}: there is no play {line.Words[1].Text}");
        // Depth is 0 for the first play and grows by one with each "use", so a play that uses
        // itself ends with a message, not with an overflowing stack.
        if (depth > 20)
            throw new PlayFailed($"{line.Place}: these plays use each other for ever");
        return Read(other, File.ReadAllText(other), depth + 1);
    }

    /// <summary>A play that is not in its folder lies in one above, for several folders to use.</summary>
    static string? Nearest(string play)
    {
        // Only the bare file name is looked for on the way up: for "common/login.play" used in
        // /plays/shop the tries are /plays/shop/common, /plays/shop, /plays and the root. Above
        // the root GetDirectoryName gives null, which ends the loop.
        var name = Path.GetFileName(play);
        for (
            var folder = Path.GetDirectoryName(Path.GetFullPath(play));
            folder != null;
            folder = Path.GetDirectoryName(folder)
        )
            if (Path.Combine(folder, name) is var file && File.Exists(file))
                return file;
        return null;
    }

    /// <summary>Words and texts in quotes; what follows a # is a comment.</summary>
    static List<Word> Words(string line, string place)
    {
        var words = new List<Word>();
        // The loop head has no step, as each branch moves i past what it has read.
        for (var i = 0; i < line.Length; )
        {
            // A byte order mark can open the text and is no white space to .NET; the \r that
            // splitting at \n may leave behind is.
            if (char.IsWhiteSpace(line[i]) || line[i] == '\uFEFF')
            {
                i++;
                continue;
            }
            if (line[i] == '#')
                break;
            if (line[i] != '"')
            {
                // An unquoted word runs to the next white space, so a # or a quote inside belongs
                // to it: Class.map["a"] is one word.
                var from = i;
                while (i < line.Length && !char.IsWhiteSpace(line[i]))
                    i++;
                words.Add(new(line[from..i]));
                continue;
            }
            var text = new StringBuilder();
            for (i++; ; i++)
            {
                if (i >= line.Length)
                    throw new PlayFailed($"{place}: {line.Trim()}\n    a quote is missing");
                if (line[i] == '"')
                    break;
                // Only \n and \" are escapes; any other backslash stays as written. ++i steps over
                // the escaped letter, so an escaped quote does not end the text.
                if (line[i] == '\\' && i + 1 < line.Length && line[i + 1] is 'n' or '"')
                    text.Append(line[++i] == 'n' ? '\n' : '"');
                else
                    text.Append(line[i]);
            }
            // The mark tells the text "12" from the number 12 later on, and an empty "" still
            // counts as a word.
            words.Add(new(text.ToString(), true));
            i++;
        }
        return words;
    }

    [GeneratedRegex(@"\{(-?\d+)\.\.(-?\d+)\}")]
    private static partial Regex Range();

    /// <summary>{4..6} repeats the line for each number; several of them go in step.</summary>
    static IEnumerable<Line> Repeated(List<Word> words, string place)
    {
        var ranges = words
            .SelectMany(w => Range().Matches(w.Text))
            .Select(m => (From: int.Parse(m.Groups[1].Value), To: int.Parse(m.Groups[2].Value)))
            .ToList();
        // Both ends count: {4..6} gives 6 - 4 + 1 = 3 lines, and a line without a range is played
        // once.
        var times = ranges.Count == 0 ? 1 : Math.Abs(ranges[0].To - ranges[0].From) + 1;
        // {1..3} and {6..4} go together, 3 numbers each; {1..3} and {1..2} do not.
        if (ranges.Exists(r => Math.Abs(r.To - r.From) + 1 != times))
            throw new PlayFailed($"{place}: {string.Join(' ', words)}\n    the repetitions are not equally long");
        for (var n = 0; n < times; n++)
        {
            string One(Match m)
            {
                int from = int.Parse(m.Groups[1].Value),
                    to = int.Parse(m.Groups[2].Value);
                // With {1..3} and {6..4} the second line, where n is 1, gets 2 and 5.
                return (from <= to ? from + n : from - n).ToString();
            }
            // Each word keeps its quoted mark, and their number stays the one that Read has
            // checked.
            Word[] now = [.. words.Select(w => w with { Text = Range().Replace(w.Text, One) })];
            yield return new(place, string.Join(' ', now), now);
        }
    }

    // ---------------------------------------------------------------- the lines

    static readonly Dictionary<string, (string Form, int Least, int Most)> s_forms = new()
    {
        ["device"] = ("device lang en-US, device clock 2026-03-05T10:00 or device online yes", 2, 2),
        ["set"] = ("set KEY VALUE", 2, 2),
        ["file"] = ("file NAME \"TEXT\"", 2, 2),
        ["draws"] = ("draws [CLASS] NUMBERS", 1, 9999),
        ["use"] = ("use FILE.play", 1, 1),
        ["start"] = ("start [SECONDS]", 0, 1),
        ["enter"] = ("enter", 0, 0),
        ["quit"] = ("quit", 0, 0),
        ["kill"] = ("kill", 0, 0),
        ["open"] = ("open \"TEMPLATE\"", 1, 1),
        ["tap"] = ("tap \"OBJECT\"", 1, 1),
        ["type"] = ("type \"OBJECT\" \"TEXT\"", 2, 2),
        ["back"] = ("back", 0, 0),
        ["confirm"] = ("confirm", 0, 0),
        ["wait"] = ("wait SECONDS", 1, 1),
        ["await"] = ("await \"OBJECT\"", 1, 1),
        ["call"] = ("call CLASS.METHOD", 1, 1),
        ["put"] = ("put CLASS.FIELD VALUE", 2, 2),
        ["expect store"] = ("expect store KEY VALUE", 3, 3),
        ["expect field"] = ("expect field CLASS.FIELD VALUE", 3, 3),
        ["expect text"] = ("expect text \"OBJECT\" \"TEXT\"", 3, 3),
        ["expect picture"] = ("expect picture \"OBJECT\" \"PATH\"", 3, 3),
        ["expect shown"] = ("expect shown \"OBJECT\"", 2, 2),
        ["expect hidden"] = ("expect hidden \"OBJECT\"", 2, 2),
        ["expect count"] = ("expect count \"OBJECT\" NUMBER", 3, 3),
        ["expect at"] = ("expect at \"OBJECT\" X Y", 4, 4),
        ["expect sound"] = ("expect sound \"PATH\"", 2, 2),
        ["expect file"] = ("expect file NAME [\"TEXT\"]", 2, 3),
        ["shot"] = ("shot FILE.png", 1, 1),
        ["measure"] = (MeasureForm, 1, 2),
    };

    /// <summary>
    /// Negative times are refused, which leaves -1 free to mean a "start" without seconds.
    /// </summary>
    static float Seconds(Word w) =>
        w.IsNumber && w.Number >= 0 ? (float)w.Number : throw new PlayFailed($"{w} is no time in seconds");

    /// <summary>Plays a line. Gives what was found in place of what was expected.</summary>
    string? Do(Line line)
    {
        // Read has checked the number of words, so the places used below exist. "use" has no case,
        // as Used has already replaced it by the lines of the other play.
        var w = line.Words;
        // A function, not a variable, because lines such as "enter" have no second word.
        string First() => w[1].Text;
        switch (line.Command)
        {
            case "device":
                Set(First(), w[2]);
                break;
            case "set":
                Set(w[1].Text, w[2], w[2].Text);
                break;
            case "file":
                Device.Now.Files.Write(First(), w[2].Text);
                break;
            case "draws":
                Draws(w[1..]);
                break;
            case "start":
                Start(w.Length > 1 ? Seconds(w[1]) : -1);
                break;
            case "enter":
                Enter();
                break;
            case "kill":
                Kill();
                break;
            case "quit":
                Quit();
                break;
            case "open":
                Open(First());
                break;
            case "tap":
                Tap(First());
                break;
            case "type":
                Type(First(), w[2].Text);
                break;
            case "back":
                Back();
                break;
            case "confirm":
                Confirm();
                break;
            case "wait":
                Wait(Seconds(w[1]));
                break;
            case "await":
                Await(First());
                break;
            case "call":
                Call(First());
                break;
            case "put":
                Put(First(), w[2]);
                break;
            case "shot":
                Shot(First());
                break;
            case "measure":
                Measure(First(), w.Length > 2 ? w[2].Text : null);
                break;
            case "expect":
                // Only an expectation gives something back. w[2..] leaves off "expect" and its
                // kind, so Found sees the name at 0 and the wanted value at 1.
                return Found(First(), w[2..]) is { } found ? "found " + found : null;
        }
        return null;
    }

    static void Set(string what, Word value)
    {
        if (Device.Now is not TestDevice d)
            throw new PlayFailed("the device can only be set in a play");
        switch (what)
        {
            case "lang":
                d.Speaks = value.Text;
                break;
            case "online" when value.Text is "yes" or "no":
                d.IsOnline = value.Text == "yes";
                break;
            case "clock" when DateTime.TryParse(value.Text, CultureInfo.InvariantCulture, out var time):
                // The seconds already played are taken off: at Scene.Time 90, a clock of 10:00 is
                // kept as 09:58:30.
                d.Time = time - TimeSpan.FromSeconds(Scene.Time);
                break;
            // A known word with an unfit value, as "online maybe", fails its when and lands here
            // too.
            default:
                throw new PlayFailed("it is written: " + s_forms["device"].Form);
        }
    }

    static void Set(string key, Word value, string text)
    {
        // Quotes are tested first, so "12" and "none" in quotes are stored as texts. A whole
        // number beyond int, such as 3000000000, fits no branch and is refused.
        if (value.Quoted)
            Store.Set(key, text);
        else if (value.Is("none"))
            Store.Delete(key);
        else if (value.IsWhole && int.TryParse(text, out var whole))
            Store.Set(key, whole);
        else if (value.IsNumber && !value.IsWhole)
            Store.Set(key, float.Parse(text.TrimEnd('f'), CultureInfo.InvariantCulture));
        else
            throw new PlayFailed(
                $"{text} is no value: 12 is a whole number, 12.5 or 12f a float, \"12\" a text, none removes the key"
            );
    }

    static void Draws(Word[] words)
    {
        var name = words[0].IsNumber ? null : words[0].Text;
        var numbers = name == null ? words : words[1..];
        // If all are numbers, FirstOrDefault gives a default, which has no Text and so does not
        // match.
        if (numbers.FirstOrDefault(n => !n.IsNumber) is { Text: { } wrong })
            throw new PlayFailed(wrong + " is no number");
        if (name != null)
            Class(name);
        Dice.Script(name, numbers.Select(n => n.Number));
    }

    // ---------------------------------------------------------------- what is expected

    /// <summary>Null when it is as expected, else what was found.</summary>
    static string? Found(string what, Word[] w)
    {
        var name = w[0].Text;
        // These kinds need no visible object and answer at once; the others go on to the checks
        // below.
        switch (what)
        {
            case "store":
            {
                var value = Store.All.GetValueOrDefault(name);
                return Stored(value, w[1]) ? null : Show(value);
            }
            case "field":
            {
                var value = Field(name).Get();
                return Matches(value, w[1]) ? null : Show(value);
            }
            case "count":
            {
                var count = Count(name);
                return w[1].IsWhole && count == w[1].Number ? null : Show(count);
            }
            case "hidden":
                return IsHidden(name) ? null : "it is shown";
            case "sound":
                return IsAmong(s_heard, w[0]) ? null : Listed(s_heard, "nothing");
            case "file":
                return Written(name, w.Length > 1 ? w[1] : null);
        }
        // The kinds left need an object that can be seen; "shown" asks for no more than that and
        // ends in the default.
        if (Object(name) is not { } node)
            return "no such object";
        if (!IsSeen(node))
            return node.Shown ? "it is fully transparent" : "it is hidden";
        switch (what)
        {
            case "text":
                return Visible(node.Text) == (w[1].Is("none") ? "" : Visible(w[1].Text)) ? null : Show(node.Text);
            case "picture":
                var pictures = Pictured(node).ToList();
                return IsAmong(pictures, w[1]) ? null : Listed([.. pictures.Select(Show)], "no picture");
            case "at":
                // A wanted place that is no number counts as a mismatch, and the real place is
                // reported.
                var isThere = w[1].IsNumber && w[2].IsNumber && Near(node.X, w[1]) && Near(node.Y, w[2]);
                return isThere ? null : string.Create(CultureInfo.InvariantCulture, $"{node.X} {node.Y}");
            default:
                return null; // it is shown
        }
    }

    static string Listed(List<string> things, string none) => things.Count == 0 ? none : string.Join(", ", things);

    /// <summary>A path of these, without regard to case; "none" wants none at all.</summary>
    static bool IsAmong(List<string> paths, Word wanted) =>
        wanted.Is("none") ? paths.Count == 0 : paths.Contains(wanted.Text, StringComparer.OrdinalIgnoreCase);

    /// <summary>Null when there is a file with this part in it.</summary>
    static string? Written(string name, Word? part)
    {
        var files = Device.Now.Files;
        var wantsNone = part?.Is("none") == true;
        if (!files.Exists(name))
            return wantsNone ? null : "no such file";
        if (wantsNone)
            return "it is there";
        var text = files.Read(name);
        // Without a part it is enough that the file exists; a part may stand anywhere in the text,
        // once both have gone through Plain.
        if (part is not { } wanted || Plain(text).Contains(Plain(wanted.Text)))
            return null;
        return text.Length > 300 ? $"{text.Length} letters without it" : Show(text);
    }

    static int Count(string name)
    {
        // Up to three tries, each only if nothing was counted before: what FindAll gives for the
        // whole path, then parts in the Family of the parent, as "Row" under "List" for
        // "List/Row", and last what Held gives, where an object held twice counts once.
        var cut = name.LastIndexOf('/');
        var count = Scene.FindAll(name).Count(IsSeen);
        if (count == 0 && cut > 0 && Scene.Find(name[..cut]) is { } parent)
            count = parent.Family().Count(n => n.Name == name[(cut + 1)..] && n != parent && IsSeen(n));
        return count > 0 ? count : Held(name).Distinct().Count(IsSeen);
    }

    /// <summary>The animation and the picture of an object, or of its own nameless parts.</summary>
    static IEnumerable<string> Pictured(Node n)
    {
        if (n.Animated && !string.IsNullOrEmpty(n.Animation))
            yield return n.Animation;
        if (!string.IsNullOrEmpty(n.Shows))
            yield return n.Shows;
        // Nameless active parts are followed to any depth; a part with a name ends the descent, so
        // its pictures are not counted for this object.
        foreach (var path in n.Children.Where(part => part.Name == "" && part.Active).SelectMany(Pictured))
            yield return path;
    }
}
