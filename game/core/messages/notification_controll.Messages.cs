namespace Lumora;

public partial class notification_controll
{
    const float UsualSeconds = 3;
    const float LongSeconds = 5;

    /// <summary>How a notice is told.</summary>
    /// <param name="Rows">Its rows of the texts, one for each line; none when the box works out its words.</param>
    sealed record Message(params string[] Rows)
    {
        public Action? Sound { get; init; } = audio_controll.notifi;

        /// <summary>After so long the box closes by itself; null when it stays.</summary>
        public float? Seconds { get; init; } = UsualSeconds;

        /// <summary>The manager is sorry.</summary>
        public bool IsSad { get; init; }
    }

    static readonly Dictionary<Notice, Message> s_messages = new()
    {
        [Notice.NewCoupons] = new("core.new_coupons") { Sound = null },
        [Notice.None] = new() { Sound = null },
        [Notice.NotEnoughMoney] = new("100") { IsSad = true },
        [Notice.NotEnoughGems] = new("101") { IsSad = true },
        [Notice.CouponUsed] = new("105"),
        [Notice.CouponUnknown] = new("106"),
        [Notice.CouponAccepted] = new("107"),
        [Notice.SomethingMissing] = new("220"),
        [Notice.NoTraineesOfKind] = new("360"),
        [Notice.LastMember] = new("435"),
        [Notice.NoTraineeFree] = new("417"),
        [Notice.RosterFull] = new("418"),
        [Notice.OfficeUpgradeNeeds] = new(),
        [Notice.AlbumFinished] = new() { Sound = null, Seconds = LongSeconds },
        [Notice.NoAccount] = new("562"),
        [Notice.AccountsMaxed] = new("563"),
        [Notice.OnlyGroup] = new("724"),
        [Notice.ChooseEvent] = new("723"),
        [Notice.PassionFull] = new("559"),
        [Notice.CompanyLevelUp] = new() { Sound = audio_controll.yeah, Seconds = LongSeconds },
        [Notice.AgencyBusy] = new("721"),
        [Notice.AttendanceReward] = new() { Sound = null },
        [Notice.UpgradeComplete] = new("722"),
        [Notice.Report] = new("1283", "1284") { Sound = null, Seconds = null },
        [Notice.BackupUnreadable] = new("1517"),
        [Notice.GroupDisbanded] = new("1337"),
        [Notice.ContractRenewed] = new("1338"),
        [Notice.PleaseWait] = new("1354") { Seconds = null },
        [Notice.VideoForFasterSale] = new("1358", "1359"),
        [Notice.ForbiddenSigns] = new("1361"),
        [Notice.Saving] = new("1364") { Seconds = null },
        [Notice.Loading] = new("1365") { Seconds = null },
        [Notice.NoConnection] = new("808"),
        [Notice.SpecialIdolStays] = new("1371"),
        [Notice.CannotBeChosen] = new("1372"),
        [Notice.Saved] = new("1375"),
        [Notice.Loaded] = new("1376"),
        [Notice.NewItem] = new("1377"),
        [Notice.CannotGetYounger] = new("1392"),
        [Notice.CastingList] = new() { Sound = null, Seconds = null },
        [Notice.SignedIn] = new("1450"),
        [Notice.SignInFailed] = new("1451"),
        [Notice.SaveFailed] = new("1618"),
        [Notice.NotEnoughForThat] = new("1724") { IsSad = true },
        [Notice.NeedsTwoIdols] = new("1895"),
        [Notice.NoRoomForMembers] = new("2452"),
        [Notice.NoRoomToRelease] = new("2453"),
    };

    /// <summary>A number without a name leaves the template's own words.</summary>
    static readonly Message s_unknownMessage = new() { Sound = null };

    /// <summary>How the making of an album has gone.</summary>
    sealed record AlbumOutcome(string Row, Action Sound, bool HasConfetti = false);

    /// <summary>By what the making adds to the album's sales.</summary>
    static readonly Dictionary<float, AlbumOutcome> s_albumOutcomes = new()
    {
        [.5f] = new("1093", audio_controll.yeah, HasConfetti: true),
        [.2f] = new("1095", audio_controll.success),
        [-.5f] = new("1094", audio_controll.fail),
    };

    static readonly AlbumOutcome s_usualAlbumOutcome = new("471", audio_controll.success);

    // ---------------------------------------------------------------- what an upgrade of the office waits for

    const string NeedsCompanyLevelRow = "560";
    const string NeedsStudiosRow = "561";
    const string NeedsCityRow = "1634";

    /// <summary>The row that says it; null when the office waits for nothing.</summary>
    static string? OfficeNeeds()
    {
        var next = Studio.Stage + 1;
        if (next < Studio.LastStage)
            return Company.Level < Ladder.CompanyLevelFor(next) ? NeedsCompanyLevelRow : NeedsStudiosRow;
        if (next > Studio.LastStage)
            return null;
        if (!Studio.Open.All(studio => studio.IsFull))
            return NeedsStudiosRow;

        return Ladder.IsCityReady ? null : NeedsCityRow;
    }
}
