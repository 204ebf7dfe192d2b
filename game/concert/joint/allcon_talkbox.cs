namespace Lumora;

/// <summary>The values of <see cref="allcon_talkbox.talk_step"/>.</summary>
public static class ChatPhase
{
    public const float BeforeStage = 0;
    public const float Starting = 2;
    public const float Greeting = 3;
    public const float Announcement = 3.1f;
    public const float Performing = 4;
    public const float StageOver = 5;
    public const float Encore = 6;
}

/// <summary>Brings a new line of the chat every few seconds.</summary>
public class allcon_talkbox_totalcont : Component
{
    const float Seconds = 8;

    protected override void FirstFrame()
    {
        AddLine();
        Every(Seconds, AddLine);
    }

    static void AddLine() => Main_controll.Open("Prefab/allcon_talkbox", "real_talkbox");
}

/// <summary>One line of the joint concert's chat, by a fan or by an idol on the stage.</summary>
public partial class allcon_talkbox : Component
{
    const float Seconds = 10;

    /// <summary>The mascot's head stands lower than others by so much, or its ears would be cut off.</summary>
    const float EarRoom = 52;

    const int FanOfRow = 2319;
    const int GroupGreetingRow = 2358;

    /// <summary>A unit's idols have so many lines after their greeting.</summary>
    const int UnitAnnouncements = 4;

    /// <summary>While a group performs, the lots from this one on let one of its own fans speak.</summary>
    const int FirstOwnFanLot = 7;
    const int SpeakerLots = 10;

    static readonly Lines s_waitingRows = new(2302, Count: 17);
    static readonly Lines s_excitedRows = new(2320, Count: 5);
    static readonly Lines s_ownFanRows = new(2324, Count: 21);
    static readonly Lines s_curiousRows = new(2352, Count: 6);
    static readonly Lines s_songRows = new(2359, Count: 3);
    static readonly Lines s_songlessRows = new(2362, Count: 3);
    static readonly Lines s_stageOverRows = new(2365, Count: 9);
    static readonly Lines s_encoreRows = new(2438, Count: 5);

    /// <summary>The <see cref="ChatPhase"/>.</summary>
    public static float talk_step;

    Node talk_box_head,
        hair,
        special_hair,
        talk_text;

    protected override void FirstFrame()
    {
        After(Seconds, Node.Remove);
        Action? speak = talk_step switch
        {
            ChatPhase.BeforeStage => fan_setting_before_start,
            ChatPhase.Starting => fan_start,
            ChatPhase.Greeting or ChatPhase.Announcement => idol_start,
            ChatPhase.Performing => fan_setting_instage,
            ChatPhase.StageOver => fan_stage_ending,
            ChatPhase.Encore => _ending_ancore,
            _ => null,
        };
        speak?.Invoke();
    }

    // ---------------------------------------------------------------- fans

    static Group AnyGroup() => new(Dice.Int(0, Group.All.Count));

    public void fan_setting_before_start() => LetFanSpeak(AnyGroup(), s_waitingRows);

    public void fan_start()
    {
        LetFanSpeak(AnyGroup(), s_excitedRows);
        talk_step = ChatPhase.Greeting;
    }

    public void fan_setting_instage()
    {
        if (Act.Current is { Unit: { } unit })
            LetFanSpeak(AnyGroup(), unit.Cheers);
        else if (Act.Current is { Group: { } group } act)
            TalkAbout(group, allcon_2.idol_rank_static[act.Stage]);
    }

    /// <summary>The fans of other groups know a group only from rank B upward.</summary>
    void TalkAbout(Group performing, long fans)
    {
        if (Dice.Int(0, SpeakerLots) >= FirstOwnFanLot)
        {
            LetFanSpeak(performing, s_ownFanRows);
            return;
        }

        var other = AnyGroup();
        if (other == performing)
            After(0, fan_setting_instage);
        else if (fans < 0)
            ShowFan(other.Gender);
        else
            LetFanSpeak(other, Grade.Letter(fans) >= Grade.B ? s_excitedRows : s_curiousRows);
    }

    public void fan_stage_ending()
    {
        if (Act.Current is { } act)
            LetFanSpeak(act.Group ?? AnyGroup(), s_stageOverRows);
    }

    public void _ending_ancore() => LetFanSpeak(AnyGroup(), s_encoreRows);

    void LetFanSpeak(Group group, Lines rows)
    {
        ShowFan(group.Gender);
        Say(group.Name + text_controll.data[FanOfRow], rows.Any());
    }

    void ShowFan(string gender)
    {
        var look = (gender == "x" ? FanLook.AnyGender() : gender) switch
        {
            "f" => FanLook.For("f"),
            "m" => FanLook.OrCostume("m"),
            _ => null,
        };
        if (look == null)
            return;

        hair.Sprite = look.IsCostume ? look.Clothes : look.Head;
        if (look.IsCostume)
            talk_box_head.Y -= EarRoom;
    }

    // ---------------------------------------------------------------- idols

    public void idol_start()
    {
        if (Act.Current is not { Idols: [_, ..] } act)
            return;

        var idol = act.Unit == null ? RandomIdol(act) : unitIdol(act);
        TalkingIdol_Number = idol.ToString();
        Wardrobe.DressHead(hair, special_hair, idol);

        var greets = talk_step == ChatPhase.Greeting;
        Say(idol.Name, greets ? Greeting(act.Unit) : Announcement(act));
        talk_step = greets ? ChatPhase.Announcement : ChatPhase.Performing;
    }

    static string Greeting(Unit? unit)
    {
        var words = text_controll.data[unit?.Greeting ?? GroupGreetingRow];
        return unit == Unit.Vocal ? Company.Name + words : words;
    }

    static string Announcement(Act act)
    {
        if (act.Unit is { } unit)
            return new Lines(unit.Greeting + 1, UnitAnnouncements).Any();

        var title = act.Group![GroupKeys.LastAlbumTitle];
        return title == "" ? s_songlessRows.Any() : $"{s_songRows.Any()} <{title}>!";
    }

    static Character RandomIdol(Act act) => act.Idols[Dice.Int(0, act.Idols.Count)];

    /// <summary>The same for a unit, whose speaker goes into the log.</summary>
    static Character unitIdol(Act act)
    {
        var idol = RandomIdol(act);
        Log.Write(nameof(allcon_talkbox), $"allcon_2.select_int[allcon_2.stage_step - 1]  == {act.Code}");
        if (act.Unit == Unit.Dance)
            Log.Write(nameof(allcon_talkbox), $"TalkingIdol_Number == {idol}");

        Log.Write(nameof(allcon_talkbox), $"BasicHairID== {idol.BaseHair}");
        return idol;
    }

    void Say(string speaker, string line) => talk_text.Text = $"{speaker} : {line}";
}
