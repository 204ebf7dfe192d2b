/*
 * Carries a purchase from question to payment through static fields: Ask writes what is bought and
 * at what price, then opens the window, whose first frame copies the fields to _asked and draws
 * itself. On a yes, OK_Btn puts the copy back, checks the balance, finds who gives the goods,
 * pays, gives and closes, in that order. A shortage or a missing seller ends it before payment.
 * Close zeroes the shared purchase number and prices, so an older question underneath has to
 * restore its own copy before it can sell.
 */
namespace Lumora;

/// <summary>Asks before something is bought: BuyOrNot_controll.Ask(5, 1, 1000) sells purchase 5 for 1,000 gems.</summary>
public partial class BuyOrNot_controll : Component, ISpeaks
{
    /// <summary>Paid with 0 money, 1 gems, 2 love gems, 3 gems and love gems, 4 emeralds.</summary>
    public static int MonOrGem_i;

    /// <summary>The price in money, and the one in gems, love gems or emeralds.</summary>
    public static long Amount_living;
    public static int Amount_alone;

    /// <summary>Both parts of a price in gems and love gems.</summary>
    public static int BothAmount_alone,
        BothAmount_idol;

    /// <summary>What is bought: a number of the table in BuyOrNot_controll.Purchases.cs.</summary>
    public static int BuyOrNot_N;

    /// <summary>
    /// Kinds 0 to 2 are their own index. Kind 4 takes place 3, since kind 3 shows two amounts in
    /// BothObj instead of this icon.
    /// </summary>
    static readonly string[] MoneyOrGem_sp = ["icon_14", "icon_12", "icon_170_", "ui/pick_emerald"];

    /// <summary>What this question asks, for another may be asked over it: the cash shop opens over everything.</summary>
    (int Purchase, int Kind, long Money, int Gems, int BothGems, int BothLoveGems) _asked;

    Node Thing,
        content_text,
        SoloObj,
        Icon,
        Amount_t,
        BothObj,
        BothObj_GemAmount_t,
        BothObj_PinkAmount_t;

    public static Node Ask(
        Purchase purchase,
        Currency currency,
        long price,
        int loveGems = 0,
        string parent = "Main_panel"
    ) => Ask((int)purchase, (int)currency, price, loveGems, parent);

