namespace Lumora;

/// <summary>The page of the current group's members: their cards in a row, and all about the selected one.</summary>
public partial class manage_Group : Component, ISpeaks
{
    const int FirstCardX = 195;
    const int CardDistance = 309;
    const int RowHeight = 421;

    Node Idol_Mem_parent,
        MemberScroll,
        Thumnail_obj,
        GroupName,
        NumofIdols_t;

    /// <summary>Those whom the page shows, in their order.</summary>
    IReadOnlyList<Character> _members = [];

    /// <summary>The member that the page is about; null while the group has none.</summary>
    public Character? Selected => _members.ElementAtOrDefault(Idol_Member.Idol_N_i);

    protected override void FirstFrame()
    {
        if (Tutorial_controll.Runs)
            AwaitFirstGroup();
        else
            Renew();
    }

    void AwaitFirstGroup()
    {
        Group.First.MemberLimit = Group.FirstLimit;
        Thumnail_obj.Active = false;
        SetFirst();
        SetArrayLength();
    }

    /// <summary>Everything anew, with the first member selected.</summary>
    public void Renew()
    {
        SetArrayLength();
        DeleteCharacterBoxes();
        SetCharacterBoxes();
        SetDataAtFirst();
    }

    /// <summary>The same member stays selected.</summary>
    public void change_lang()
    {
        var place = Idol_Member.Idol_N_i;
        DeleteCharacterBoxes();
        SetCharacterBoxes();
        ShowMemberAt(place);
    }

    public void SetGroupNameT() => GroupName.Text = Group.Current.Name;

    // ---------------------------------------------------------------- the row of cards

    /// <summary>Loads the members anew.</summary>
    public void SetArrayLength() => _members = Group.Current.Members;

    public void DeleteCharacterBoxes() => Idol_Mem_parent.Clear();

    /// <summary>A card for each member, one for each free place, and one that sells another place.</summary>
    public void SetCharacterBoxes()
    {
        var limit = Group.Current.MemberLimit;
        var cards = _members.Count == 0 ? 0 : Math.Clamp(limit + 1, _members.Count, Group.MostMembers);
        for (var place = 0; place < cards; place++)
        {
            if (place < _members.Count)
                AddCard("Idol_Member", "Idol_Member/" + place, place);
            else if (place < limit)
                AddCard("Idol_Member_empty", "IdolMember_empty_" + place, place);
            else
                AddCard("Plus_member", "Plus_member", place);
        }

        MemberScroll.Size = new(2 * FirstCardX + CardDistance * Math.Max(0, cards - 1), RowHeight);
        NumofIdols_t.Text = $"{_members.Count}/{limit}";

        Select(0);
        GetIdolsTitle();
    }

    void AddCard(string template, string name, int place)
    {
        var card = Templates.Make("Prefab/MANAGE/" + template);
        card.Name = name;
        card.At = new(FirstCardX + CardDistance * place, 0);
        Idol_Mem_parent.Add(card);
    }

    // ---------------------------------------------------------------- the selection

    public void SetDataAtFirst() => ShowMemberAt(0);

    void ShowMemberAt(int place)
    {
        Select(place);
        SetData();
        GetIdolsTitle();
    }

    void Select(int place)
    {
        Idol_Member.Idol_N_i = place;
        Idol_Member.Idol_Numbers = Selected?.ToString() ?? "";
    }
}
