namespace Lumora.Tests;

public class PhotoStudioTest : GameTest
{
    /// <summary>A layer may hold the right picture and be seen by nobody, so this asks for what was drawn.</summary>
    [Fact]
    public void Everybody_is_seen_in_all_special_clothes()
    {
        Play.Start(0).Quit();
        Store.Set("Tutorial_N", 1);
        Store.Set("MadeFirstGroup", 2);
        Play.Start().Enter();
        var studio = Templates.Place("Prefab/DRESSROOM", "Main_panel").Get<Dress_room>()!;
        foreach (var slot in studio.MEMBER_Obj)
            slot.Tapped!();

        var plain = LooksOfModels(studio);
        var unseen =
            from thing in Catalogue.SpClo.Items.ToList()
            from place in ModelsWithout(thing)
            select $"{thing.Picture} on {place}";
        Assert.Empty(unseen);

        IEnumerable<int> ModelsWithout(Item thing)
        {
            foreach (var slot in studio.MEMBER_Obj)
                slot.Get<Dressroom_PO>()!.Wear(Catalogue.SpClo, thing.Picture);

            var dressed = LooksOfModels(studio);
            return Enumerable.Range(0, plain.Length).Where(place => dressed[place] == plain[place]);
        }
    }

    Look[] LooksOfModels(Dress_room studio)
    {
        Assert.Empty(Play.Follow($"shot {Path.Combine(Device.Files.Folder, "studio.png")}"));
        return [.. studio.Trainee_Obj.Select(model => model.Person.Shown!)];
    }
}
