namespace Lumora;

/// <summary>The trainee page of the manage panel: everybody in the roster on a grid of five columns.</summary>
public partial class manage_Trainee : Component, ISpeaks
{
    /// <summary>The first box, and from one to the next.</summary>
    const float TraineeBoxsX = -646,
        TraineeBoxsY = -220,
        Across = 324,
        Down = 427;

    /// <summary>Rows of a roster that was never enlarged; new boxes in a frame, more than can be seen.</summary>
    const int Rows = 6,
        AtOnce = 75;

    /// <summary>The button that changes the order shows the one that holds now: as they came, or by their fans.</summary>
    static readonly string[] check_sp = ["ui/do_sort_storage", "ui/do_sort_fans"];

    /// <summary>How many trainees there are, how many fit, and how often room for more was bought.</summary>
    public static int NumofTrainees
    {
        get => Roster.Count;
        set => Roster.Count = value;
    }
    public static int TraineeMaxint
    {
        get => Roster.Capacity;
        set => Roster.Capacity = value;
    }
    public static int PlusTimes
    {
        get => Roster.Enlargements;
        set => Roster.Enlargements = value;
    }

    /// <summary>Ids and sexes of the trainees in the order of the store.</summary>
    public readonly List<string> OwnTrainee_Numbers = [],
        OwnTrainee_Sex = [];

    /// <summary>The same with the most popular first, and how many fans that makes.</summary>
    public readonly List<string> TraineeNumberslist = [],
        TraineeNumbersSEXlist = [];
    public readonly List<long> Traineefan_list = [];

    Node NumofTrainee_t,
        ArrayBtn,
        scroll_list,
        TraineeBox_parent,
        places,
        nobody;

    static int Array_fan_i => Store.Int("Array_fan_i");

    IEnumerable<TraineeBox> Boxes => TraineeBox_parent.Children.Select(n => n.Get<TraineeBox>()).OfType<TraineeBox>();

    protected override void FirstFrame()
    {
        SelectExpultsion_b = 0;
        SetTraineeNameArray();
        ShowOrder();
        SetNumofTrainee_T();
        ShowMode();
        ReInstantBoxes();
    }

    public void change_lang() => SetPrice();

    // ---------------------------------------------------------------- the roster

    /// <summary>Reads the roster anew. Gaps in the store are closed, and a wrong count is put right.</summary>
    public void SetTraineeNameArray()
    {
        NumofTrainees = Math.Max(0, Store.Int("NumofTrainees"));
        OwnTrainee_Numbers.Clear();
        for (var i = 0; i < NumofTrainees; i++)
            if (Store.Text("Trainee_Numbers_" + i) is { Length: > 0 } id)
                OwnTrainee_Numbers.Add(id);
        if (OwnTrainee_Numbers.Count != NumofTrainees)
        {
            Log.Write(nameof(manage_Trainee), "WRONG TRAINEENUMBER");
            Store.Set("NumofTrainees", NumofTrainees = OwnTrainee_Numbers.Count);
        }
        SetTraineesSex();
        FindBestTrainee();
    }

    /// <summary>Who is a man and who a woman follows from the id, whatever was stored.</summary>
    public void SetTraineesSex()
    {
        OwnTrainee_Sex.Clear();
        OwnTrainee_Sex.AddRange(OwnTrainee_Numbers.Select(SexOf));
        WriteRoster();
    }

    /// <summary>"m" or "f"; whoever comes after the last band of ids is a woman.</summary>
    public static string SexOf(string id) => Main_controll.GenderOf(int.TryParse(id, out var n) ? n : 0) ?? "f";

    void WriteRoster()
    {
        for (var i = 0; i < OwnTrainee_Numbers.Count; i++)
        {
            Store.Set("Trainee_Numbers_" + i, OwnTrainee_Numbers[i]);
            Store.Set("Trainee_Sex_" + i, OwnTrainee_Sex[i]);
        }
    }

    /// <summary>Who has equally many fans stays in the order of the store.</summary>
    public void FindBestTrainee()
    {
        var best = OwnTrainee_Numbers.OrderByDescending(Stats.Fans).ToList();
        Traineefan_list.Clear();
        Traineefan_list.AddRange(best.Select(Stats.Fans));
        TraineeNumberslist.Clear();
        TraineeNumberslist.AddRange(best.Distinct());
        TraineeNumbersSEXlist.Clear();
        TraineeNumbersSEXlist.AddRange(TraineeNumberslist.Select(id => OwnTrainee_Sex[OwnTrainee_Numbers.IndexOf(id)]));
    }

