namespace Lumora;

/// <summary>What can fill the main screen. The cafeteria belongs to the office.</summary>
public enum Place
{
    Office,
    Home,
    City,
}

/// <summary>
/// Where the player is: the one way to move, and to hide that place for a show and bring it back. The office is only
/// ever hidden; the others are built when they are entered and removed when they are left.
/// </summary>
public static class Places
{
    public const string HomeTemplate = "Prefab/IDOLHOME";
    public const string CityTemplate = "Prefab/CITY";
    const string CafeteriaTemplate = "Prefab/CAFETERIA";

    const string HomeName = "IDOLHOME(Clone)";
    const string CityName = "CITY(Clone)";
    const string CafeteriaName = "CAFETERIA(Clone)";

    /// <summary>What <see cref="Hide"/> has hidden.</summary>
    static Node? s_hidden;

    /// <summary>Every start is in the office.</summary>
    public static Place Now { get; set; }

    /// <summary>The dorm while the player looks at it.</summary>
    public static IDOLHOME? Home => Scene.Find<IDOLHOME>(HomeName);

    static Node Office => Main_controll.OFFICE_OBj!;

    /// <summary>
    /// The object of the place that is seen; null during a show, and before the office has been made.
    /// </summary>
    public static Node? OnView =>
        Main_controll.OFFICE_OBj is { Removed: false }
            ? Visited.Prepend(Office).FirstOrDefault(place => place.Shown)
            : null;

    /// <summary>Those beside the office that are there, shown or not.</summary>
    static IEnumerable<Node> Visited =>
        Office
            .Parent!.Children.Concat(Main_controll.Main_Panel.Children)
            .Where(node => node.Name is HomeName or CityName or CafeteriaName);

    // ---------------------------------------------------------------- moving

    public static void GoToOffice()
    {
        Arrive(Place.Office, Office);

        var building = office_controll.Building!;
        building.CheckOfficeLevel_From_Movenotifi();
        Office.Get<setIdolsinOffice>()!.Refill();
        building.office_scroll_check();
        Move_notifi.SetTeacherImage();
    }

    public static void GoHome() => Leave(Place.Home, Templates.Place(HomeTemplate, Office.Parent!));

    public static void GoToCity() => Leave(Place.City, Templates.Place(CityTemplate, Main_controll.Main_Panel));

    static void Leave(Place goal, Node place)
    {
        office_controll.SetTraineeStop();
        Arrive(goal, place);
    }

    /// <summary>Lessons go on meanwhile. The way back shows the office again.</summary>
    public static void EnterCafeteria()
    {
        var cafeteria = Templates.Place(CafeteriaTemplate, Office.Parent!);
        cafeteria.ToBack();
        Arrive(Place.Office, cafeteria);
    }

    public static void LeaveCafeteria() => Arrive(Place.Office, Office);

    static void Arrive(Place goal, Node place)
    {
        Now = goal;
        s_hidden = null;
        Scene.Background = Styles.Colour(goal == Place.City ? "city-ground" : "house-ground");

        foreach (var left in Visited.Except([place]).ToArray())
        {
            left.Get<IDOLHOME>()?.SetPlayStop();
            left.Remove();
        }

        Office.Active = place == Office;
        Movement.SkipOpening(place); // the old one has gone already, and beneath both lies nothing
        date_controll.ShowWeather();
    }

    // ---------------------------------------------------------------- making room for a show

    /// <summary>Hides the place on view. A second call before <see cref="ShowAgain"/> changes nothing.</summary>
    public static void Hide()
    {
        s_hidden = OnView ?? s_hidden;
        s_hidden?.Active = false;
    }

    /// <summary>
    /// Shows what was hidden, and only that. When it has gone meanwhile, the way leads to the office.
    /// </summary>
    public static void ShowAgain()
    {
        if (OnView != null)
            return;

        if (s_hidden is { Removed: false } place)
            place.Active = true;
        else
            GoToOffice();

        s_hidden = null;
        date_controll.ShowWeather();
    }
}
