namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Inventory
{
    Node inven_scroll;
    Node Notice_t;

    /// <summary>The ids of those who are to take one off.</summary>
    public static string? SelectedIdol_Hair_N_cancel,
        SelectedIdol_Clo_N_cancel,
        SelectedIdol_SpHair_N_cancel,
        SelectedIdol_SpClo_N_cancel;

    /// <summary>The second concept that a cell of hair or clothes named last.</summary>
    public static string SecondType = "";

    /// <summary>The words on the girls' button, and on the boys'.</summary>
    Node[] GenderBtn_text = [];

    public static int NumofSpHair
    {
        get => Store.Int("NumofSpHair");
        set => Store.Set("NumofSpHair", value);
    }

    public static int NumofSpClo
    {
        get => Store.Int("NumofSpClo");
        set => Store.Set("NumofSpClo", value);
    }

    public string HairGender => GroupGender;
    public string cloGender => GroupGender;
    public string selectedGender => GroupGender;
    public int NumofIdols => Members.Count;

    /// <summary>With fewer things than this there is nothing to scroll.</summary>
    const int ThingsToScroll = 9;

    /// <summary>How many things lie behind each tab of the concepts.</summary>
    public int NumofType_cool => CountOf(Stat.Cool);
    public int NumofType_cute => CountOf(Stat.Cute);
    public int NumofType_pretty => CountOf(Stat.Pretty);
    public int NumofType_sexy => CountOf(Stat.Sexy);

    /// <summary>Lists each concept in turn and stays on the last; tabs and dots are left as they are.</summary>
    public void GetNumofType()
    {
        foreach (var concept in Stat.Concepts)
        {
            s_concept = concept;
            ListConcept();
        }
    }

    int CountOf(Stat concept) => ByConcept()[concept].Count();

    public void scroll_list_controll() => inven_scroll.Get<Scroll>()!.Enabled = InstantNum >= ThingsToScroll;

    /// <summary>Says what the dots mean.</summary>
    public void SetTrueNotice_t() => Notice_t.Active = true;

    public void SetFalseNotice_t() => Notice_t.Active = false;

    /// <summary>The ids of the members who are to put on a thing of each kind.</summary>
    public static string? SelectedIdol_Hair_N,
        SelectedIdol_Clo_N,
        SelectedIdol_SpHair_N,
        SelectedIdol_SpClo_N;

    List<Character> Ticked => [.. InvenIdols.Where(card => card.Picked).Select(card => card.Member)];

    /// <summary>The ticked members take off their hair or clothes.</summary>
    public void FindSelectIdol()
    {
        foreach (var member in Ticked)
        {
            if (HairPart)
                SelectedIdol_Hair_N = member.ToString();
            else
                SelectedIdol_Clo_N = member.ToString();

            Strip(member.Worn(HairPart ? Catalogue.Hair : Catalogue.Clo));
        }
    }

    public void FindSelectSpIdol()
    {
        foreach (var member in Ticked)
        {
            if (SHairPart)
                SelectedIdol_SpHair_N = member.ToString();
            else
                SelectedIdol_SpClo_N = member.ToString();

            Strip(member.Worn(SHairPart ? Catalogue.SpHair : Catalogue.SpClo));
        }
    }

    public void Save_Hair_Data_Plus() => PutOn(Catalogue.Hair, SelectedIdol_Hair_N);

    public void Save_SpHair_Data_Plus() => PutOn(Catalogue.SpHair, SelectedIdol_SpHair_N);

    public void Save_SpClo_Data_Plus() => PutOn(Catalogue.SpClo, SelectedIdol_SpClo_N);

    public void Save_Clo_Data_Plus()
    {
        foreach (var member in Ticked)
        {
            SelectedIdol_Clo_N = member.ToString();
            PutOn(Catalogue.Clo, SelectedIdol_Clo_N);
        }
    }

    public void Save_Hair_Data_Minus() => TakeOff(Catalogue.Hair, SelectedIdol_Hair_N_cancel);

    public void Save_Clo_Data_Minus() => TakeOff(Catalogue.Clo, SelectedIdol_Clo_N_cancel);

    public void Save_SpHair_Data_Minus() => TakeOff(Catalogue.SpHair, SelectedIdol_SpHair_N_cancel);

    public void Save_SpClo_Data_Minus() => TakeOff(Catalogue.SpClo, SelectedIdol_SpClo_N_cancel);

    /// <summary>Whoever wears bought clothes loses the values of those that were chosen last.</summary>
    public void Save_Clo_Data_Minus_AlreadyWear()
    {
        foreach (var member in Listed.Where(member => member.Worn(Catalogue.Clo).Picture != member.BaseClothes))
            Subtract(member, ItemCell.Last(Catalogue.Clo));

        MakeZeroCONCEPTpoint();
    }

    /// <summary>No member of any group has a style that is unreadable or below 0.</summary>
    public static void MakeZeroCONCEPTpoint()
    {
        foreach (var member in Group.AllMembers)
        {
            foreach (var concept in Stat.Concepts.Where(concept => member[concept] < 1))
                member[concept] = 0;
        }
    }

    long SafePlusStat(long current, long plus) => Math.Max(0, Stored.Sum(Counted(current), Counted(plus)));

    void PutOn(Catalogue kind, string? id)
    {
        if (Character.Parse(id) is not { } member || ItemCell.Last(kind) is not { } item)
            return;

        member.Worn(kind).Change(item);
        foreach (var concept in Stat.Concepts)
            member[concept] = SafePlusStat(member[concept], item[concept]);

        if (IsProduction)
            SetProduceDataPlus();
    }

    void TakeOff(Catalogue kind, string? id)
    {
        if (Character.Parse(id) is not { } member)
            return;

        member.Worn(kind).Change(null);
        Subtract(member, ItemCell.Last(kind));
        MakeZeroCONCEPTpoint();
    }

    public static string? SelectedHair_ID => Chosen(Catalogue.Hair)?.Picture;
    public static string? SelectedClo_ID => Chosen(Catalogue.Clo)?.Picture;
    public static string? SelectedSpHair_ID => Chosen(Catalogue.SpHair)?.Picture;
    public static string? SelectedSpClo_ID => Chosen(Catalogue.SpClo)?.Picture;

    /// <summary>Adds a card for everybody in the group, whether they make the album or not.</summary>
    public void SetProducingIdols()
    {
        foreach (var (place, member) in Group.Current.Members.Index())
            AddCard($"proIdol_obj/{place}/{member}");
    }

    public static int NumOfHair => Catalogue.Hair.OwnedCount;
    public static int NumOfClo => Catalogue.Clo.OwnedCount;
}