    /// <summary>Shows how many there are, gives the list its length, and prices room for more.</summary>
    public void SetNumofTrainee_T()
    {
        NumofTrainees = Math.Max(0, Store.Int("NumofTrainees"));
        NumofTrainee_t.Text = $"{NumofTrainees}/{TraineeMaxint}";
        nobody.Active = NumofTrainees == 0;
        places.Active = !nobody.Active;
        var more = Math.Max(PlusTimes, (NumofTrainees + 4) / 5 - Rows); // gifts may bring more than there is room for
        scroll_list.Size = new(1642, 2954 + Down * more);
        Trainee_Plus_Btn.At = new(0, -2754 - Down * more);
        ShowPlaces();
        SetPrice();
    }

    /// <summary>A frame for every place.</summary>
    void ShowPlaces()
    {
        while (places.Children.Count > TraineeMaxint)
            places.Children[^1].Remove();
        while (places.Children.Count < TraineeMaxint)
        {
            var place = Templates.Make("Prefab/MANAGE/TraineePlace");
            place.At = PlaceOf(places.Children.Count);
            places.Add(place);
        }
    }

    static System.Numerics.Vector2 PlaceOf(int n) =>
        new(TraineeBoxsX + Across * (n % 5), TraineeBoxsY - Down * (n / 5));

    // ---------------------------------------------------------------- boxes

    /// <summary>The roster has changed: in a moment its boxes follow, however many changes there were.</summary>
    public void ReInstantBoxes()
    {
        Cancel(InstantTraineeBoxes);
        After(.01f, InstantTraineeBoxes);
    }

    public void InstantTraineeBoxes()
    {
        Trainee_window.LoadSpecialIdol();
        Log.Write(nameof(manage_Trainee), "NumofTrainees=" + NumofTrainees);
        var order = Array_fan_i == 1 ? TraineeNumberslist : OwnTrainee_Numbers;
        var there = Boxes.ToLookup(b => b.Id);
        foreach (var list in new[] { SelectExpultsion_list, SelectAbilityTransfer_list })
            list.RemoveAll(id => !order.Contains(id));
        var kept = new HashSet<TraineeBox>();
        var made = 0;
        for (var k = 0; k < order.Count; k++)
        {
            var box = there[order[k]].FirstOrDefault(b => !kept.Contains(b));
            if (box == null)
            {
                if (++made > AtOnce)
                {
                    After(0, InstantTraineeBoxes);
                    break;
                }
                box = TraineeBox_parent.Add(Templates.Make("Prefab/MANAGE/TraineeBox")).Get<TraineeBox>()!;
            }
            kept.Add(box);
            box.Node.Name = $"TraineeBox/{k}/{order[k]}";
            box.Node.At = PlaceOf(k);
            box.Show();
        }
        if (made <= AtOnce)
            foreach (var box in Boxes.Where(b => !kept.Contains(b)).ToArray())
                box.Node.Remove();
    }

    /// <summary>The special idol is another one.</summary>
    public void MarkBoxes()
    {
        foreach (var box in Boxes)
            box.SetSpecailImg();
    }

    /// <summary>The other order. What was picked is dropped.</summary>
    public void Array_fan()
    {
        audio_controll.btn_1();
        SelectExpultsion_list.Clear();
        SelectAbilityTransfer_list.Clear();
        Store.Set("Array_fan_i", 1 - Math.Clamp(Array_fan_i, 0, 1));
        ShowOrder();
        FindBestTrainee();
        ReInstantBoxes();
    }

    void ShowOrder() => ArrayBtn.Sprite = check_sp[Math.Clamp(Array_fan_i, 0, 1)];

    // ---------------------------------------------------------------- leaving the roster

    /// <summary>Takes the trainee TraineeBox.ThisTraineeNumbers out of the roster: released, merged, or an idol from now on.</summary>
    public void Expulsion()
    {
        if (Leave(TraineeBox.ThisTraineeNumbers))
            Refresh();
    }

    /// <summary>False for somebody who is not there: then nothing changes.</summary>
    bool Leave(string id)
    {
        TraineeBox.ThisTraineeNumbers = id;
        var place = OwnTrainee_Numbers.IndexOf(id);
        if (place < 0)
            return false;
        var last = OwnTrainee_Numbers.Count - 1;
        if (place == last)
        {
            Store.Set("Trainee_Numbers_" + last, "");
            Store.Set("Trainee_Sex_" + last, "");
        }
        OwnTrainee_Numbers.RemoveAt(place);
        OwnTrainee_Sex.RemoveAt(place);
        WriteRoster();
        Store.Set("NumofTrainees", NumofTrainees = Store.Int("NumofTrainees") - 1);
        Store.Set("GPGS_Achieve_7", GPGS_controll.GPGS_Achieve_7 = Store.Int("GPGS_Achieve_7") + 1);
        GPGS_controll.Achieve_Expulsion();
        return true;
    }

    void Refresh()
    {
        SetNumofTrainee_T();
        SetTraineeNameArray();
        ReInstantBoxes();
    }
}
