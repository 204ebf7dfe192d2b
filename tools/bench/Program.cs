using System.Globalization;
using Lumora.Tools;

// Measures every row as a ratio to a floor taken in the same run, so that the numbers mean the same on any machine.
//   dotnet run -c Release --project tools/bench [-- ROW ...]        rows by their names; all if none is given
if (args is ["--job", .. var job])
{
    Running.Do(job);
    return 0;
}
var rows = Rows.All.Where(r => args.Length == 0 || args.Contains(r.Name)).ToList();
var failed = 0;
Console.WriteLine($"{"row", -10} {"what", -52} {"measured", 14} {"floor", 14} {"result", 10} {"at most", 10}");
foreach (var row in rows)
{
    var (measured, floor) = row.Measure();
    var result = floor > 0 ? measured / floor : measured;
    var unit = floor > 0 ? "x" : row.Unit;
    if (result > row.Most)
        failed++;
    Console.WriteLine(
        $"{row.Name, -10} {row.What, -52} {Number(measured) + " " + row.Unit, 14} {(floor > 0 ? Number(floor) + " " + row.Unit : ""), 14} {Number(result) + " " + unit, 10} {Number(row.Most) + " " + unit, 10}{(result > row.Most ? "   TOO MUCH" : "")}"
    );
}
Console.WriteLine(failed == 0 ? "all within their limits" : failed + " above the limit");
return failed == 0 ? 0 : 1;

static string Number(double n) => n.ToString(n < 10 ? "0.00" : "0", CultureInfo.InvariantCulture);
