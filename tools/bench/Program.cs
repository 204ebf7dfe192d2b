using System.Diagnostics;
using Lumora;
using Lumora.Stage;
using Lumora.Stage.People;
using SkiaSharp;
var clock = Stopwatch.StartNew(); double Lap() { var t = clock.Elapsed.TotalMilliseconds; clock.Restart(); return t; }
var parts = new Parts(); Console.WriteLine($"parts {Lap():0.0}"); var moves = new Moves(); Console.WriteLine($"moves {Lap():0.0}"); var wardrobe = new Wardrobe(); Console.WriteLine($"wardrobe {Lap():0.0}");
using var s = SKSurface.Create(new SKImageInfo(540, 1168)); var move = moves["schedule/Animation/sche_idol_12"];
List<Figure> figures = [.. Enumerable.Range(0, 150).Select(i => new Figure(parts, wardrobe.Idol(i)))]; Console.WriteLine($"figures {Lap():0.0}");
foreach (var f in figures.Take(20)) f.Draw(s.Canvas, 200, 390, .35f, new()); Console.WriteLine($"first 20 {Lap():0.0}");
foreach (var f in figures.Skip(20)) f.Draw(s.Canvas, 200, 390, .35f, new()); Console.WriteLine($"next 130 {Lap():0.0}");
foreach (var f in figures) f.Draw(s.Canvas, 200, 390, .7f, new()); Console.WriteLine($"other size, 150: {Lap():0.0}");
for (var r = 0; r < 3; r++)
{
    for (var i = 0; i < 10; i++) foreach (var f in figures) f.Draw(s.Canvas, 200, 390, .35f, move.At(i / 3f)); Console.WriteLine($"dancing {Lap() / 1500:0.000} ms each");
    for (var i = 0; i < 10; i++) foreach (var f in figures) move.At(i / 3f); Console.WriteLine($"pose {Lap() / 1500:0.000} ms each");
    s.Canvas.Save(); s.Canvas.ClipRect(new(0, 0, 1, 1)); for (var i = 0; i < 10; i++) foreach (var f in figures) f.Draw(s.Canvas, 200, 390, .35f, move.At(i / 3f)); Console.WriteLine($"without pixels {Lap() / 1500:0.000} ms each"); s.Canvas.Restore();
}

foreach (var k in new[] { .05f, .1f, .2f, .35f, .7f })
{
    foreach (var f in figures.Take(30)) f.Draw(s.Canvas, 200, 390, k, move.At(0)); Lap();
    for (var i = 0; i < 20; i++) foreach (var f in figures.Take(30)) f.Draw(s.Canvas, 200, 390, k, move.At(i / 3f)); Console.WriteLine($"scale {k}: {Lap() / 600:0.000} ms each");
}
