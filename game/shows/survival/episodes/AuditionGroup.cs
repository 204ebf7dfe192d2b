namespace Lumora;

/// <summary>The trainees of one agency before the jury. Their grades stay hidden until they are revealed.</summary>
public class AuditionGroup : Component
{
    static readonly int[] s_dances = [7, 11, 12, 13];

    Node[] figures,
        names,
        badges;

    Node grades;

    public IReadOnlyList<Contestant> Members { get; private set; } = [];

    public int Room => figures.Length;

    public void Fill(IEnumerable<Contestant> members)
    {
        Members = [.. members.Take(Room)];
        foreach (var (i, figure) in figures.Index())
            figure.Parent!.Active = badges[i].Parent!.Active = i < Members.Count;

        foreach (var (i, member) in Members.Index())
        {
            ShowFigure.Dress(figures[i], member);
            names[i].Text = member.ShownName;
            badges[i].Text = member.Letter;
            Grade.Colour(badges[i], Grade.Least(member.Letter));
        }
    }

    /// <summary>They take their places as dark shapes, while the screen still names their agency.</summary>
    public void GatherInTheDark()
    {
        Node.Active = true;
        Light(false);
        foreach (var figure in figures)
            figure.Animation = "idle";
    }

    public void StepIntoTheLight()
    {
        Node.Active = true;
        Light(true);
    }

    void Light(bool isLit)
    {
        foreach (var figure in figures)
            figure.IsUnknown = !isLit;

        foreach (var name in names)
            name.Parent!.Active = isLit;
    }

    public void Dance()
    {
        var dance = ShowDraws.Move(s_dances.PickOne());
        foreach (var figure in figures)
            figure.Animation = dance;
    }

    /// <summary>Gives the figure of a member, who shows how the verdict is taken.</summary>
    public Node Hear(Contestant member)
    {
        var figure = figures[Members.Index().First(entry => entry.Item == member).Index];
        figure.Animation = "nod";
        figure.Person.Face = Assessment.Of(member.Grade).Face;
        return figure;
    }

    public void Wait()
    {
        foreach (var figure in figures)
        {
            figure.Animation = ShowDraws.Gesture();
            figure.Person.Face = null;
        }
    }

    public void Reveal()
    {
        grades.Active = true;
        foreach (var (i, member) in Members.Index())
        {
            var assessment = Assessment.Of(member.Grade);
            figures[i].Animation = assessment.Move;
            figures[i].Person.Face = assessment.Face;
        }
    }

    public void Leave()
    {
        grades.Active = false;
        Node.Active = false;
    }
}
