using static Lumora.Seating;

namespace Lumora;

/// <summary>A sponsor's commercial for four rice bowls, which are praised one after the other.</summary>
public class pre_morvel_CF : PerformanceScene
{
    const int SecondsForADish = 3;
    const int Rounds = 2;

    /// <summary>They are only sold in Korea; elsewhere the signs have no words.</summary>
    static readonly string[] s_dishes = ["불고기 덮밥", "김치 덮밥", "참치 덮밥", "카레 덮밥"];

    /// <summary>The second of the shoot, from 1.</summary>
    public int morvel;

    Node[] img_talk = [];
    Node[] morvel_text = [];

    public override SceneSettings Settings { get; } =
        new()
        {
            Seating = new([
                .. Seat.Line(Front, y: -382, -7, -201, 188, -394, 382),
                .. Seat.Line(Back, y: -236, -1, -200, 180, -400, 386),
            ])
            {
                Shifts =
                [
                    new(Front, 0, 440, [1, 3, 5, 6, 7, 8, 9, 10]),
                    new(Front, 106, 440, [2, 4]),
                    new(Back, 0, 440, [6, 8, 10]),
                    new(Back, 106, 440, [7, 9]),
                ],
            },
            Audience = Audience.Nobody,
            Talk = SceneTalk.SponsorShooting,
            BannerAfterDecorations = 3,
            Reacting = ["main_team"],
            Story = SceneStory.Shooting,
        };

    protected override void Prepare()
    {
        text_controll.CustomProcess_2();
        foreach (var (sign, dish) in morvel_text.Zip(s_dishes))
            sign.Text = Language.Chosen == Language.Korean ? dish : "";

        morvel_talk();
        Every(1, morvel_talk);
    }

    public void morvel_talk()
    {
        var turn = morvel / SecondsForADish;
        morvel++;
        Praise(turn < Rounds * img_talk.Length ? img_talk[turn % img_talk.Length] : null);
    }

    void Praise(Node? dish)
    {
        foreach (var bubble in img_talk)
            bubble.Active = bubble == dish;
    }

    protected override void CloseShow(bool isExhausted)
    {
        Cancel(morvel_talk);
        Praise(null);
        base.CloseShow(isExhausted);
    }
}
