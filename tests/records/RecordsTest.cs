/*
 * Checks the records of groups, the roster of trainees and the reading and adding of stored
 * numbers, by writing to the shared Store and comparing what it holds afterwards. The group tests
 * first fill the slots through FillAll with values that differ by key and slot, so that a value
 * moved to a wrong place shows. ValuesOf and AllSlots then read the raw Store rather than the
 * Group properties, which makes a missing key differ from an empty one.
 */
namespace Lumora.Tests;

public class RecordsTest : GameTest
{
    /// <summary>Gives every declared key of a slot a value that no other key and no other slot has.</summary>
    static void Fill(Group group)
    {
        foreach (var (index, key) in GroupKeys.All.Index())
        {
            // Slot 2 and index 3 give 30003, 30003.5 or "text 30003". The slot is raised by one so
            // that slot 0 starts at 10000 and no mark is 0; the slots stay apart while there are
            // fewer than 10,000 keys.
            var mark = 10_000 * (group.Slot + 1) + index;
            object value = key switch
            {
                GroupKey<int> => mark,
                GroupKey<float> => mark + .5f,
                _ => $"text {mark}",
            };
            xmlcont.Put(key.Of(group.Slot), value);
        }

        // Slot 2 gets the ids 20, 21 and 22: both the ids and the number of members tell the slots
        // apart.
        group.Members = [.. Enumerable.Range(10 * group.Slot, group.Slot + 1).Select(id => new Character(id))];
    }

    static void FillAll()
    {
        Group.Count = Group.MostGroups;
        foreach (var group in Group.All)
            Fill(group);
    }

    /// <summary>
    /// A key that the Store lacks gives null, not the key's empty value.
    /// </summary>
    static object?[] ValuesOf(int slot) => [.. GroupKeys.All.Select(key => Store.All.GetValueOrDefault(key.Of(slot)))];

    static object?[][] AllSlots() => [.. Enumerable.Range(0, Group.MostGroups).Select(ValuesOf)];

    static object EmptyOf(GroupKey key) =>
        key switch
        {
            GroupKey<int> whole => whole.Empty,
            GroupKey<float> number => number.Empty,
            _ => ((GroupKey<string>)key).Empty,
        };

    static int[] Trainees => [.. Roster.Trainees.Select(who => who.Id)];

    [Fact]
    public void No_two_keys_of_any_slots_have_the_same_name()
    {
        var names = Enumerable.Range(0, Group.MostGroups).SelectMany(slot => GroupKeys.All.Select(key => key.Of(slot)));

        Assert.Empty(names.CountBy(name => name).Where(name => name.Value > 1).ToList());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(4)]
    public void Removing_a_group_moves_every_key_of_those_above_and_clears_the_last_slot(int slot)
    {
        FillAll();
        // Taken before the removal. For slot 2 the rows 0 1 2 3 4 become 0 1 3 4 and a row of
        // empty values, so the last slot must hold stored empties; deleted keys would read as null
        // and fail.
        var expected = AllSlots().ToList();
        expected.RemoveAt(slot);
        expected.Add([.. GroupKeys.All.Select(EmptyOf)]);

        new Group(slot).Remove();

        Assert.Equal(expected, AllSlots());
        Assert.Equal(4, Group.Count);
        Assert.Empty(new Group(4).Members);
    }

    [Fact]
    public void Removing_a_slot_without_a_group_changes_nothing()
    {
        FillAll();
        // Slot 2 is now the first without a group, yet its keys are still filled, so a wrong move
        // or clearing would show.
        Group.Count = 2;
        var before = Store.All.ToDictionary();

        new Group(2).Remove();

        Assert.Equal(before, Store.All.ToDictionary());
    }

    [Fact]
    public void A_removed_group_does_not_come_back_with_the_save_file_that_once_held_it()
    {
        Game.Boot();
        var save = Scene.Find<xmlcont>("Main_panel")!;
        FillAll();
        Assert.True(save.SaveFileForFirebase());

        new Group(1).Remove();
        var expected = AllSlots();
        // This save goes over a file that already holds the removed group. The Store is then
        // emptied, so that the values compared can come only from the file.
        Assert.True(save.SaveFileForFirebase());
        Store.DeleteAll();
        Assert.True(save.Restore(Device.Files.Read(save.filename)));

        Assert.Equal(expected, AllSlots());
        Assert.Equal(4, Group.Count);
    }

