namespace Lumora;

/// <summary>A programme's writer invites the agency to the TV station.</summary>
public partial class Writer_Noti : Component
{
    /// <summary>A writer's looks, by the numbers of their pictures, and the two rows of the invitation.</summary>
    sealed record Writer(int Hair, int Clothes, int GreetingRow, int InvitationRow);

    const string Pictures = "Character/Manager/";

    static readonly Writer[] s_survivalWriters =
    [
        new(Hair: 0, Clothes: 2, GreetingRow: 1793, InvitationRow: 1796),
        new(Hair: 3, Clothes: 4, GreetingRow: 1794, InvitationRow: 1796),
        new(Hair: 6, Clothes: 6, GreetingRow: 1795, InvitationRow: 1796),
    ];

    static readonly Writer[] s_maskedWriters =
    [
        new(Hair: 1, Clothes: 8, GreetingRow: 1797, InvitationRow: 1800),
        new(Hair: 4, Clothes: 7, GreetingRow: 1798, InvitationRow: 1800),
        new(Hair: 7, Clothes: 5, GreetingRow: 1799, InvitationRow: 1800),
    ];

    /// <summary>The number of the programme that the next invitation is for.</summary>
    public static int Program_N;

    Node MainText,
        Head,
        Clo,
        Leg1,
        Leg2,
        poster;

    public static void Announce(Programme programme)
    {
        Program_N = programme.Number;
        Main_controll.Open("Prefab/Writer_Noti", "Money_panel");
    }

    protected override void FirstFrame()
    {
        Panels.Enter(Node, Btn_Exit);
        SetWiterImg();
    }

    void SetWiterImg()
    {
        var isMasked = Program_N == Programme.Masked.Number;
        var writer = isMasked ? s_maskedWriters[Programme.Masked.Writer] : s_survivalWriters[Programme.Survival.Writer];

        poster.Sprite = isMasked ? "ui/show_mask" : "ui/show_survival";
        Head.Sprite = $"{Pictures}PD_hair_{writer.Hair}";
        Clo.Sprite = $"{Pictures}manager_clo_{writer.Clothes}";
        Leg1.Sprite = Leg2.Sprite = Clo.Sprite + "_d";
        MainText.Text = $"{text_controll.data[writer.GreetingRow]}\n{text_controll.data[writer.InvitationRow]}";
    }

    public void btn_broad()
    {
        audio_controll.btn_1();
        Main_controll.Open("Prefab/broadcasting");
        Node.Remove();
    }

    public void Btn_Exit()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}
