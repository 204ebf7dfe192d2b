namespace Lumora;

/// <summary>A bar of the main screen, like that of a sale, which folds away when a panel opens.</summary>
public interface IMakesWay
{
    void MakeWay();
}
