namespace Lumora;

/// <summary>Asks before something that cannot be undone. Whom it concerns stands there and has something to say.</summary>
public partial class ReallyExpulsion : Component, ISpeaks
{
    const int Member = 1,
        Trainee = 2,
        Disband = 3,
        Transfer = 4,
        History = 5,
        TransferPicked = 6,
        Trophy = 7,
        Picked = 8;
    const int DisbandPrice = 1000;

    /// <summary>What it asks: 1 release a member, 2 a trainee, 3 disband the group, 4 a trainee's abilities for a member, 5 delete the history, 6 the picked trainees' abilities for a member, 7 delete a trophy, 8 release the picked trainees.</summary>
    public static int Expulsion_N;

    /// <summary>Who goes, and which member gets the abilities.</summary>
    public static string Selected_Idol_Number = "",
        Selected_Idol_Number_2 = "";
    public static Node? TrophyDeleteObj;

    /// <summary>1: trophies are deleted without a question from now on.</summary>
    public static int TrophyDeleteAsk_i;

    Node Title_t,
        Main_t,
        Thing,
        ThingImg,
        Crowd,
        More_t,
        Stage,
        _motion,
        Ability_idol,
        Talk,
        Sigh,
        iodl_talk_text,
        iodl_talk_text_2,
        NormalOK_btn,
        DisbandBtn,
        Cancle_btn_EX,
        btn_exit_EX,
        tears,
        TrophyDeleteAsk_obj,
        Answers;
    Node[] Faces;

    static bool OfPerson => Expulsion_N is >= Member and <= Transfer;

