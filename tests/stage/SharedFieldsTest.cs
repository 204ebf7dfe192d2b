namespace Lumora.Tests;

public class SharedFieldsTest : GameTest
{
    class Purse
    {
        public int Coins = 3;
        public readonly List<string> Notes = ["a"];
    }

    record struct Pair(string Name, List<int> Numbers);

    static class Shared
    {
        public static int Number = 7;
        public static string? Name;
        public static int[] Array = [1, 2, 3];
        public static readonly List<int> List = [1, 2];
        public static readonly Dictionary<string, List<int>> Nested = new() { ["x"] = [4, 5] };
        public static readonly int[][] Deep =
        [
            [1],
            [2, 3],
        ];
        public static readonly Purse Purse = new();
        public static readonly List<Pair> Pairs = [new("p", [9])];
        public static bool Switch { get; set; } = true;

        [Cache]
        public static int Reads;
        public const int Fixed = 5;
    }

    [Fact]
    public void Everything_the_game_shares_begins_anew_in_place()
    {
        var (array, list, inner) = (Shared.Array, Shared.List, Shared.Nested["x"]);
        Shared.Number = 8;
        Shared.Name = "b";
        Shared.Switch = false;
        Shared.Reads = 4;
        Shared.Array[1] = 9;
        Shared.Array = [5];
        list.Clear();
        for (var i = 0; i < 100; i++)
            list.Add(i);
        inner.Add(6);
        Shared.Nested.Remove("x");
        Shared.Nested["y"] = [];
        Shared.Deep[1][0] = 8;
        Shared.Deep[0] = [];
        Shared.Purse.Coins = 0;
        Shared.Purse.Notes.Add("b");
        Shared.Pairs[0].Numbers.Clear();
        Shared.Pairs.Add(new("q", []));

        SharedFields.Reset();

        Assert.Equal((7, null, true, 4), (Shared.Number, Shared.Name, Shared.Switch, Shared.Reads));
        Assert.Same(array, Shared.Array);
        Assert.Equal([1, 2, 3], Shared.Array);
        Assert.Same(list, Shared.List);
        Assert.Equal([1, 2], Shared.List);
        Assert.Same(inner, Shared.Nested["x"]);
        Assert.Equal([4, 5], inner);
        Assert.Single(Shared.Nested);
        Assert.Equal(
            [
                [1],
                [2, 3],
            ],
            Shared.Deep
        );
        Assert.Equal(3, Shared.Purse.Coins);
        Assert.Equal(["a"], Shared.Purse.Notes);
        Assert.Equal([9], Assert.Single(Shared.Pairs).Numbers);
        Shared.List.Add(3);
        Shared.Nested["z"] = [1];
        Assert.Equal(3, Shared.List.Count); // still sound inside
    }
}