    [Fact]
    public void Founding_starts_the_career_anew_and_keeps_the_name_the_members_and_the_other_groups()
    {
        FillAll();
        var group = new Group(1);
        group.Name = "Nova";
        var neighbour = ValuesOf(2);

        group.Found();

        // Slot 1 was filled with marks from 20000 up, so these starting values must have been
        // written by Found.
        Assert.Equal((0, 1, 0, 5), (group.Year, group.Month, group.ContractYear, group.MemberLimit));
        Assert.Equal((0, 0f), (group[GroupKeys.Concerts], group[GroupKeys.BestRecordSales]));
        Assert.Equal(("0", ""), (group[GroupKeys.TotalProfit], group[GroupKeys.Title]));
        Assert.Equal(("Nova", 2), (group.Name, group.Members.Count));
        Assert.Equal(neighbour, ValuesOf(2));
    }

    [Fact]
    public void The_roster_keeps_its_order_and_closes_gaps()
    {
        Roster.Capacity = 4;
        Roster.SetTrainees([new(7), new(20), new(31)]);
        Assert.True(Roster.HasRoomFor(1));
        Assert.False(Roster.HasRoomFor(2));

        Roster.Add(new Character(46));
        Assert.True(Roster.Remove(new Character(7)));
        Assert.False(Roster.Remove(new Character(7)));

        Assert.Equal([20, 31, 46], Trainees);
        // The sex is stored by position and has to move up with the ids: position 0 now belongs to
        // 20 and position 1 to 31.
        Assert.Equal(("f", "m"), (Store.Text("Trainee_Sex_0"), Store.Text("Trainee_Sex_1")));
        Assert.Equal(3, Roster.Count);
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("-1")]
    [InlineData("1000")]
    public void An_entry_of_the_roster_that_names_nobody_is_left_out_and_goes_with_the_next_change(string entry)
    {
        Roster.SetTrainees([new(7), new(20), new(31)]);
        Store.Set("Trainee_Numbers_1", entry);
        // Reading skips the bad entry but leaves it stored; the removal below rewrites the list,
        // and only then does the count drop to 1.
        Assert.Equal([7, 31], Trainees);

        Roster.Remove(new Character(7));

        Assert.Equal([31], Trainees);
        Assert.Equal(1, Roster.Count);
    }

    /// <summary>
    /// The first number would become 900000000000000000 if it went through a double. Fractions are
    /// cut towards zero, so -12.5 gives -12, and one above long.MaxValue gives 0 instead of the
    /// limit.
    /// </summary>
    [Theory]
    [InlineData("899999999999999999", 899_999_999_999_999_999)]
    [InlineData("-12", -12)]
    [InlineData("1E+10", 10_000_000_000)]
    [InlineData("12,75", 12)]
    [InlineData("−12٫5", -12)]
    [InlineData("\u200E-\u200E12٫5", -12)]
    [InlineData("", 0)]
    [InlineData("much", 0)]
    [InlineData("NaN", 0)]
    [InlineData("Infinity", 0)]
    [InlineData("9223372036854775808", 0)]
    public void A_stored_number_is_read_exactly_and_as_0_when_it_is_none(string text, long expected)
    {
        Device.Speaks = "de-DE";
        Store.Set("number", text);

        Assert.Equal(expected, Stored.Number("number"));
    }

    /// <summary>
    /// 16777217 is the first whole number that a float can't hold. Upwards the sum stops at
    /// Stored.Most, downwards at long.MinValue.
    /// </summary>
    [Theory]
    [InlineData("much", 5, 5)]
    [InlineData("16777216", 1, 16_777_217)]
    [InlineData("899999999999999999", 2, Stored.Most)]
    [InlineData("9223372036854775807", long.MaxValue, Stored.Most)]
    [InlineData("-9223372036854775807", -5, long.MinValue)]
    public void Adding_stops_at_the_limit_and_never_wraps_around(string text, long more, long expected)
    {
        Store.Set("number", text);

        Stored.Add("number", more);

        Assert.Equal(expected, Stored.Number("number"));
    }

    [Fact]
    public void Counting_stops_at_the_limit_and_never_wraps_around()
    {
        Store.Set("count", int.MaxValue - 1);

        Assert.Equal(int.MaxValue, Stored.Count("count", more: 5));
        // A lower limit also cuts a value that is already stored, and the cut value is written
        // back.
        Assert.Equal(10, Stored.Count("count", most: 10));
        Assert.Equal(10, Store.Int("count"));
    }
}
