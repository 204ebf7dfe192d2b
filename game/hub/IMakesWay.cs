namespace Lumora;

/// <summary>A bar or tab on the main screen, like that of a running sale, which folds away when a panel opens.</summary>
public interface IMakesWay
{
    void MakeWay();
}
