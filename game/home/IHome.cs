namespace Lumora;

/// <summary>What the shop and the way between the places ask of the dorm's controller.</summary>
public interface IHome
{
    /// <summary>The house and its bedrooms follow the levels.</summary>
    void SetIDOLHOME();

    /// <summary>Wallpapers and furniture are drawn anew.</summary>
    void SetInterior();

    /// <summary>The view is fitted to the screen.</summary>
    void idol_home_check();

    /// <summary>Whatever the idols are doing there ends at once.</summary>
    void SetPlayStop();
}
