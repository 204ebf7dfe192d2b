namespace Lumora;

/// <summary>Compares with the version that the game's page in the store names.</summary>
public partial class Checkversion : Component
{
    /// <summary>Only looks right, and asks nobody.</summary>
    public bool isTestMode;
    public bool isSamePlayStoreVersion;

    public static Checkversion? GetInstance()
    {
        var one = Scene.Get<Checkversion>();
        if (one == null)
            Log.Write(nameof(Checkversion), "nothing in the scene compares versions");
        return one;
    }

    protected override void FirstFrame()
    {
        if (isTestMode)
            isSamePlayStoreVersion = true;
        else
            PlayStoreVersionCheck();
    }

    public void Call_PlayStoreVersionCheck() => PlayStoreVersionCheck();

    void PlayStoreVersionCheck()
    {
        if (Addresses.Store != "")
            Device.Now.AskText(
                Addresses.Store,
                page =>
                {
                    if (page != null && !Node.Removed)
                        Compare(page);
                }
            );
    }

    void Compare(string page)
    {
        const int look = 30;
        var version = Device.Now.Version;
        var at = page.IndexOf("softwareVersion", StringComparison.Ordinal);
        if (at < 0 || at + look > page.Length)
            return;
        var words = page.Substring(at, look);
        var from = words.IndexOf('>') + 1;
        if (from + version.Length + 1 > look)
            return;
        if (words.Substring(from, version.Length + 1).Trim() == version)
            isSamePlayStoreVersion = true;
        else
            Templates.Place("Prefab/UpdatePlz", Node);
    }
}
