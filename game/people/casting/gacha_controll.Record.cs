namespace Lumora;

/// <summary>Whoever has been found joins the agency as a trainee; somebody who is here already gets better.</summary>
public partial class gacha_controll
{
    /// <summary>The id of the last new trainee.</summary>
    public static int Topic_SameIdol;

    /// <summary>How often that one has been found again since.</summary>
    public static int HowManySame;

    /// <summary>Fans of somebody found again, before they grew.</summary>
    public static float fan_f;

    /// <summary>
    /// What every feature does with somebody it gives to the player: set Result_Numbers_i (or call Find), then this,
    /// then <see cref="SetResultCard"/>, which tells how it went.
    /// </summary>
    public static void Welcome()
    {
        Recognise();
        if (GotoResult)
            ResultIdolAdd();
        else
            PlusSameData();
    }

    /// <summary>Notes for the card whether whoever was found is here already, and where.</summary>
    public static void Recognise()
    {
        Result_Sex = Found.Sex;
        var group = Found.Group;
        TraineeOrMember = group != null;
        if (group != null)
            GachaGroupName = group.Name;

        GotoResult = group == null && !Roster.Contains(Found);
    }

    /// <summary>When six are cast at once, their card marks the new ones.</summary>
    static void MarkAmongSix(bool wasHere)
    {
        if (PlaceAmongSix is { } place)
            Tuto_ResultCard_trainee.New_I[place] = wasHere ? 1 : 0;
    }

    // ---------------------------------------------------------------- somebody new

    public static void ResultIdolAdd()
    {
        Enroll(Found);
        Topic_SameIdol = Result_Numbers_i;
        HowManySame = 0;
        MarkAmongSix(wasHere: false);
        QuestCheck();
    }

    /// <summary>The casting panel tells of a full collection when it closes; all other ways tell at once.</summary>
    public static void QuestCheck()
    {
        Found.IsCollected = true;
        if (Scene.Find("CASTING(Clone)") == null)
            QuestCheck_Notice();
    }

    public static void Enroll(Character who)
    {
        Enlist(who);
        who.BeginAnew();
    }

    /// <summary>Puts somebody on the roster.</summary>
    public static void Enlist(Character who)
    {
        Roster.Add(who);

        // Everybody counts once, however often they leave and come back.
        if (who.WasEverCast)
            return;

        who.WasEverCast = true;
        GPGS_controll.GPGS_Achieve_1++;
        GPGS_controll.Achieve_casting();
    }

    // ---------------------------------------------------------------- somebody who is here already

    /// <summary>Abilities and fans grow by what the character began with.</summary>
    public static void PlusSameData()
    {
        Strengthen(Found);
        if (Found.Id == Topic_SameIdol)
            HowManySame++;

        MarkAmongSix(wasHere: true);
    }

    public static void Strengthen(Character who)
    {
        fan_f = who.RoundedFans;
        CalculRank();
        foreach (var stat in Stat.Abilities)
            who.Add(stat, who.Base(stat));

        // The fans grow from the number that the profiles show, with the precision of a float.
        who.Fans = Stored.Sum(who.RoundedFans, who.RoundedBaseFans);
    }

    /// <summary>The grade before it grew, for the result card.</summary>
    public static void CalculRank()
    {
        if (Grade.OfCasting(Found.RoundedFans) is { } grade)
            resultcard_trainee.OwnRank = grade;
    }
}
