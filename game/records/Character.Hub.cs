namespace Lumora;

/// <summary>What the main screen and the calendar ask about a character.</summary>
public sealed partial record Character
{
    const float TiredShare = .3f;

    /// <summary>Less than a third of its strength is left.</summary>
    public bool IsTired => HP <= TiredShare * MaxHP;

    public float MissingHP => MathF.Max(0, MaxHP - HP);

    /// <summary>Goes by the month as it is written: one with a leading zero never comes.</summary>
    public bool HasBirthdayIn(int month) => Store.Text("Me_Idol_birthday_" + Id).Split('/')[0] == Stored.Write(month);
}
