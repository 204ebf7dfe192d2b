namespace Lumora;

/// <summary>The quest book: its five tabs, and on the first one the trainees to collect.</summary>
public partial class QUEST_Trainee : Component, ISpeaks
{
    const int CollectionGems = 100;
    const int BookRow = 539;
    const string UnknownName = "???";

    /// <summary>The dot on the book's tab of the window.</summary>
    public Node Rq_Notice;

    /// <summary>The page of the collections, and that of each item book.</summary>
    Node Panel;
    Node book1_text;
    Node[] book_set;
    Node[] book_tabs;
    QuestRow[] rows;

    QUEST_ITEM Items => Node.Get<QUEST_ITEM>()!;

    /// <summary>What has not been found yet is a dark shape.</summary>
    public static void Shade(Node picture, bool isFound) => picture.IsUnknown = !isFound;

    public void Rq_Start()
    {
        NumberBook();
        Btn_Lv1();
        foreach (var collection in Collection.All)
            Refresh(collection);

        Rq_Notice.Active = Main_controll.Quest_Rq == 1;
        CheckNotice_Lv1();
    }

    public void change_lang()
    {
        NumberBook();
        SetBtnLv1_t();
        foreach (var collection in Collection.All)
            ShowPortraits(collection);
    }

    /// <summary>The collections are its first part.</summary>
    void NumberBook() => book1_text.Text = text_controll.data[BookRow] + "1";

    // ---------------------------------------------------------------- collections

    public void SetBtnLv1_t()
    {
        foreach (var collection in Collection.All)
            ShowState(collection);
    }

    void Refresh(Collection collection)
    {
        if (collection.HasJustFilled)
            collection.State = Collection.States.Ready;

        ShowState(collection);
        ShowPortraits(collection);
    }

    void ShowState(Collection collection)
    {
        var row = rows[collection.Number];
        row.Show(text_controll.data[collection.TitleRow] + collection.TitleEnd);
        row.ShowReward(CollectionGems, collection.State == Collection.States.Claimed);
        row.IsReady = collection.State == Collection.States.Ready;
    }

    void ShowPortraits(Collection collection)
    {
        var slots = rows[collection.Number].Node.Find("slots")!.Children;
        foreach (var (place, slot) in slots.Index())
        {
            var who = collection.Trainees.ElementAtOrDefault(place);
            slot.Active = who != null;
            if (who != null)
                ShowPortrait(slot, who);
        }
    }

    static void ShowPortrait(Node slot, Character who)
    {
        var figure = slot.Find("portrait")!;
        Wardrobe.Undress(figure, who);
        Shade(figure, who.IsCollected);
        Grade.Back(slot, who.RoundedBaseFans);
        slot.Text = who.IsCollected ? who.RealName : UnknownName;
    }

    void Claim(Collection collection)
    {
        if (collection.State != Collection.States.Ready)
            return;

        audio_controll.cha_ching();
        collection.State = Collection.States.Claimed;
        ShowState(collection);
        CheckNotice_Lv1();
        Items.CheckRQNotice();
        rows[collection.Number].Pay(CollectionGems);
    }

    public void CheckNotice_Lv1()
    {
        var isReady = Collection.All.Any(collection => collection.State == Collection.States.Ready);
        Items.Notice_Trainee.Active = isReady;
        if (!isReady)
            return;

        Main_controll.Quest_Rq = 1;
        QUEST.ShowBadge();
    }

    // ---------------------------------------------------------------- tabs

    public void Btn_Lv1()
    {
        ShowTab(0, Panel);
        SetBtnLv1_t();
    }

    public void Btn_Lv2() => Turn(ItemBook.WomensHair, Stat.Cool);

    public void Btn_Lv3() => Turn(ItemBook.MensHair, Stat.Cool);

    public void Btn_Lv4() => Turn(ItemBook.WomensClothes, Stat.Cool);

    public void Btn_Lv5() => Turn(ItemBook.MensClothes, Stat.Cool);

    void Turn(ItemBook book, Stat concept)
    {
        ShowTab(book.Number + 1, book_set[book.Number]);
        Items.ShowPage(new BookPage(book, concept), book_set[book.Number]);
    }

    void ShowTab(int number, Node page)
    {
        foreach (var (place, tab) in book_tabs.Index())
            tab.On = place == number;

        foreach (var other in book_set.Append(Panel))
            other.Active = other == page;
    }
}
