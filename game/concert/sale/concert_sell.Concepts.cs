namespace Lumora;

/// <summary>The two style concepts that the fans wish for tonight, and the line that blinks with them.</summary>
public partial class concert_sell : ISpeaks, IShowsOutfits
{
    const float BlinkSeconds = .5f;

    const string MainConceptRow = "763";
    const string SubConceptRow = "764";
    const string OnSaleRow = "765";
    const string ConcertRow = "6";
    const string GoRow = "294";

    /// <summary>The second one shows the same in another colour: half a second is too short to read more.</summary>
    Node concept_text,
        concept_text_2,
        coming,
        concert_go_text;
    Node[] arrow = [];

    public static string main_string => StoredConcert.MainConcept;
    public static string sub_string => StoredConcert.SubConcept;

    /// <summary>The same by the concept's word; 0 for one that is none.</summary>
    public static int Total(string word) =>
        Stat.Concepts.Where(concept => Album.NameOf(concept) == word).Sum(StoredConcert.Total);

    public void change_lang()
    {
        lang();
        money_text();
    }

    /// <summary>Draws the concepts and writes the labels.</summary>
    public void lang()
    {
        var left = Stat.Concepts.ToList();
        StoredConcert.MainConcept = DrawConcept(left);
        StoredConcert.SubConcept = DrawConcept(left);

        concept_text.Text = $"{Texts.Get(MainConceptRow)} {main_string}\n{Texts.Get(SubConceptRow)} {sub_string}";
        concept_text_2.Text = Texts.Get(OnSaleRow);
        concert_go_text.Text = $"{Texts.Get(ConcertRow)} {Texts.Get(GoRow)}";
        ShowWhoComes();
    }

    /// <summary>So many as the show will count in a hall that is large enough, if nobody changes clothes any more.</summary>
    static long Willing =>
        (long)(Crowd.During(Concert.spec, concert_controll.WishedStyle) * (PriceClass.Current?.Crowd ?? 0));

    void ShowWhoComes()
    {
        var seats = StoredConcert.Seats;
        coming.Text = $"{ConcertWords.Count(Math.Min(Willing, seats))} / {ConcertWords.Count(seats)}";
    }

    /// <summary>
    /// What would bring the most people if a singer wore it. Null when nothing would, or when there are no seats for them.
    /// </summary>
    public static Item? BetterOutfit
    {
        get
        {
            if (Open == null || Willing >= StoredConcert.Seats)
                return null;

            var wished = Stat.Concepts.FirstOrDefault(concept => Album.NameOf(concept) == main_string, Stat.Cool);
            return Catalogue
                .All.SelectMany(kind => kind.Owned)
                .Where(item => Concert.Singers.Any(singer => Gains(singer, item)))
                .MaxBy(item => item[wished]);

            bool Gains(Character singer, Item item) =>
                (item.Kind.IsSpecial || item.Gender == singer.Sex)
                && item[wished] > (singer.Worn(item.Kind).Counted?[wished] ?? 0);
        }
    }

    /// <summary>There is time to dress as the fans wish.</summary>
    public void OutfitsChanged()
    {
        foreach (var concept in Stat.Concepts)
        {
            if (Album.NameOf(concept) == main_string || Album.NameOf(concept) == sub_string)
                Count(concept);
        }

        ShowWhoComes();
    }

    /// <summary>Takes one of those that are left, and gives its word.</summary>
    static string DrawConcept(List<Stat> left)
    {
        var concept = left[Dice.Int(0, left.Count)];
        left.Remove(concept);
        Count(concept);
        return Album.NameOf(concept);
    }

    /// <summary>Keeps what the singers have of it.</summary>
    static void Count(Stat concept)
    {
        var total = Stored.Total(Concert.Singers.Select(singer => singer[concept]), int.MaxValue);
        StoredConcert.SetTotal(concept, (int)Math.Max(int.MinValue, total));
    }

    // ---------------------------------------------------------------- blinking

    public void ing_controll() => Blink(concept_text, arrows: 3, ing_controll_1);

    public void ing_controll_1() => Blink(concept_text, arrows: 0, ing_controll_2);

    public void ing_controll_2() => Blink(concept_text, arrows: 1, ing_controll_3);

    public void ing_controll_3() => Blink(concept_text_2, arrows: 2, ing_controll);

    void Blink(Node words, int arrows, Action next)
    {
        concept_text.Active = words == concept_text;
        concept_text_2.Active = words == concept_text_2;
        foreach (var (i, image) in arrow.Index())
            image.Active = i < arrows;

        After(BlinkSeconds, next);
    }
}
