using System.Numerics;

namespace Lumora;

/// <summary>The trainee page of the manage panel: everybody in the roster on a grid of five columns.</summary>
public partial class manage_Trainee : Component, ISpeaks
{
    const int Columns = 5;

    /// <summary>Where the first box stands.</summary>
    const float TraineeBoxsX = -646;
    const float TraineeBoxsY = -220;

    /// <summary>From one box to the next.</summary>
    const float Across = 324;
    const float Down = 427;

    /// <summary>The list of a roster that was never enlarged, and the button under it.</summary>
    const int FirstRows = Roster.FirstCapacity / Columns;
    const float ListWidth = 1642;
    const float FirstListHeight = 2954;
    const float FirstPlusButtonY = -2754;

    /// <summary>So many new boxes are made in a frame, which is more than can be seen.</summary>
    const int BoxesAtOnce = 75;

    /// <summary>Changes that come within this time share one renewal of the boxes.</summary>
    const float RenewSeconds = .01f;

    /// <summary>The trainees with the most popular first.</summary>
    public IReadOnlyList<Character> TraineeNumberslist = [];

    Node NumofTrainee_t;
    Node ArrayBtn;
    Node scroll_list;
    Node TraineeBox_parent;
    Node places;
    Node nobody;

    /// <summary>The page never shows fewer places than a new agency has, whatever is stored.</summary>
    static int ShownCapacity => Math.Max(Roster.Capacity, Roster.FirstCapacity);

    IEnumerable<TraineeBox> Boxes =>
        TraineeBox_parent.Children.Select(child => child.Get<TraineeBox>()).OfType<TraineeBox>();

    protected override void FirstFrame()
    {
        SelectExpultsion_b = NotPicking;
        Refresh();
        ShowOrder();
        ShowMode();
    }

    public void change_lang() => SetPrice();

    /// <summary>Somebody has come or gone: the page follows.</summary>
    public void Refresh()
    {
        SetTraineeNameArray();
        SetNumofTrainee_T();
        ReInstantBoxes();
    }

    // ---------------------------------------------------------------- the roster

    /// <summary>Reads the roster anew. Gaps in the store are closed, and a wrong count is put right.</summary>
    public void SetTraineeNameArray()
    {
        if (Roster.Trainees.Count < Roster.Count)
            Log.Write(nameof(manage_Trainee), "WRONG TRAINEENUMBER");

        SetTraineesSex();
        FindBestTrainee();
    }

    /// <summary>Who is a man and who a woman follows from the id, whatever was stored.</summary>
    public void SetTraineesSex() => Roster.Repair();

    /// <summary>Those with equally many fans stay in the order in which they came.</summary>
    public void FindBestTrainee() =>
        TraineeNumberslist = [.. Roster.Trainees.Distinct().OrderByDescending(trainee => trainee.RoundedFans)];

    /// <summary>Shows how many there are, gives the list its length, and prices room for more.</summary>
    public void SetNumofTrainee_T()
    {
        NumofTrainee_t.Text = $"{Roster.Count}/{ShownCapacity}";
        nobody.Active = Roster.Count == 0;
        places.Active = !nobody.Active;

        // Gifts may bring more trainees than there is room for.
        var filledRows = (Roster.Count + Columns - 1) / Columns;
        var moreRows = Math.Max(Roster.Enlargements, filledRows - FirstRows);
        scroll_list.Size = new(ListWidth, FirstListHeight + Down * moreRows);
        Trainee_Plus_Btn.At = new(0, FirstPlusButtonY - Down * moreRows);

        SetPrice();
    }

    /// <summary>A frame for every free place.</summary>
    void ShowPlaces()
    {
        places.Clear();
        for (var place = Roster.Count; place < ShownCapacity; place++)
            places.Add(Templates.Make("Prefab/MANAGE/TraineePlace")).At = PositionOf(place);
    }

    static Vector2 PositionOf(int place) =>
        new(TraineeBoxsX + Across * (place % Columns), TraineeBoxsY - Down * (place / Columns));

    // ---------------------------------------------------------------- boxes

    /// <summary>The roster has changed: in a moment its boxes follow, however many changes there were.</summary>
    public void ReInstantBoxes()
    {
        Cancel(InstantTraineeBoxes);
        After(RenewSeconds, InstantTraineeBoxes);
    }

    /// <summary>Who has a box keeps it, since moving one costs less than making one.</summary>
    public void InstantTraineeBoxes()
    {
        Log.Write(nameof(manage_Trainee), "NumofTrainees=" + Roster.Count);
        var order = Roster.SortsByFans ? TraineeNumberslist : Roster.Trainees;
        SelectExpultsion_list.RemoveAll(picked => !order.Contains(picked));
        SelectAbilityTransfer_list.RemoveAll(picked => !order.Contains(picked));

        var spare = Boxes.ToList();
        var made = 0;
        foreach (var (place, trainee) in order.Index())
        {
            var box = spare.Find(old => old.Trainee == trainee);
            if (box != null)
            {
                spare.Remove(box);
            }
            else if (made < BoxesAtOnce)
            {
                box = InstantBoxes();
                made++;
            }
            else
            {
                After(0, InstantTraineeBoxes);
                return;
            }

            box.Node.At = PositionOf(place);
            box.Show(place, trainee);
        }

        foreach (var box in spare)
            box.Node.Remove();

        ShowPlaces();
    }

    TraineeBox InstantBoxes() => TraineeBox_parent.Add(Templates.Make("Prefab/MANAGE/TraineeBox")).Get<TraineeBox>()!;

    /// <summary>The special idol is another one, or picking has begun or ended.</summary>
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

        Roster.SortsByFans = !Roster.SortsByFans;
        ShowOrder();
        FindBestTrainee();
        ReInstantBoxes();
        scroll_list.Above<Scroll>()!.Position = default;
    }

    /// <summary>The button that changes the order shows the one that holds now.</summary>
    void ShowOrder() => ArrayBtn.Sprite = Roster.SortsByFans ? "ui/do_sort_fans" : "ui/do_sort_storage";

    // ---------------------------------------------------------------- leaving the roster

    /// <summary>Takes <see cref="TraineeBox.ThisTrainee"/> out of the roster: released, merged or promoted.</summary>
    public void Expulsion()
    {
        if (TraineeBox.ThisTrainee is { } trainee && Leave(trainee))
            Refresh();
    }

    /// <summary>False for somebody who is not there: then nothing changes.</summary>
    static bool Leave(Character trainee)
    {
        TraineeBox.ThisTrainee = trainee;
        if (!Roster.Remove(trainee))
            return false;

        GPGS_controll.GPGS_Achieve_7++;
        GPGS_controll.Achieve_Expulsion();
        return true;
    }
}
