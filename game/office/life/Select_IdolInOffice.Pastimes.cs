using System.Numerics;

namespace Lumora;

/// <summary>
/// What keeps an idol busy for a while: a piece of furniture in the dorm, or a meal in the cafeteria.
/// </summary>
public partial class Select_IdolInOffice
{
    /// <summary>The bar is full a moment before the end.</summary>
    const float BarLead = .3f;

    /// <summary>For each piece of furniture, so many remarks follow each other in the texts.</summary>
    const int RemarksEach = 4;
    const int BedroomRow = 1563,
        KitchenRow = 1567,
        TableRow = 1571,
        ToiletRow = 1575,
        WashRow = 1579,
        BathRow = 1583,
        TVRow = 1587;

    /// <summary>After so long a remark gives way to the sign of what the idol gains.</summary>
    const float RemarkSeconds = 3.5f;

    /// <summary>From the hips to the top of the head, and from there to the result.</summary>
    const float HeadHeight = 290;
    const float ResultHeight = 100;

    /// <summary>The side of the square in which somebody at a table is seen.</summary>
    const float TableCut = 600;

    const float QueueSeconds = 14.5f;
    const float SeatRetrySeconds = 1;
    const float TastedSeconds = 4;
    const float MealSeconds = 5;

    static readonly Vector2 s_buffet = new(-835, 682);

    static readonly Dictionary<BubbleSide, (string Picture, Vector2 At)> s_bubbles = new()
    {
        [BubbleSide.Above] = ("ui/bubble_down", new(0, 130)),
        [BubbleSide.Left] = ("ui/bubble_downright", new(-195, 130)),
        [BubbleSide.Right] = ("ui/bubble_downleft", new(195, 130)),
        [BubbleSide.High] = ("ui/bubble_down", new(0, 340)),
    };

    /// <summary>It uses a piece of furniture; the dorm says so.</summary>
    public bool NowUsingFun;

    /// <summary>It sits at the table.</summary>
    public bool NowEating;

    /// <summary>Its seat at this meal or the last one.</summary>
    public int randomplace;

    public Node TalkObj,
        HomeTimeBar;

    Node TalkObj_T,
        spoken,
        thought,
        thought_icon,
        time_bar,
        PlusmaxHP_Obj,
        PlusPoint,
        PlusPoint_Img,
        PlusPoint_T,
        MinusHP_T,
        above_table,
        foam,
        body;

    Vector2 BeforePosition;
    CAFETERIA? _CAFETERIA;

    /// <summary>It queues at the buffet or eats.</summary>
    public bool IsAtMeal => _CAFETERIA != null;

    protected override void FixedStep()
    {
        time_bar.Active = NowUsingFun || NowEating;
        if (!time_bar.Active)
            return;

        var length = NowEating ? MealSeconds : IDOLHOME.ActTime;
        var seconds = (length - BarLead) * (1 - schedule_controll.speed_buff_f);
        HomeTimeBar.Fill = Math.Clamp(HomeTimeBar.Fill + Scene.Step / seconds, 0, 1);
    }

    // ---------------------------------------------------------------- in the dorm

    public void BeginToUse(Fixture fixture)
    {
        fixture.Act(Walker);
        Walker.CancelInvokeCollision();
        Walker.Me_button.Active = false;
        Assume(fixture.Posture);
        foam.Active = fixture == Fixture.Bath;

        HpBar.Active = false;
        NowUsingFun = true;
        TalkObj.Active = true;
        fixture.Talk(this);

        // A house full of speech bubbles would hide everybody in it.
        thought.Active = false;
        thought_icon.Sprite = "ui/concept_" + fixture.Concept.Key;
        spoken.Alpha = 1;
        Cancel(FallSilent);
        After(RemarkSeconds, FallSilent);
    }

    void FallSilent()
    {
        spoken.Alpha = 0;
        thought.Active = true;
    }

