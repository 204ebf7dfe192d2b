namespace Lumora.Desktop;

/// <summary>
/// Whoever opens the game twice wants to see it: the second one rings, by a small file beside the saved game, and the
/// open window comes to the front.
/// </summary>
static class Doorbell
{
    const string Name = "doorbell";
    const int Patience = 2500;
    const int Glance = 50;

    /// <summary>False: nobody has answered.</summary>
    public static bool Ring(PlayerFiles files)
    {
        try
        {
            files.Write(Name, "");
            for (var waited = 0; waited < Patience && files.Exists(Name); waited += Glance)
                Thread.Sleep(Glance);

            if (!files.Exists(Name))
                return true;

            files.Delete(Name);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Write("Doorbell", e.Message);
        }

        return false;
    }

    /// <summary>Whether somebody has rung since the last time.</summary>
    public static bool HasRung(PlayerFiles files)
    {
        if (!files.Exists(Name))
            return false;

        try
        {
            files.Delete(Name);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Once("Doorbell", e.Message); // whoever rings may still hold the file; the next look takes it
            return false;
        }
    }
}
