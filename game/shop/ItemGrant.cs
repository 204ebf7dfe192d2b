namespace Lumora;

/// <summary>Gives the player something to wear. What is owned already gets better instead, and with it all who wear it.</summary>
public static class ItemGrant
{
    /// <summary>Says whether it is new. The gender ("m", "f" or none) tells whose wardrobe shows a red dot.</summary>
    public static bool Give(Catalogue kind, int number, string gender = "")
    {
        QUEST.Count("TQ_5_Fancy");
        var name = kind.Current[..^3];
        var (list, count) = ($"My{name}_", "NumOf" + name);
        var owned = Store.Int(count); // "SHair_N_": MySHair_, NumOfSHair
        for (var i = 0; i < owned; i++)
            if (Store.Int(list + i) == number)
            {
                Improve(kind, number);
                return false;
            }
        Store.Set(list + owned, number);
        Store.Set(count, owned + 1);
        if (kind == Catalogue.SpHair || kind == Catalogue.SpClo)
        {
            Store.Set(kind == Catalogue.SpHair ? "NewSpHair" : "NewSpClo", 1);
            Store.Set("S_InvenNotice", RandomShop.S_InvenNotice = 1);
        }
        else
            Mark(name, Id(kind, number), gender);
        Scene.Find<Main_controll>("Main_panel")?.SetInvenNotice();
        return true;
    }

    static string Id(Catalogue kind, int number) => Store.Text($"{kind.Current}{number}{kind.IdEnd}");

    static void Mark(string name, string id, string gender)
    {
        if (gender is not ("m" or "f"))
            return;
        if (
            id.Split('_') is [_, var code, ..]
            && code switch
            {
                "co" => "Cool",
                "ct" => "Cute",
                "p" => "Pretty",
                "s" => "Sexy",
                _ => null,
            }
                is { } concept
        )
            Store.Set($"New{name}_{concept}_{gender}", 1);
        Store.Set("InvenNotice_" + gender, 1);
        if (gender == "m")
            FancyShop.InvenNotice_m = 1;
        else
            FancyShop.InvenNotice_f = 1;
    }

    /// <summary>Its values grow by what it began with.</summary>
    static void Improve(Catalogue kind, int number)
    {
        var name = kind.Current[..^3];
        var worn = "Idol" + (name[0] == 'S' ? "Sp" + name[1..] : name);
        var id = Id(kind, number);
        var wearers =
            from g in Enumerable.Range(0, Store.Int("NumOfGroups"))
            from j in Enumerable.Range(0, Store.Int("NumofIdols_" + g))
            let idol = Store.Text($"Idol_Member_Numbers_{g}_{j}")
            where id != "" && Store.Text(worn + idol) == id
            select idol;
        foreach (var concept in Stats.Concepts)
        {
            var more = Number($"{kind.Base}{number}_{concept}");
            Add($"{kind.Current}{number}_{concept}", more);
            foreach (var idol in wearers)
                Add($"Char_N_{idol}_{concept}", more);
        }
    }

    static long Number(string key) => long.TryParse(Store.Text(key), out var n) ? n : 0;

    static void Add(string key, long more) => Store.Set(key, (Number(key) + more).ToString());
}
