namespace Lumora;

/// <summary>What the tutorial points at while the first concert is planned.</summary>
static class ConcertGuide
{
    const string FirstHall = "venue_1";

    /// <summary>Whoever has taken something back is led there again, and not to the start.</summary>
    public static bool IsNext(Node button) =>
        button.Name == FirstHall ? concert_controll.avenu_check == 0 : IsNext(button.Proto?["tap"]);

    static bool IsNext(string? tap) =>
        tap switch
        {
            nameof(Concert.AllBtn) => concert_controll.member_N <= 0,
            nameof(concert_controll.btn_next_go) => concert_controll.IsPlanComplete,
            _ => true,
        };
}
