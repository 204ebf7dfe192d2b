namespace Lumora;

/// <summary>Draws whom a casting finds. The result stays in shared fields, where the cards read it.</summary>
public partial class gacha_controll : Component, ISpeaks
{
    const string CastCountKey = "numofCasting";

    /// <summary>The id of whoever was found last.</summary>
    public static int Result_Numbers_i;

    /// <summary>It is a new trainee, not somebody who is here already.</summary>
    public static bool GotoResult;

    /// <summary>Somebody who is here already is a group's member (true) or a trainee.</summary>
    public static bool TraineeOrMember;

    /// <summary>The name of that member's group.</summary>
    public static string GachaGroupName = "";

    /// <summary>Who was found when six are cast at once.</summary>
    public static int[] TutoTrainee = new int[casting_controll.Six];

    /// <summary>The tutorial saw a member of grade S or better.</summary>
    public static bool GetSSRANK;

    /// <summary>The last roll of a casting.</summary>
    public static float Probability_i;

    /// <summary>Whoever was found last.</summary>
    public static Character Found => new(Result_Numbers_i);

    /// <summary>Which of six is being drawn; null when it is a single one.</summary>
    static int? PlaceAmongSix
    {
        get
        {
            var place = casting_controll.ContinuousN;
            var isPaid = casting_controll.casting_N <= CastingMethod.Paid[^1].Number;
            return isPaid && casting_controll.CastsSix && place is >= 0 and < casting_controll.Six ? place : null;
        }
    }

    // ---------------------------------------------------------------- the castings

    public static void Gacha_InternetCasting()
    {
        if (Tutorial_controll.Runs)
            FirstCasting();
        else
            Cast(CastingMethod.Internet);
    }

    public static void Gacha_CastingByAds() => Cast(CastingMethod.FanCam);

    /// <summary>One draw of a method; whoever it finds is welcomed.</summary>
    public static void Cast(CastingMethod method)
    {
        Probability_i = Dice.Float(0, CastingMethod.FullRoll);
        Find(method.GradeFor(Probability_i));
        if (CastingMethod.Paid.Contains(method) && PlaceAmongSix is { } place)
            TutoTrainee[place] = Result_Numbers_i;

        CheckResult();
    }

    // ---------------------------------------------------------------- gifts of one grade

    public static void GetIdol_A() => Give(CastingGrade.A);

    public static void GetIdol_S() => Give(CastingGrade.S);

    public static void GetIdol_SS() => Give(CastingGrade.SS);

    static void Give(CastingGrade grade)
    {
        Find(grade);
        CheckResult();
    }

    // ---------------------------------------------------------------- the result

    /// <summary>Anybody of a grade becomes the result.</summary>
    public static Character Find(CastingGrade grade)
    {
        Result_Numbers_i = AnybodyOf(grade).Id;
        Result_Sex = Found.Sex;
        Result_Rank = grade.SmallLetter;
        return Found;
    }

    static Character AnybodyOf(CastingGrade grade) => new(Dice.Int(grade.FirstId, grade.EndId));

    /// <summary>Writes the draw down, counts it for the quest, and welcomes whoever was found.</summary>
    public static void CheckResult()
    {
        TraineeOrMember = false;
        if (Tutorial_controll.Runs)
        {
            CountQuest();
            ResultIdolAdd_First();
            return;
        }

        WriteDown(Found);
        CountQuest();
        Welcome();
    }

    /// <summary>Everybody whom a casting has found, the first one first.</summary>
    public static IEnumerable<Character> CastSoFar =>
        Enumerable
            .Range(0, Math.Max(0, Store.Int(CastCountKey)))
            .Select(draw => Character.Parse(Store.Text(CastKey(draw))))
            .OfType<Character>();

    static void WriteDown(Character who)
    {
        var draws = Stored.Count(CastCountKey);
        Store.Set(CastKey(draws - 1), who.ToString());
    }

    static string CastKey(int draw) => "CastedNumer" + draw;

    public static void CountQuest() => QUEST.Count(Quest.Trainees);

    // ---------------------------------------------------------------- trainees to collect

    public static void QuestCheck_Notice() => QUEST.QuestCheck_Notice();
}
