namespace Lumora;

/// <summary>What members say about their traits, and what the others say about them.</summary>
public partial class Talkbox_controll
{
    const int MainVocal = 1;

    /// <summary>The trait that was talked about last.</summary>
    public int CharN;

    /// <summary>It was another member who talked about it.</summary>
    public bool ChangeToOhterMemberB;

    public string? CharacterMent()
    {
        int[] traits = [.. new[] { CharacterN0, CharacterN1 }.Where(trait => trait > 0)];
        CharN = traits.Length > 1 ? AnyOf(traits) : traits.FirstOrDefault();
        if (!TraitTalk.All.TryGetValue(CharN, out var talk))
            return null;

        ChangeToOhterMemberB = Others.Count > 0 && talk.Others != null && Dice.Int(0, 2) == 1;
        if (!ChangeToOhterMemberB)
            return OwnLine(CharN, talk);

        ChangeToOhterMember();

        // One trait is catching: the other one says the same things.
        return talk.Others == talk.Own ? Line(talk.Own.PickOne()) : MyRealName + Line(talk.Others!.PickOne());
    }

    /// <summary>A line for which a name is missing gives way to another one of the trait.</summary>
    string? OwnLine(int trait, TraitTalk talk)
    {
        if (Worded(DrawOwnRow(trait, talk)) is { } line)
            return line;

        var others = Enumerable.Range(talk.Own.First, talk.Own.Count).Select(Worded).OfType<string>().ToList();
        return others.Count > 0 ? others[Dice.Loose.Next(others.Count)] : null;
    }

    int DrawOwnRow(int trait, TraitTalk talk) =>
        trait switch
        {
            TraitTalk.AboutSinging => DrawSingingRow(talk.Own),
            TraitTalk.ByGender => DrawRowByGender(talk.Own),
            TraitTalk.AboutOtherGroups when Group.Count < 2 => (talk.Own with { Last = talk.Own.Last - 1 }).PickOne(),
            _ => talk.Own.PickOne(),
        };

    /// <summary>The first of the two lines does not suit a main vocal.</summary>
    int DrawSingingRow(TalkRows rows) => Dice.Int(0, 2) == 0 && _speaker.Position != MainVocal ? rows.First : rows.Last;

    int DrawRowByGender(TalkRows ofMen)
    {
        if (Group.Gender == "m")
            return ofMen.PickOne();
        if (Group.Gender != "f")
            return SpeakerIsMale ? TraitTalk.ManAmongBoth.PickOne() : TraitTalk.WomanAmongBoth;

        // Women share all but the men's last two lines, and have one of their own.
        var shared = ofMen with
        {
            Last = ofMen.Last - 1,
        };
        var row = shared.PickOne();
        return row == shared.Last ? TraitTalk.WomanAmongWomen : row;
    }

    /// <summary>The line with the name that it begins with; null when there is no such name.</summary>
    string? Worded(int row) =>
        row switch
        {
            TraitTalk.NamesLeader => LineAbout(LeaderName, row),
            TraitTalk.NamesMember => LineAbout(RandomMemberName(), row),
            TraitTalk.NamesColleague => LineAbout(ColleagueName(), row),
            _ when TraitTalk.NameFanClub.Contains(row) => LineAbout(Group.FanClub, row),
            _ when TraitTalk.NameGroup.Contains(row) => LineAbout(Group.Name, row),
            _ => Line(row),
        };

    /// <summary>Somebody of another group, with the name of that group.</summary>
    static string? ColleagueName()
    {
        var groups = Group.All.Where(group => group != Group).ToList();
        if (groups.Count == 0)
            return null;

        var other = AnyOf(groups);
        return other.Members.Count > 0 ? $"{other.Name},{AnyOf(other.Members).Name}" : null;
    }
}
