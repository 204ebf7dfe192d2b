namespace Lumora;

/// <summary>
/// What members say about their roles in the group. A kind of line gives null when a name is missing.
/// </summary>
public partial class Talkbox_controll
{
    sealed record Kind(string Name, bool Suits, Func<string?> Say);

    /// <summary>Who is marked as something in the group; a mark on somebody who has left counts for nothing.</summary>
    static Character? Marked(GroupKey<string> mark) =>
        Character.Parse(Group[mark]) is { } who && Group.Members.Contains(who) ? who : null;

    static Character? Youngest => Marked(GroupKeys.Youngest);
    static Character? Oldest => Marked(GroupKeys.Oldest);
    static Character? Leader => Marked(GroupKeys.Leader);
    static Character? Center => Marked(GroupKeys.Center);

    static string? YoungestName => Youngest?.Name;
    static string? Oldestname => Oldest?.Name;
    static string? LeaderName => Leader?.Name;
    static string? CenterName => Center?.Name;

    bool SpeakerIsMale => _speaker.Sex == "m";

    IEnumerable<Kind> Kinds()
    {
        var inCompany = Others.Count > 0;
        var isPlain = _speaker != Youngest && _speaker != Oldest && _speaker != Leader;
        return
        [
            new("youngest", inCompany && _speaker == Youngest, YoungestMent),
            new("oldest", inCompany && _speaker == Oldest, OldestMent),
            new("leader", inCompany && _speaker == Leader, LeaderMent),
            new("center", inCompany && _speaker == Center, CenterMent),
            new("position", inCompany && _speaker.Position > 0, PositionMent),
            new("solo", !inCompany, SoloMent),
            new("character0", _speaker.Trait(0) > 0, CharacterMent),
            new("character1", _speaker.Trait(1) > 0, CharacterMent),
            new("noyoungoldlead", inCompany && isPlain, NoPositionMent),
            new("noleader", Leader != null && _speaker != Leader, NoLeaderMent),
            new("nocenter", Center != null && _speaker != Center, NoCenterMent),
        ];
    }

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
        return Others.MinBy(member => member.Age)!.Name + Line(TalkRows.AboutYoungest.Draw());
    }

    public string? YoungestMent()
    {
        var row = TalkRows.Youngest.Draw();
        if (!TalkRows.YoungestOfMen.Holds(row))
            return Line(row);

        return Line(
            Group.Gender switch
            {
                "m" => row,
                "f" => row + TalkRows.YoungestOfMen.Count,
                _ => TalkRows.YoungestOfMixed(SpeakerIsMale) + Draw.Int(0, TalkRows.YoungestOfMen.Count),
            }
        );
    }

    public string? OldestMent()
    {
        var row = TalkRows.Oldest.Draw();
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
        var row = TalkRows.Leader.Draw();
        if (row != TalkRows.Leader.Last)
            return Line(row);

        ChangeToOhterMember();
        return nameS + Line(row);
    }

    public string? CenterMent() => Line(TalkRows.Center.Draw());

    public string? PositionMent() =>
        TalkRows.Positions.ElementAtOrDefault(_speaker.Position - 1) is { } rows ? Line(rows.Draw()) : null;

    public string? SoloMent() => Line(TalkRows.Solo.Draw());

    public string? NoPositionMent()
    {
        var row = TalkRows.AboutAges.Draw();
        return LineAbout(TalkRows.AboutYoungest.Holds(row) ? YoungestName : Oldestname, row);
    }

    public string? NoLeaderMent() => LineAbout(LeaderName, TalkRows.AboutLeader);

    public string? NoCenterMent() => LineAbout(CenterName, TalkRows.AboutCenter.Draw());
}
