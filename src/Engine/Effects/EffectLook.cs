namespace Engine;

/// <summary>An effect in one ramp: its layers with their pictures and tones.</summary>
internal sealed class EffectLook
{
    public readonly record struct Layer(EffectLayer Does, Picture[] Pictures, Colour[] Tones, EffectLook? Inner);

    public EffectKind Kind { get; }
    public Layer[] Layers { get; }

    public EffectLook(EffectKind kind, string ramp, Effects effects)
    {
        Kind = kind;
        Layers = Array.ConvertAll(kind.Layers, layer =>
        {
            string own = layer.Ramp.Length > 0 ? layer.Ramp : ramp;
            var inner = layer.Shape == EffectShape.Play ? effects.Look(layer.Name, layer.Ramp.Length > 0 ? layer.Ramp : null) : null;
            return new Layer(layer, Array.ConvertAll(layer.Arts, art => effects.Picture(art, own)), effects.Tones(own), inner);
        });
    }
}

/// <summary>A moment of a playing effect: all that its picture depends on.</summary>
internal struct EffectMoment
{
    public EffectLook Look;
    public float Time;
    public uint Seed;
    public float Size;
    /// <summary>Degrees, clockwise.</summary>
    public float Turn;
    /// <summary>Far end of beams in pixels from the effect's place; null = as the effect says.</summary>
    public Vector2? Target;
    /// <summary>The effect was stopped at this time: later bits aren't born, those that fly finish, all else fades out.</summary>
    public float StoppedAt;
    public EffectDetail Detail;
    public EffectPath? Path;

    private const float FadeOutSeconds = 0.2f;

    /// <summary>How solid everything but the bits still is.</summary>
    public readonly float Left => Math.Clamp(1 - (Time - StoppedAt) / FadeOutSeconds, 0, 1);
}

/// <summary>How much of an effect is drawn when the screen is full of them.</summary>
internal enum EffectDetail : byte { Full, Half, Outline }

/// <summary>The last places of an effect, for trails and for bits that stay behind.</summary>
internal sealed class EffectPath
{
    private const int Most = 16;
    private readonly Vector2[] _places = new Vector2[Most];
    private readonly float[] _times = new float[Most];
    private int _count;

    public void Clear() => _count = 0;

    /// <summary>Notes a place; at least <paramref name="step"/> seconds lie between two that are kept.</summary>
    public void Add(float time, Vector2 place, float step)
    {
        if (_count > 1 && _times[(_count - 1) % Most] - _times[(_count - 2) % Most] < step) _count--;
        (_times[_count % Most], _places[_count % Most]) = (time, place);
        if (++_count >= 4 * Most) _count -= 2 * Most;
    }

    /// <summary>Where the effect was, seen from where it is now, in world units.</summary>
    public Vector2 Before(float time)
    {
        if (_count == 0) return default;
        int last = _count - 1, first = Math.Max(0, _count - Most);
        var now = _places[last % Most];
        for (int i = last; i > first; i--)
        {
            int old = (i - 1) % Most, young = i % Most;
            if (_times[old] > time) continue;
            float span = _times[young] - _times[old];
            return Vector2.Lerp(_places[old], _places[young], span <= 0 ? 1 : Math.Min(1, (time - _times[old]) / span)) - now;
        }
        return _places[first % Most] - now;
    }

    /// <summary>Time of the oldest known place.</summary>
    public float Oldest => _count == 0 ? float.MaxValue : _times[Math.Max(0, _count - Most) % Most];
}
