namespace Lumora;

/// <summary>An idol of a room, who gets its strength back there.</summary>
[OwnDraws]
public partial class Select_IdolInOffice : Component
{
    const float RestSeconds = 12;
    const float BoostedRestSeconds = 6;

    Node HpBar,
        HpBar_Img;

    public Character Who => Name.Who;

    /// <summary>Its place in the group.</summary>
    public int Slot => Name.Slot;

    /// <summary>The special idol, who stands behind the last member.</summary>
    public bool IsGuest { get; private set; }

    public string MyNumber => Who.ToString();

    FigureName Name => field ??= FigureName.Of(Node) ?? new(0, new(0));

    Me_Idol_controll Walker => Node.Get<Me_Idol_controll>()!;

    /// <summary>This is the one figure through which its idol rests and learns.</summary>
    bool Counts
    {
        get
        {
            var belongs = Group.Current.Members.Contains(Who) || Roster.SpecialIdol == Who;
            return belongs && Node.Above<setIdolsinOffice>()?.IsHomeOf(room => room.FigureOf(Who) != null) == true;
        }
    }

    protected override void Created()
    {
        IsGuest = Slot >= Group.Current.Members.Count;
        schedule_controll.buff_check();
        Node.Add<Train_Btn>();

        SettingHPrefs();
        AutoPlusABInvoke();
    }

    /// <summary>The step begins just after the room has been filled.</summary>
    protected override void FirstFrame()
    {
        if (IsGuest && Tutorial_controll.AtStep(GuideStep.SpecialIdolMovesIn))
            Tutorial_SpecialArrow();
    }

    /// <summary>It may have rested or worked elsewhere.</summary>
    protected override void Shown() => HPSetting();

    /// <summary>Its strength has changed: the bar shows it, and the next rest takes its whole time.</summary>
    public void SettingHPrefs()
    {
        HPSetting();
        InvokePlusHP();
    }

    public void HPSetting()
    {
        HpBar_Img.Fill = Who.HPShare;
        HpBar_Img.Sprite = (IsGuest, IsLow: Character.IsLowHP(Who.HP, Who.MaxHP)) switch
        {
            (IsGuest: false, IsLow: false) => "ui/bar_mint",
            (IsGuest: false, IsLow: true) => "ui/bar_coral",
            (IsGuest: true, IsLow: false) => "ui/bar_sky",
            (IsGuest: true, IsLow: true) => "ui/bar_pink",
        };
    }

    public void MinusHPFromIdolHome() => HPSetting();

    public void InvokePlusHP()
    {
        Cancel(PlusHP);
        After(shop_controll.BUFF_SPEED == 1 ? BoostedRestSeconds : RestSeconds, PlusHP);
    }

    public void PlusHP()
    {
        if (Who.MissingHP > 0 && Counts)
        {
            var gain = 1 + Studio.LobbyRecovery;
            Who.HP = MathF.Min(Who.MaxHP, Who.HP + gain);
            PlusTrainPoint.PlusPoint_HP = gain;
            SetHPText();
        }

        Main_controll._Main_controll2?.SetAll_Hp_Living_t();
        SettingHPrefs();
    }

    public void SetHPText() => ShowGain(Gain.HP);

    /// <summary>"+FULL" rises over the idol.</summary>
    public void FullPlusPrefab() => ShowGain(Gain.FullHP);

    /// <summary>A hidden figure gets no label: they would all rise at once when it is seen again.</summary>
    void ShowGain(Gain kind)
    {
        if (!Node.Shown)
            return;

        PlusTrainPoint.Kind = kind;
        PlusTrainPoint.TrainingNow = false;
        Templates.Place("Prefab/PlusTrainPoint", Node);
    }
}
