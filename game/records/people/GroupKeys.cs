using System.Reflection;

namespace Lumora;

/// <summary>
/// Every key that belongs to a group slot, declared once: founding, disbanding and the save file go by this list.
/// A feature adds its own as public fields, here or in a file of this class beside it. Read and write them on the
/// group: <c>group[GroupKeys.Concerts]++</c>.
/// </summary>
public static partial class GroupKeys
{
    /// <summary>Stands for nobody where a character's id is kept as a whole number.</summary>
    public const int Nobody = 1000;

    public const int Bedrooms = 5;
    public const int BedsInARoom = 2;

    /// <summary>Living room and kitchen come first among the rooms of the dorm.</summary>
    const int FirstBedroom = 2;

    // ---------------------------------------------------------------- who they are

    public static readonly GroupKey<string> Name = new("GroupName_", "");
    public static readonly GroupKey<string> Gender = new("Group_Gender_", "");
    public static readonly GroupKey<string> FanClub = new("FanClubName_", "");
    public static readonly GroupKey<int> MemberCount = new("NumofIdols_", 0);
    public static readonly GroupKey<int> MemberLimit = new("Memeber_N_limit_", Group.FirstLimit)
    {
        AtFounding = Group.FirstLimit,
    };
    public static readonly GroupKey<string>[] Members = Several(
        Group.MostMembers,
        place => new GroupKey<string>("Idol_Member_Numbers_", "", "_" + place)
    );
    public static readonly GroupKey<string> Center = new("CenterN_", "");
    public static readonly GroupKey<string> Leader = new("Leader_N", "");
    public static readonly GroupKey<string> Youngest = new("Youngest_N", "");
    public static readonly GroupKey<string> Oldest = new("Oldest_N", "");

    /// <summary>The members' average fans as the group page last showed them.</summary>
    public static readonly GroupKey<string> ShownAverageFans = new("AllFanAverage_", "");

    // ---------------------------------------------------------------- calendar and contract

    public static readonly GroupKey<int> Year = Counter("year_");
    public static readonly GroupKey<int> Month = new("month_", 1) { Empty = 0, AtFounding = 1 };
    public static readonly GroupKey<int> ContractYear = Counter("ContractYear");

    /// <summary>1: the contract may end, 2: it has been renewed for this year.</summary>
    public static readonly GroupKey<int> ContractCheck = new("ContractCheck", 1) { Empty = 0, AtFounding = 1 };
    public static readonly GroupKey<int> TitleCount = Counter("NumofTitle");

    /// <summary>The title that the last contract earned, 0 to 21, or "".</summary>
    public static readonly GroupKey<string> Title = new("GroupTitleNumber", "") { AtFounding = "" };

    /// <summary>1 when the merchant, or the sports day, has been there in this month.</summary>
    public static readonly GroupKey<int> MerchantCame = Counter("SanginApear_");
    public static readonly GroupKey<int> SportsDayCame = Counter("AkYukDaeApear_");

    // ---------------------------------------------------------------- what they have done

    public static readonly GroupKey<string> TotalProfit = new("Group_TotalProfit_", "") { AtFounding = "0" };
    public static readonly GroupKey<string> TotalAlbumSales = new("all_RS_", "") { AtFounding = "0" };
    public static readonly GroupKey<float> BestRecordSales = new("new_all_RS_", 0) { AtFounding = 0f };
    public static readonly GroupKey<float> BestStreams = new("new_all_MS_", 0) { AtFounding = 0f };
    public static readonly GroupKey<float> BestVideoViews = new("new_all_YV_", 0) { AtFounding = 0f };
    public static readonly GroupKey<int> Albums = Counter("album_N");
    public static readonly GroupKey<int> Concerts = Counter("ConcertTimes_");

    /// <summary>Title and main concept of its last album; the idols speak of it and sing it.</summary>
    public static readonly GroupKey<string> LastAlbumTitle = new("title_text", "");
    public static readonly GroupKey<string> LastAlbumConcept = new("Before_sub", "");

    /// <summary>1 once one of its albums has sold so many copies.</summary>
    public static readonly GroupKey<int> Sold100K = new("all_RS_10man", 0);
    public static readonly GroupKey<int> Sold1M = new("all_RS_100man", 0);
    public static readonly GroupKey<int> Sold10M = new("all_RS_1000man", 0);

    /// <summary>1 once an album has been number one.</summary>
    public static readonly GroupKey<int> WasNumberOne = Counter("FirstRank1");

    /// <summary>Counts that lead to an event, each with the mark that it has been told.</summary>
    public static readonly GroupKey<int> Festivals = Counter("Eventfestival");
    public static readonly GroupKey<int> FestivalsTold = Counter("Eventfestival_b");
    public static readonly GroupKey<int> VarietyShows = Counter("EventVera");
    public static readonly GroupKey<int> VarietyShowsTold = Counter("EventVera_b");
    public static readonly GroupKey<int> HomeMaster = Counter("EventHomeMaster");
    public static readonly GroupKey<int> HomeMasterTold = Counter("EventHomMaster_b");

    // ---------------------------------------------------------------- the light stick

    /// <summary>1 until a new group has chosen its first stick, which costs nothing.</summary>
    public static readonly GroupKey<int> FirstStickIsFree = Counter("first_stick_free_");

