namespace Lumora;

/// <summary>
/// Puts the current group into an ending. It knows which one by its object's name, "ending_8(Clone)".
/// </summary>
public partial class ending_controll : Component
{
    /// <summary>Stands for the group's name in the words of a template.</summary>
    const string GroupMark = "@group";

    /// <summary>So many fit into the front row. No more than these are shown from close by.</summary>
    const int FrontRow = 5;

    /// <summary>At this size no face is covered by a neighbour.</summary>
    const float MemberScale = .8f;

    /// <summary>The states in which the lines appear, one after the other.</summary>
    static readonly string[] s_entries = ["first", "second", "third"];

    /// <summary>Holds the rows of members, and comes closer when it is on.</summary>
    Node? cast;
    Node? idol_box,
        idol_box_2,
        idol_box_3,
        back_row;

    Node[] line = [],
        portraits = [],
        light_stcik_18 = [],
        light_stcik = [];

    protected override void FirstFrame()
    {
        var number = int.Parse(string.Concat(Node.Name.Where(char.IsAsciiDigit)));
        var scene = EndingScene.All[number];
        var members = Group.Current.MembersByFans;

        TellLines();
        foreach (var picture in portraits)
            LineUp.ShowPortraits(picture, members);

        if (scene.Lineup is { } lineup)
            PlaceMembers(lineup, members);

        ShowLightSticks();
        Begin(scene.Life);
    }

    void TellLines()
    {
        foreach (var label in Node.Family().Where(node => node.IsLabel && node.Text.Contains(GroupMark)))
            label.Text = label.Text.Replace(GroupMark, Group.Current.Name);

        foreach (var (words, entry) in line.Zip(s_entries))
        {
            words.Animation = "Animation/ending_line";
            words.PlayState(entry);
        }
    }

    void PlaceMembers(EndingLineup lineup, IReadOnlyList<Character> members)
    {
        Node?[] rows = [idol_box, idol_box_2, idol_box_3];
        foreach (var (row, at) in rows.Zip(lineup.Rows(members.Count)))
            row!.At = at;

        idol_box!.Scale = new(lineup.Scale);
        cast!.On = members.Count <= FrontRow;
        if (members.Count < FrontRow && int.IsEvenInteger(members.Count))
            cast.X += lineup.EvenShift * cast.Scale.X;

        // Each stands behind those who are loved more, so the one in the middle is seen whole.
        foreach (var (number, member) in members.Index())
        {
            var place = lineup.Places[number];
            var figure = Templates.Make("schedule/prefab/sche_idol_1");
            figure.Name = SceneIdol.NameOf(member);
            figure.At = new(place.X, place.Y);
            figure.Scale = new(place == EndingLineup.InTheWings ? 0 : MemberScale);
            figure.MoveTo(rows[place.Row]!, index: 0);
        }

        if (back_row != null)
            LineUp.ShowPortraits(back_row, [.. members.Skip(FrontRow)]);
    }

    /// <summary>Only a ready-made stick can be shown, and only one whose stored name is that of a picture.</summary>
    void ShowLightSticks()
    {
        var picture = "Light_Stick/lightstick_" + Group.Current[GroupKeys.LightStick];
        var hasStick = manage_light_stick.art_light_stick_on == 0 && Resources.Find(picture, ".svg") != null;
        foreach (var stick in light_stcik_18.Concat(light_stcik))
        {
            stick.Active = hasStick;
            if (hasStick)
                stick.Sprite = picture;
        }
    }
}
