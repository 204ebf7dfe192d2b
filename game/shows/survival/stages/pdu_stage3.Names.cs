namespace Lumora;

/// <summary>The seven colours' values under their established names.</summary>
public partial class pdu_stage3
{
    const int Orange = 1,
        Yellow = 2,
        Blue = 4,
        Black = 5,
        White = 6;

    public static int red_sc_int
    {
        get => s_votes[Red];
        set => s_votes[Red] = value;
    }

    public static int oran_sc_int
    {
        get => s_votes[Orange];
        set => s_votes[Orange] = value;
    }

    public static int yell_sc_int
    {
        get => s_votes[Yellow];
        set => s_votes[Yellow] = value;
    }

    public static int gree_sc_int
    {
        get => s_votes[Green];
        set => s_votes[Green] = value;
    }

    public static int blue_sc_int
    {
        get => s_votes[Blue];
        set => s_votes[Blue] = value;
    }

    public static int deep_b_sc_int
    {
        get => s_votes[Black];
        set => s_votes[Black] = value;
    }

    public static int pur_sc_int
    {
        get => s_votes[White];
        set => s_votes[White] = value;
    }

    public long red_p
    {
        get => _totals[Red];
        set => _totals[Red] = value;
    }

    public long orange_p
    {
        get => _totals[Orange];
        set => _totals[Orange] = value;
    }

    public long yelllow_p
    {
        get => _totals[Yellow];
        set => _totals[Yellow] = value;
    }

    public long green_p
    {
        get => _totals[Green];
        set => _totals[Green] = value;
    }

    public long blue_p
    {
        get => _totals[Blue];
        set => _totals[Blue] = value;
    }

    public long black_p
    {
        get => _totals[Black];
        set => _totals[Black] = value;
    }

    public long white_p
    {
        get => _totals[White];
        set => _totals[White] = value;
    }

    public int[] red_ar => _costumes[Red];
    public int[] oran_ar => _costumes[Orange];
    public int[] yell_ar => _costumes[Yellow];
    public int[] gree_ar => _costumes[Green];
    public int[] blue_ar => _costumes[Blue];
    public int[] blac_ar => _costumes[Black];
    public int[] whit_ar => _costumes[White];

    public void win_costume_set_red() => DressAsPerformed(Red);

    public void win_costume_set_oran() => DressAsPerformed(Orange);

    public void win_costume_set_yell() => DressAsPerformed(Yellow);

    public void win_costume_set_gree() => DressAsPerformed(Green);

    public void win_costume_set_blue() => DressAsPerformed(Blue);

    public void win_costume_set_blac() => DressAsPerformed(Black);

    public void win_costume_set_whi() => DressAsPerformed(White);

    public void color_set_0() => NoteCostume(0);

    public void color_set_1() => NoteCostume(1);

    public void color_set_2() => NoteCostume(2);

    public List<int> Points => PointsOf(All_Trainee);

    public static void check_point_sta() => Scene.Find<pdu_stage3>(nameof(pdu_stage3))?.check_point();
}