    /// <summary>The ready-made stick, or "".</summary>
    public static readonly GroupKey<string> LightStick = new("ResultStick_ID_", "");

    /// <summary>1 while the group's own design is used.</summary>
    public static readonly GroupKey<int> OwnStickOn = new("art_light_stick_on", 0);
    public static readonly GroupKey<string> OwnStickLight = new("art_light/", "");
    public static readonly GroupKey<string> OwnStickHandle = new("art_stick/", "");
    public static readonly GroupKey<string> OwnStickDeco = new("art_deco/", "");

    // ---------------------------------------------------------------- the month's offer

    /// <summary>1 while this month's cards have been dealt.</summary>
    public static readonly GroupKey<int> OfferDealt = Counter("Sche_Made_");
    public static readonly GroupKey<int>[] GroupOffers = Several(7, n => new GroupKey<int>($"sche_month_G[{n}]_", 0));
    public static readonly GroupKey<int>[] SoloOffers = Several(4, n => new GroupKey<int>($"sche_month_S[{n}]_", 0));
    public static readonly GroupKey<int> GroupOfferCount = new("group_N_int_", 0);
    public static readonly GroupKey<int> SoloOfferCount = new("solo_N_int_", 0);

    /// <summary>Who is asked for on each kind of solo card.</summary>
    public static readonly GroupKey<int> SoloFanMeeting = Performer("Fan_meeting");
    public static readonly GroupKey<int> SoloAudition = Performer("Audiostar");
    public static readonly GroupKey<int> SoloAutograph = Performer("Autograph");
    public static readonly GroupKey<int> SoloBeverage = Performer("Beverage_CF");
    public static readonly GroupKey<int> SoloFilm = Performer("Cinematopraphy");
    public static readonly GroupKey<int> SoloDrama = Performer("Drama_shooting");
    public static readonly GroupKey<int> SoloCountdown = Performer("FcountDown");
    public static readonly GroupKey<int> SoloFirstPitch = Performer("first_pitch");
    public static readonly GroupKey<int> SoloTalkShow = Performer("Knowing_sis");
    public static readonly GroupKey<int> SoloMobilePhone = Performer("Mobile_phone");
    public static readonly GroupKey<int> SoloRadio = Performer("Radio");
    public static readonly GroupKey<int> SoloRunningShow = Performer("Running_woman");
    public static readonly GroupKey<int> SoloVisibleRadio = Performer("visible_radio");
    public static readonly GroupKey<int> SoloLiveBroadcast = Performer("WApp");

    // ---------------------------------------------------------------- the dorm

    public static readonly GroupKey<int> HomeSkin = new("HOME_N", 0);
    public static readonly GroupKey<int> LivingWall = new("Living_Wall_N", 0);
    public static readonly GroupKey<int> BathroomWall = new("Toilet_Wall_N", 0);
    public static readonly GroupKey<int> KitchenFurniture = new("Kitchen_Fur_N", 0);
    public static readonly GroupKey<int> TvFurniture = new("TV_Fur_N", 0);
    public static readonly GroupKey<int> BathroomFurniture = new("Toilet_Fur_N", 0);
    public static readonly GroupKey<int> LivingChoice = new("Fur_living_Select", 0);
    public static readonly GroupKey<int> BathroomChoice = new("Fur_Toilet_Select", 0);
    public static readonly GroupKey<int>[] BedroomWalls = PerBedroom(room => $"Room{room}_Wall_N", 0);
    public static readonly GroupKey<int>[] BedroomFurniture = PerBedroom(room => $"Room{room}_Fur_N", 0);
    public static readonly GroupKey<int>[] BedroomChoices = PerBedroom(room => $"Fur_Room{room}_Select", 0);
    public static readonly GroupKey<string>[] BedroomSupport = PerBedroom(room => $"Room{room}_Sup", "");

    /// <summary>Who sleeps in each bed, bedroom after bedroom.</summary>
    public static readonly GroupKey<int>[] Beds = Several(
        Bedrooms * BedsInARoom,
        bed => new GroupKey<int>("RoomMate", Nobody, $"{FirstBedroom + bed / BedsInARoom}_{bed % BedsInARoom}")
    );

    // ---------------------------------------------------------------- the list

    /// <summary>Every public field of this class, be it one key or several.</summary>
    [Cache]
    public static IReadOnlyList<GroupKey> All =>
        field ??= [.. typeof(GroupKeys).GetFields(BindingFlags.Public | BindingFlags.Static).SelectMany(KeysIn)];

    static IEnumerable<GroupKey> KeysIn(FieldInfo declared) =>
        declared.GetValue(null) switch
        {
            GroupKey key => [key],
            IEnumerable<GroupKey> keys => keys,
            _ => [],
        };

    /// <summary>A whole number that is 0 for every new group.</summary>
    static GroupKey<int> Counter(string name) => new(name, 0) { AtFounding = 0 };

    static GroupKey<int> Performer(string card) => new($"Solo_{card}_Numbers_", 0) { Empty = Nobody };

    static GroupKey<T>[] PerBedroom<T>(Func<int, string> name, T missing)
        where T : notnull => Several(Bedrooms, room => new GroupKey<T>(name(room), missing));

    static T[] Several<T>(int count, Func<int, T> make) => [.. Enumerable.Range(0, count).Select(make)];
}
