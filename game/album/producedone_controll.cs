namespace Lumora;

/// <summary>The members of the finished album stand in one row, or from six on in two.</summary>
public class producedone_controll : Component
{
    const float Distance = 200;
    const float OnlyRowY = -60;
    const float FrontRowY = -120;
    const float BackRowY = 50;

    /// <summary>So many stand in front, from this x on; the others behind them, from theirs.</summary>
    sealed record Rows(int InFront, float FrontX, float BackX = 0, float BackDistance = Distance);

    /// <summary>For one to ten members.</summary>
    static readonly Rows[] s_rows =
    [
        new(InFront: 1, FrontX: 0),
        new(InFront: 2, FrontX: -112),
        new(InFront: 3, FrontX: -233),
        new(InFront: 4, FrontX: -300),
        new(InFront: 5, FrontX: -400),
        new(InFront: 4, FrontX: -300, BackX: -100),
        new(InFront: 4, FrontX: -300, BackX: -200),
        new(InFront: 5, FrontX: -400, BackX: -200),
        new(InFront: 5, FrontX: -400, BackX: -300),
        new(InFront: 5, FrontX: -400, BackX: -366, BackDistance: 187),
    ];

    Node IdolParent,
        IdolParent_2;

    public static string[] proIdol_Numbers => [.. Album.Members.Select(member => member.ToString())];

    protected override void FirstFrame() => Instant();

    public void Instant()
    {
        var members = Album.Members;
        ProducingIdol_controll.NumofProduce = Album.MemberCount;
        foreach (var (place, member) in members.Index())
        {
            var figure = Templates.Make("Prefab/PRODUCING/prodone_Idol");
            figure.Name = $"IdolMember/{place}/{member}";
            Stand(figure, place, members.Count);
        }
    }

    void Stand(Node figure, int place, int count)
    {
        var rows = s_rows[count - 1];
        if (place < rows.InFront)
        {
            figure.At = new(rows.FrontX + Distance * place, count == rows.InFront ? OnlyRowY : FrontRowY);
            IdolParent.Add(figure);
            return;
        }

        figure.At = new(rows.BackX + rows.BackDistance * (place - rows.InFront), BackRowY);
        IdolParent_2.Add(figure);
    }
}

/// <summary>One of them, named "IdolMember/", its place and its id. Each is glad in its own way.</summary>
public class prodone_Idol : Component
{
    static readonly string[] s_joys = ["wave", "clap", "hop", "Animation/for_ani_folder"];

    protected override void FirstFrame() => SetImage();

    public void SetImage()
    {
        if (Node.Name.Split('/') is not [_, var place, var id] || Character.Parse(id) is not { } member)
            return;

        Wardrobe.Dress(Node, member);
        Node.Animation = s_joys[Stored.Parse(place) % s_joys.Length];
    }
}
