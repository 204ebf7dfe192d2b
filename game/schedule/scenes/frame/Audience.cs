using System.Numerics;

namespace Lumora;

/// <summary>What the spawns of a scene's waves show.</summary>
public record Audience
{
    /// <summary>One spawn in so many stays empty.</summary>
    const int GapOdds = 5;

    /// <summary>The waves only measure the time.</summary>
    public static readonly Audience Nobody = new() { HasGaps = false };

    /// <summary>Viewers far away, who write into "chat_folder".</summary>
    public static readonly Audience Chat = new Viewers();

    /// <summary>A crowd in "Down_fan".</summary>
    public static readonly Crowd Fans = new("schedule/prefab/sche_fan_1", "schedule/prefab/sche_fan_2");

    /// <summary>The same with the group's light stick.</summary>
    public static readonly Crowd FanClub = new("schedule/prefab/sche_fan_1_1", "schedule/prefab/sche_fan_2_1")
    {
        HasLightSticks = true,
    };

    /// <summary>Spectators who face the player, with a folder for each wave: "Down_fan", "Down_fan2" ...</summary>
    public static readonly Audience Stands = new Spectators();

    public bool HasGaps { get; init; } = true;

    /// <summary>The folders in which it stands.</summary>
    public virtual IReadOnlyList<string> Folders => [];

    /// <param name="wave">Counted from 0.</param>
    public void Spawn(Node scene, int wave, Vector2 place)
    {
        if (!HasGaps || Dice.Int(0, GapOdds) != 0)
            Show(scene, wave, place);
    }

    protected virtual void Show(Node scene, int wave, Vector2 place) { }

    sealed record Viewers : Audience
    {
        /// <summary>One viewer in so many writes something.</summary>
        const int WritingOdds = 3;
        const int HalfWidth = 759;
        const int Top = 529;
        const int Bottom = -370;

        protected override void Show(Node scene, int wave, Vector2 place)
        {
            var writes = Dice.Int(0, WritingOdds) == 0;
            var anywhere = new Vector2(Dice.Int(-HalfWidth, HalfWidth), Dice.Int(Top, Bottom));
            if (writes)
                scene.Put("schedule/prefab/chat", "chat_folder", anywhere);
        }
    }

    /// <summary>Lively and quiet fans. The better known a group is, the fewer only listen.</summary>
    public sealed record Crowd(string Lively, string Quiet) : Audience
    {
        /// <summary>
        /// So many in seven are lively for a group that only one wave comes for, and for one with two.
        /// </summary>
        public const int FewLively = 2;
        public const int MostLively = 5;
        const int Lots = 7;

        /// <summary>Everybody has the group's.</summary>
        public bool HasLightSticks { get; init; }

        public override IReadOnlyList<string> Folders => ["Down_fan"];

        /// <summary>The template of one fan in a crowd with so many lively ones in seven.</summary>
        public string OneOf(int lively) => Dice.Int(0, Lots) < lively ? Lively : Quiet;

        protected override void Show(Node scene, int wave, Vector2 place)
        {
            var template = Waves.Reached switch
            {
                1 => OneOf(FewLively),
                2 => OneOf(MostLively),
                _ => Lively,
            };
            scene.Put(template, Folders[0], place);
        }
    }

    sealed record Spectators : Audience
    {
        public override IReadOnlyList<string> Folders =>
            ["Down_fan", "Down_fan2", "Down_fan3", "Down_fan4", "Down_fan5", "Down_fan6", "Down_fan7"];

        protected override void Show(Node scene, int wave, Vector2 place) =>
            scene.Put("schedule/prefab/sche_fan_3", Folders[wave], place);
    }
}
