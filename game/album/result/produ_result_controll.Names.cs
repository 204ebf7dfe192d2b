namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class produ_result_controll
{
    public long real_totla_profit => _bill.Profit;

    public void get_data() => album_sell_controll.LoadFigures();

    public static int Before_topic => (int)Album.LastTopic;
    public static string Before_sub => Album.LastConcept;
    public static int rank_award_int => Album.AwardRank;
}
