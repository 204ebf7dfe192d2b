namespace Lumora;

/// <summary>The members of the finished album stand in one row, or from six on in two.</summary>
public partial class producedone_controll : Component
{
    Node IdolParent,
        IdolParent_2;

    protected override void FirstFrame() => Instant();

    public void Instant()
    {
        var members = Album.Members;
        ProducingIdol_controll.NumofProduce = Album.MemberCount;
        foreach (var (place, member) in members.Index())
            InstantIdols(member, place, members.Count);
    }

    void InstantIdols(Character member, int place, int count)
    {
        var figure = Templates.Make("Prefab/PRODUCING/prodone_Idol");
        figure.Name = $"IdolMember/{place}/{member}";
        PhotoRows.Stand(figure, place, count, IdolParent, IdolParent_2);
    }
}

/// <summary>One of them, named "IdolMember/", its place and its id. Each is glad in its own way.</summary>
public class prodone_Idol : Component
{
    static readonly string[] s_joys = ["wave", "clap", "hop", "Animation/for_ani_folder"];

    protected override void FirstFrame() => SetImage();

    public void SetImage()
    {
        SetIdolImg();
        if (Node.Name.Split('/') is [_, var place, _])
            Node.Animation = s_joys[Stored.Parse(place) % s_joys.Length];
    }

    public void SetIdolImg() => PersonCard.Figure(Node, Node.NamedCharacter);
}
