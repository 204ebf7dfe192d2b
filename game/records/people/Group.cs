namespace Lumora;

/// <summary>An idol group, in one of the five slots.</summary>
public sealed record Group(int Slot)
{
    public const int MostGroups = 5;
    public const int MostMembers = 10;

    /// <summary>So many places has a new group.</summary>
    public const int FirstLimit = 5;

    /// <summary>The group in the lowest slot, which the tutorial forms.</summary>
    public static Group First => new(0);

    /// <summary>The group that the player looks after now.</summary>
    public static Group Current
    {
        get => new(Store.Int("NowGroup_N"));
        set => Store.Set("NowGroup_N", value.Slot);
    }

    /// <summary>How many groups the agency has.</summary>
    public static int Count
    {
        get => Store.Int("NumOfGroups");
        set => Store.Set("NumOfGroups", value);
    }

    /// <summary>How many it may have.</summary>
    public static int Limit
    {
        get => Store.Int("Group_N_limit");
        set => Store.Set("Group_N_limit", value);
    }

    public static IReadOnlyList<Group> All =>
        [.. Enumerable.Range(0, Math.Clamp(Count, 0, MostGroups)).Select(slot => new Group(slot))];

    /// <summary>The idols of all groups.</summary>
    public static IEnumerable<Character> AllMembers => All.SelectMany(group => group.Members);

    /// <summary>The slot, as the names of objects have it.</summary>
    public override string ToString() => Stored.Write(Slot);

    // ---------------------------------------------------------------- any key of the slot

    public int this[GroupKey<int> key]
    {
        get => key.Read(Slot);
        set => key.Write(Slot, value);
    }

    public float this[GroupKey<float> key]
    {
        get => key.Read(Slot);
        set => key.Write(Slot, value);
    }

    public string this[GroupKey<string> key]
    {
        get => key.Read(Slot);
        set => key.Write(Slot, value);
    }

    // ---------------------------------------------------------------- who they are

    public string Name
    {
        get => this[GroupKeys.Name];
        set => this[GroupKeys.Name] = value;
    }

    /// <summary>"f", "m", or "x" for both.</summary>
    public string Gender
    {
        get => this[GroupKeys.Gender];
        set => this[GroupKeys.Gender] = value;
    }

    /// <summary>What the fans call themselves, or "".</summary>
    public string FanClub
    {
        get => this[GroupKeys.FanClub];
        set => this[GroupKeys.FanClub] = value;
    }

    /// <summary>How many places it has, 5 to 10.</summary>
    public int MemberLimit
    {
        get => this[GroupKeys.MemberLimit];
        set => this[GroupKeys.MemberLimit] = value;
    }

    public int MemberCount => this[GroupKeys.MemberCount];

    /// <summary>In the order of their places. An entry that names nobody is left out.</summary>
    public IReadOnlyList<Character> Members
    {
        get => [.. Enumerable.Range(0, Math.Clamp(MemberCount, 0, MostMembers)).Select(MemberAt).OfType<Character>()];
        set
        {
            var places = Math.Min(Math.Max(MemberCount, value.Count), MostMembers);
            for (var place = 0; place < places; place++)
                this[GroupKeys.Members[place]] = value.ElementAtOrDefault(place)?.ToString() ?? "";

            this[GroupKeys.MemberCount] = value.Count;
        }
    }

    /// <summary>The most loved one first; equals keep their order.</summary>
    public IReadOnlyList<Character> MembersByFans => [.. Members.OrderByDescending(member => member.RoundedFans)];

    public Character? MemberAt(int place) =>
        place is >= 0 and < MostMembers ? Character.Parse(this[GroupKeys.Members[place]]) : null;

    /// <summary>Who is marked as something; a mark on somebody who has left counts for nothing.</summary>
    public Character? Marked(GroupKey<string> mark) =>
        Character.Parse(this[mark]) is { } who && Members.Contains(who) ? who : null;

    /// <summary>Who stands in the middle, or null.</summary>
    public Character? Center
    {
        get => Marked(GroupKeys.Center);
        set => this[GroupKeys.Center] = value?.ToString() ?? "";
    }

    /// <summary>Who leads, or null.</summary>
    public Character? Leader
    {
        get => Marked(GroupKeys.Leader);
        set => this[GroupKeys.Leader] = value?.ToString() ?? "";
    }

    /// <summary>The fans of all members together, each counted as ranks count them.</summary>
    public long TotalFans => Stored.Total(Members.Select(member => member.RoundedFans));

    /// <summary>What the group's rank goes by; 0 without members.</summary>
    public long AverageFans => TotalFans / Math.Max(1, Members.Count);

    // ---------------------------------------------------------------- calendar

    /// <summary>Years since its founding, from 0.</summary>
    public int Year
    {
        get => this[GroupKeys.Year];
        set => this[GroupKeys.Year] = value;
    }

    /// <summary>1 to 12; 13 only until the calendar has turned.</summary>
    public int Month
    {
        get => this[GroupKeys.Month];
        set => this[GroupKeys.Month] = value;
    }

    /// <summary>Years of the running contract, from 0.</summary>
    public int ContractYear
    {
        get => this[GroupKeys.ContractYear];
        set => this[GroupKeys.ContractYear] = value;
    }

    /// <summary>The line-up or the month has changed: the planner deals its cards anew.</summary>
    public void ForgetOffer() => this[GroupKeys.OfferDealt] = 0;

    // ---------------------------------------------------------------- beginning and end

    /// <summary>Gives the slot what a new group begins with.</summary>
    public void Found()
    {
        foreach (var key in GroupKeys.All)
            key.Found(Slot);
    }

    /// <summary>The group is no more. Those above it move down one slot with everything they have.</summary>
    public void Remove()
    {
        var last = Count - 1;
        if (Slot > last)
            return;

        foreach (var key in GroupKeys.All)
        {
            for (var slot = Slot; slot < last; slot++)
                key.Move(from: slot + 1, to: slot);

            key.Clear(last);
        }

        GroupKeys.MemberLimit.Clear(MostGroups - 1);
        Album.FollowRemovalOf(this);
        Count = last;
    }

    /// <summary>Somebody moves out of the dorm. Who shared the room gets its first bed.</summary>
    public void FreeBedOf(Character who)
    {
        foreach (var room in GroupKeys.Beds.Chunk(GroupKeys.BedsInARoom))
        {
            var first = room[0];
            var second = room[1];
            if (this[second] == who.Id)
                this[second] = GroupKeys.Nobody;

            if (this[first] == who.Id)
            {
                this[first] = this[second];
                this[second] = GroupKeys.Nobody;
            }
        }
    }
}
