namespace Lumora;

/// <summary>
/// Gives the player something to wear. What is owned already gets better, and with it all who wear it.
/// </summary>
public static class ItemGrant
{
    /// <summary>Says whether it is new. The gender ("m", "f" or none) tells whose wardrobe shows a red dot.</summary>
    public static bool Give(Catalogue kind, int number, string gender = "")
    {
        QUEST.Count("TQ_5_Fancy");

        var item = kind[number];
        if (item.IsOwned)
        {
            Improve(item);
            return false;
        }

        kind.Own(number);
        Announce(item, gender);
        Scene.Find<Main_controll>("Main_panel")?.SetInvenNotice();
        return true;
    }

    static void Announce(Item item, string gender)
    {
        if (item.Kind.IsSpecial)
            RandomShop.S_InvenNotice = 1;
        else if (gender == "m")
            FancyShop.InvenNotice_m = 1;
        else if (gender == "f")
            FancyShop.InvenNotice_f = 1;
        else
            return;

        item.MarkAsNew(gender);
    }

    /// <summary>Its values grow by what it began with.</summary>
    static void Improve(Item item)
    {
        var wearers = item.Wearers;
        foreach (var concept in Stat.Concepts)
        {
            var more = item.Base(concept);
            item[concept] = Stored.Sum(item[concept], more);
            foreach (var wearer in wearers)
                wearer.Add(concept, more);
        }
    }
}
