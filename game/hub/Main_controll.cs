namespace Lumora;

/// <summary>The main screen: opens every panel and runs the clocks behind them.</summary>
public partial class Main_controll : Component
{
    public static Main_controll? _Main_controll2;

    /// <summary>The last panel that was opened, and the path of its template.</summary>
    public static Node? _child;
    public static string _child2 = "";

    /// <summary>The usual parent of panels.</summary>
    public static Node Main_Panel => Scene.Find("Main_panel") ?? Scene.Root;

    /// <summary>Name of the panel on top, which the back key closes; "" when nothing is open.</summary>
    public static string GameOBJ_name => Panels.TopName;

    /// <summary>Opens "Prefab/QUEST" under the main panel or another parent. A second call opens a second one.</summary>
    public static Node Open(string path, string parent = "Main_panel") { _child2 = path; return _child = Templates.Place(path, parent); }
}
