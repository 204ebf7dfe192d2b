using System.Numerics;

namespace Lumora;

/// <summary>
/// An idol seen from the front. Where it stands decides how it moves, what it wears and what it holds.
/// </summary>
public partial class idol_controll : SceneIdol
{
    const float FirstConcertCheck = 10;

    /// <summary>So many seconds before a concert ends, everybody jumps.</summary>
    const int JumpAt = 5;

    /// <summary>One in so many cries over a prize.</summary>
    const int TearLots = 3;

    /// <summary>After a concert each idol draws one of so many lots; with the first ones she says thanks.</summary>
    const int ThanksLots = 10;
    static readonly string[] s_thanks = ["318", "319", "325"];
    const float BubbleStep = 15;

    const int Drinks = 3;

    /// <summary>"m", "f" or "x".</summary>
    public string GroupGender = "";

    Node TTTrophy,
        item,
        item2,
        tears,
        talk_box,
        talk_text;

    /// <summary>The dance that goes with an album's concept; null for a concept that is none.</summary>
    public static string? Dance(string concept) =>
        concept switch
        {
            "" or "COOL" => Motions + "7",
            "CUTE" => Motions + "12",
            "PRETTY" => Motions + "13",
            "SEXY" => Motions + "11",
            _ => null,
        };

    protected override void Created()
    {
        tears.Active = talk_box_talk_controll.prize_get_int == 1 && Dice.Int(0, TearLots) == 0;
        if (concert_notifi.concert_chcek_int is concert_notifi.Selling or concert_notifi.Showing)
        {
            Hurry();
            dance_1();
            Every(1, motion_check, FirstConcertCheck);
            return;
        }

        if (!IsOpen("pre_award(Clone)"))
            Hurry();

        schedule_controll.what_week_int = Week.Stored;
        TakeProps();
        ChooseMotion();
    }

    protected override void FirstFrame()
    {
        if (IsOpen("MAIN"))
            dance_1();

        GroupGender = Group.Current.Gender;
        setImg();
    }

    public void setImg()
    {
        Dress(Named, Facing.Front);
        DressForWeek();
    }

    public override void dance_1()
    {
        if (EndingScenes.IsOpen(EndingScenes.LastDance))
            tears.Active = true;

        if (Dance(Producing_controll.concetp_string) is { } dance)
            idol_motion.Animation = dance;
    }

    public void crying() => idol_motion.Animation = Crying;

    /// <summary>Follows the end of a concert: a jump, then tears and a word of thanks.</summary>
    public void motion_check()
    {
        if (concert_controll.con_time == JumpAt)
        {
            foreach (var figure in Scene.Find("Idol_folder")?.Children ?? [])
                figure.PlayState("jump");

            return;
        }

        if (concert_notifi.concert_chcek_int_ending != 1)
            return;

        Cancel(motion_check);
        motion_1();
        tears.Active = true;
        if (s_thanks.ElementAtOrDefault(Dice.Int(0, ThanksLots)) is not { } thanks)
            return;

        talk_box.Active = true;
        talk_text.Row = thanks;
        RaiseBubbleAboveOthers();
    }

    /// <summary>
    /// Idols stand closer together than their bubbles are wide. A bubble hangs between all faces and the bar with the
    /// audience, as low as it can without hiding another one, or else where it hides least.
    /// </summary>
    void RaiseBubbleAboveOthers()
    {
        var idols = Node.Parent!.Parent!.Below<idol_controll>().ToList();
        var others = idols.Where(idol => idol != this && idol.talk_box.Active).Select(idol => idol.talk_box);
        var inTheWay = others.Concat(Scene.FindAll("buff_icon")).Select(WordsInSight.BoxOf).ToList();

        var bubble = WordsInSight.BoxOf(talk_box);
        var aboveFaces = idols.Max(idol => idol.Node.Screen.Y) - Node.Screen.Y;
        var belowBar = bubble.Top - WordsInSight.BoxOf(Scene.Find("audience_bar")!).Bottom;
        var places = (int)((belowBar - aboveFaces) / BubbleStep) + 1;
        var rises = Enumerable.Range(0, places).Select(place => aboveFaces + place * BubbleStep);
        talk_box.Screen += new Vector2(0, rises.MinBy(Hidden));

        float Hidden(float rise) => inTheWay.Sum(other => other.Within(bubble.Moved(0, -rise)).Area);
    }

    /// <summary>Takes the prize from the stage, and holds it up.</summary>
    public void trophy_ture()
    {
        Scene.Find<pre_award>("pre_award(Clone)")?.trophy_setting_blank();
        TTTrophy.Active = true;
        TTTrophy.Sprite = Prize.AtStake.Sprite;
        idol_motion.Animation = "award/lift";
    }

    void TakeProps()
    {
        item.Active = PerformanceScene.Running is { HasDrinks: true };
        if (item.Active)
            item.Sprite = "schedule/bever_" + (Dice.Int(0, Drinks) + 1);

        item2.Active = PerformanceScene.Running is { HasNumbers: true };
    }

    void ChooseMotion()
    {
        if (IsOpen("morvel_contract(Clone)"))
            motion_1();
        else if (EndingScenes.IsOpen(EndingScenes.Still))
            idol_motion.Animation = null;
        else if (EndingScenes.IsOpen(EndingScenes.LastDance))
            dance_1();
        else if (EndingScenes.IsOpen(EndingScenes.Lively))
            motion_1();
        else if (EndingScenes.IsOpen(EndingScenes.Sad))
            crying();
        else if (!IsOpen("MAIN") && !EndingScenes.IsOpen(EndingScenes.Calm))
            MoveForWeek();
    }

    void MoveForWeek()
    {
        if (Week.Running?.Job != null)
            Move(PerformanceScene.Running?.Movement ?? StageMovement.Talk);
    }
}
