namespace Lumora;

/// <summary>Whoever has been found joins the agency as a trainee; somebody who is here already gets better.</summary>
public partial class gacha_controll
{
    /// <summary>The id of the last new trainee.</summary>
    public static int Topic_SameIdol;

    /// <summary>How often that one has been found again since.</summary>
    public static int HowManySame;

    /// <summary>Gives somebody to the player: Present(Find(grade)). A casting has its own way.</summary>
    /// <param name="joins">What is done with somebody new, in place of the usual.</param>
    /// <param name="grows">What is done with somebody who is here already, in place of the usual.</param>
    /// <param name="isCounted">Whether the quest for castings counts it.</param>
    /// <param name="showsCard">Whether the result card tells how it went.</param>
    public static void Present(
        Character who,
        Action? joins = null,
        Action? grows = null,
        bool isCounted = true,
        bool showsCard = true
    )
    {
        Result_Numbers_i = who.Id;
        if (isCounted)
            CountQuest();

        Receive(joins ?? ResultIdolAdd, grows ?? PlusSameData);
        if (showsCard)
            SetResultCard();
    }

    /// <summary>Whoever was found joins or gets better.</summary>
    public static void Welcome() => Receive(ResultIdolAdd, PlusSameData);

    static void Receive(Action joins, Action grows)
    {
        Recognise();
        if (GotoResult)
            joins();
        else
            grows();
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
