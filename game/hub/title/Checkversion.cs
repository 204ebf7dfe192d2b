namespace Lumora;

/// <summary>Compares with the version that the game's page in the store names.</summary>
public partial class Checkversion : Component
{
    /// <summary>The page names the version within so many characters from this word on.</summary>
    const string VersionMark = "softwareVersion";
    const int VersionReach = 30;

    /// <summary>Only looks right, and asks nobody.</summary>
    public bool isTestMode;

    protected override void FirstFrame()
    {
        if (isTestMode)
            isSamePlayStoreVersion = true;
        else
            PlayStoreVersionCheck();
    }

    void PlayStoreVersionCheck()
    {
        if (Addresses.Store != "")
            Device.Now.AskText(Addresses.Store, Compare);
    }

    void Compare(string? page)
    {
        if (page == null || Node.Removed || VersionOn(page) is not { } published)
            return;

        if (published == Device.Now.Version)
            isSamePlayStoreVersion = true;
        else
            SetUpdatePlz();
    }

    void SetUpdatePlz() => Templates.Place("Prefab/UpdatePlz", Node);

    /// <summary>Null when the page names none.</summary>
    static string? VersionOn(string page)
    {
        var mark = page.IndexOf(VersionMark, StringComparison.Ordinal);
        if (mark < 0 || mark + VersionReach > page.Length)
            return null;

        var words = page.Substring(mark, VersionReach);
        var start = words.IndexOf('>') + 1;
        var length = Device.Now.Version.Length + 1; // a blank may stand before it
        return start + length <= VersionReach ? words.Substring(start, length).Trim() : null;
    }
}
