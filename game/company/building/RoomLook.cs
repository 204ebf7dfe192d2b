using System.Numerics;

namespace Lumora;

/// <summary>How a room is furnished at a stage of the building: the pictures that resources/rooms.tsv lists.</summary>
public sealed record RoomLook(Studio Studio, int Stage, int Look)
{
    /// <summary>The picture with the furniture is as large as the room and stands in its middle.</summary>
    const string Furniture = "Office/Kit/set_";

    sealed record Layer(string Room, string Sprite, Vector2 At);

    [Cache]
    static readonly Lazy<ILookup<string, Layer>> s_layers = new(ReadLayers);

    /// <summary>As it is now; one that is not there yet, as it will come.</summary>
    public static RoomLook Of(Studio studio) => new(studio, Math.Max(Studio.Stage, studio.FromStage), studio.Look);

    /// <summary>"act_2_7".</summary>
    public string Name => $"{Studio.Prefix}_{Stage}_{Look}";

    /// <summary>
    /// In the building's picture. The lobby spreads between the other rooms, and has the picture's own.
    /// </summary>
    public Vector2 Middle => Layers.FirstOrDefault(layer => layer.Sprite.StartsWith(Furniture))?.At ?? default;

    IEnumerable<Layer> Layers => s_layers.Value[$"Office/Prefab/p_room{Stage}/{Name}"];

    /// <summary>Puts its pictures, at their places in the building, in place of all that an object holds.</summary>
    public void Paint(Node canvas)
    {
        canvas.Clear();
        foreach (var layer in Layers)
            canvas.Add(new Node { Sprite = layer.Sprite, At = layer.At });
    }

    /// <summary>The same, and moves the object so that the room lies around its parent's middle.</summary>
    public void PaintCentred(Node canvas)
    {
        Paint(canvas);
        canvas.At = Studio == Studio.Lobby ? -BuildingPlan.Now.Reception : -Middle;
    }

    static ILookup<string, Layer> ReadLayers()
    {
        var layers = new List<Layer>();
        foreach (var line in Resources.Text("rooms", ".tsv")!.Split('\n').Skip(1))
        {
            if (line.Split('\t') is [var room, var sprite, var x, var y, ..])
                layers.Add(new(room, sprite, new(Stored.ParseFloat(x), Stored.ParseFloat(y))));
        }

        return layers.ToLookup(layer => layer.Room);
    }
}
