namespace Lumora;

/// <summary>
/// The wardrobe: owned things in lists, and the members who may wear them. As "INVENTORY(Clone)" it dresses the current
/// group, as "proINVENTORY" those who make an album.
/// </summary>
public partial class Inventory : Component
{
    const int NothingYetRow = 1215;
    const int GoShoppingRow = 1213;

    /// <summary>"m" or "f": whose things and whose cards are shown.</summary>
    public string GroupGender = "f";

    /// <summary>The girls' button, then the boys'.</summary>
    Node[] GenderBtnImg = [];

    Node NumofSpItems;
    Node NumofSpHair_t;
    Node NumofSpClo_t;

    public static int NumOfSHair => Catalogue.SpHair.OwnedCount;
    public static int NumOfSClo => Catalogue.SpClo.OwnedCount;

    public bool IsProduction => Node.Name == "proINVENTORY";

    /// <summary>Everybody who is dressed here, of either sex.</summary>
    public virtual IReadOnlyList<Character> Members => IsProduction ? Producers : Group.Current.Members;

    protected virtual bool LeadsToShop => !IsProduction;

    protected override void FirstFrame() => SetUp();

    protected void SetUp()
    {
        text_controll.CustomProcess_2();
        NumofSpItems.Text = $"{NumOfSHair + NumOfSClo:n0}";
        NumofSpHair_t.Text = $"{NumOfSHair:n0}";
        NumofSpClo_t.Text = $"{NumOfSClo:n0}";

        Info.Text = text_controll.data[NothingYetRow];
        if (LeadsToShop)
            Info.Text += "\n" + text_controll.data[GoShoppingRow];

        GroupGender = Members.FirstOrDefault()?.Sex ?? (Group.Current.Gender == "m" ? "m" : "f");
        Start_2();
    }

    /// <summary>Begins anew for the sex that is shown, on its COOL hair.</summary>
    public void Start_2()
    {
        GenderBtnImg[0].On = GroupGender == "f";
        GenderBtnImg[1].On = GroupGender == "m";
        if (IsProduction)
            Pro_SetPrevData();

        Instantmembers();
        OpenPart(Catalogue.Hair);
        GetHair();
        SetResetBtnText();
        if (Tutorial_controll.Runs)
            TutoTypeBtn();

        ShowAllMarks();
    }

    public void btn_SelectGirl() => SelectGender("f");

    public void btn_SelectBoy() => SelectGender("m");

    void SelectGender(string gender)
    {
        if (Tutorial_controll.Runs)
            return;

        audio_controll.btn_1();
        GroupGender = gender;
        Start_2();
    }

    /// <summary>The tutorial leaves only one tab open: the last with something new.</summary>
    public void TutoTypeBtn()
    {
        audio_controll.btn_1();
        var marks = NewMark.Tabs(HairPart ? Catalogue.Hair : Catalogue.Clo, GroupGender);
        var open = marks.Select(mark => mark.LookUp()).ToList().LastIndexOf(true);
        if (open < 0)
            return;

        foreach (var (place, tab) in TypeBtn.Index())
            tab.CanTap = place == open;
    }
}
