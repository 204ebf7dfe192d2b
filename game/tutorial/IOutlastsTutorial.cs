namespace Lumora;

/// <summary>A panel that may stay open when the tutorial is left, because something is under way in it.</summary>
public interface IOutlastsTutorial
{
    bool IsUnderWay { get; }
}