    /// <summary>Opens the question.</summary>
    public static Node Ask(int mode, string who = "", string member = "")
    {
        (Expulsion_N, Selected_Idol_Number, Selected_Idol_Number_2) = (mode, who, member);
        return Main_controll.Open("Prefab/ReallyExpulsion");
    }

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, Exit_Btn);
        After(1.5f, sound);
        DisbandBtn.Active = Expulsion_N == Disband;
        NormalOK_btn.Active = !DisbandBtn.Active;
        btn_exit_EX.Active = false;
        TrophyDeleteAsk_obj.Active = Expulsion_N == Trophy;
        Stage.Active = OfPerson;
        Thing.Active = Expulsion_N is History or Trophy;
        ThingImg.Sprite = Expulsion_N == Trophy ? "ui/icon_achievement" : "ui/icon_contract";
        ShowCrowd();
        if (OfPerson && int.TryParse(Selected_Idol_Number, out var who))
            Wardrobe.Dress(_motion, who);
        Ability_idol.Active = Expulsion_N == Transfer;
        if (Expulsion_N == Transfer && int.TryParse(Selected_Idol_Number_2, out var member))
            Wardrobe.Dress(Ability_idol, member);
        if (Expulsion_N == Transfer)
        {
            _motion.At = new(-400, _motion.Y - 240);
            Ability_idol.At = new(400, Ability_idol.Y - 210);
            tears.At = new(-400, -110);
            Talk.At = new(-30, 270);
            Sigh.At = new(15, 15);
        } // two faces, and words over them
        change_lang();
        Say(401);
    }

    /// <summary>The first of those who were picked, and how many more they are.</summary>
    void ShowCrowd()
    {
        var picked = Expulsion_N switch
        {
            Picked => manage_Trainee.SelectExpultsion_list,
            TransferPicked => manage_Trainee.SelectAbilityTransfer_list,
            _ => [],
        };
        Crowd.Active = picked.Count > 0;
        var shown = picked.Count > Faces.Length ? Faces.Length - 1 : picked.Count;
        foreach (var (id, face) in picked.Take(shown).Zip(Faces))
        {
            face.Active = true;
            PersonCard.Figure(face, id);
        }
        More_t.Active = picked.Count > shown;
        More_t.Text = $"+{picked.Count - shown}";
    }

    /// <summary>An answer that has been given stays.</summary>
    void ISpeaks.change_lang()
    {
        if (Cancle_btn_EX.Active)
            change_lang();
    }

    void change_lang()
    {
        Title_t.Row = Expulsion_N switch
        {
            Disband => "395",
            Transfer or TransferPicked => "433",
            History => "1380",
            Trophy => "1386",
            Picked => "1383",
            _ => "392",
        };
        string name = StageName.Real(Selected_Idol_Number),
            member = StageName.Of(Selected_Idol_Number_2);
        Main_t.Text = Expulsion_N switch
        {
            Member => Joins.Say("release_member", StageName.Of(Selected_Idol_Number)),
            Trainee => Joins.Say(
                Store.Int("SpecialIdol_Int") == 1 && Store.Text("SpecialIdol_Numbers") == Selected_Idol_Number
                    ? "release_special"
                    : "release_trainee",
                name
            ),
            Disband => Joins.Say("disband", Store.Text("GroupName_" + IdolGroup.NowGroup_N)),
            Transfer => Joins.Say("merge", name, member),
            TransferPicked => Joins.Say("merge_picked", member),
            History => text_controll.data[1379],
            Trophy => text_controll.data[1387],
            _ => text_controll.data[1390],
        };
    }

    /// <summary>One of three lines.</summary>
    void Say(int row)
    {
        iodl_talk_text.Row = $"{row + Draw.Int(0, 3)}";
        iodl_talk_text_2.Row = "447";
    }

    public void sound() => audio_controll.yeah();

    // ---------------------------------------------------------------- yes

    /// <summary>Disbanding a group costs gems.</summary>
    public void DisbandOK_Btn()
    {
        if (!DisbandBtn.Active)
            return;
        if (Money_controll.alone < DisbandPrice)
        {
            notification_controll.Show(Notice.NotEnoughGems);
            return;
        }
        Money_controll.alone -= DisbandPrice;
        Money_controll.G_controll();
        OK_Btn();
        audio_controll.cha_ching();
    }

    public void OK_Btn()
    {
        if (!Cancle_btn_EX.Active)
            return; // it has been answered
        audio_controll.btn_1();
        Main_t.Row = "407";
        Answered();
        Say(404);
        btn_exit_EX.Active = true;
        switch (Expulsion_N)
        {
            case Member:
                After(3, Exit_Btn);
                Scene.Find<manage_Group>("MANAGE(Clone)")?.Expulsion();
                break;
            case Trainee:
                After(3, Tutorial_controll.Runs ? Tuto_TraineeExpulsion : Exit_Btn);
                Scene.Find<Trainee_window>("Trainee_window(Clone)")?.Expulsion();
                Guide();
                break;
            case Disband:
                After(3, Exit_Btn);
                Scene.Find<manage_company>("MANAGE(Clone)")?.Expulsion();
                break;
            case Transfer:
                After(5, Tutorial_controll.Runs ? Tuto_PlusAbility : Exit_Btn);
                After(1, confetti);
                Scene.Find<Trainee_window>("Trainee_window(Clone)")?.PlusAbility();
                Transferred();
                Guide();
                Smile();
                break;
            case TransferPicked:
                Scene.Find<manage_Trainee>("MANAGE(Clone)")?.SelectExpulsion_go();
                Transferred();
                Log.Write(nameof(ReallyExpulsion), "ABILITY TRANSFER");
                break;
            case History:
                Scene.Find<manage_company>("MANAGE(Clone)")?.DestoryHistory();
                Exit_Btn();
                break;
            case Trophy:
                TrophyDeleteObj?.Get<Trophy>()?.DeleteThisTrophy();
                Store.Set("TrophyDeleteAsk_i", TrophyDeleteAsk_i);
                Exit_Btn();
                break;
            case Picked:
                Scene.Find<manage_Trainee>("MANAGE(Clone)")?.SelectExpulsionGO();
                Exit_Btn();
                break;
        }
    }

    /// <summary>The line-up counts for the month's offers, which are dealt anew.</summary>
    void Transferred()
    {
        Store.Set("Sche_Made_" + IdolGroup.NowGroup_N, 0);
        Main_t.Row = "439";
    }

    void Smile()
    {
        tears.Active = false;
        _motion.Animation = "Animation/for_ani_folder";
    }

    /// <summary>The words take the room of the buttons.</summary>
    void Answered()
    {
        NormalOK_btn.Active = DisbandBtn.Active = Cancle_btn_EX.Active = Answers.Active = false;
        Main_t.Size = new(1260, 500);
        Main_t.LetterSize = 84;
    }

    static void Guide()
    {
        if (!Tutorial_controll.Runs)
            return;
        if (TUTORIAL.TutorialArrow is { } arrow)
            arrow.Active = false;
        Tutorial_controll.TutorialObj?.NextBtn();
    }

    public void confetti()
    {
        Templates.Place("Prefab/Confetti/Confetti", Node);
        Templates.Place("Prefab/effect_2", Node).At = new(-531, -103);
    }

    // ---------------------------------------------------------------- no, and the end

    public void no_btn()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs || !Cancle_btn_EX.Active)
            return;
        if (!OfPerson)
        {
            Exit_Btn();
            return;
        }
        Answered();
        Smile();
        Main_t.Row = "410";
        Say(411);
        After(3, Exit_Btn);
    }

    public void Exit_Btn()
    {
        if (Node.Removed)
            return;
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs)
            Close();
    }

    void Close()
    {
        Expulsion_N = 0;
        Selected_Idol_Number = "";
        Node.Remove();
    }

    public void Tuto_TraineeExpulsion()
    {
        if (TUTORIAL.TutorialArrow is { } arrow)
        {
            arrow.Active = true;
            arrow.At = new(-634, 566);
        }
        if (Tutorial_controll.TutorialObj is { Gray_panel: { } veil } tutorial)
        {
            veil.MoveTo(tutorial.Node);
            veil.Active = false;
        }
        Close();
    }

    public void Tuto_PlusAbility()
    {
        Tutorial_controll.TutorialObj?.NextBtn();
        Tuto_TraineeExpulsion();
    }

    /// <summary>Trophies are deleted without a question from the next confirmation on.</summary>
    public void TrophyDelte_i_btn()
    {
        audio_controll.btn_1();
        TrophyDeleteAsk_i = 1;
        TrophyDeleteAsk_obj.On = true;
    }
}
