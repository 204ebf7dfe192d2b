using System.Numerics;

namespace Lumora;

/// <summary>One of the thirteen acts of other agencies. Its figure comes with a trophy in the hand.</summary>
public sealed record Rival(int Number)
{
    /// <summary>The names of the first eight and of the others stand in two runs of rows.</summary>
    const int FirstRun = 8;
    const int BeforeFirstRun = 748;
    const int BeforeSecondRun = 821;

    public string Name => text_controll.data[Number + (Number <= FirstRun ? BeforeFirstRun : BeforeSecondRun)];

    /// <summary>Its figure on the stage that is shown, or null.</summary>
    public Node? Figure => Scene.Find($"dummy_idol_{Number}(Clone)");

    /// <summary>It comes on as a nominee or a guest, with empty hands.</summary>
    public Node Enter(Node scene, string folder, Vector2 place)
    {
        var figure = Put(scene, folder, place);
        TrophyOf(figure).Remove();
        return figure;
    }

    /// <summary>
    /// It leaves its place among the nominees and stands here with a trophy, its own unless one is named.
    /// </summary>
    public Node Win(Node scene, string folder, Vector2 place, string? trophy = null)
    {
        Figure?.Remove();
        var figure = Put(scene, folder, place);
        if (trophy != null)
            TrophyOf(figure).Sprite = trophy;
        return figure;
    }

    Node Put(Node scene, string folder, Vector2 place) =>
        scene.Put("schedule/prefab/dummy_idol_" + Number, folder, place);

    Node TrophyOf(Node figure) => figure.Find("trophy_" + Number)!;
}
