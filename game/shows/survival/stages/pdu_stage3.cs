namespace Lumora;

/// <summary>The colour-team stage: the 21 who are left, in seven teams of three from red to white.</summary>
public partial class pdu_stage3 : BattleStage
{
    const int FirstTeamRow = 2083;
    const int NextTeamRow = 2084;

    /// <summary>Two of the teams, by their places.</summary>
    const int Red = 0,
        Green = 3;

    static readonly DiceRange s_styles = new(1, 5);
    static readonly DiceRange s_costumeNumbers = new(0, 41);

    static readonly int[] s_votes = new int[pdu_get_team.TeamCount];

    /// <summary>The colour that performs, or performed last: 1 red to 7 white.</summary>
    public static int color;

    /// <summary>The result: everybody with points, the best first. The ranking ceremony reads it.</summary>
    public static readonly List<Contestant> ResultPduData = [];

    /// <summary>The team that performs or is being scored, from 0.</summary>
    public int NowTeamN;

    /// <summary>The style of each colour's costumes; none for the player's team, which brings its own.</summary>
    public readonly string?[] color_concept = new string?[pdu_get_team.TeamCount];
    public string costume_string = "";
    public int clo_ran;

    /// <summary>For each colour the numbers of its three costumes.</summary>
    readonly int[][] _costumes = [.. pdu_get_team.Teams.Select(_ => new int[Season.ColourTeamSize])];

    Node[] sp_hair = [],
        sp_clo = [];

    protected override BattleRules Rules => BattleRules.Colours;
    protected override int[] Votes => s_votes;
    protected override int TeamOfHearts => color - 1;

    protected override IReadOnlyList<Contestant> LineUpOf(int team) => pdu_get_team.Teams[team];

    protected override bool IsMine(int team) => team == pdu_get_team.MyTeamN;

    protected override string Announcement(int team) =>
        team == Red ? text_controll.data[FirstTeamRow] : $"{text_controll.data[NextTeamRow]} {NameOf(team)}!";

    string NameOf(int team) => text_controll.data[Rules.Acts[team].Row];

    protected override void Prepare()
    {
        ResultPduData.Clear();
        foreach (var team in Teams)
            team_names[team].Text = NameOf(team);
    }

    // ---------------------------------------------------------------- costumes

    protected override void BringOn(int team)
    {
        color = team + 1;
        NowTeamN = team;
        if (IsMine(team))
        {
            SetMyCostumeSet();
            audio_controll.pdu_song();
        }
        else
        {
            costume_Set();
            PlaySong(Stat.Concepts.FirstOrDefault(concept => StyleOf(concept) == costume_string));
        }
    }

    /// <summary>The player's team, as it left the dress room.</summary>
    public void SetMyCostumeSet()
    {
        ShowHeads(pdu_get_team.MyTeamN);
        foreach (var (member, figure) in trainee_obj.Index())
        {
            var clothes = pdu_dressroom.CloID[member];
            ShowFigure.Wear(figure, clothes == "" ? ShowFigure.StageUniform : clothes);
            WearSpecials(member, pdu_dressroom.SpHairID[member], pdu_dressroom.SpCloID[member]);
        }
    }

    /// <summary>Another team: three costumes of one style.</summary>
    public void costume_Set()
    {
        LightSet(true);
        color_concept[NowTeamN] = StyleOf(Stat.Concepts[s_styles.Roll() - 1]);
        for (var member = 0; member < Season.ColourTeamSize; member++)
        {
            clo_ran = s_costumeNumbers.Roll();
            NoteCostume(member);
        }

        DressAsPerformed(NowTeamN);
    }

    void NoteCostume(int member) => _costumes[NowTeamN][member] = clo_ran;

    void DressAsPerformed(int team)
    {
        ShowHeads(team);
        costume_string = color_concept[team] ?? "";
        foreach (var (member, figure) in trainee_obj.Index())
        {
            ShowFigure.Wear(figure, costume_string == "" ? null : CostumeOf(costume_string, _costumes[team][member]));
            WearSpecials(member, "", "");
        }
    }

    void WearSpecials(int member, string hair, string clothes)
    {
        Wardrobe.LaySpecial(sp_hair[member], isHair: true, hair);
        Wardrobe.LaySpecial(sp_clo[member], isHair: false, clothes);
    }
}
