using System.Globalization;

namespace Engine;

/// <summary>Plays numbered pictures on an image in an endless loop, in real time.</summary>
public sealed class FrameAnimation : Component
{
    /// <summary>The name that all the pictures begin with. Their numbers, which count from 1, follow it.</summary>
    public string Frames
    {
        get => _frames;
        set
        {
            if (_frames == value)
                return;
            (_frames, _names, _shown) = (value, null, -1);
        }
    }

    public int Count { get; set; }
    public float FrameSeconds { get; set; } = 0.08f;

    [CopiedToClones]
    private string _frames = "";
    private string[]? _names;
    private int _shown = -1;
    private float _since;

    protected internal override void OnEnable() => _since = Clock.RealNow;

    internal override void Animate()
    {
        if (Count <= 0 || _frames.Length == 0)
            return;
        int frame = (int)((Clock.RealNow - _since) / FrameSeconds) % Count;
        if (frame == _shown)
            return;
        _shown = frame;
        if (_names?.Length != Count)
            _names =
            [
                .. Enumerable.Range(1, Count).Select(n => _frames + n.ToString(CultureInfo.InvariantCulture)),
            ];
        if (Object.Find<Image>() is { } image)
            image.Art = _names[frame];
    }
}
