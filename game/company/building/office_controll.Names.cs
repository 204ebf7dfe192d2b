namespace Lumora;

// Kept under their established names: plays and the design call these, the game itself does not.
public partial class office_controll
{
    public void SetOffice() => Place(Studio.Lobby);

    public void SetPrac() => Place(Studio.Dance);

    public void SetReco() => Place(Studio.Vocal);

    public void SetVera() => Place(Studio.Variety);

    public void SetAct() => Place(Studio.Acting);

    public void SetWrite() => Place(Studio.Lyrics);

    public void SetComp() => Place(Studio.Composing);
}
