using System.Numerics;

namespace Lumora;

/// <summary>
/// A caption of the talk show or the running show. The exact place where it is put says what it reads.
/// </summary>
public class enter_text_controll : Component
{
    const int Start = 500;
    const int Wrong = 491;
    const int Correct = 492;
    const float StartAfter = 2;
    const float CommentAfter = 1;

    /// <summary>Places that lie nearer together differ only to say which caption is meant.</summary>
    const float SamePlace = 10;

    /// <param name="Rows">What it may read.</param>
    sealed record Caption(Vector2[] Places, int[] Rows, float Life = 1)
    {
        /// <summary>It turns into the signal to start.</summary>
        public bool Starts { get; init; }

        /// <summary>A correct answer draws one of four comments; the first of them has this number.</summary>
        public int FirstComment { get; init; }
    }

    const int CommentsForAnAnswer = 4;

    /// <summary>The places of the comments 1 to 8.</summary>
    static readonly Vector2[] s_comments =
    [
        new(-29, 497),
        new(-670, 497),
        new(297, 497),
        new(612, 497),
        new(-182, 95),
        new(319, 95),
        new(-182, -202),
        new(319, -202),
    ];

    static readonly int[] s_guesses = [.. Enumerable.Range(174, 39)];

    static readonly Caption[] s_captions =
    [
        new([new(90, 416)], Rows: [558], Life: 2) { Starts = true },
        new([new(90, 415)], Rows: [Wrong, Correct]) { FirstComment = 5 },
        new([new(-182, 96), new(319, 96), new(-182, -203), new(319, -203), new(-29, 234)], s_guesses),
        new([.. s_comments, new(-342, 497)], Rows: [493, 494, 495, 496, 497, 498]),
        new([new(-29, 33)], Rows: [499], Life: 4) { Starts = true },
        new([new(-617, 581)], Rows: [501], Life: 4),
        new([new(-239, 600), new(-433, 600), new(-600, 598)], Rows: [495, 494, 317, 413, 447]),
        new([new(-29, -26)], Rows: [Wrong, Correct]) { FirstComment = 1 },
    ];

    Node text_content;

    /// <summary>Puts a caption into the scene's "chat_folder".</summary>
    public static Node Show(Node scene, Vector2 place) => scene.Put("schedule/prefab/enter_text", "chat_folder", place);

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        if (Array.Find(s_captions, caption => caption.Places.Contains(Node.At)) is not { } caption)
            return;

        var row = DrawRow(caption);
        text_content.Text = text_controll.data[row];
        CoverOlderOnes();

        // Armed before the removal, which may fall due in the same moment.
        if (caption.Starts)
            After(StartAfter, text_change);
        if (row == Correct)
            After(
                CommentAfter,
                Comments[Dice.Int(caption.FirstComment, caption.FirstComment + CommentsForAnAnswer) - 1]
            );

        After(caption.Life, Node.Remove);
    }

    /// <summary>The last waves follow each other so fast that two captions would be written over each other.</summary>
    void CoverOlderOnes()
    {
        var older = Node.Parent!.Below<enter_text_controll>().Where(other => other.Node.Number < Node.Number);
        foreach (var other in older.Where(other => Vector2.Distance(other.Node.At, Node.At) < SamePlace))
            other.text_content.Active = false;
    }

    static int DrawRow(Caption caption) => caption.Rows.Length == 1 ? caption.Rows[0] : caption.Rows.PickOne();

    public void text_change() => text_content.Text = text_controll.data[Start];

    Action[] Comments =>
        [
            if_correct_1,
            if_correct_2,
            if_correct_3,
            if_correct_4,
            if_correct_5,
            if_correct_6,
            if_correct_7,
            if_correct_8,
        ];

    public void if_correct_1() => Comment(1);

    public void if_correct_2() => Comment(2);

    public void if_correct_3() => Comment(3);

    public void if_correct_4() => Comment(4);

    public void if_correct_5() => Comment(5);

    public void if_correct_6() => Comment(6);

    public void if_correct_7() => Comment(7);

    public void if_correct_8() => Comment(8);

    void Comment(int number) => Templates.Place("schedule/prefab/enter_text", Node.Parent!).At = s_comments[number - 1];
}
