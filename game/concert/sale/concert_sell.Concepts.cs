namespace Lumora;

/// <summary>The two style concepts that the fans wish for tonight, and the line that blinks with them.</summary>
public partial class concert_sell : ISpeaks
{
    const float BlinkSeconds = .5f;

    const string MainConceptRow = "763";
    const string SubConceptRow = "764";
    const string OnSaleRow = "765";
    const string ConcertRow = "6";
    const string GoRow = "294";

    Node concept_text,
        concept_text_2,
        concert_go_text;
    Node[] arrow = [];

    public static string main_string => StoredConcert.MainConcept;
    public static string sub_string => StoredConcert.SubConcept;

    /// <summary>What all who sing have of a concept, by its word; 0 for one that is none.</summary>
    public static int Total(string word) =>
        Stat.Concepts.Where(concept => Album.NameOf(concept) == word).Sum(StoredConcert.Total);

    public void change_lang() => lang();

    /// <summary>Draws the concepts and writes the labels.</summary>
    public void lang()
    {
        var left = Stat.Concepts.ToList();
        StoredConcert.MainConcept = DrawConcept(left);
        StoredConcert.SubConcept = DrawConcept(left);

        concept_text.Text = $"{Texts.Get(MainConceptRow)} {main_string}\n{Texts.Get(SubConceptRow)} {sub_string}";
        concept_text_2.Text = Texts.Get(OnSaleRow);
        concert_go_text.Text = $"{Texts.Get(ConcertRow)} {Texts.Get(GoRow)}";
    }

    /// <summary>Takes one of those that are left, keeps what the singers have of it, and gives its word.</summary>
    static string DrawConcept(List<Stat> left)
    {
        var concept = left[Dice.Int(0, left.Count)];
        left.Remove(concept);

        var total = Stored.Total(Concert.Singers.Select(singer => singer[concept]), int.MaxValue);
        StoredConcert.SetTotal(concept, (int)Math.Max(int.MinValue, total));
        return Album.NameOf(concept);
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
