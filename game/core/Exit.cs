namespace Lumora;

/// <summary>The back key: one press closes what is on top.</summary>
public static class Exit
{
    public static void ExitBtn() => Panels.Top?.Back?.Invoke();
}
