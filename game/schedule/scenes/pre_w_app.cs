using static Lumora.Seating;

namespace Lumora;

/// <summary>The live broadcast: a table, a camera crew, and viewers whose hearts bring more and more food.</summary>
public class pre_w_app : PerformanceScene
{
    /// <summary>Hearts for a full plate, and for a feast.</summary>
    const int PlateHearts = 6;
    const int FeastHearts = 11;
    const float CameraY = -355;

    static readonly Delay s_firstLook = 1;
    static readonly Delay s_lookPeriod = .5f;

    sealed record Camera(int Man, float X);

    /// <summary>The crew of a group that one wave comes for, two, or more.</summary>
    static readonly Camera[][] s_crews =
    [
        [new(Man: 1, X: -14)],
        [new(Man: 1, X: 234), new(Man: 2, X: -244)],
        [new(Man: 2, X: -14), new(Man: 1, X: 480), new(Man: 1, X: -491)],
    ];

    /// <summary>The broadcast is running.</summary>
    public static bool viewer_N = true;

    Node img_food;

    public override SceneSettings Settings { get; } =
        new()
        {
            Seating = new([
                .. Seat.Line(Front, y: 128, -11, -236, 219, -461, 452),
                .. Seat.Line(Back, y: 290, -11, -197, 175, -383, 361),
            ])
            {
                Shifts =
                [
                    new(Front, 0, 0, [1, 3, 5, 6, 7, 8, 9, 10]),
                    new(Front, 109, 0, [2, 4]),
                    new(Back, 109, 0, [7, 9]),
                    new(Back, 0, 0, [6, 8, 10]),
                ],
            },
            Waves = Waves.Studio with { FullAt = [10, 20, 30, 40, 50, 60, 70] },
            Odds = Odds.Forgiving,
            Talk = SceneTalk.Broadcast,
        };

    protected override void Prepare()
    {
        viewer_N = true;
        Every(s_lookPeriod.Seconds, love_get, first: s_firstLook.Seconds);
        After(SeatingDelay, camera_spwan);
    }

    public void camera_spwan()
    {
        foreach (var camera in s_crews[Math.Min(Waves.Reached, s_crews.Length) - 1])
            Node.Put("schedule/prefab/camera_man_" + camera.Man, "camera_folder", new(camera.X, CameraY));
    }

    /// <summary>Looks at the hearts of the week.</summary>
    public void love_get()
    {
        if (love_controll.love_check >= FeastHearts)
        {
            Serve("schedule/WApp_food_3");
            Cancel(love_get);
        }
        else if (love_controll.love_check >= PlateHearts)
            Serve("schedule/WApp_food_2");
    }

    void Serve(string food)
    {
        if (img_food.Sprite == food)
            return;

        img_food.Sprite = food;
        Movement.Jump(img_food);
        Effects.Burst("stars", img_food);
    }

    protected override void CloseShow(bool isExhausted)
    {
        viewer_N = false;
        base.CloseShow(isExhausted);
    }
}
