namespace Lumora;

/// <summary>
/// What the manager says in the line at the top of the main screen: something worth doing now, only while it is true
/// and can be done at once.
/// The words stand in resources/texts/advice.csv.
/// </summary>
/// <param name="About">The names that the words speak of; null while there is no cause.</param>
/// <param name="Follow">What a tap on the line does.</param>
public sealed record Advice(string Row, Func<string[]?> About, Action<Main_controll> Follow)
{
    /// <summary>From this level on the home comes into sight.</summary>
    const int LevelsBeforeHome = 3;

    /// <summary>Whoever has got there knows how.</summary>
    const int KnownLevel = 4;

    /// <summary>A month of shows takes about this share of somebody's strength.</summary>
    const float StrengthForMonth = .5f;

    /// <summary>Fewer would hardly be called a group.</summary>
    const int FoundersOfGroup = 3;

    /// <summary>Money lies idle when what it could buy is so small a part of it.</summary>
    const int SharesOfRich = 20;

    static readonly string[] s_noNames = [];

    /// <summary>The most urgent first.</summary>
    public static readonly IReadOnlyList<Advice> All =
    [
        new("month_anew", () => When(Week.WasMonthLost && Main_controll.MayPlanMonth), hub => hub.open_schedule2()),
        new("debt", () => HasGemsToSell ? Debt() : null, hub => hub.open_cashshop_money()),
        new("tired", () => Named(Tired?.Name), _ => Pick(Tired)),
        new("bill", () => When(Album.State == AlbumState.OnSale && AlbumSale.Phase == SalePhase.Over), _ => ShowBill()),
        new("album_ready", () => When(Album.State == AlbumState.Ready), hub => hub.open_Producing2()),
        new(
            "doors",
            () => When(album_sell_controll.CanOpenDoors),
            _ => Scene.Get<album_sell_controll>()?.album_sell_go()
        ),
        new("better_home", BetterHome, OpenEstate),
        new("debt_and_no_gems", () => HasGemsToSell ? null : WhenFit(Debt), hub => hub.open_schedule2()),
        new("new_job", () => WhenFit(() => When(HasNewJobs)), hub => hub.open_schedule2()),
        new("awards", () => WhenFit(() => When(date_controll.IsMonthOfAwards)), hub => hub.open_schedule2()),
        new("second_group", () => When(MayFoundSecondGroup), hub => hub.open_manage()),
        new("quiet_studio", () => When(Album.State == AlbumState.None && MayPayStaff), hub => hub.open_Producing2()),
        new("number_one", () => When(album_sell_controll.IsNumberOne), _ => album_sell_controll.ShowStreet(true)),
        new("quest", () => When(Main_controll.HasReward), OpenReward),
        new("mail", () => When(Mail.All.Any(mail => !mail.IsClaimed)), _ => Main_controll.open_mail()),
        new("gift", () => When(BoostPack.HasNew), _ => cash_sell_controll.OpenBoosts()),
        new("studios", () => When(IsRich(shop_controll.NextStudioPrice)), OpenStudios),
        new("street", () => When(album_sell_controll.IsWorthWatching), _ => album_sell_controll.ShowStreet(true)),
        new("benches", () => When(HasFinishedBench || !Workbench.All.Any(bench => bench.IsInUse)), OpenWorkshop),
        new("next_level", () => WhenFit(NextLevel), hub => hub.open_schedule2()),
        new("free_place", FreePlace, hub => hub.open_manage()),
        new("casting", () => When(IsCastingFree), hub => hub.open_casting()),
        new("new_clothes", () => When(NewClothes != null), hub => ShowTab(hub, NewClothes)),
        new("ghosts", () => When(event_get_gem_3.IsUnknown), _ => Scene.Get<event_get_gem_3>()?.btn()),
        new("dresses", () => When(evnet_getclo.evnet_getclo_int == 0), _ => Scene.Get<evnet_getclo>()?.open()),
        new("attendance", () => When(!ATTENDANCE.IsClaimedToday), _ => Main_controll.Attendance_open()),
        new("nameless_fans", () => When(Group.Current.FanClub == ""), hub => hub.open_manage()),
        new("home_soon", () => WhenFit(HomeInReach), hub => hub.open_schedule2()),
    ];

    /// <summary>The words for this moment, or null while there is no cause.</summary>
    public string? Say() => About() is { } names ? string.Format(Texts.Get("advice." + Row), [.. names]) : null;

    static string[]? When(bool isTrue) => isTrue ? s_noNames : null;

    static string[]? Named(string? name) => name == null ? null : [name];

    /// <summary>The planner is shut while tickets are sold, and nobody is sent to work who should rest.</summary>
    static string[]? WhenFit(Func<string[]?> about) => Main_controll.MayPlanMonth && IsGroupRested ? about() : null;

    static bool IsGroupRested => Group.Current.Members.All(member => member.HPShare >= StrengthForMonth);

    // ---------------------------------------------------------------- who is tired, and what is to be paid

    /// <summary>
    /// Who is at a lesson cannot be picked for a drink, and a single one would hardly be felt: there is money for a round.
    /// </summary>
    static Character? Tired =>
        Main_controll.MayBuyRound
            ? Group.Current.Members.FirstOrDefault(member => member.IsTired && FigureOf(member) is { Node.Shown: true })
            : null;

    static Select_IdolInOffice? FigureOf(Character idol) => setIdolsinOffice.OnView?.FigureOf(idol);

    static void Pick(Character? idol)
    {
        if (idol != null)
            FigureOf(idol)?.SelectBtn();
    }