    void Assume(Posture posture)
    {
        body.Scale = new(posture.Size);
        body.At = new(0, posture.Lift);
        above_table.Clips = posture.Covered != null;
        above_table.Size = new(TableCut, TableCut - 2 * (posture.Covered ?? 0));
        Movement.Jump(body);

        var head = posture.Lift + HeadHeight * posture.Size;
        TalkObj.At = new(0, head);
        PlusPoint.At = new(0, head + ResultHeight);
    }

    public void SitAt(HomeSeat seat)
    {
        Node.At = seat.At;
        (spoken.Sprite, spoken.At) = s_bubbles[seat.Bubble];
    }

    public void ShowResult(Stat concept, string gain, string cost)
    {
        PlusPoint_Img.Sprite = "ui/concept_" + concept.Key;
        PlusPoint_T.Text = gain;
        MinusHP_T.Text = cost;
        PlusPoint.Active = true;
        MinusHPFromIdolHome();
        TalkObj.Active = false;
    }

    /// <summary>What it did has been paid for, or is given up.</summary>
    public void EndUse()
    {
        NowUsingFun = false;
        PlusPoint.Active = false;
        HpBar.Active = true;
        HomeTimeBar.Fill = 0;
        SettingHPrefs();
    }

    /// <summary>Leaves the furniture and walks on from this place.</summary>
    public void GetUp(Vector2 place)
    {
        Assume(Posture.Walking);
        foam.Active = false;
        TalkObj.Active = false;
        WalkOn(place);
    }

    void WalkOn(Vector2 place)
    {
        Node.At = place;
        Walker.SetNormal_IDOLHOME();
        Walker.StartInvokeCollision();
        Walker.Me_button.Active = true;

        HpBar.Active = true;
        HomeTimeBar.Fill = 0;
    }

    public void SetFunTalk_RoomT() => Remark(BedroomRow);

    public void SetFunTalk_KitchenT() => Remark(KitchenRow);

    public void SetFunTalk_TableT() => Remark(TableRow);

    public void SetFunTalk_ToiletT() => Remark(ToiletRow);

    public void SetFunTalk_WashT() => Remark(WashRow);

    public void SetFunTalk_BathT() => Remark(BathRow);

    public void SetFunTalk_TVT() => Remark(TVRow);

    void Remark(int firstRow) => TalkObj_T.Row = $"{firstRow + Dice.Int(0, RemarksEach)}";

    // ---------------------------------------------------------------- a meal

    public void Set_CAFE_position()
    {
        if (IsAtMeal || Node.Above<CAFETERIA>() is not { } cafeteria)
            return;

        _CAFETERIA = cafeteria;
        BeforePosition = Node.At;
        Walker.SetCAFEAct();
        Walker.CancelInvokeCollision();
        Walker.Me_button.Active = false;

        Node.At = s_buffet;
        body.X = cafeteria.JoinQueue(this);
        After(QueueSeconds, set_CAFE_EAT_position);
    }

    public void set_CAFE_EAT_position()
    {
        if (_CAFETERIA?.TakeSeat(this, usual: randomplace) is not { } seat)
        {
            After(SeatRetrySeconds, set_CAFE_EAT_position);
            return;
        }

        randomplace = seat.Number;
        NowEating = true;
        HpBar.Active = false;
        body.X = 0;
        seat.Seat(Node);
        if (seat.FacesUs)
            Walker.SetTableAct();
        else
            Walker.SetTableAct_Back();

        After(TastedSeconds, SetPlusHPObj);
        After(MealSeconds, CAFE_StopEating);
    }

    public void SetPlusHPObj() => PlusmaxHP_Obj.Active = true;

    public void CAFE_StopEating()
    {
        Who.MaxHP++;
        HPSetting();
        LeaveMeal();

        CafeSeat.StandUp(Node);
        WalkOn(BeforePosition);
        PlusmaxHP_Obj.Active = false;
    }

    protected override void Removed() => LeaveMeal();

    void LeaveMeal()
    {
        _CAFETERIA?.Release(this);
        _CAFETERIA = null;
        NowEating = false;
    }
}
