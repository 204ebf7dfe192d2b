namespace Lumora;

/// <summary>The four teams' values under their established names.</summary>
public partial class pdu_stage2
{
    const int Cool = 0,
        Cute = 1,
        Pretty = 2,
        Sexy = 3;

    public static int cool_sc
    {
        get => s_votes[Cool];
        set => s_votes[Cool] = value;
    }

    public static int cute_sc
    {
        get => s_votes[Cute];
        set => s_votes[Cute] = value;
    }

    public static int pretty_sc
    {
        get => s_votes[Pretty];
        set => s_votes[Pretty] = value;
    }

    public static int sexy_sc
    {
        get => s_votes[Sexy];
        set => s_votes[Sexy] = value;
    }

    public long cool_cep_sc
    {
        get => _teams[Cool].ConceptPoints;
        set => _teams[Cool].ConceptPoints = value;
    }

    public long cute_cop_sc
    {
        get => _teams[Cute].ConceptPoints;
        set => _teams[Cute].ConceptPoints = value;
    }

    public long pretty_cep_sc
    {
        get => _teams[Pretty].ConceptPoints;
        set => _teams[Pretty].ConceptPoints = value;
    }

    public long sexy_cep_so
    {
        get => _teams[Sexy].ConceptPoints;
        set => _teams[Sexy].ConceptPoints = value;
    }

    public List<Contestant> Cool_team => _teams[Cool].Members;
    public List<Contestant> Cute_team => _teams[Cute].Members;
    public List<Contestant> Pretty_team => _teams[Pretty].Members;
    public List<Contestant> Sexy_team => _teams[Sexy].Members;

    public List<Contestant> CoolTeam_Result => _teams[Cool].BestFirst;
    public List<Contestant> CuteTeam_Result => _teams[Cute].BestFirst;
    public List<Contestant> PrettyTeam_Result => _teams[Pretty].BestFirst;
    public List<Contestant> SexyTeam_Result => _teams[Sexy].BestFirst;

    public int cool_p => _teams[Cool].Size;
    public int cute_p => _teams[Cute].Size;
    public int pretty_p => _teams[Pretty].Size;
    public int sexy_p => _teams[Sexy].Size;

    public int win_cool => _teams[Cool].Costume;
    public int win_cute => _teams[Cute].Costume;
    public int win_pretty => _teams[Pretty].Costume;
    public int win_sexy => _teams[Sexy].Costume;

    public List<int> Coolteam_concept => PointsOf(_teams[Cool].Members);
    public List<int> Cuteteam_concept => PointsOf(_teams[Cute].Members);
    public List<int> Prettyteam_concept => PointsOf(_teams[Pretty].Members);
    public List<int> Sexyteam_concept => PointsOf(_teams[Sexy].Members);
    public List<int> PointList => PointsOf(Pdu_data);

    public long MyCool => StyleOfEntrant(Stat.Cool);
    public long MyCute => StyleOfEntrant(Stat.Cute);
    public long MyPretty => StyleOfEntrant(Stat.Pretty);
    public long MySexy => StyleOfEntrant(Stat.Sexy);

    public int F_r => _pointsByGrade.GetValueOrDefault(ShowGrade.F);
    public int D_r => _pointsByGrade.GetValueOrDefault(ShowGrade.D);
    public int C_r => _pointsByGrade.GetValueOrDefault(ShowGrade.C);
    public int B_r => _pointsByGrade.GetValueOrDefault(ShowGrade.B);
    public int A_r => _pointsByGrade.GetValueOrDefault(ShowGrade.A);
    public int S_r => _pointsByGrade.GetValueOrDefault(ShowGrade.S);
    public int SS_r => _pointsByGrade.GetValueOrDefault(ShowGrade.SS);
    public int P_r => _pointsByGrade.GetValueOrDefault(ShowGrade.P);

    public string final_rank => NameAt(0);
    public string Rank_2 => NameAt(1);
    public string Rank_3 => NameAt(2);
    public string Rank_4 => NameAt(3);

    public string costume_string => StyleOf(Dressed.Concept);
    public string clo_final_st => Stored.Write(Dressed.Costume);
    public int count => Dressed.Members.Count;

    string NameAt(int place) => place < _placing.Count ? _teams[_placing[place]].Name : "";
}
