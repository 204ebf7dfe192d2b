using System.Numerics;

namespace Lumora;

/// <summary>A scene keeps its figures in named folders.</summary>
public static class Folders
{
    /// <summary>Makes a template's object in a folder of the scene.</summary>
    public static Node Put(this Node scene, string template, string folder, Vector2 place)
    {
        var made = Templates.Place(template, scene.Folder(folder));
        made.At = place;
        return made;
    }

    /// <summary>A few who share a stage stand further apart, so that nobody's hair lies over a neighbour's face.</summary>
    public static void GiveRoom(this Node row)
    {
        const int few = 3;
        const float more = 1.25f;
        if (row.Children.Count > few)
            return;

        row.Scale *= new Vector2(more, 1);
        foreach (var figure in row.Children)
            figure.Scale /= new Vector2(more, 1);
    }

    public static Node Folder(this Node scene, string name) =>
        scene.Find(name) ?? throw new InvalidOperationException($"{scene.Name} has no folder {name}");

    /// <summary>Everybody in these folders begins this movement, also who is making it already.</summary>
    public static void Animate(this Node scene, IEnumerable<string> folders, string animation)
    {
        foreach (var figure in folders.SelectMany(folder => scene.Folder(folder).Children))
            figure.Animation = animation;
    }
}
