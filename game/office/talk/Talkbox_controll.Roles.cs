namespace Lumora;

/// <summary>
/// What members say about their roles in the group. A kind of line gives null when a name is missing.
/// </summary>
public partial class Talkbox_controll
{
    sealed record Kind(string Name, bool Suits, Func<string?> Say);

    static Character? Youngest => Group.Marked(GroupKeys.Youngest);
    static Character? Oldest => Group.Marked(GroupKeys.Oldest);
    static Character? Leader => Group.Leader;
    static Character? Center => Group.Center;

    static string? YoungestName => Youngest?.Name;
    static string? Oldestname => Oldest?.Name;
    static string? LeaderName => Leader?.Name;
    static string? CenterName => Center?.Name;

    bool SpeakerIsMale => _speaker.Sex == "m";

    int CharacterN0 => _speaker.Trait(0);
    int CharacterN1 => _speaker.Trait(1);

    // What the speaker is. Who is alone has no role.
    bool SoloB => Others.Count == 0;
    bool YoungestB => !SoloB && _speaker == Youngest;
    bool OldestB => !SoloB && _speaker == Oldest;
    bool LeaderB => !SoloB && _speaker == Leader;
    bool CenterB => !SoloB && _speaker == Center;
    bool PositionB => !SoloB && _speaker.Position > 0;
    bool Character0B => CharacterN0 > 0;
    bool Character1B => CharacterN1 > 0;
    bool NodolyoungleadB => !SoloB && !YoungestB && !OldestB && !LeaderB;
    bool NoleaderB => Leader != null && _speaker != Leader;
    bool NoCenterB => Center != null && _speaker != Center;

    IEnumerable<Kind> Kinds() =>
        [
            new("youngest", YoungestB, YoungestMent),
            new("oldest", OldestB, OldestMent),
            new("leader", LeaderB, LeaderMent),
            new("center", CenterB, CenterMent),
            new("position", PositionB, PositionMent),
            new("solo", SoloB, SoloMent),
            new("character0", Character0B, CharacterMent),
            new("character1", Character1B, CharacterMent),
            new("noyoungoldlead", NodolyoungleadB, NoPositionMent),
            new("noleader", NoleaderB, NoLeaderMent),
            new("nocenter", NoCenterB, NoCenterMent),
        ];

    string ChooseLine()
    {
        var kinds = Kinds().Where(kind => kind.Suits).ToList();
        RandomNumberList = [.. kinds.Select(kind => kind.Name)];
        while (kinds.Count > 0)
        {
            var kind = AnyOf(kinds);
            if (kind.Say() is { } line)
                return line;

            kinds.Remove(kind);
        }

        // Nobody has been marked as anything yet, but their ages are known.
        return Others.MinBy(member => member.Age)!.Name + Line(TalkRows.AboutYoungest.PickOne());
    }

    public string? YoungestMent()
    {
        var row = TalkRows.Youngest.PickOne();
        if (!TalkRows.YoungestOfMen.Holds(row))
            return Line(row);

        return Line(
            Group.Gender switch
            {
                "m" => row,
                "f" => row + TalkRows.YoungestOfMen.Count,
                _ => TalkRows.YoungestOfMixed(SpeakerIsMale) + Dice.Int(0, TalkRows.YoungestOfMen.Count),
            }
        );
    }

    public string? OldestMent()
    {
        var row = TalkRows.Oldest.PickOne();
        if (row != TalkRows.Oldest.Last)
            return Line(row);

        return Line(
            Group.Gender switch
            {
                "m" => row,
                "f" => TalkRows.OldestOfWomen,
                _ => TalkRows.OldestOfMixed(SpeakerIsMale),
            }
        );
    }

    /// <summary>The last of these lines is said by somebody else, about the leader.</summary>
    public string? LeaderMent()
    {
        var row = TalkRows.Leader.PickOne();
        if (row != TalkRows.Leader.Last)
            return Line(row);

        ChangeToOhterMember();
        return nameS + Line(row);
    }

    public string? CenterMent() => Line(TalkRows.Center.PickOne());

    public string? PositionMent() =>
        TalkRows.Positions.ElementAtOrDefault(_speaker.Position - 1) is { } rows ? Line(rows.PickOne()) : null;

    public string? SoloMent() => Line(TalkRows.Solo.PickOne());

    public string? NoPositionMent()
    {
        var row = TalkRows.AboutAges.PickOne();
        return LineAbout(TalkRows.AboutYoungest.Holds(row) ? YoungestName : Oldestname, row);
    }

    public string? NoLeaderMent() => LineAbout(LeaderName, TalkRows.AboutLeader);

    public string? NoCenterMent() => LineAbout(CenterName, TalkRows.AboutCenter.PickOne());
}
