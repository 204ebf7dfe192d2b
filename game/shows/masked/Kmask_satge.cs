using System.Numerics;

namespace Lumora;

/// <summary>
/// The masked singers' stage: two idols sing unknown, one after the other and together, then show who they are.
/// </summary>
public partial class Kmask_satge : Component
{
    const float IntroSeconds = 2;
    const float SoloSeconds = 10;
    const float DuetSeconds = 5;
    const float DrumSeconds = 2;
    const float CheerSeconds = 3;
    const float NoteSeconds = .65f;

    const string EncoreRow = "1557";

    /// <summary>Each episode has the next two.</summary>
    const int Costumes = 8;

    /// <summary>Notes rise within this, around the singer's head.</summary>
    static readonly Vector2 s_noteSpread = new(620, 420);

    Node episode_t,
        line_t,
        notes,
        notes_t,
        cheers;

    MaskedSinger[] singer = [];

    Stat _concept;
    int _notes;

    IEnumerable<Character> Idols => singer.Select(one => one.Who).OfType<Character>();

    protected override void FirstFrame()
    {
        Panels.Enter(Node, back: null, holds: true);
        audio_controll.title_sound();
        if (Places.Now != Place.City)
            Places.Hide();

        var firstCostume = (Programme.MaskedEpisode - 1) * singer.Length % Costumes;
        foreach (var (place, one) in singer.Index())
            one.Enter(Programme.MaskedSinger(place), firstCostume + place);

        _concept = Stat.Concepts.MaxBy(concept => Idols.Sum(idol => (double)idol[concept]));
        episode_t.Text = $"#{Programme.MaskedEpisode}";
        After(IntroSeconds, FirstSolo);
    }

    void FirstSolo()
    {
        audio_controll.SongOf(_concept.Key.ToUpperInvariant());
        singer[0].Sing();
        Every(NoteSeconds, RaiseNote);
        After(SoloSeconds, SecondSolo);
    }

    void SecondSolo()
    {
        audio_controll.yeah();
        singer[0].Listen();
        singer[1].Sing();
        After(SoloSeconds, Duet);
    }

    void Duet()
    {
        audio_controll.yeah();
        singer[0].Sing();
        After(DuetSeconds, DrumRoll);
    }

    void DrumRoll()
    {
        Cancel(RaiseNote);
        audio_controll.award_drum();
        Array.ForEach(singer, one => one.Await());
        Movement.Jump(line_t);
        After(DrumSeconds, Unmask);
    }

    void Unmask()
    {
        audio_controll.title_sound();
        audio_controll.yeah();
        Array.ForEach(singer, one => one.Unmask());
        cheers.Active = true;
        line_t.Row = EncoreRow;
        After(CheerSeconds, EndStage);
    }

    void RaiseNote()
    {
        var singing = singer.Where(one => one.Sings).ToArray();
        var from = singing[Dice.Loose.Next(singing.Length)].Node;
        var spot = new Vector2(Dice.Loose.NextSingle(), Dice.Loose.NextSingle()) * 2 - Vector2.One;
        var note = Pickup.Drop(new("Prefab/Kmask/note"), notes, spot * s_noteSpread);
        Movement.ComeFrom(note, from.Screen);
    }

    public void CountNote()
    {
        _notes++;
        notes_t.Text = $"{_notes}";
        Movement.Jump(notes_t);
    }
}

/// <summary>A note of the masked singers' song.</summary>
public class MaskedNote : Collectable
{
    protected override string Shards => "ui/note_0";

    protected override void Collect()
    {
        audio_controll.btn_2();
        Node.Above<Kmask_satge>()?.CountNote();
    }
}
