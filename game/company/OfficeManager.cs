namespace Lumora;

/// <summary>The manager in the lobby, who has something to say now and then.</summary>
public partial class OfficeManager : Component
{
    Node ManagerHead,
        ManagerClo,
        TalkBox,
        TalkT;
    int manager_N;

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        SetManager();
        SetTalkBoxFalse();
    }

    public void SetManager()
    {
        manager_N = Store.Int("manager_N");
        ManagerHead.Sprite = "Character/Manager/manager_hair_" + manager_N;
        ManagerClo.Sprite = "Character/Manager/manager_clo_" + manager_N;
    }

    public void SetTalkBoxFalse()
    {
        TalkBox.Active = false;
        After(Draw.Int(5, 15), SetTalkBoxTrue);
    }

    public void SetTalkBoxTrue()
    {
        TalkBox.Active = true;
        if (manager_N is >= 0 and < 10)
            TalkT.Row = $"{1670 + 5 * manager_N + Draw.Int(0, 5)}";
        After(10, SetTalkBoxFalse);
    }

    public void CancelInvokeManager()
    {
        Cancel(SetTalkBoxFalse);
        Cancel(SetTalkBoxTrue);
    }
}
