namespace Lumora;

/// <summary>Floats over the main screen for a few seconds. Only a tap collects it.</summary>
public abstract partial class EventPickup : Collectable
{
    protected override float Seconds => 5;
    protected override bool CollectsItself => false;

    public void _click() => btn_love();
}

/// <summary>The ghost of the season, worth one seasonal point.</summary>
public class click_goast : EventPickup
{
    Node BG;

    protected override string Shards => YearSeason.Now.Icon;

    protected override void FirstFrame()
    {
        base.FirstFrame();
        BG.Sprite = YearSeason.Now.Ghost;
    }

    protected override void Collect()
    {
        event_get_gem_3.AddPoints(1, from: Node);
        audio_controll.cha_ching();
    }
}

/// <summary>One point of the costume event.</summary>
public class click_getclo : EventPickup
{
    protected override void Collect()
    {
        evnet_getclo.AddPoints(1, from: Node);
        audio_controll.cha_ching();
    }
}

/// <summary>A new year's gift of one emerald.</summary>
public class event_new_year : EventPickup
{
    protected override float Seconds => 10;

    protected override void Collect()
    {
        audio_controll.btn_1();
        Money_controll.GiveEmeralds(1, from: Node);
    }
}

/// <summary>A Christmas gift of one emerald. Emeralds began with it, so their balance is still kept here.</summary>
public class event_x_mas : EventPickup
{
    const int Looks = 3;

    Node x_mas_obj;

    public static int x_mas_point
    {
        get => Store.Int("x_mas_point");
        set => Store.Set("x_mas_point", value);
    }

    protected override float Seconds => 9;

    protected override void FirstFrame()
    {
        base.FirstFrame();
        x_mas_obj.Animation = "Animation/x_mas_" + Dice.Int(0, Looks);
    }

    protected override void Collect() => Money_controll.GiveEmeralds(1, from: Node);
}

/// <summary>A valentine's greeting, worth one costume point. The automatic mode collects it too.</summary>
public class valentain_talk : Collectable
{
    const int AutomaticModeOff = 1;

    protected override bool CollectsItself => base.CollectsItself && auto_controll.auto_on_off != AutomaticModeOff;

    protected override void Collect()
    {
        audio_controll.btn_2();
        evnet_getclo.AddPoints(1);
    }
}
