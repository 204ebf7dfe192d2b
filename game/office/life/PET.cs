using System.Numerics;

namespace Lumora;

/// <summary>The agency's pet. It walks among the idols and brings a small gift now and then.</summary>
public partial class PET : Walker
{
    const int Gems = 10;
    const float LabelSeconds = 1;

    /// <param name="Stat">What it raises by one for every member; null: it brings gems.</param>
    public sealed record Gift(Stat? Stat, string Icon)
    {
        public string Label => Stat == null ? $"+{Gems}" : "+1";
    }

    /// <summary>By the kind of pet.</summary>
    static readonly Gift[] s_gifts =
    [
        new(null, "icon_12"),
        new(Stat.Sing, "icon_59_"),
        new(Stat.Dance, "icon_60_"),
        new(Stat.Variety, "icon_61_"),
        new(Stat.Act, "icon_62_"),
        new(Stat.Write, "icon_63_"),
        new(Stat.Comp, "icon_64_"),
        new(Stat.Cool, "ui/concept_cool"),
        new(Stat.Cute, "ui/concept_cute"),
        new(Stat.Pretty, "ui/concept_pretty"),
        new(Stat.Sexy, "ui/concept_sexy"),
    ];

    Node IconImg,
        PlusPointObj,
        PlusPoint_T;

    /// <summary>The player has one.</summary>
    public static bool IsOwned
    {
        get => Store.Int("HavePet") == 1;
        set => Store.Set("HavePet", value ? 1 : 0);
    }

    /// <summary>Its kind, 0 to 10.</summary>
    public static int PET_N
    {
        get => Store.Int("PET_N");
        set => Store.Set("PET_N", value);
    }

    /// <summary>The same, whatever the store holds.</summary>
    public static int Kind => Math.Clamp(PET_N, 0, s_gifts.Length - 1);

    public static Gift GiftOf(int kind) => s_gifts[kind];

    protected override Vector2 Elbows => new(50, 40);

    protected override void Created()
    {
        Look(Idol_D.D);
        Every(TurnSeconds, CollisionInvoke);
    }

    protected override void SetOut() => Look(Direction);

    protected override void Linger(Walker? met) => Look(Idol_D.U);

    public override void Stop()
    {
        Direction = Idol_D.S;
        Look(Idol_D.U);
    }

    /// <summary>The animal is the first part of the template. The walk upwards is its way to stand, too.</summary>
    void Look(Idol_D direction) => Node.Children[0].Animation = $"PET_ANIM/PET_{direction}_{Kind}";

    // ---------------------------------------------------------------- its gift

    /// <summary>The player sees what it brings.</summary>
    public void PetBuff()
    {
        if (BringGift() is not { } gift)
            return;

        IconImg.Sprite = gift.Icon;
        PlusPoint_T.Text = gift.Label;
        PlusPointObj.Active = true;
        After(LabelSeconds, SetFalsePlusPoint);
    }

    /// <summary>Null when there is no such pet.</summary>
    public static Gift? BringGift()
    {
        var gift = s_gifts.ElementAtOrDefault(PET_N);
        if (gift is { Stat: null })
            Money_controll.GiveGems(Gems);
        else if (gift is { Stat: { } stat })
        {
            foreach (var member in Group.Current.Members)
                member.Add(stat, 1);
        }

        return gift;
    }

    public void SetFalsePlusPoint() => PlusPointObj.Active = false;
}
