namespace Lumora;

/// <summary>The trophy window: the newest fifty, the oldest of them at the top.</summary>
public partial class Trophy_controll : Component
{
    const int MostRows = 50;
    const float Trophy_Py = -167;
    const float RowStep = 294;

    /// <summary>The records as they were last loaded.</summary>
    public static string[] Trophy_Array = [];

    Node Parent;
    Node Trophy_scroll;
    Node NumofTrophy_t;
    Node NotYetTrophy;
    Node free_places;

    public static int NumofTrophy
    {
        get => TrophyRecord.Count;
        set => TrophyRecord.Count = value;
    }

    public static void TrophyArray() =>
        Trophy_Array = [.. Enumerable.Range(0, Math.Max(0, NumofTrophy)).Select(place => new TrophyRecord(place).Text)];

    protected override void FirstFrame()
    {
        text_controll.CustomProcess();
        Panels.Enter(Node, ExitBtn, holds: true);
        InstantTrophys();
    }

    public void InstantTrophys()
    {
        TrophyArray();
        var count = Trophy_Array.Length;
        NumofTrophy_t.Text = count > MostRows ? $"{MostRows}+" : $"{count:n0}";
        NotYetTrophy.Active = count == 0;
        free_places.Active = count > 0;

        Parent.Clear();
        for (var place = Math.Max(0, count - MostRows); place < count; place++)
        {
            var row = Templates.Make("Prefab/Trophy");
            row.Name = "Trophy/" + place;
            row.At = new(0, Trophy_Py - RowStep * Parent.Children.Count);
            Parent.Add(row);
        }

        Trophy_scroll.Size = Trophy_scroll.Size with { Y = RowStep * Parent.Children.Count - Trophy_Py };
    }

    public void ExitBtn()
    {
        audio_controll.btn_1();
        if (Main_controll.OFFICE_OBj?.Get<office_controll>() is { } office)
        {
            office.deleteMiniTrophy();
            office.SetTrophy();
        }

        Node.Remove();
    }
}
