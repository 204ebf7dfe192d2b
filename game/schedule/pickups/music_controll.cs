namespace Lumora;

/// <summary>A note: money, and a lot of it for a job that the agency knows well.</summary>
public class music_controll : Applause
{
    protected override string Burst => "notes";

    protected override void Collect() => Earn(RoutineNow.Note);
}
