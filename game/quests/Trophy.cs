namespace Lumora;

/// <summary>A row of the trophy window. Its object is named "Trophy/" and the place of its record.</summary>
public partial class Trophy : Component, ISpeaks
{
    const int SportsDayRow = 585;
    const int FirstSportRow = 593;
    const int Sports = 4;
    const int FirstMedalRow = 587;
    const int Medals = 3;
    const int AwardsRow = 1254;
    const int FirstPrizeRow = 1255;
    const int Prizes = 6;
    const int YearRow = 389;
    const int MonthRow = 390;

    Node Icon;
    Node Title_t;
    Node Info_t;

    TrophyRecord Record => RecordOf(Node);

    /// <summary>The record whose place ends an object's name.</summary>
    public static TrophyRecord RecordOf(Node node) => new(node.NamedNumber);

    protected override void FirstFrame() => change_lang();

    public void change_lang()
    {
        var record = Record;
        if (record.Picture is { } picture)
            Icon.Sprite = picture;

        var date = $"{record.Year}{text_controll.data[YearRow]} {record.Month}{text_controll.data[MonthRow]}";
        if (record.IsMedal)
        {
            var sport = OneOf(FirstSportRow, Sports, record.Contest);
            var medal = OneOf(FirstMedalRow, Medals, record.Rank - 1);
            Title_t.Text = $"{text_controll.data[SportsDayRow]} : {sport} {Joins.Place(record.Rank)} {medal}";
            Info_t.Text = $"{date} : {record.GroupName} / {record.Winner?.Name}";
        }
        else if (record.IsPrize)
        {
            Title_t.Text = $"{text_controll.data[AwardsRow]} : {OneOf(FirstPrizeRow, Prizes, record.Contest)}";
            Info_t.Text = $"{date} : {record.GroupName}";
        }
    }

    static string OneOf(int firstRow, int rows, int number) =>
        number >= 0 && number < rows ? text_controll.data[firstRow + number] : "";

    public void ReallyExpulsion_notice()
    {
        audio_controll.btn_1();
        if (TrophyRecord.GoesUnasked)
        {
            DeleteThisTrophy();
            return;
        }

        ReallyExpulsion.TrophyDeleteObj = Node;
        ReallyExpulsion.Ask(ReallyExpulsion.About.Trophy);
    }

    public void DeleteThisTrophy()
    {
        if (Node.Removed)
            return;

        Record.Delete();
        Node.Above<Trophy_controll>()?.InstantTrophys();
    }
}
