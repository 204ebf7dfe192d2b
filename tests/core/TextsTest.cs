using System.Globalization;
using System.Text;
using SkiaSharp;

namespace Lumora.Tests;

public class TextsTest
{
    [Fact]
    public void Every_row_speaks_all_eight_languages_or_none()
    {
        string[] numbered = ["langua1", "langua2", "langua_Produ_name", "lang_DownTown"];
        Assert.Equal([], numbered.Except(Texts.Tables));
        var faults =
            from table in Texts.Tables
            from row in Texts.Table(table)
            let spoken = row.Value.Skip(1).Count(t => t != "")
            where row.Value.Length != 9 || spoken != 8 && !(spoken == 0 && numbered.Contains(table))
            select $"{table} {row.Key}: {spoken} of {row.Value.Length - 1}";
        Assert.Equal([], faults);
    }

    [Fact]
    public void Numbers_in_texts_are_written_as_the_device_writes_them()
    {
        var foreign =
            from table in Texts.Tables
            from row in Texts.Table(table)
            where row.Value.Skip(1).Any(Texts.ForeignNumber().IsMatch)
            select $"{table} {row.Key}";
        Assert.Equal([], foreign);

        var before = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("es-ES");
        var written = Texts.Get("+{number 50000} y {number 0.1}");
        CultureInfo.CurrentCulture = before;
        Assert.Equal("+50.000 y 0,1", written);
    }

    [Fact]
    public void The_packaged_fonts_cover_every_letter()
    {
        var faces = Resources
            .Paths(".ttf")
            .Select(p => new SKFont(SKTypeface.FromFile(Resources.Find(p, ".ttf"))))
            .ToArray();
        Assert.Equal(3, faces.Length);
        var letters = Texts
            .Tables.SelectMany(t => Texts.Table(t).Values)
            .SelectMany(cells => cells.Skip(1))
            .Append(Resources.Text("Xml/trainee", ".xml")!)
            .SelectMany(t => t.EnumerateRunes())
            .Distinct();
        Assert.Equal(
            "",
            string.Concat(
                letters
                    .Where(l => !Rune.IsControl(l) && !faces.Any(f => f.ContainsGlyph(l.Value)))
                    .Select(l => $"{l} U+{l.Value:X} ")
            )
        );
    }
}
