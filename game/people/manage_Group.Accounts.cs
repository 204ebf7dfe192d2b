using System.Numerics;

namespace Lumora;

/// <summary>Social accounts of the selected member: four kinds, each with a level up to 10.</summary>
public partial class manage_Group
{
    const int Price = 300,
        MostLevel = 10;
    static readonly Vector2[] s_cells = [new(-412.6f, 73), new(399, 73), new(-412.6f, -210), new(399, -210)];

    /// <summary>1: the selected member has this account.</summary>
    public static int SNS_have_Insta,
        SNS_have_Face,
        SNS_have_Twi,
        SNS_have_You;

    Node SNS_parent,
        Non,
        window_3;

    /// <summary>Pale pictures of the kinds that the member lacks, in the free cells.</summary>
    Node[] Lacking;

    static string Account(int kind, string id) => $"SNS_have_{SNS_obj.Kinds[kind]}{id}";

    static bool Has(int kind, string id) => Store.Int(Account(kind, id)) == 1;

    static bool CanRise(int kind, string id) => Has(kind, id) && SNS_obj.Level(kind, id) < MostLevel;

    /// <summary>Draws a kind until it is one of these.</summary>
    static int? Pick(Func<int, string, bool> fits, string id)
    {
        if (!Enumerable.Range(0, 4).Any(kind => fits(kind, id)))
            return null;
        for (; ; )
            if (Draw.Int(0, 4) is var kind && fits(kind, id))
                return kind;
    }

    /// <summary>The accounts in the order of their kinds; the next free cell sells another one.</summary>
    public void SetSNS()
    {
        if (Tutorial_controll.Runs && Non.Parent != window_3)
            Non.MoveTo(window_3); // the tutorial had it in front of everything
        SNS_parent.Clear();
        var cell = 0;
        if (Selected is not { } id)
        {
            Non.Active = false;
            return;
        }
        int Own(int kind) => Store.Int(Account(kind, id));
        (SNS_have_Insta, SNS_have_Face, SNS_have_Twi, SNS_have_You) = (Own(0), Own(1), Own(2), Own(3));
        for (var kind = 0; kind < 4; kind++)
            if (Has(kind, id))
            {
                var card = Templates.Make("Prefab/MANAGE/SNS_obj");
                card.Name = $"SNS/{kind}/{id}";
                card.At = s_cells[cell++];
                SNS_parent.Add(card);
            }
        var taken = cell;
        Non.Active = cell < 4;
        if (cell < 4)
            Non.At = s_cells[cell];
        foreach (var kind in Enumerable.Range(0, 4).Where(kind => !Has(kind, id)).Skip(1))
            Lacking[++cell].Children[0].Sprite = "ui/sns_" + kind;
        for (var i = 0; i < 4; i++)
            Lacking[i].Active = i > taken;
    }

    /// <summary>A new account is asked for. The tutorial gives the first one away.</summary>
    public void Btn_nonSNS()
    {
        audio_controll.btn_1();
        if (Selected == null || Tutorial_controll.Runs && TUTORIAL.Tuto_Step_N != 14)
            return;
        if (Tutorial_controll.Runs && TUTORIAL.TutorialArrow is { } arrow && Scene.Find("Money_panel") is { } purse)
        {
            arrow.MoveTo(purse);
            arrow.At = new(529, -261);
        }
        BuyOrNot_controll.Ask(3, 1, Tutorial_controll.Runs ? 0 : Price);
    }

    /// <summary>Opens one of the accounts that the member lacks.</summary>
    public void PlusSNS()
    {
        if (Selected is not { } id || Pick((kind, who) => !Has(kind, who), id) is not { } kind)
            return;
        Store.Set(Account(kind, id), 1);
        SetSNS();
    }

    public void Btn_SNSLv_UP()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs || Selected is not { } id)
            return;
        var own = Enumerable.Range(0, 4).Where(kind => Has(kind, id)).ToList();
        if (own.Count == 0)
            notification_controll.Show(Notice.NoAccount);
        else if (!own.Any(kind => CanRise(kind, id)))
            notification_controll.Show(Notice.AccountsMaxed);
        else
            BuyOrNot_controll.Ask(4, 1, Price);
    }

    /// <summary>Raises one of the accounts that can still rise.</summary>
    public void SNS_Random_LvUP()
    {
        if (Selected is not { } id || Pick(CanRise, id) is not { } kind)
            return;
        Store.Set($"SNS_{SNS_obj.Kinds[kind]}_Lv{id}", SNS_obj.Level(kind, id) + 1);
        SetSNS();
    }
}
