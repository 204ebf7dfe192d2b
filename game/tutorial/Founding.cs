namespace Lumora;

/// <summary>What every agency begins with. Who leaves the tutorial early finds it done, since there is no later way to the first group.</summary>
static class Founding
{
    const long StartMoney = 10_000_000;

    /// <summary>Places of the first members in the roster.</summary>
    static readonly int[] s_first = [0, 3, 4];

    /// <summary>The agency has a name, its first line of history, and money to begin with.</summary>
    public static void Found(string name)
    {
        Store.Set("CompanyName", manage_company.CompanyName = name);
        CallTime.GetNetworkTime();
        var today = manage_company.CompanyStartTime = CallTime.local.Date;
        if (!Store.Has("CompanyHistory_st"))
            Store.Set("CompanyHistory_st", $"{today.Year},{today.Month}:{name}=0");
        Money_controll.living = StartMoney;
        Money_controll.G_controll();
    }

    /// <summary>Founds the agency, casts the first trainees and forms the first group, as far as that has not been done. It takes two frames, so that none is long.</summary>
    public static void Complete(Action then)
    {
        if (Store.Int("MadeFirstGroup") != 0)
        {
            Finish(then);
            return;
        }
        if (Store.Text("CompanyName") == "")
            Found(Texts.Get("1113"));
        if (Store.Int("NumofTrainees") == 0)
            gacha_controll.Gacha_InternetCasting();
        var unseen = Main_controll.Main_Panel.Add(new Node("Founding") { Alpha = 0 });
        Scene.After(
            0,
            () =>
            {
                Main_controll.Open("Prefab/MANAGE", unseen.Name);
                Scene.After(
                    0,
                    () =>
                    {
                        FormGroup(unseen);
                        Finish(then);
                    }
                );
            }
        );
    }

    static void Finish(Action then)
    {
        Store.Set("MadeFirstGroup", Trainee_select.MadeFirstGroup = 2);
        then();
    }

    /// <summary>With the panel that forms every group, unseen.</summary>
    static void FormGroup(Node unseen)
    {
        MakeGroup.NewGroup_N = 0;
        MakeGroup.SelectedGender = "x";
        MakeGroup.NewGroupName = Texts.Get("1130");
        Store.Set("Memeber_N_limit_0", 5);
        var select = Main_controll.Open("Prefab/TRAINEE_SELECT", unseen.Name).Get<Trainee_select>()!;
        Scene.Settle();
        select.Selected_Number.AddRange(s_first.Select(place => Store.Text("Trainee_Numbers_" + place)));
        select.AtCompanyOK_Btn();
        unseen.Remove();
    }
}
