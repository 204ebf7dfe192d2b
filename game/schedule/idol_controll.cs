namespace Lumora;

/// <summary>An idol on a stage. The object's name, like "sche_idol_1/19", says who it is.</summary>
public partial class idol_controll : Component
{
    /// <summary>The dance that goes with an album's concept.</summary>
    public static string Dance(string concept) =>
        "schedule/Animation/sche_idol_"
        + concept switch
        {
            "CUTE" => 12,
            "PRETTY" => 13,
            "SEXY" => 11,
            _ => 7,
        };

    protected override void FirstFrame()
    {
        if (Node.Name.Split('/') is [_, var name, ..] && Character.Parse(name) is { } who)
            Wardrobe.Dress(Node, who);
        if (Scene.Find("MAIN") != null)
            Node.Animation = Dance(Producing_controll.concetp_string);
    }
}
