using System.Diagnostics;
using System.Numerics;
using System.Runtime;
using SkiaSharp;

namespace Lumora.Tools;

/// <summary>Looks on while a play runs, draws the frames that it wants measured, and tells the time of each.</summary>
sealed class FrameTimer : IDisposable
{
    /// <summary>The series of frames. A frame is told as its series and its number.</summary>
    public const string Title = "title";
    public const string Frames = "frames";
    public const string Panel = "panel";

    const float TitleSeconds = 2;
    const float ScreenSeconds = 5;

    /// <summary>Units a list goes on in each frame: a brisk swipe.</summary>
    const float ScrollStep = 30;

    /// <summary>
    /// Drawings after which all pictures of a screen are there, also those that lie covered, and the runtime has made
    /// the drawing's own code fast, which it does after thirty.
    /// </summary>
    const int WarmDrawings = 40;

    /// <summary>Milliseconds that the workers have to themselves between two frames, as they do in a window.</summary>
    const int Pause = 4;

    readonly SKSurface _surface = SKSurface.Create(new SKImageInfo(Rows.Width, Rows.Height));
    readonly Dictionary<string, int> _counts = [];
    string? _series;
    Scroll? _list;
    float _scrolled;
    double _began;

    /// <summary>The job: times a play's screen, then the title.</summary>
    public static void Run(string play)
    {
        using var timer = new FrameTimer();
        Play.Seen = timer.FrameEnds;
        Play.Measures = timer.Follow;
        Job.AfterPlay(play, timer.Finish);
    }

    /// <summary>Milliseconds on the clock, without those in which the runtime compiled.</summary>
    static double Now =>
        (Stopwatch.GetElapsedTime(0) - JitInfo.GetCompilationTime(currentThread: true)).TotalMilliseconds;

    void Follow(Timing timing, Scroll? list)
    {
        var series = timing switch
        {
            Timing.Frames => Frames,
            Timing.Panel => Panel,
            _ => null,
        };
        Begin(series, list);
    }

    void Finish()
    {
        if (!_counts.ContainsKey(Frames))
        {
            Begin(Frames);
            new Play().Wait(ScreenSeconds);
        }

        Begin(null);
        App.End();
        Play.Anew();
        var title = Play.Start().Wait(TitleSeconds);
        Begin(Title);
        title.Wait(TitleSeconds);
    }

    void Begin(string? series, Scroll? list = null)
    {
        if (_series == null && series != null)
            Warm();
        _series = series;
        _list = list;
        _scrolled = 0;
        _began = Now;
    }

    /// <summary>
    /// Frames that are not measured are not drawn; this makes up for what a window would have ready by now.
    /// </summary>
    void Warm()
    {
        if (_counts.Count == 0)
            Templates.ReadAll();
        for (var i = 0; i < WarmDrawings || Pictures.Waiting && i < WarmDrawings * WarmDrawings; i++)
        {
            Paint();
            Figures.Wait();
            Thread.Sleep(Pause);
        }
    }

    /// <summary>All since the frame before counts for this one: also the tap that opened something.</summary>
    void FrameEnds()
    {
        if (_series == null)
            return;
        if (Scene.Redraw)
            Paint();
        var took = Now - _began;

        _counts[_series] = _counts.GetValueOrDefault(_series) + 1;
        Job.Tell(_series + _counts[_series], took);
        Thread.Sleep(Pause);

        _began = Now;
        if (_list != null)
            ScrollOn(_list);
    }

    /// <summary>To its end and back, again and again.</summary>
    void ScrollOn(Scroll list)
    {
        var range = list.Range;
        var length = range.Length();
        if (length == 0)
            return;
        _scrolled += ScrollStep;
        var fromEnd = MathF.Abs(_scrolled % (2 * length) - length);
        list.Position = Vector2.Lerp(range, Vector2.Zero, fromEnd / length);
    }

    void Paint() => App.Draw(_surface.Canvas, Rows.Width, Rows.Height);

    public void Dispose() => _surface.Dispose();
}
