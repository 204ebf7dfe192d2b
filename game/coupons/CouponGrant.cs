using System.Globalization;

namespace Lumora;

/// <summary>A kind of thing that coupons give. Each asks the feature that owns it.</summary>
/// <param name="Card">A card that shows the gift in place of the usual message.</param>
/// <param name="NeedsRoom">It brings a trainee.</param>
public sealed record CouponGrant(Action<Coupon> Give, string Card = "", bool NeedsRoom = false)
{
    public const string HairCard = "Prefab/Sangin/SanginResultCard";
    const string TraineeCard = "Prefab/ResultCard_trainee";

    static readonly Dictionary<string, CouponGrant> s_byName = new()
    {
        ["gems"] = new(coupon => Money_controll.GiveGems((int)coupon.Amount)),
        ["money"] = new(coupon => SetMoney(Stored.Sum(Money_controll.living, coupon.Amount))),
        ["balance"] = new(coupon => SetMoney(coupon.Amount)),
        ["emeralds"] = new(coupon => Money_controll.GiveEmeralds((int)coupon.Amount)),
        ["materials"] = new(GiveMaterials),
        ["boosts"] = new(GiveBoosts),
        ["tree"] = new(PlantTree),
        ["things"] = new(GiveThings),
        ["hair-card"] = new(coupon => LastGift.Give(Catalogue.SpHair[(int)coupon.Amount]), HairCard),
        ["skin"] = new(coupon => Decoration.Skin((int)coupon.Amount).IsOwned = true),
        ["trainee"] = new(GiveTrainee, NeedsRoom: true),
        ["trainee-card"] = new(GiveTrainee, TraineeCard, NeedsRoom: true),
        ["casting"] = new(CastTrainee, TraineeCard, NeedsRoom: true),
        ["friendship"] = new(Befriend),
        ["all-topics"] = new(_ => Topics.FindAll()),
        ["end-album-sale"] = new(_ => Scene.Get<album_sell_controll>()?.Hurry()),
        ["end-concert-sale"] = new(_ => Scene.Get<concert_sell>()?.Hurry()),
        ["stop-business"] = new(_ => Disbanding.StopBusiness()),
        ["gem-gift"] = new(_ => Scene.Get<event_get_gem>()?.start_2()),
        ["gem-chain"] = new(_ => Scene.Get<event_time_quest>()?._chan_2()),

        // Its flag is all that it gives.
        ["support"] = new(_ => { }),
    };

    public static CouponGrant Of(Coupon coupon) => s_byName[coupon.Grant];

    static void SetMoney(long money)
    {
        Money_controll.living = money;
        Money_controll.G_controll();
    }

    static void GiveMaterials(Coupon coupon)
    {
        foreach (var material in Material.All.Where(material => coupon.What.Contains(material.Key)))
            CITY_controll.Give(material, (int)coupon.Amount);
    }

    static void GiveBoosts(Coupon coupon)
    {
        foreach (var key in coupon.What)
            shop_controll.Grant(new Boost(key));

        Scene.Get<week_event_controll>()?.SetUp();
    }

    static void PlantTree(Coupon coupon)
    {
        coupon_controll.GotoOffice();
        new Boost(coupon.What[0]).Grant();
        office_controll.Building?.CheckOfficeLevel();
    }

    /// <summary>Each is named by its catalogue and its number: "Hair/101".</summary>
    static void GiveThings(Coupon coupon)
    {
        foreach (var words in coupon.What.Select(thing => thing.Split('/')))
        {
            var kind = Catalogue.All.First(kind => kind.Name == words[0]);
            LastGift.Give(kind[int.Parse(words[1], CultureInfo.InvariantCulture)]);
        }
    }

    static void GiveTrainee(Coupon coupon) => Present(new((int)coupon.Amount));

    static void CastTrainee(Coupon coupon) =>
        Present(gacha_controll.Find(CastingGrade.All.First(grade => grade.Letter == coupon.What[0])));

    static void Present(Character who)
    {
        gacha_controll.Present(who, showsCard: false);
        coupon_controll.QuestCheck();
    }

    static void Befriend(Coupon coupon)
    {
        foreach (var member in Group.AllMembers)
            member.Friendship = coupon.Amount;
    }
}