    /// <summary>Without money there is no album, and months of shows would take years to pay.</summary>
    static string[]? Debt() => Money_controll.living < 0 ? [Money_controll.PriceText(-Money_controll.living)] : null;

    static bool HasGemsToSell => Money_controll.alone >= MoneyPack.All[0].Gems;

    static void ShowBill() => Scene.Get<album_sell_controll>()?.sell_end();

    /// <summary>The tab of something new that somebody of the group could wear, and nobody does.</summary>
    static NewMark? NewClothes
    {
        get
        {
            var sexes = Group.Current.Members.Select(member => member.Sex).ToHashSet();
            return NewMark.All.FirstOrDefault(mark =>
                mark.IsSet && (mark.Kind.IsSpecial || sexes.Contains(mark.Gender)) && !mark.Things.All(IsWorn)
            );
        }
    }

    static bool IsWorn(Item item) => item.Wearers.Count > 0;

    static void ShowTab(Main_controll hub, NewMark? tab)
    {
        if (tab == null)
            return;

        hub.open_inventory();
        Scene.Settle();
        Scene.Get<Inventory>()?.ShowNew(tab);
    }

    /// <summary>For each craft the agency can pay the group's own best idol, or whichever beginner will be for hire.</summary>
    static bool MayPayStaff => Money_controll.living >= Craft.All.Sum(LowestFee);

    static long LowestFee(Craft craft) =>
        Math.Min(
            StaffFee.OfIdol(Crew.Of(craft).Abilities.FirstOrDefault()).Cost,
            StaffFee.Teachers[TeacherCard.LevelsInATier - 1].Cost
        );

    static bool HasFinishedBench => Workbench.All.Any(bench => bench.IsFinished);

    static void OpenWorkshop(Main_controll hub) => CITY_controll.GoToWorkshop();

    /// <summary>The page of the quests on which something waits.</summary>
    static void OpenReward(Main_controll hub)
    {
        hub.open_quest();
        Scene.Settle();
        Scene.Get<QUEST>()?.ShowReward();
    }

    // ---------------------------------------------------------------- what the fans have opened

    /// <summary>
    /// The planner will deal better jobs than ever, since the fans were last counted there. Which of them, nobody knows
    /// before.
    /// </summary>
    static bool HasNewJobs
    {
        get
        {
            var group = Group.Current;
            var counted = Stored.Parse(group[GroupKeys.ShownAverageFans]);
            var now = group.AverageFans;
            return group[GroupKeys.OfferDealt] == 0
                && CardPlace.GroupPage.Any(place => place.OpensAt > counted && place.OpensAt <= now);
        }
    }

    /// <summary>What is left once the staff of the album has been paid, who wait for its bill.</summary>
    static long FreeMoney => Money_controll.living - (Album.State == AlbumState.None ? 0 : Math.Max(0, Album.Budget));

    static bool IsRich(long? price) => price <= FreeMoney / SharesOfRich;

    /// <summary>A fan cam finds better trainees than most of the castings that cost money.</summary>
    static bool IsCastingFree => !Rest.Casting.IsRunning && Roster.HasRoomFor(1);

    static void OpenStudios(Main_controll hub)
    {
        hub.open_shop_2();
        Scene.Get<shop_controll>()?.btn_real_propertyp();
    }

    /// <summary>While the player looks at the home: what the next step would cost, once there is money for it.</summary>
    static string[]? BetterHome()
    {
        if (Places.Now != Place.Home)
            return null;

        var price = Estate.All.Where(estate => estate.CanGrow).Min(estate => (long?)estate.Price);
        return price <= FreeMoney ? [Money_controll.PriceText(price.Value)] : null;
    }

    static void OpenEstate(Main_controll hub)
    {
        hub.open_shop_2();
        Scene.Get<shop_controll>()?.btn_furniture_shop();
    }

    /// <summary>Nobody guesses that shows bring the agency its levels.</summary>
    static string[]? NextLevel() =>
        Company.Level < KnownLevel
            ? [$"{MathF.Ceiling(Company.ExpPerLevel - Company.Exp):0}", $"{Company.Level + 1}"]
            : null;

    static string[]? HomeInReach() =>
        !Company.MayDecorate && Company.Level >= Company.DecoratingLevel - LevelsBeforeHome
            ? [$"{Company.Level}"]
            : null;

    // ---------------------------------------------------------------- who would like to join

    /// <summary>
    /// The first group is full, and trainees are left. Nobody founds a group beside an album, and so the moment between two
    /// of them is easily missed.
    /// </summary>
    static bool MayFoundSecondGroup =>
        Group.Count == 1
        && Group.First.MemberCount >= Group.First.MemberLimit
        && !Agency.IsBusy(sale: true)
        && (Group.Limit > 1 || Money_controll.alone >= IdolGroupPlus.Cost)
        && Roster.Trainees.Count(Trainee_select.HasTime) >= FoundersOfGroup;

    /// <summary>The planner goes by the average fans, which somebody less known would lower.</summary>
    static string[]? FreePlace()
    {
        if (Agency.IsBusy(sale: true))
            return null;

        var group = Group.Current;
        if (group.MemberCount >= group.MemberLimit)
            return null;

        var star = Roster
            .Trainees.Where(trainee => MakeGroup.Takes(group.Gender, trainee) && Trainee_select.HasTime(trainee))
            .MaxBy(trainee => trainee.RoundedFans);
        return star?.RoundedFans >= group.AverageFans ? [star.RealName, group.Name] : null;
    }
}
