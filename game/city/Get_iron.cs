namespace Lumora;

/// <summary>
/// Building material that the manager has found. It belongs to the city's stock as soon as it is seen.
/// </summary>
public class Get_iron : Component
{
    /// <summary>What has been found in this month.</summary>
    public static int sche_iron,
        sche_brick,
        sche_apple;

    public static void BeginMonth()
    {
        sche_iron = 0;
        sche_brick = 0;
        sche_apple = 0;
    }

    protected override void FirstFrame()
    {
        var amount = DrawAmount();
        Node.Text = $"+{amount}";
        switch (Node.Name)
        {
            case "get_iron":
                Material.Iron.Add(amount);
                sche_iron += amount;
                break;
            case "get_brick":
                Material.Bricks.Add(amount);
                sche_brick += amount;
                break;
            default:
                Material.Apples.Add(amount);
                sche_apple += amount;
                break;
        }
    }

    /// <summary>
    /// The first manager seldom finds anything, but then perhaps more; the last two always find more.
    /// </summary>
    static int DrawAmount() =>
        manage_controll.manager_N switch
        {
            0 => Dice.Int(1, 4),
            8 => 2,
            9 => 3,
            _ => 1,
        };
}
