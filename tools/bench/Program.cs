using System.Globalization;
using Lumora.Tools;

// Measures every row as a ratio to a floor taken in the same run, so that the numbers mean the same on any machine.
//   dotnet run -c Release --project tools/bench [-- ROW ...]        rows by their names; all if none is given
try
{
    if (args is not ["--job", .. var job])
        return PrintTable(args);
    Running.Do(job);
    return 0;
}
catch (JobFailed failure)
{
    Console.Error.WriteLine(failure.Message);
    return 1;
}

static int PrintTable(string[] names)
{
    var rows = Rows.All.Where(row => names.Length == 0 || names.Any(row.IsCalled)).ToList();
    if (rows.Count == 0)
        throw new JobFailed("there is no such row");

    PrintLine("row", "what", "measured", "floor", "result", "at most");
    var failed = rows.Count(row => !PrintRow(row));
    Console.WriteLine(failed == 0 ? "all within their limits" : failed + " above the limit");
    return failed == 0 ? 0 : 1;
}

// False: it is above its limit.
static bool PrintRow(Row row)
{
    var (measured, floor) = row.Measure();
    var hasFloor = floor > 0;
    var result = hasFloor ? measured / floor : measured;
    var unit = hasFloor ? "x" : row.Unit;
    var isWithin = result <= row.Most;
    PrintLine(
        row.Name,
        row.What,
        Amount(measured, row.Unit),
        hasFloor ? Amount(floor, row.Unit) : "",
        Amount(result, unit),
        Amount(row.Most, unit),
        isWithin ? "" : "   TOO MUCH"
    );
    return isWithin;
}

static void PrintLine(
    string name,
    string what,
    string value,
    string floor,
    string result,
    string most,
    string end = ""
) => Console.WriteLine($"{name, -10} {what, -52} {value, 14} {floor, 14} {result, 10} {most, 10}{end}");

static string Amount(double number, string unit) =>
    number.ToString(number < 10 ? "0.00" : "0", CultureInfo.InvariantCulture) + " " + unit;
