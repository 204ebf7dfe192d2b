namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class office_controll
{
    public void SetOffice() => Place(Studio.Lobby);

    public void SetPrac() => Place(Studio.Dance);

    public void SetReco() => Place(Studio.Vocal);

    public void SetVera() => Place(Studio.Variety);

    public void SetAct() => Place(Studio.Acting);

    public void SetWrite() => Place(Studio.Lyrics);

    public void SetComp() => Place(Studio.Composing);

    public static int Off_N
    {
        get => Studio.Lobby.Look;
        set => Studio.Lobby.Look = value;
    }

    public static int Prac_N
    {
        get => Studio.Dance.Look;
        set => Studio.Dance.Look = value;
    }

    public static int Reco_N
    {
        get => Studio.Vocal.Look;
        set => Studio.Vocal.Look = value;
    }

    public static int Vera_N
    {
        get => Studio.Variety.Look;
        set => Studio.Variety.Look = value;
    }

    public static int Act_N
    {
        get => Studio.Acting.Look;
        set => Studio.Acting.Look = value;
    }

    public static int Write_N
    {
        get => Studio.Lyrics.Look;
        set => Studio.Lyrics.Look = value;
    }

    public static int Comp_N
    {
        get => Studio.Composing.Look;
        set => Studio.Composing.Look = value;
    }
}
