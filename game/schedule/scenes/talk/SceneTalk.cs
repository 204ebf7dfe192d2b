namespace Lumora;

/// <summary>What the speech bubbles over a weekly show say. A new kind is one more row.</summary>
/// <param name="Speak">Fills a new bubble.</param>
public sealed record SceneTalk(Action<talk_box_talk_controll> Speak)
{
    /// <summary>Somebody in the crowd calls out.</summary>
    public static readonly SceneTalk Crowd = OfMember(bubble => bubble.pre_festival());

    /// <summary>A member greets the viewers of a broadcast.</summary>
    public static readonly SceneTalk Broadcast = OfMember(bubble => bubble.pre_WApp());

    /// <summary>A member talks between two takes.</summary>
    public static readonly SceneTalk Shooting = OfMember(bubble => bubble.pre_Cinematography()) with
    {
        IsShooting = true,
    };

    /// <summary>The same about what the sponsor sells.</summary>
    public static readonly SceneTalk SponsorShooting = Shooting with { PraisesSponsor = true };

    /// <summary>A member hosts the music show.</summary>
    public static readonly SceneTalk Hosting = OfMember(bubble => bubble.pre_F_count_down_MC_s()) with
    {
        HasHosts = true,
    };

    /// <summary>The DJ reads what listeners ask.</summary>
    public static readonly SceneTalk Radio = Interview(bubble => bubble.ListenersAsk()) with { HasHosts = true };

    /// <summary>Fans ask at the autograph table.</summary>
    public static readonly SceneTalk Autographs = Interview(bubble => bubble.FanAsks());

    /// <summary>Hosts ask, in a studio or outdoors.</summary>
    public static readonly SceneTalk Studio = Interview(bubble => bubble.HostAsks()) with { HasHosts = true };
    public static readonly SceneTalk Outdoors = Interview(bubble => bubble.OutdoorHostAsks()) with { HasHosts = true };

    /// <summary>Asks the next question, where one bubble asks and the next one answers.</summary>
    public Action<talk_box_talk_controll>? Ask { get; init; }

    /// <summary>The manager praises a shooting in other words than a show.</summary>
    public bool IsShooting { get; init; }

    public bool PraisesSponsor { get; init; }

    /// <summary>Others share the stage with the performers.</summary>
    public bool HasHosts { get; init; }

    static SceneTalk OfMember(Action<talk_box_talk_controll> line) => new(bubble => bubble.WithMember(line));

    static SceneTalk Interview(Action<talk_box_talk_controll> ask) => new(bubble => bubble.Interview()) { Ask = ask };
}
