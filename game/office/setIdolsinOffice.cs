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

    static Vector2[] Places => s_places[Math.Clamp(office_controll.Office_N, 0, 4)];

    /// <summary>The middle of where they stand.</summary>
    public static Vector2 Middle => new(Places.Take(10).Average(p => p.X), Places.Take(10).Average(p => p.Y));

    protected override void Created()
    {
        if (Tutorial_controll.Tutorial_N == 1)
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
        var free = Places
            .Where(p =>
                Vector2.Distance(p, idol.At) is > 50 and < 450
                && !Idols_grp!.Children.Any(i => i != idol && (i.Get<Me_Idol_controll>()?.Goal ?? i.At) == p)
            )
            .ToArray();
        return free.Length == 0 ? null : free[Draw.Loose.Next(free.Length)];
    }

    /// <summary>Everybody leaves the room, and the current group comes in with the special idol.</summary>
    public void GetArray()
    {
        var group = IdolGroup.NowGroup_N;
        Idol_Numbers =
        [
            .. Enumerable
                .Range(0, Store.Int("NumofIdols_" + group))
                .Select(i => Store.Text($"Idol_Member_Numbers_{group}_{i}")),
        ];
        if (Idol_Numbers.Contains(Store.Text("SpecialIdol_Numbers")))
        {
            Store.Set("SpecialIdol_Int", 0);
            Store.Set("SpecialIdol_Numbers", "");
        } // a member is no guest
        SpecialIdol_Numbers = Store.Int("SpecialIdol_Int") == 1 ? Store.Text("SpecialIdol_Numbers") : "";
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
        if (
            IdolGroup.ChangedNowGroup
            || Idols_grp?.Children.Count is > 0 and var there
                && there != Store.Int("NumofIdols_" + IdolGroup.NowGroup_N) + (SpecialIdol_Numbers == "" ? 0 : 1)
        )
            GetArray();
    }
}
