namespace Lumora;

/// <summary>The manager in the lobby, who has something to say now and then.</summary>
public class OfficeManager : Component
{
    const int Managers = 10;

    /// <summary>The managers' sayings follow each other in the texts, five for each.</summary>
    const int FirstSayingRow = 1670;
    const int SayingsEach = 5;

    const int ShortestSilence = 5;
    const int LongestSilence = 15;
    const float TalkSeconds = 10;

    Node ManagerHead,
        ManagerClo,
        Leg1,
        Leg2,
        TalkBox,
        TalkT;
    int manager_N;

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        ManagerTalkBoxLast();
        SetManager();
        SetTalkBoxFalse();
    }

    /// <summary>
    /// The lobby's manager, if there is one, is drawn anew and begins with a silence, wherever the player is.
    /// </summary>
    public static void Renew()
    {
        if (Main_controll.OFFICE_OBj?.Find("Manager_lobby")?.Get<OfficeManager>() is not { } lobby)
            return;

        lobby.CancelInvokeManager();
        lobby.SetTalkBoxFalse();
        lobby.SetManager();
    }

    public void SetManager()
    {
        manager_N = manage_controll.manager_N;
        Wardrobe.DressManager(ManagerHead, ManagerClo, Leg1, Leg2);
    }

    public void SetTalkBoxFalse()
    {
        TalkBox.Active = false;
        After(Dice.Int(ShortestSilence, LongestSilence), SetTalkBoxTrue);
    }

    public void SetTalkBoxTrue()
    {
        TalkBox.Active = true;
        if (manager_N is >= 0 and < Managers)
            TalkT.Row = $"{FirstSayingRow + SayingsEach * manager_N + Dice.Int(0, SayingsEach)}";
        After(TalkSeconds, SetTalkBoxFalse);
    }

    /// <summary>While a lesson is chosen, the sign of the room above hangs over the bubble.</summary>
    protected override void EveryFrame() => TalkBox.Alpha = Scene.Find("Train_Btn") == null ? 1 : 0;

    public void ManagerTalkBoxLast() => TalkBox.ToFront();

    public void CancelInvokeManager()
    {
        Cancel(SetTalkBoxFalse);
        Cancel(SetTalkBoxTrue);
    }
}
