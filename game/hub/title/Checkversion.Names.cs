namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Checkversion
{
    public bool isSamePlayStoreVersion;

    public static Checkversion? GetInstance()
    {
        var instance = Scene.Get<Checkversion>();
        if (instance == null)
        {
            Log.Write(
                nameof(Checkversion),
                "There needs to be one active Checkversion script on a VersionCheckManager in your scene."
            );
        }

        return instance;
    }

    public void Call_PlayStoreVersionCheck() => PlayStoreVersionCheck();
}