    /// <summary>
    /// The fields are filled before the window opens, because its first frame reads them. Just the
    /// price that belongs to the kind is written: Ask(5, 1, 1000) sets Amount_alone to 1000 and
    /// leaves Amount_living as it was. loveGems counts for kind 3 alone.
    /// </summary>
    public static Node Ask(int purchase, int kind, long price, int loveGems = 0, string parent = "Main_panel")
    {
        (BuyOrNot_N, MonOrGem_i) = (purchase, kind);
        if (kind == 0)
            Amount_living = price;
        else if (kind == 3)
            (BothAmount_alone, BothAmount_idol) = ((int)price, loveGems);
        else
            Amount_alone = (int)price;
        return Main_controll.Open("Prefab/BUYORNOT", parent);
    }

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, Exit_Btn);
        // Must come before SetData, for change_lang writes a price in money from this copy.
        _asked = (BuyOrNot_N, MonOrGem_i, Amount_living, Amount_alone, BothAmount_alone, BothAmount_idol);
        content_text.Row = BuyOrNot_N switch
        {
            5 => "1398",
            4 => "564",
            _ => "416",
        };
        Thing.Sprite = Picture;
        SetData();
    }

    void AskAgain() =>
        (BuyOrNot_N, MonOrGem_i, Amount_living, Amount_alone, BothAmount_alone, BothAmount_idol) = _asked;

    void SetData()
    {
        BothObj.Active = MonOrGem_i == 3;
        SoloObj.Active = !BothObj.Active;
        BothObj_GemAmount_t.Text = $"{BothAmount_alone:n0}";
        BothObj_PinkAmount_t.Text = $"{BothAmount_idol:n0}";
        Icon.Sprite = MoneyOrGem_sp[
            MonOrGem_i switch
            {
                4 => 3,
                1 or 2 => MonOrGem_i,
                _ => 0,
            }
        ];
        if (MonOrGem_i == 0)
            money_text();
        else
            Amount_t.Text = $"{Amount_alone:n0}";
    }

    /// <summary>
    /// Reads the copy and not the shared fields, so the price stays right after another question
    /// has changed them. Prices of the other kinds carry no unit words and are left alone.
    /// </summary>
    public void change_lang()
    {
        if (_asked.Kind == 0)
            Amount_t.Text = Money_controll.money_text(_asked.Money, 3);
    }

    void money_text()
    {
        change_lang();
        if (Amount_living < 0)
        {
            Amount_t.TextColour = SkiaSharp.SKColors.Red;
            audio_controll.fail();
        }
        else if (Money_controll.TenThousands)
            audio_controll.yeah();
    }

    // ---------------------------------------------------------------- the answer

    public void OK_Btn()
    {
        if (Node.Removed)
            return; // a second tap in the same frame pays nothing
        AskAgain();
        if (Shortage() is { } message)
        {
            notification_controll.Show((Notice)message, Node.Parent!.Name);
            // While the tutorial runs, this plays its sound but leaves the window open.
            Exit_Btn();
            return;
        }
        var sold = s_purchases.TryGetValue(BuyOrNot_N, out var purchase);
        // The seller is looked for before payment, so a panel that has closed meanwhile costs the
        // player nothing.
        var give = sold ? purchase.Seller() : null;
        if (sold && give == null)
        {
            Log.Error(nameof(BuyOrNot_controll), $"nobody is there to give purchase {BuyOrNot_N}");
            Close();
            return;
        }
        // Payment comes before the goods, so a seller that reads a balance finds it already
        // lowered.
        Pay();
        give?.Invoke();
        if (Tutorial_controll.Runs && MonOrGem_i == 1)
            Tutorial_controll.TutorialObj?.NextBtn();
        audio_controll.cha_ching();
        Close();
    }

    /// <summary>The message that tells what the player has too little of.</summary>
    static int? Shortage() =>
        MonOrGem_i switch
        {
            0 => Money_controll.living < Amount_living ? 1 : null,
            1 => Money_controll.alone < Amount_alone ? 2 : null,
            2 => Money_controll.idol < Amount_alone ? 2 : null,
            3 => Money_controll.alone < BothAmount_alone || Money_controll.idol < BothAmount_idol ? 2 : null,
            _ => Store.Int("x_mas_point") < Amount_alone ? 43 : null,
        };

    static void Pay()
    {
        switch (MonOrGem_i)
        {
            case 0:
                Money_controll.living -= Amount_living;
                break;
            case 1:
                Money_controll.alone -= Amount_alone;
                break;
            case 2:
                Money_controll.idol -= Amount_alone;
                break;
            case 3:
                Money_controll.alone -= BothAmount_alone;
                Money_controll.idol -= BothAmount_idol;
                break;
            default:
                // The stored points and the copy in event_x_mas get the same value in one step: 50
                // points and a price of 20 leave 30 in both.
                Store.Set("x_mas_point", event_x_mas.x_mas_point = Store.Int("x_mas_point") - Amount_alone);
                Emeralds();
                // The three balances of Money_controll have not changed, so G_controll is left
                // out.
                return;
        }
        Money_controll.G_controll();
    }

    static void Emeralds() => Scene.Find<cash_sell_itempakage_2>("cash_sell_itempackage_2(Clone)")?.x_mas_point_renew();

    /// <summary>No. The tutorial waits for a yes.</summary>
    public void Exit_Btn()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs)
            Close();
    }

    /// <summary>
    /// MonOrGem_i keeps its value, for Ask sets it anew with each question.
    /// </summary>
    void Close()
    {
        BothAmount_alone = BothAmount_idol = Amount_alone = BuyOrNot_N = 0;
        Amount_living = 0;
        Node.Remove();
    }
}
