namespace Lumora;

/// <summary>The costume shop, where emeralds are spent: winners of two contests, and limited editions.</summary>
public partial class HAIR_CLO_PAC_2 : Component
{
    public const int WomenTab = 0;
    public const int MenTab = 1;
    public const int ContestTab = 3;

    /// <summary>The keys that tell whether the women's and the men's tab have ever been opened.</summary>
    static readonly string[] s_seenKeys = ["check_w_0", "check_m_0"];

    /// <summary>The costume that is being given.</summary>
    public static int ResultHair_N;
    public static int ResultClo_N;

    public static Costume Chosen => new(ResultHair_N, ResultClo_N);

    /// <summary>The tab that was chosen last.</summary>
    public static int SelectGenderItem;

    Node notifi_text;
    Node point;
    Node point_img;
    Node contestImg;
    Node WomanImg;
    Node ManImg;
    Node NewText_obj;
    Node[] check_notice = [];

    Node scroll_0;
    Node ItemList;

    Node scroll_1;
    Node Contest_1;
    Node Contest_2;
    Node Contest_List_1;
    Node Contest_List_2;

    /// <summary>Whose wardrobe gets a red dot. The contest is for everybody and raises none.</summary>
    static string Gender =>
        SelectGenderItem switch
        {
            WomenTab => "f",
            MenTab => "m",
            _ => "",
        };

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, Exit, holds: true);
        Btn_Select_CONTEST();
        Btn_Contest_2();
    }

    public void Exit()
    {
        audio_controll.btn_1();
        ResultHair_N = ResultClo_N = 0;
        Node.Remove();
    }

    public void x_mas_point_renew() => point.Text = $"{event_x_mas.x_mas_point}";

    public static void Notification() => notification_controll.Show(Notice.NewItem, "Money_panel");

    // ---------------------------------------------------------------- tabs

    public void Btn_Select_CONTEST() => SelectTab(ContestTab);

    public void Btn_Select_WOMAN() => SelectLimited(WomenTab);

    public void Btn_Select_MAN() => SelectLimited(MenTab);

    void SelectLimited(int tab)
    {
        Store.Set(s_seenKeys[tab], 1);
        SelectTab(tab);
        scroll_0.Get<Scroll>()!.Position = default;
        foreach (var card in ItemList.Below<HAIR_CLO_PAC_2_Idol>())
            card.SetItemNumber();
    }

    void SelectTab(int tab)
    {
        audio_controll.btn_1();
        SelectGenderItem = tab;

        var isContest = tab == ContestTab;
        contestImg.On = isContest;
        WomanImg.On = tab == WomenTab;
        ManImg.On = tab == MenTab;
        scroll_0.Active = !isContest;
        scroll_1.Active = isContest;
        point_img.Active = isContest;
        NewText_obj.Active = isContest;
        if (isContest)
            text_change_0();
        else
            text_change_1();

        x_mas_point_renew();
        SetCheckNotice();
    }

    void text_change_0() => notifi_text.Row = "fashion.contest_title";

    void text_change_1() => notifi_text.Row = "fashion.limited_title";

    public void SetCheckNotice()
    {
        foreach (var (key, dot) in s_seenKeys.Zip(check_notice))
            dot.Active = Store.Int(key) == 0;
    }

    public void Btn_Contest_1() => ShowContest(isFirst: true);

    public void Btn_Contest_2() => ShowContest(isFirst: false);

    void ShowContest(bool isFirst)
    {
        audio_controll.btn_1();
        Contest_1.On = isFirst;
        Contest_2.On = !isFirst;
        Contest_List_1.Active = isFirst;
        Contest_List_2.Active = !isFirst;
    }

    // ---------------------------------------------------------------- giving

    public static void CheckHair() => FancyShop.GotoResultHair = ItemGrant.Give(Catalogue.Hair, ResultHair_N, Gender);

    public static void CheckClo() => FancyShop.GotoResultClo = ItemGrant.Give(Catalogue.Clo, ResultClo_N, Gender);

    public static void Give(Costume costume)
    {
        ResultHair_N = costume.HairNumber;
        ResultClo_N = costume.ClothesNumber;
        CheckHair();
        CheckClo();
    }
}
