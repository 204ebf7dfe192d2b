namespace Lumora;

/// <summary>Where the player's team of the survival show is dressed. Nothing of it is stored.</summary>
public partial class pdu_dressroom : Episode
{
    static readonly Sayings s_chatter = new(2125, Count: 6);

    /// <summary>Which of the three is being dressed.</summary>
    public static int SelectedPdu_N;

    public static List<Contestant> Pdu_MyTeam = [];

    /// <summary>For each of the three the id of what is worn, or "". The stage dresses the team by them.</summary>
    public static readonly string[] CloID = ["", "", ""],
        SpHairID = ["", "", ""],
        SpCloID = ["", "", ""];

    static readonly Dictionary<Catalogue, string[]> s_ids = new()
    {
        [Catalogue.Clo] = CloID,
        [Catalogue.SpHair] = SpHairID,
        [Catalogue.SpClo] = SpCloID,
    };

    /// <summary>For each of the three, what the thing of a kind adds to a concept.</summary>
    static readonly Dictionary<(Catalogue Kind, Stat Concept), int[]> s_values = s_ids
        .Keys.SelectMany(_ => Stat.Concepts, (kind, concept) => (kind, concept))
        .ToDictionary(key => key, _ => new int[Season.ColourTeamSize]);

    /// <summary>Of each of the three.</summary>
    Node[] figures,
        SpHair,
        SpClo,
        Name_t,
        spot_light;

    static IEnumerable<int> Members => Enumerable.Range(0, Season.ColourTeamSize);

    /// <summary>Null stands for the uniform, or for no special thing.</summary>
    static void Note(int member, Catalogue kind, Item? item)
    {
        s_ids[kind][member] = item?.Picture ?? "";
        foreach (var concept in Stat.Concepts)
            Values(kind, concept)[member] = int.CreateSaturating(item?[concept] ?? 0);
    }

    static void Undress(int member)
    {
        foreach (var kind in s_ids.Keys)
            Note(member, kind, null);
    }

    protected override void FirstFrame()
    {
        audio_controll.shop_song();
        Pdu_MyTeam = Season.MyTeam;
        foreach (var (i, member) in Pdu_MyTeam.Index())
        {
            Undress(i);
            ShowFigure.Dress(figures[i], member);
            Name_t[i].Text = member.ShownName;
        }

        Btn_idol_0();
        SetAbilityRank();
        SetData();
        Next(Talk_0);
    }

    void Talk_0()
    {
        var speaker = Pdu_MyTeam.PickOne()!;
        Say(Voice.Of(speaker), s_chatter.DrawWords(), then: Talk_0);
    }

    // ---------------------------------------------------------------- dressing

    public void Btn_idol_0() => Select(0);

    public void Btn_idol_1() => Select(1);

    public void Btn_idol_2() => Select(2);

    void Select(int selected)
    {
        audio_controll.btn_1();
        SelectedPdu_N = selected;
        foreach (var member in Members)
        {
            spot_light[member].Active = member == selected;
            Name_t[member].On = member == selected;
            figures[member].Person.Face = member == selected ? "happy" : null;
        }
    }

    /// <summary>It takes the place of what the selected member wore of its kind.</summary>
    public void Wear(Item item)
    {
        Note(SelectedPdu_N, item.Kind, item);
        Redress();
        Effects.Burst("stars", figures[SelectedPdu_N].Parent!);
    }

    public void Btn_Reset()
    {
        audio_controll.btn_1();
        Undress(SelectedPdu_N);
        Redress();
    }

    void Redress()
    {
        var member = SelectedPdu_N;
        ShowFigure.Wear(figures[member], CloID[member]);
        Wardrobe.LaySpecial(SpHair[member], isHair: true, SpHairID[member]);
        Wardrobe.LaySpecial(SpClo[member], isHair: false, SpCloID[member]);
        SetData();
    }

    public void Btn_Done()
    {
        audio_controll.btn_1();
        GotoStage();
    }

    public void GotoStage() => HandOver(nameof(pdu_stage3), name: nameof(pdu_stage3));
}
