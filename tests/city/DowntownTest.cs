namespace Lumora.Tests;

public class DowntownTest : GameTest
{
    const int Townspeople = 25;

    [Fact]
    public void Everybody_who_strolls_by_is_seen_and_looks_different()
    {
        var walkers = Enumerable.Range(0, Townspeople).Select(Send).ToList();
        Assert.Empty(Play.Follow($"shot {Path.Combine(Device.Files.Folder, "street.png")}"));

        var looks = walkers.Select(walker => walker.Find("figure")!.Person.Shown).ToList();
        Assert.DoesNotContain(null, looks);
        Assert.Distinct(looks);
    }

    static Node Send(int number)
    {
        var walker = Scene.Root.Add(Templates.Make("Prefab/CITY/walker"));
        walker.Get<Townsperson>()!.Begin(way: 1, number);
        return walker;
    }
}
