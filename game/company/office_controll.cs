namespace Lumora;

/// <summary>The office building: its stage, and how far each of its rooms has come.</summary>
public partial class office_controll : Component
{
    /// <summary>The layers of every room, with the middle of each: "Office/Prefab/p_room0/Off_0_1".</summary>
    static readonly Lazy<ILookup<string, string[]>> s_layers = new(() =>
        Resources
            .Text("rooms", ".tsv")!
            .Split('\n')
            .Skip(1)
            .Select(l => l.Split('\t'))
            .Where(l => l.Length > 3)
            .ToLookup(l => l[0])
    );

    Node backgroundImg,
        office_bg,
        office_view,
        Scroll;

    protected override void Created()
    {
        GetData();
        SetBackground();
    }

    protected override void FirstFrame() => office_scroll_check();

    /// <summary>Brings the place where the idols are into the middle.</summary>
    public void office_scroll_check()
    {
        var middle = setIdolsinOffice.Middle;
        Layout.Update();
        var room = (office_view.Size * office_view.Scale - Scroll.Size) / 2;
        Scroll.Get<Scroll>()!.Position = new(
            room.X + middle.X * office_view.Scale.X,
            room.Y - middle.Y * office_view.Scale.Y
        );
    }

    public void GetData()
    {
        Office_N = Math.Clamp(Store.Int("Office_N"), 0, 5);
        (Off_N, Prac_N, Reco_N, Vera_N) = (Look("Off_N"), Look("Prac_N"), Look("Reco_N"), Look("Vera_N"));
        (Act_N, Write_N, Comp_N) = (Look("Act_N"), Look("Write_N"), Look("Comp_N"));
    }

    static int Look(string room) => Math.Clamp(Store.Int(room, 1), 1, 10);

    /// <summary>Draws the building with the rooms of its stage.</summary>
    public void SetBackground()
    {
        office_bg.Sprite = "Office/Images/office_bg_" + Office_N;
        backgroundImg.Clear();
        (string Name, int Look, int From)[] rooms =
        [
            ("Off", Off_N, 0),
            ("Prac", Prac_N, 0),
            ("Reco", Reco_N, 0),
            ("Vera", Vera_N, 1),
            ("act", Act_N, 2),
            ("write", Write_N, 3),
            ("comp", Comp_N, 4),
        ];
        foreach (var (name, look, from) in rooms)
            if (Office_N >= from)
                Room($"{name}_{Office_N}_{look}");
    }

    void Room(string name)
    {
        var room = backgroundImg.Add(new Node(name + "(Clone)"));
        foreach (var layer in s_layers.Value[$"Office/Prefab/p_room{Office_N}/{name}"])
            room.Add(
                new Node
                {
                    Sprite = layer[1],
                    At = new(
                        float.Parse(layer[2], System.Globalization.CultureInfo.InvariantCulture),
                        float.Parse(layer[3], System.Globalization.CultureInfo.InvariantCulture)
                    ),
                }
            );
    }
}
