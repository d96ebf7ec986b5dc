/*
 * Draws the session after each frame, lets FrameJudge compare the pictures, and saves those around
 * an oddity as one captioned sheet. Look does this on FrameTook until Dispose unsubscribes it.
 * _seen counts the pictures judged and is never reset, so its numbers agree with the judge's,
 * while _frames holds only the latest of them. Picture n is therefore at index n - (_seen -
 * _frames.Count).
 */
using System.Numerics;
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Checks every frame of a run as a player would see it.</summary>
public sealed class Film : IDisposable
{
    /// <summary>In pixels.</summary>
    public static readonly Vector2 Screen = new(640, 360);

    /// <summary>When the player has been moved elsewhere, the camera reaches him within this time.</summary>
    private const float CameraSeconds = 0.3f;
    private const int Before = 2,
        After = 3,
        Longest = 12,
        Columns = 3;

    private readonly Session _session;
    private readonly Studio _studio;
    private readonly string _path;
    private readonly Font _font = new Fonts(Folders.Content)[Face.Bold];
    private readonly FrameJudge _judge = new();
    private readonly List<Pixels> _frames = [];
    private readonly List<Oddity> _odd = [];
    private int _seen;
    private bool _looksAway;
    private float _looksFrom;

    public Film(Session session, Studio studio, string folder, string name)
    {
        Directory.CreateDirectory(folder);
        (_session, _studio, _path) = (session, studio, Path.Combine(folder, name));
        session.FrameTook += Look;
        session.HeroPlaced += AwaitCamera;
    }

    public void LookAway(Action play)
    {
        Cut();
        _looksAway = true;
        play();
        _looksAway = false;
    }

    private void Look(Work _)
    {
        if (_looksAway || _session.World.Clock.RealNow < _looksFrom)
            return;
        var frame = _studio.Draw(_session.World).ReadPixels();
        _frames.Add(frame);
        _seen++;
        if (_judge.Judge(frame) is { } odd)
            _odd.Add(odd);
        // The judge reports on a frame six frames late. If the last oddity is frame 100, the strip
        // closes when _seen is 110, as frames up to 103 have then been judged. The second
        // condition closes a strip whose oddities keep coming.
        bool isOver =
            _odd.Count > 0
            && (_seen > _odd[^1].Frame + FrameJudge.Delay + After || _seen > _odd[0].Frame + Longest);
        if (isOver)
            SaveStrip();
        // Nine pictures (2 + 1 + 6) reach back far enough for the next oddity to have its two
        // frames before it. While an oddity is pending nothing is dropped.
        if (_odd.Count == 0 && _frames.Count > Before + 1 + FrameJudge.Delay)
            _frames.RemoveRange(0, _frames.Count - Before - 1 - FrameJudge.Delay);
    }

    /// <summary>
    /// The camera's way to the hero's new place would otherwise be judged as a jump.
    /// </summary>
    private void AwaitCamera()
    {
        Cut();
        _looksFrom = _session.World.Clock.RealNow + CameraSeconds;
    }

    /// <summary>
    /// The strip must be saved first, since it is made from the pictures that are cleared here.
    /// </summary>
    private void Cut()
    {
        SaveStrip();
        _judge.Forget();
        _frames.Clear();
    }

    private void SaveStrip()
    {
        if (_odd.Count == 0)
            return;
        // The end is exclusive: a lone oddity at frame 100 gives frames 98 to 103. Both ends are
        // limited to the pictures held, as a cut may come early.
        int first = _seen - _frames.Count,
            from = Math.Max(first, _odd[0].Frame - Before),
            to = Math.Min(_seen, _odd[^1].Frame + After + 1);
        var strip = Enumerable
            .Range(from, to - from)
            .Select(frame => Captioned(frame, _frames[frame - first]));
        var worst = _odd.MaxBy(odd => odd.Share)!;
        string file = $"{_path}-{SecondsAt(worst.Frame):000.00}-{worst.Kind}{worst.Share:00}.png";
        _studio.SaveSheet([.. strip], Columns, _font, file);
        // Only now, because the captions are made from _odd while the sheet is being filled.
        _odd.Clear();
    }

    private float SecondsAt(int frame) => frame / _session.Setup.FramesASecond;

    private (string Caption, Pixels Picture) Captioned(int frame, Pixels picture)
    {
        string caption = $"{SecondsAt(frame):0.000}";
        return _odd.Find(odd => odd.Frame == frame) is { } odd
            ? ($"{caption}  {odd}", Framed(picture, odd.Area))
            : (caption, picture);
    }

    /// <summary>
    /// The area's high edge is exclusive, so 8 to 12 is framed on pixels 8 to 11. The texels are
    /// copied, which leaves the picture in _frames unmarked.
    /// </summary>
    private static Pixels Framed(Pixels picture, Box area)
    {
        const uint Green = 0xFF00FF00;
        var (left, top) = ((int)area.Low.X, (int)area.Low.Y);
        var (right, bottom) = ((int)area.High.X - 1, (int)area.High.Y - 1);
        uint[] texels = [.. picture.Texels];
        for (int x = left; x <= right; x++)
            texels[top * picture.Width + x] = texels[bottom * picture.Width + x] = Green;
        for (int y = top; y <= bottom; y++)
            texels[y * picture.Width + left] = texels[y * picture.Width + right] = Green;
        return picture with { Texels = texels };
    }

    /// <summary>
    /// An oddity near the end of a run may still be waiting for its later frames, so its strip is
    /// saved here.
    /// </summary>
    public void Dispose()
    {
        SaveStrip();
        _session.FrameTook -= Look;
        _session.HeroPlaced -= AwaitCamera;
    }
}
