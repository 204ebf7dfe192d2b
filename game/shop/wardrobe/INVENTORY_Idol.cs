using System.Numerics;

namespace Lumora;

/// <summary>The members who stand above the wardrobe's list, and the name and style of the one in the light.</summary>
public partial class INVENTORY_Idol : Component
{
    /// <summary>Fewer members have no middle for a centre.</summary>
    const int LeastAroundCentre = 3;

    /// <summary>
    /// A small group is seen larger: as far as this from the middle, with half a figure beside the last.
    /// </summary>
    const float HalfOfFloor = 840;
    const float HalfOfFigure = 165;
    const float LargestInOneRow = 1.3f;
    const float LargestInTwoRows = 1.12f;

    Node floor;
    Node Idol_parent;
    Node style_box;
    Node Name_t;

    /// <summary>COOL to SEXY.</summary>
    Node[] style_values = [];

    Character? _shown;
    StyleValues _values = new(0, 0, 0, 0);

    protected IReadOnlyList<Character> Members => Node.Get<Inventory>()!.Members;

    protected virtual Character? Centre => Group.Current.Center;

    /// <summary>What everybody does while standing there.</summary>
    protected virtual string Pastime => "idle";

    protected override void FirstFrame()
    {
        if (Node.Get<Inventory>()!.IsProduction)
            Pro_FindBestIdols();
        else
            FindBestIdols();
    }

    /// <summary>The most loved in front, and the centre before everybody.</summary>
    public void FindBestIdols()
    {
        var lineUp = ByFans();
        var centre = lineUp.Find(member => member == Centre);
        var spots = LineUpSpots.Free(lineUp.Count).ToList();
        if (centre != null && lineUp.Count >= LeastAroundCentre)
        {
            var around = LineUpSpots.AroundCentre(lineUp.Count);
            spots = [.. around.Skip(1)];
            spots.Insert(Math.Min(lineUp.IndexOf(centre), spots.Count), around[0]);
        }

        Show("inven_idol_1", lineUp, spots);
        Figures.FirstOrDefault(figure => figure.Idol == centre)?.Node.ToFront();
    }

    public void Pro_FindBestIdols() => Show("Proinven_idol_1", ByFans(), LineUpSpots.InStudio(Members.Count));

    public void DestoryProInvenIdol() => Idol_parent.Clear();

    IEnumerable<inven_idol_controll> Figures => Idol_parent.Below<inven_idol_controll>();

    List<Character> ByFans() => [.. Members.OrderByDescending(member => member.RoundedFans)];

    protected void Show(string name, IReadOnlyList<Character> lineUp, IReadOnlyList<Vector2> spots)
    {
        DestoryProInvenIdol();
        inven_idol_controll.Idol_Selected = false;
        style_box.Active = false;
        IDolNumberslist = [.. lineUp.Select(member => member.ToString())];

        foreach (var (place, (member, spot)) in lineUp.Zip(spots).Index())
        {
            var figure = Templates.Make("Prefab/INVENTORY/inven_idol_1");
            figure.Name = $"{name}/{place}/{member}";
            figure.At = spot;
            figure.Animation = Pastime;
            figure.MoveTo(Idol_parent, index: 0);
        }

        var largest = spots.Any(spot => spot.Y > 0) ? LargestInTwoRows : LargestInOneRow;
        floor.Scale = new(MathF.Min(largest, HalfOfFloor / (spots.Max(spot => spot.X) + HalfOfFigure)));
    }

    /// <summary>They have been dressed anew.</summary>
    public void Redraw()
    {
        foreach (var figure in Figures)
            figure.setImg();

        if (inven_idol_controll.Idol_Selected)
            SetData();
    }

    /// <summary>The numbers of somebody who is shown already count on to their new values.</summary>
    public void SetData()
    {
        var idol = new Character(inven_idol_controll.Idol_N);
        Name_t.Text = idol.Name;
        foreach (var (concept, label) in Stat.Concepts.Zip(style_values))
        {
            var before = _shown == idol ? _values[concept] : idol[concept];
            label.Count(before, idol[concept], value => $"{value:n0}");
        }

        _shown = idol;
        _values = StyleValues.Of(concept => idol[concept]);
        style_box.Active = true;
    }
}

/// <summary>The same for the act of a joint concert's stage.</summary>
public class INVENTORY_Idol_concert : INVENTORY_Idol
{
    protected override Character? Centre => Inventory_concert.GroupOnStage?.Center;

    protected override string Pastime => "schedule/Animation/sche_idol_3";

    /// <summary>It is built at every showing instead.</summary>
    protected override void FirstFrame() { }

    protected override void Shown()
    {
        if (Inventory_concert.GroupOnStage != null)
            FindBestIdols();
        else
            InstantUnitMembers();
    }

    /// <summary>A unit stands in the order in which it was picked.</summary>
    public void InstantUnitMembers() => Show("inven_idol_1", Members, LineUpSpots.Free(Members.Count));
}
