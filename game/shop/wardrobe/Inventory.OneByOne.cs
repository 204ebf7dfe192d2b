namespace Lumora;

/// <summary>
/// Dressing and undressing one member at once, by adding or taking away a thing's values. The window does not use it:
/// its OK counts everything anew.
/// </summary>
public partial class Inventory
{
    /// <summary>The ids of the members who are to put on a thing of each kind.</summary>
    public static string? SelectedIdol_Hair_N,
        SelectedIdol_Clo_N,
        SelectedIdol_SpHair_N,
        SelectedIdol_SpClo_N;

    /// <summary>The ids of those who are to take one off.</summary>
    public static string? SelectedIdol_Hair_N_cancel,
        SelectedIdol_Clo_N_cancel,
        SelectedIdol_SpHair_N_cancel,
        SelectedIdol_SpClo_N_cancel;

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

    long SafeMinusStat(long current, long minus) => Math.Max(0, Stored.Sum(Counted(current), -Counted(minus)));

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

    void Strip(Worn worn)
    {
        if (worn.Picture == worn.OwnPicture)
            return;

        worn.Picture = worn.OwnPicture;
        Subtract(worn.Wearer, worn.Item);
    }

    void Subtract(Character member, Item? item)
    {
        if (item == null)
            return;

        foreach (var concept in Stat.Concepts)
            member[concept] = SafeMinusStat(member[concept], item[concept]);

        if (IsProduction)
            SetProduceDataMinus(item.Values);
    }
}
