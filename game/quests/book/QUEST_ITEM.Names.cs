namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class QUEST_ITEM
{
    public void CheckNotice_MH() => CheckRQNotice();

    public void CheckNotice_WC() => CheckRQNotice();

    public void CheckNotice_MC() => CheckRQNotice();
}
