using System.Numerics;

namespace Lumora;

/// <summary>A love gem or a point of experience that a fan throws in a show. Its name tells which.</summary>
public class love_gem_stone_controll : Collectable
{
    /// <summary>Where the two tallies stand.</summary>
    static readonly Vector2 s_gemTally = new(129, 60);
    static readonly Vector2 s_expTally = new(-348, 60);

    bool IsLoveGem => Node.Name == "love_gem_stone(Clone)";

    protected override bool CollectsItself => auto_controll.Collects;

    protected override string Shards => IsLoveGem ? "ui/love_small" : "ui/star";

    protected override void Collect()
    {
        audio_controll.cha_ching();
        emotion_int = 1;
        if (IsLoveGem)
        {
            concert_controll.concert_love_gem++;
            ShowAtTally("Prefab/lovegem_ani", s_gemTally);
        }
        else
        {
            concert_controll.concert_exp++;
            ShowAtTally("Prefab/exp_ani", s_expTally);
        }

        concert_controll.Open?.concert_panel_2_data_2();
    }

    static void ShowAtTally(string template, Vector2 at) => Templates.Place(template, "con_1").At = at;
}
