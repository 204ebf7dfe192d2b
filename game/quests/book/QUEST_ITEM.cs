using System.Numerics;

namespace Lumora;

/// <summary>
/// The item books: a cell for every basic thing, dark until it is owned, and then with a gem on it once.
/// </summary>
public partial class QUEST_ITEM : Component
{
    static readonly float[] PositionX = [-520, -261.8f, -3.3f, 255.5f, 514];
    static readonly float[] PositionY = [387, 152.2f, -83, -318, -553];

    /// <summary>The dot on the tab of the collections.</summary>
    public Node Notice_Trainee;

    /// <summary>The pictures of what was owned when the books were built.</summary>
    readonly HashSet<string> _owned = [];

    static Vector2 PlaceOf(int cell) => new(PositionX[cell % PositionX.Length], PositionY[cell / PositionX.Length]);

    Node GemLayer(BookPage page) => Node.Find(page.Name + "_P")!;

    Node CellsOf(BookPage page) => GemLayer(page).Parent!.Find("cells")!;

    bool IsBright(BookPage page, int cell) => _owned.Contains(page[cell].Picture);

    IEnumerable<int> BrightCells(BookPage page) =>
        Enumerable.Range(0, BookPage.Cells).Where(cell => IsBright(page, cell));

    /// <summary>Looks at what is owned and lays out the gems. A page gets its cells when it is first shown.</summary>
    public void SETITEMBOOK()
    {
        SetBLACK();
        SetWHITE_HAIR();
        SetWHITE_CLO();
    }

    void SetBLACK()
    {
        _owned.Clear();
        foreach (var page in ItemBook.All.SelectMany(book => book.Pages))
            Redraw(page);
    }

    void SetWHITE_HAIR() => Brighten(Catalogue.Hair);

    void SetWHITE_CLO() => Brighten(Catalogue.Clo);

    void Brighten(Catalogue kind)
    {
        _owned.UnionWith(kind.Owned.Select(item => item.Picture).Where(picture => picture != ""));
        foreach (var page in ItemBook.All.Where(book => book.Kind == kind).SelectMany(book => book.Pages))
            Redraw(page);
    }

    void Redraw(BookPage page)
    {
        var layer = GemLayer(page);
        layer.Clear();
        foreach (var cell in BrightCells(page).Where(cell => !page.HasPaid(cell)))
            InstantButton(page, cell, layer);

        ShadeCells(page);
    }

    void ShadeCells(BookPage page)
    {
        foreach (var (number, cell) in CellsOf(page).Children.Index())
        {
            cell.On = IsBright(page, number);
            QUEST_Trainee.Shade(cell.Find(page.Name)!, cell.On);
        }
    }

    static void InstantButton(BookPage page, int cell, Node layer)
    {
        var gem = Templates.Make("Prefab/QUEST/QUESTGEM");
        gem.Name = $"QUESTGEM/{page.Name}/{cell}";
        gem.At = PlaceOf(cell);
        layer.Add(gem);
    }

    public void ShowPage(BookPage page, Node book)
    {
        foreach (var (number, tab) in book.Find("concepts")!.Children.Index())
            tab.On = number == page.Number;

        foreach (var other in page.Book.Pages)
            GemLayer(other).Parent!.Active = other == page;

        var cells = CellsOf(page);
        if (cells.Children.Count == 0)
            AddCells(page, cells);

        var found = BrightCells(page).Count();
        var progress = book.Find("found")!;
        progress.Text = $"{found}/{BookPage.Cells}";
        progress.Fill = (float)found / BookPage.Cells;
    }

    void AddCells(BookPage page, Node parent)
    {
        for (var number = 0; number < BookPage.Cells; number++)
        {
            var cell = Templates.Make("Prefab/QUEST/cell");
            var picture = cell.Find("picture")!;
            cell.At = PlaceOf(number);
            picture.Name = page.Name;
            picture.Sprite = page.PictureOf(number);
            parent.Add(cell);
        }

        ShadeCells(page);
    }

    /// <summary>With no dot left in the book, those that lead to it go out too.</summary>
    public void CheckRQNotice()
    {
        if (Notice_Trainee.Shown)
            return;

        Main_controll.Quest_Rq = 0;
        Node.Get<QUEST_Trainee>()!.Rq_Notice.Active = false;
        QUEST.ShowBadge();
    }
}

/// <summary>The gem on a cell that has turned bright. Its object is named "QUESTGEM/", the page and the cell.</summary>
public class QUESTGEM : Component
{
    const int Gems = 5;

    string[] NameSplit => Node.Name.Split('/');

    public void GetGem()
    {
        if (Node.Removed)
            return;

        var key = NameSplit[1] + NameSplit[2];
        Store.Set(key, 1);
        Log.Write(nameof(QUESTGEM), key);
        Money_controll.GiveGems(Gems, Node);
        gem_effect();
        Node.Remove();
    }

    public void gem_effect() => audio_controll.cha_ching();
}
