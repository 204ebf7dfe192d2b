namespace Lumora;

/// <summary>
/// Gives the player something to wear. What is owned already gets better, and with it all who wear it.
/// </summary>
public static class ItemGrant
{
    /// <summary>Says whether it is new. The gender ("m", "f" or none) tells whose wardrobe shows a red dot.</summary>
    public static bool Give(Catalogue kind, int number, string gender = "")
    {
        QUEST.Count(Quest.Fashion);
        return Hand(kind[number], kind.IsSpecial ? "" : gender);
    }

    /// <summary>The same for what no quest counts: a quest's own reward, an event's gift, a costume's hat.</summary>
    public static bool GiveUncounted(Item item, string? gender = null) => Hand(item, gender ?? item.Gender);

    /// <summary>The same from the long lists of the seasonal shop, where wearers must first dress anew.</summary>
    public static bool GiveFromList(Item item) => Hand(item, item.Gender, wearersGain: false);

    /// <summary>What a concert has earned: no quest counts it, and both wardrobes show its dot.</summary>
    public static void GiveAsPrize(Item item)
    {
        if (Hand(item, "m"))
            Announce(item, "f");
    }

    static bool Hand(Item item, string gender, bool wearersGain = true)
    {
        if (item.IsOwned)
        {
            Improve(item, wearersGain);
            return false;
        }

        item.Kind.Own(item.Number);
        Announce(item, gender);
        Main_controll._Main_controll2?.SetInvenNotice();
        return true;
    }

    static void Announce(Item item, string gender)
    {
        if (gender == "m")
            FancyShop.InvenNotice_m = 1;
        else if (gender == "f")
            FancyShop.InvenNotice_f = 1;
        else if (item.Kind.IsSpecial)
            RandomShop.S_InvenNotice = 1;
        else
            return;

        item.MarkAsNew(gender);
    }

    /// <summary>
    /// Its values grow by what it began with, as far as 32 bits go, and its wearers' by just as much: at once, or when
    /// they dress the next time.
    /// </summary>
    static void Improve(Item item, bool wearersGain)
    {
        var wearers = item.Wearers;
        foreach (var concept in Stat.Concepts)
        {
            var before = item[concept];
            item[concept] = Stored.Sum(before, item.Base(concept), int.MaxValue);
            foreach (var wearer in wearers)
                wearer.GainStyle(concept, Math.Max(0, item[concept] - before), atOnce: wearersGain);
        }
    }
}
