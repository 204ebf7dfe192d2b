using System.Numerics;

namespace Lumora;

/// <summary>The office building: its stage, and how far each of its rooms has come.</summary>
public partial class office_controll : Component
{
    /// <summary>A picture of a room, with its middle.</summary>
    sealed record RoomLayer(string Room, string Sprite, Vector2 At);

    /// <summary>A room, its present look, and the stage of the building that brings it.</summary>
    sealed record Room(string Name, int Look, int FromStage);

    /// <summary>The layers of every room by its path, like "Office/Prefab/p_room0/Off_0_1".</summary>
    static readonly Lazy<ILookup<string, RoomLayer>> s_layers = new(ReadLayers);

    Node backgroundImg,
        office_bg,
        office_view,
        Scroll;

    static Room[] Rooms =>
        [
            new("Off", Off_N, FromStage: 0),
            new("Prac", Prac_N, FromStage: 0),
            new("Reco", Reco_N, FromStage: 0),
            new("Vera", Vera_N, FromStage: 1),
            new("act", Act_N, FromStage: 2),
            new("write", Write_N, FromStage: 3),
            new("comp", Comp_N, FromStage: 4),
        ];

    protected override void Created() => SetBackground();

    protected override void FirstFrame() => office_scroll_check();

    /// <summary>Brings the place where the idols are into the middle.</summary>
    public void office_scroll_check()
    {
        Layout.Update();

        var middle = setIdolsinOffice.Middle * office_view.Scale;
        var centred = (office_view.Size * office_view.Scale - Scroll.Size) / 2;
        Scroll.Get<Scroll>()!.Position = new(centred.X + middle.X, centred.Y - middle.Y);
    }

    /// <summary>Draws the building with the rooms of its stage.</summary>
    public void SetBackground()
    {
        office_bg.Sprite = "Office/Images/office_bg_" + Office_N;
        backgroundImg.Clear();

        foreach (var room in Rooms.Where(room => Office_N >= room.FromStage))
            Build(room);
    }

    void Build(Room room)
    {
        var name = $"{room.Name}_{Office_N}_{room.Look}";
        var built = backgroundImg.Add(new Node(name + "(Clone)"));
        foreach (var layer in s_layers.Value[$"Office/Prefab/p_room{Office_N}/{name}"])
            built.Add(new Node { Sprite = layer.Sprite, At = layer.At });
    }

    static ILookup<string, RoomLayer> ReadLayers()
    {
        var layers = new List<RoomLayer>();
        foreach (var line in Resources.Text("rooms", ".tsv")!.Split('\n').Skip(1))
        {
            if (line.Split('\t') is [var room, var sprite, var x, var y, ..])
                layers.Add(new(room, sprite, new(Stored.ParseFloat(x), Stored.ParseFloat(y))));
        }

        return layers.ToLookup(layer => layer.Room);
    }
}
