namespace Lumora.Stage;

/// <summary>
/// Where a line had better end: at a pause, and in Japanese and Chinese, which have no blanks to go by, not in a word.
/// </summary>
static class Phrases
{
    const string Pauses = "、。，．！？：；…!?";
    const string EndsOfSentences = "。！？!?";
    const string Closers = "」』）.,) ";

    /// <summary>Behind a noun these end a phrase; other particles may belong to a verb.</summary>
    const string SureParticles = "のをはに";
    const string Particles = "のをはにがもとへでやよねか";

    /// <summary>What stands in quotes and is no longer than this is a name.</summary>
    const int LongestName = 12;

    /// <summary>The Chinese words that the texts often use.</summary>
    static readonly Lazy<HashSet<string>> s_words = new(() =>
    {
        var lines = (Resources.Text("texts/words", ".txt") ?? "").Split('\n').Where(line => !line.StartsWith('#'));
        return [.. lines.SelectMany(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries))];
    });

    static readonly Lazy<int> s_longestWord = new(() => s_words.Value.Max(word => word.Length));

    /// <summary>Whether one of these words goes on with this letter.</summary>
    public static bool IsInWord(string line, int next)
    {
        var words = s_words.Value.GetAlternateLookup<ReadOnlySpan<char>>();
        for (var start = Math.Max(0, next - s_longestWord.Value + 1); start < next; start++)
        {
            var longest = Math.Min(line.Length - start, s_longestWord.Value);
            for (var length = next - start + 1; length <= longest; length++)
            {
                if (words.Contains(line.AsSpan(start, length)))
                    return true;
            }
        }

        return false;
    }

    /// <summary>Whether a phrase ends before this letter.</summary>
    public static bool EndsBefore(string line, int next)
    {
        if (line[next] == '…')
            return IsTrailingOff(line, next);

        var last = line[next - 1];
        if (IsTrailingOff(line, next - 1))
            return false;

        if (Pauses.Contains(last))
            return true;

        return IsHiragana(line[next])
            ? next > 1 && (EndsWithParticle(line, next) || (IsHonorific(line, next) && IsHiragana(last)))
            : Closers.Contains(last) || (IsHiragana(last) && !IsInCompound(line, next));
    }

    /// <summary>Whether who reads this aloud takes a breath before the next piece. "Prof. de" is one breath.</summary>
    public static bool IsPauseAfter(string piece, string next)
    {
        var words = piece.TrimEnd('\u200B');
        if (Writing.Current.PartsWords)
            words = words.TrimEnd(' ');

        return words is [.., var last]
            && (last == ' ' || (last == '.' || Pauses.Contains(last)) && !char.IsLower(next[0]));
    }

    const char NameDot = '·';

    /// <summary>Whether a name goes on with this letter: one in short quotes, or a part of "雅西·阿马兰特".</summary>
    public static bool IsInName(string line, int next) =>
        IsInQuotes(line, next) || line[next - 1] != NameDot && IsNameOfTwoParts(line);

    static bool IsNameOfTwoParts(string line) =>
        line.Contains(NameDot) && line.All(letter => letter == NameDot || IsNoun(letter));

    /// <summary>Whether this letter and the one before stand in the same short quotes: "「Dream 2」".</summary>
    static bool IsInQuotes(string line, int next)
    {
        var start = line.LastIndexOfAny(['「', '《'], next - 1);
        var end = start < 0 ? -1 : line.IndexOfAny(['」', '》'], start);
        return end >= next && end - start - 1 <= LongestName;
    }

    /// <summary>Three dots behind a sentence belong to the next one.</summary>
    static bool IsTrailingOff(string line, int at) =>
        at > 0 && line[at] == '…' && EndsOfSentences.Contains(line[at - 1]);

    static bool EndsWithParticle(string line, int next) =>
        IsNoun(line[next - 2]) && SureParticles.Contains(line[next - 1]) && !Particles.Contains(line[next]);

    /// <summary>"お昼" is one word, also in "今日もお昼".</summary>
    static bool IsHonorific(string line, int at) =>
        line[at] is 'お' or 'ご'
        && at + 1 < line.Length
        && IsNoun(line[at + 1])
        && (at == 0 || !IsHiragana(line[at - 1]) || Particles.Contains(line[at - 1]));

    /// <summary>Whether the letter before joins this one to what it follows: "お昼", "食べ物".</summary>
    static bool IsInCompound(string line, int next) =>
        line[next - 1] is 'お' or 'ご'
        || (next > 1 && IsSign(line[next - 2]) && IsSign(line[next]) && !Particles.Contains(line[next - 1]));

    static bool IsHiragana(char letter) => letter is >= '\u3040' and < '\u30A0';

    /// <summary>Written in katakana or with Chinese signs.</summary>
    static bool IsNoun(char letter) => letter is >= '\u30A0' and < '\uAC00';

    static bool IsSign(char letter) => letter is >= '\u4E00' and < '\uAC00';
}
