namespace Lumora.Career;

/// <summary>Plans an album: another topic than the last, the concept that suits it, the best staff within reach.</summary>
sealed class Recording(Player player) : Habit(player)
{
    const long LeastMoney = 15_000_000;

    /// <summary>Each teacher may cost one part in so many of the money.</summary>
    const int TeacherShare = 10;

    /// <summary>The best idol of a rich group asks for more than a cheap teacher.</summary>
    const int IdolShare = 8;

    public override bool IsDue => Album.State == AlbumState.None && Money >= LeastMoney;

    public override void Do()
    {
        Hands.Tap("open_Producing2", "SeleceAllBtn");
        ChooseIdea();
        Hands.Tap("btn_next1_controll", "ignore_2");
        Hire(Craft.Vocal, "SelectVocalT");
        Hire(Craft.Dance, "SelectDanceT");
        Hands.Tap("btn_next2_controll");
        Hire(Craft.Lyrics, "SelectLyricT");
        Hire(Craft.Composing, "SelectCompT");
        Hands.Tap("btn_next3_controll", "btn_okey", "btn_next4_controll");
    }

    void ChooseIdea()
    {
        Hands.Tap("open_title");
        Hands.Type($"Dream {Album.Number}");
        Hands.Tap("btn_okey");

        var (place, topic) = Topics
            .Found.Index()
            .Where(found => found.Item != Album.LastTopic)
            .MaxBy(found => Members.Sum(member => member[TopicFit.Of(found.Item).Fits]));
        Hands.Tap("open_topic", $"topic_select_{place}");
        Hands.Tap("btn_concept_" + Album.NameOf(TopicFit.Of(topic).Fits));
    }

    void Hire(Craft craft, string teacherButton)
    {
        var card = $"Idol_T/{craft.Number}";
        Hands.Until(() => Play.Object(card) is { } idol && Play.IsSeen(idol), card);
        var hiresIdol = CanSpare(Crew.Of(craft).IdolFee.Cost, IdolShare);
        if (hiresIdol)
            Hands.TapObject(card);

        var affordable = Hands
            .Buttons(Scene.Root, teacherButton)
            .Zip(StaffFee.Teachers.Chunk(StaffFee.Teachers.Count / TeacherCard.Tiers))
            .Where(teacher => teacher.Second.All(fee => CanSpare(fee.Cost, TeacherShare)));
        if (!Hands.TryTap(affordable.Select(teacher => teacher.First).Reverse()) && !hiresIdol)
            Hands.Tap(teacherButton);
    }
}
