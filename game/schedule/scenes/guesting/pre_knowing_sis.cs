using System.Numerics;
using static Lumora.Seating;

namespace Lumora;

/// <summary>
/// A talk show with a quiz. The centre stands in front; who comes alone has four other guests behind.
/// </summary>
public class pre_knowing_sis : PerformanceScene
{
    static readonly Delay s_verdictAfter = 2;

    /// <summary>The place of a caption says what it reads.</summary>
    static readonly Vector2 s_question = new(90, 416);
    static readonly Vector2 s_verdict = new(90, 415);
    static readonly Vector2[] s_guesses = [new(-182, 96), new(319, 96), new(-182, -203), new(319, -203)];

    Node[] dummy_idol = [];

    public override SceneSettings Settings { get; } =
        new()
        {
            Seating = new([
                new(Front, 74, -35),
                .. Seat.Line(Back, y: 85, -411, -82, -247, -575, 85, -740, 251, 417, -935),
            ])
            {
                Shifts = [new(Back, 321, 181, [2, 3, 4, 5, 6, 7, 8, 9, 10])],
                FigureScale = .88f,
                Elbowroom = new(Back, UpTo: 5, Wider: 1.5f),
            },
            Talk = SceneTalk.Studio,
            IsOnSet = true,
            Guests =
            [
                .. new[] { "idol1", "idol1_1", "idol1_2", "idol1_3" }.Select(name => new Guest(
                    name,
                    Sex: "m",
                    Style: "p"
                )),
            ],
            BannerAfterDecorations = 2,
            Reacting = ["main_team", "DJ_folder", "DJ_folder_2"],
            Story = SceneStory.Variety,
        };

    protected override void Prepare()
    {
        foreach (var guest in dummy_idol)
            guest.Active = IsSolo;

        enter_text_controll.Show(Node, s_question);
    }

    protected override void WaveEnded(int number, bool anotherFollows)
    {
        if (!anotherFollows)
            return;

        enter_text_controll.Show(Node, s_guesses.PickOne());
        AfterScaled(s_verdictAfter, first_place);
    }

    /// <summary>Tells whether the guess was right.</summary>
    public void first_place() => enter_text_controll.Show(Node, s_verdict);

    protected override void CountWeek() => WeekCounts.VarietyShow();
}
