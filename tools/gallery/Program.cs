using Lumora.Tools;
using SkiaSharp;

// dotnet run --project tools/gallery -- docs/screens/manage.xml --out manage.png
var file = args[0]; Texts.Language = 2; Pictures.Exact = true;
var node = file.EndsWith(".xml") ? Samples.Make(file) : Templates.Make(file);
Scene.Root.Add(node); Scene.Settle(); Scene.Advance(.02f);
using var surface = SKSurface.Create(new SKImageInfo(540, 1168)); var c = surface.Canvas; c.Clear(SKColors.White); c.Scale(540 / Scene.Width, 1168 / Scene.Height); c.Translate(Scene.Width / 2, Scene.Height / 2);
Painter.Draw(c, Scene.Root);
using var data = surface.Snapshot().Encode(SKEncodedImageFormat.Png, 100); File.WriteAllBytes(args.SkipWhile(a => a != "--out").ElementAtOrDefault(1) ?? "gallery.png", data.ToArray());
