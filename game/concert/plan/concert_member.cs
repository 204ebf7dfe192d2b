namespace Lumora;

/// <summary>The card of a member on the plan of a concert.</summary>
public class concert_member : MemberCard
{
    public void CheckIdol()
    {
        Concert.Click();
        RealCheckIdol();
    }

    public void RealCheckIdol() => Node.Above<Concert>()?.Toggle(this);
}
