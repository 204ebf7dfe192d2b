using System.Numerics;

namespace Lumora;

/// <summary>The stadium, and what the player can do in it: fill the love gauge, and come nearer or step back.</summary>
public partial class allcon_2
{
    const float FullLove = 100;

    /// <summary>A full gauge brings one of these three.</summary>
    const int GaugeGems = 5;
    const int GaugeLoveGems = 5;
    const int GaugeEmeralds = 1;
    const int GaugePrizes = 3;

    const float ZoomStep = .25f;
    const float LeastZoom = .5f;
    const float MostZoom = 1.5f;

    /// <summary>As far as is seen from the greatest distance.</summary>
    static readonly Stands s_stands = new(
        FarEdge: -620,
        NearEdge: -Scene.Height / 2 / LeastZoom,
        FarSize: 48,
        NearSize: 330,
        Width: Scene.Width / LeastZoom
    );

    LightSea sea;
    Node fill_love_img,
        gem_text,
        ps_text,
        em_text,
        zoom_list,
        zoom_text;

    void FillStadium()
    {
        float whole = _ratio_long.Sum();
        sea.Fullness = 1;
        sea.Spread(s_stands, [.. Group.All.Select(group => new FanBlock(group, _ratio_long[group.Slot] / whole))]);
    }

    public void CollectHeart(Node heart)
    {
        love_f++;
        Movement.Fly("ui/love", heart, fill_love_img, wait: 0);
        love_fill_amount();
    }

    /// <summary>A full gauge stays full for the eye until the next heart comes.</summary>
    public void love_fill_amount()
    {
        fill_love_img.Fill = Math.Clamp(love_f / FullLove, 0, 1);
        if (love_f < FullLove)
            return;

        love_f = 0;
        switch (Dice.Int(0, GaugePrizes))
        {
            case 0:
                Win(ref gem_int, GaugeGems, gem_text);
                break;
            case 1:
                Win(ref ps_int, GaugeLoveGems, ps_text);
                break;
            default:
                Win(ref em_int, GaugeEmeralds, em_text);
                break;
        }
    }

    static void Win(ref int total, int more, Node counter)
    {
        total += more;
        counter.Text = $"{total}";
        Effects.Burst("stars", counter);
    }

    public void zoon_in() => Zoom(ZoomStep);

    public void zoon_out() => Zoom(-ZoomStep);

    void Zoom(float more)
    {
        var zoom = Math.Clamp(zoom_list.Scale.X + more, LeastZoom, MostZoom);
        if (zoom != zoom_list.Scale.X)
            audio_controll.btn_1();

        zoom_list.Scale = new Vector2(zoom);
        zoom_text.Text = $"X{zoom}";
    }
}
