namespace Lumora;

/// <summary>The tab of the bingo card.</summary>
public class event_binggo : Component
{
    Node evnet_popup,
        handle;

    public void open()
    {
        audio_controll.btn_1();
        evnet_popup.Active = false;
        handle.Animated = false;
        if (Scene.Get<event_binggo2>() == null)
            Main_controll.OpenPanel("Prefab/event_binggo2", "content");
    }
}

/// <summary>The bingo card: four lines that ordinary play fills, and special hair for all of them.</summary>
public partial class event_binggo2 : Component
{
    const int PrizeHair = 102;
    const float TakenAlpha = .4f;

    static readonly Facing[] s_poses = [Facing.Front, Facing.Right, Facing.Back, Facing.Left];

    /// <summary>How the names of the outfit's pictures end in each pose.</summary>
    static readonly string[] dir = ["_a", "_b", "_c", "_b"];

    /// <summary>One for each line, and the last for the full card.</summary>
    Node[] fillamount_text = [],
        fillamount_img = [],
        btn_get = [];
    Node[] line_names = [],
        taken = [],
        leg = [];
    Node notifi_obj,
        ItemObj,
        CloImg,
        SpCloImg;
    Node[] prize = [];

    /// <summary>The next pose of the model.</summary>
    int z;

    static int FullCard => BingoLine.All.Count;

    static bool IsFull => b_all >= FullCard;

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, btn_exit);
        foreach (var hair in prize)
            Wardrobe.Lay(hair, Catalogue.SpHair[PrizeHair]);

        foreach (var (line, name) in BingoLine.All.Zip(line_names))
            name.Text = $"{text_controll.data[line.NameRow]} {line.Goal}{text_controll.data[Joins.TimesRow]}";

        get_meterial_cont();
        get_all_cont();
    }

    public void get_meterial_cont()
    {
        foreach (var (place, line) in BingoLine.All.Index())
        {
            ShowProgress(place, line.Count, line.Goal, line.CanBeTaken);
            taken[place].Active = line.IsTaken;
            fillamount_img[place].Alpha = line.IsTaken ? TakenAlpha : 1;
        }
    }

    public void get_all_cont() => ShowProgress(FullCard, b_all, FullCard, canBeTaken: IsFull);

    void ShowProgress(int place, int count, int goal, bool canBeTaken)
    {
        fillamount_text[place].Text = $"{count}/{goal}";
        fillamount_img[place].Fill = Math.Clamp((float)count / goal, 0, 1);
        btn_get[place].CanTap = canBeTaken;
    }

    // ---------------------------------------------------------------- rewards

    public void btn_get_album() => Take(0);

    public void btn_get_apple() => Take(1);

    public void btn_get_gem() => Take(2);

    public void btn_get_pink() => Take(3);

    void Take(int place)
    {
        var line = BingoLine.All[place];
        if (!line.CanBeTaken)
            return;

        audio_controll.cha_ching();
        line.IsTaken = true;
        b_all++;
        line.Pay(btn_get[place]);
        Effects.Burst("stars", btn_get[place]);

        get_all_cont();
        get_meterial_cont();
    }

    /// <summary>The prize, and a new card.</summary>
    public void btn_get_all()
    {
        if (!IsFull)
            return;

        b_all = 0;
        foreach (var line in BingoLine.All)
            line.BeginAnew();

        ItemGrant.GiveUncounted(Catalogue.SpHair[PrizeHair]);
        audio_controll.yeah();
        notifi_obj.Active = true;
        Panels.Enter(notifi_obj, exit_btn);

        get_all_cont();
        get_meterial_cont();
    }

    public void exit_btn()
    {
        audio_controll.btn_1();
        notifi_obj.Active = false;
    }

    public void btn_exit()
    {
        audio_controll.btn_1();
        Node.Remove();
    }

    /// <summary>The model turns to her next side, in the outfit of the event.</summary>
    public void MakeAnim()
    {
        const string clothes = "Character/Idols/Idol_Clo/fc_co_72";

        SpCloImg.Mirrored = s_poses[z] == Facing.Right;
        SpCloImg.Sprite = "Character/Idols/Sp_Clo/Sc_co_8" + dir[z];
        CloImg.Sprite = clothes + dir[z];
        foreach (var one in leg)
            one.Sprite = clothes + "_d";

        ItemObj.Person.Facing = s_poses[z];
        z = (z + 1) % s_poses.Length;
    }
}
