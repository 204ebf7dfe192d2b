namespace Lumora;

/// <summary>An idol of a room that can be picked.</summary>
public partial class Select_IdolInOffice : Component
{
    public static bool Me_Selected, AllHP_b;

    /// <summary>Points at the idol that is picked.</summary>
    public Node? Arrow;
    Node? HpBar_Img;

    string Id => Node.Name.Split('/')[^1];

    protected override void FirstFrame() => SettingHPrefs();

    /// <summary>Shows how strong the idol is.</summary>
    public void SettingHPrefs()
    {
        float hp = Store.Float("Me_Idol_HP_" + Id), most = Store.Float("Me_Idol_HPmax_" + Id);
        if (HpBar_Img != null) HpBar_Img.Fill = most > 0 ? hp / most : 0;
    }

    /// <summary>"+FULL" rises over the idol.</summary>
    public void FullPlusPrefab() { PlusTrainPoint.Icon_N = 7; Templates.Place("Prefab/PlusTrainPoint", Node); }
}
