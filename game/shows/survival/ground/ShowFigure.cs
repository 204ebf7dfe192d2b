namespace Lumora;

/// <summary>
/// How the survival show draws its contestants: a head for each seat, the entrant's own hair, one uniform.
/// </summary>
public static partial class ShowFigure
{
    const string Clothes = "Character/Idols/Idol_Clo/";

    /// <summary>The id of the season's uniform.</summary>
    public static string Uniform => UniformOf(Season.HasBoysLook);

    /// <summary>
    /// The same for the great stages and the ceremonies, which go by the season's number as the heads do.
    /// </summary>
    public static string StageUniform => UniformOf(Season.IsForBoys);

    static string UniformOf(bool boys) => boys ? "mc_p_4" : "fc_p_11";

    // ---------------------------------------------------------------- a whole figure

    /// <summary>
    /// A "contestant" or "contestant-face" of the kit becomes this one. Without a costume in the uniform.
    /// </summary>
    public static void Dress(Node figure, Contestant contestant, string? costume = null)
    {
        SetContestantHead(Layers(figure).First(), contestant);
        Wear(figure, costume);
        figure.Find("entrant_mark")?.Active = contestant.IsEntrant;
    }

    /// <summary>Clothes by their id, like "fc_co_7"; with null or "" the uniform.</summary>
    public static void Wear(Node figure, string? costume)
    {
        if (Layers(figure).ToList() is [_, var body, var leftLeg, var rightLeg, ..])
            Wear([body], [leftLeg, rightLeg], string.IsNullOrEmpty(costume) ? Uniform : costume);
    }

    /// <summary>Who stands further back, or further out in a row, is drawn behind the others.</summary>
    public static void DrawBackToFront(IEnumerable<Node> figures)
    {
        foreach (var figure in figures.OrderByDescending(figure => (figure.Y, Math.Abs(figure.X))))
            figure.ToFront();
    }

    static IEnumerable<Node> Layers(Node figure) => figure.Family().Where(node => node.Worn);

    // ---------------------------------------------------------------- single layers

    public static void SetContestantHead(Node head, Contestant contestant)
    {
        head.Sprite = HeadOf(contestant);
        if (head.Parent?.View is Person person)
            person.Who = FaceOf(contestant);
    }

    static void Wear(IEnumerable<Node> bodies, IEnumerable<Node> legs, string costume)
    {
        foreach (var body in bodies)
            body.Sprite = $"{Clothes}{costume}_a";

        foreach (var leg in legs)
            leg.Sprite = $"{Clothes}{costume}_d";
    }

    // ---------------------------------------------------------------- pictures and names

    public static string HeadOf(Contestant contestant) =>
        contestant.IsEntrant && Season.Entrant is { } entrant
            ? Wardrobe.HeadPicture(entrant)
            : HeadOfSeat(contestant.Seat);

    public static string HeadOfSeat(int seat) => HeadOfSeat(seat, Season.IsForBoys);

    /// <summary>Beyond the last seat the heads begin again.</summary>
    public static string HeadOfSeat(int seat, bool isBoy) =>
        $"broadcasting/pdu_hair/{(isBoy ? "m" : "w")}_{(uint)seat % Season.Seats}";

    /// <summary>Bought hair brings no face with it, so the entrant has to be named.</summary>
    public static string? FaceOf(Contestant contestant) => contestant.IsEntrant ? Season.Entrant?.ToString() : null;
}
