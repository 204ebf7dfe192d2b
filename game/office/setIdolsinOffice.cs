using System.Numerics;

namespace Lumora;

/// <summary>Puts the idols into a room: office, dorm or cafeteria.</summary>
public partial class setIdolsinOffice : Component
{
    /// <summary>Ids of the current group's members in the order of their places.</summary>
    public static string[] Idol_Numbers = [];

    /// <summary>The idols of the room that is seen: cafeteria, dorm or office; null in the city.</summary>
    public static setIdolsinOffice? OnView => Scene.Get<setIdolsinOffice>();

    /// <summary>Id of the trainee who stays here as the special idol; "": nobody.</summary>
    public string SpecialIdol_Numbers = "";

    /// <summary>A walk is longer than the one and shorter than the other, in units of the room.</summary>
    const float ShortestWalk = 50,
        LongestWalk = 450;

    Node? Idols_grp;

    /// <summary>Where they stand at first, for each stage of the office.</summary>
    static readonly Vector2[][] s_places =
    [
        Rows([318, 141, -47], [-701, -514, -324, -143, 47]),
        [.. Rows([645, 411], [178, 389]), .. Rows([118], [-465, -260, -57, 140, 341]), .. Rows([-78], [-260, -57])],
        Rows([773, 555, 331], [-243, -44, 155, 345]),
        Rows([913, 684, 438], [-327, -113, 97, 305]),
        Rows([-3, -214, -440], [-530, -332, -123, 83, 285, 511]),
    ];

    static Vector2[] Rows(float[] heights, float[] places) =>
        [.. heights.SelectMany(y => places.Select(x => new Vector2(x, y)))];

    static Vector2[] Places => s_places[Math.Clamp(office_controll.Office_N, 0, s_places.Length - 1)];

    /// <summary>The middle of where they stand.</summary>
    public static Vector2 Middle =>
        new(MembersPlaces.Average(place => place.X), MembersPlaces.Average(place => place.Y));

    static IEnumerable<Vector2> MembersPlaces => Places.Take(Group.MostMembers);

    protected override void Created()
    {
        if (!Tutorial_controll.Runs)
        {
            GetArray();
            date_controll.HappyBirthday();
        }
        Every(.5f, SetPositionY, 0);
    }

    /// <summary>Who stands further up is further away, and drawn behind the others.</summary>
    void SetPositionY()
    {
        foreach (var idol in (Idols_grp?.Children ?? []).OrderByDescending(i => i.Y).ToArray())
            idol.ToFront();
    }

    /// <summary>Somewhere near where nobody stands or goes to.</summary>
    public Vector2? FreePlace(Node idol)
    {
        bool IsNear(Vector2 place) => Vector2.Distance(place, idol.At) is > ShortestWalk and < LongestWalk;

        var taken = Idols_grp!
            .Children.Where(other => other != idol)
            .Select(other => other.Get<Me_Idol_controll>()?.Goal ?? other.At);
        var free = Places.Where(IsNear).Except(taken).ToArray();
        return free.Length == 0 ? null : free[Draw.Loose.Next(free.Length)];
    }

    /// <summary>Everybody leaves the room, and the current group comes in with the special idol.</summary>
    public void GetArray()
    {
        var members = Group.Current.Members;
        Idol_Numbers = [.. members.Select(member => member.ToString())];

        // A member is no guest.
        if (Roster.SpecialIdol is { } guest && members.Contains(guest))
            Roster.SpecialIdol = null;
        SpecialIdol_Numbers = Roster.SpecialIdol?.ToString() ?? "";

        if (Idols_grp == null)
            return;
        Idols_grp.Clear();
        foreach (var (i, id) in Idols.Index())
        {
            var idol = Templates.Make("Character/Idols/Me_Idol_AI");
            idol.Name = $"Me_Idol_AI_/{i}/{id}";
            idol.At = Places[i % Places.Length];
            Idols_grp.Add(idol);
        }
    }

    /// <summary>All who are here; the special idol has the place after the members.</summary>
    IEnumerable<string> Idols => SpecialIdol_Numbers == "" ? Idol_Numbers : Idol_Numbers.Append(SpecialIdol_Numbers);

    /// <summary>After a change of the group.</summary>
    public void Manage_GetArray()
    {
        var present = Idols_grp?.Children.Count ?? 0;
        var expected = Group.Current.MemberCount + (SpecialIdol_Numbers == "" ? 0 : 1);
        if (IdolGroup.ChangedNowGroup || present > 0 && present != expected)
            GetArray();
    }
}
