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

    public static Node Folder(this Node scene, string name) =>
        scene.Find(name) ?? throw new InvalidOperationException($"{scene.Name} has no folder {name}");

    /// <summary>Everybody in these folders begins this movement, also who is making it already.</summary>
    public static void Animate(this Node scene, IEnumerable<string> folders, string animation)
    {
        foreach (var figure in folders.SelectMany(folder => scene.Folder(folder).Children))
            figure.Animation = animation;
    }
}
