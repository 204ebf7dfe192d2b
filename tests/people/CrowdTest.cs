namespace Lumora.Tests;

public class CrowdTest : GameTest
{
    const int Neighbours = 12;

    static Node Add(Node parent) => parent.Add(Templates.Make(Templates.Parse("<panel/>", "")));

    [Fact]
    public void Nobody_in_a_crowd_looks_like_a_neighbour_whoever_comes_to_another_crowd_meanwhile()
    {
        var street = Add(Scene.Root);
        var elsewhere = Add(Scene.Root);
        var look = FanLook.Numbered(136);
        var came = new List<string?>();
        for (var i = 0; i < 100; i++)
        {
            var fan = Add(street);
            FanCast.Dress(fan, fan, look);
            came.Add(fan.Person.StandIn);
            FanCast.Dress(Add(elsewhere), Add(elsewhere), look);
        }

        // The window moves one fan at a time and stops while it is still full, so 100 fans give 89
        // windows.
        for (var i = 0; i + Neighbours <= came.Count; i++)
            Assert.Equal(Neighbours, came.Skip(i).Take(Neighbours).Distinct().Count());

        FanCast.Dress(street.Children[0], street.Children[0], FanLook.Costume);
        Assert.Null(street.Children[0].Person.StandIn);
    }
}
