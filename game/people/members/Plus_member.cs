namespace Lumora;

/// <summary>The card that sells one more place in the group, up to the tenth.</summary>
public class Plus_member : Component
{
    /// <summary>Gems for the first place that is bought. Each further one costs so much more.</summary>
    const int PriceStep = 100;

    Node? Price;

    static int Cost => (Group.Current.MemberLimit - Group.FirstLimit + 1) * PriceStep;

    protected override void FirstFrame() => Price?.Text = $"{Cost:n0}";

    public void BuyOrNot_Plus_Member()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs && Group.Current.MemberLimit < Group.MostMembers)
            BuyOrNot_controll.Ask(Purchase.MemberPlace, Currency.Gems, Cost);
    }

    /// <summary>It has been paid for.</summary>
    public void BtnClick_Plusmember()
    {
        Group.Current.MemberLimit++;
        Scene.Find<manage_Group>("MANAGE(Clone)")?.Renew();
    }
}
