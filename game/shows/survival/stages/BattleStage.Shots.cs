using System.Numerics;

namespace Lumora;

/// <summary>What the camera shows of a battle.</summary>
public abstract partial class BattleStage
{
    /// <summary>So many seconds of a performance make one shot.</summary>
    const int ShotSeconds = 3;

    /// <summary>A close-up makes a performer this tall, in a team of three as in one of nine.</summary>
    const float CloseUpHeight = 1400;

    const float AudienceZoom = 1.9f;
    const float TeamWallZoom = 1.25f;

    static readonly Vector2 s_audienceMiddle = new(0, -760);
    static readonly Vector2 s_hostBeforeTeamWall = new(0, 60);

    void FilmAudience() => Camera.CutTo(s_audienceMiddle, AudienceZoom);

    void FilmTeamWall() => Camera.CutTo(s_hostBeforeTeamWall, TeamWallZoom);

    protected void FilmPerformer(int member)
    {
        var figure = trainee_obj[member];
        Camera.CutTo(figure, CloseUpHeight / figure.Person.Tall);
    }

    /// <summary>
    /// The whole stage and one member by turns. Of the player's team that is always the player's trainee.
    /// </summary>
    void FilmPerformance()
    {
        var shot = (VoteSeconds(_performing) - timer_int) / ShotSeconds;
        var isWide = shot % 2 == 0;
        var members = LineUpOf(_performing).Take(trainee_obj.Length).ToList();
        if (isWide || members.Count == 0)
        {
            Camera.Wide();
            return;
        }

        var entrant = members.FindIndex(member => member.IsEntrant);
        FilmPerformer(entrant >= 0 ? entrant : shot / 2 % members.Count);
    }
}
