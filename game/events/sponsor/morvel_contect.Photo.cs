using System.Numerics;

namespace Lumora;

/// <summary>The group before the press, in up to two rows with the most loved in the middle of the first.</summary>
public partial class morvel_contect
{
    const float FlashSeconds = .1f;
    const int RowLength = 5;

    /// <summary>A row with an even number of people stands so far to the right.</summary>
    const float EvenShift = 109;
    const float RowY = -80;
    const float FrontOfTwoY = -127;

    static readonly Vector2[] s_front = [new(-17, 4), new(-197, 4), new(171, 4), new(-358, 4), new(361, 4)];
    static readonly Vector2[] s_back =
    [
        new(-17, 124.86f),
        new(-197, 124.86f),
        new(171, 124.86f),
        new(-385, 124.86f),
        new(361, 124.86f),
    ];

    /// <summary>The members, the most loved one first.</summary>
    List<Character> IDolNumberslist = [];

    Node idol_box,
        idol_box_2,
        contract_panel,
        last_Text;

    public void contrat_img()
    {
        CancelAll();
        Show(Screen.Signing);
        Every(FlashSeconds, get_flash, first: 0);
        FindBestIdols();
        idol_spwan();
        last_Text.Text = AboutGroup("events.sponsor_signed");
    }

    public void FindBestIdols() => IDolNumberslist = [.. Group.Current.MembersByFans];

    public void idol_spwan()
    {
        var front = IDolNumberslist.Take(RowLength).ToList();
        var back = IDolNumberslist.Skip(RowLength).ToList();
        if (front.Count > 0 && Week.IsForOne && Week.Running is { } week)
            front[0] = week.Soloist;

        idol_box.At = back.Count > 0 ? new(0, FrontOfTwoY) : PlaceOfRow(front.Count);
        if (back.Count > 0)
            idol_box_2.At = PlaceOfRow(back.Count);

        LineUp(idol_box_2, back, s_back);
        LineUp(idol_box, front, s_front);
    }

    static Vector2 PlaceOfRow(int people) => new(people % 2 == 0 ? EvenShift : 0, RowY);

    static void LineUp(Node row, IEnumerable<Character> idols, Vector2[] places)
    {
        row.Clear();
        foreach (var (idol, place) in idols.Zip(places))
        {
            var figure = Templates.Place("schedule/prefab/sche_idol_1", row);
            figure.Name = "sche_idol_1/" + idol;
            figure.At = place;
            figure.ToBack();
        }
    }

    public void get_flash() =>
        Templates.Place("Prefab/flash_effect", contract_panel).At = new(Dice.Float(-716, 716), Dice.Float(-165, 302));
}
