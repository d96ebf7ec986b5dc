namespace Engine;

/// <summary>
/// <paramref name="At"/> is in percent of the whole time. Chance raises or lowers the value by up to
/// <paramref name="Vary"/>.
/// </summary>
public readonly record struct CurveKey(float At, float Value, Ease Ease = Ease.Smooth, float Vary = 0);

/// <summary>A number that changes over time. It either has keys with eases between them, or is an endless wave.</summary>
public sealed class Curve
{
    /// <summary>In a file, this bit in a key's ease says that <see cref="CurveKey.Vary"/> follows.</summary>
    private const int Varies = 128;
    private readonly CurveKey[] _keys = [];
    private readonly float _middle,
        _swing,
        _turns,
        _peak;

    public Curve(params CurveKey[] keys) => _keys = keys;

    /// <summary>
    /// Goes up and down <paramref name="times"/> times in the whole time, and is highest at <paramref name="peak"/>
    /// percent.
    /// </summary>
    public static Curve Wave(float middle, float swing, int times, float peak) =>
        new(middle, swing, times, peak);

    private Curve(float middle, float swing, float turns, float peak) =>
        (_middle, _swing, _turns, _peak) = (middle, swing, turns, peak);

    public IReadOnlyList<CurveKey> Keys => _keys;

    /// <summary>For values that vary, <paramref name="chance"/> (0 to 1) chooses one.</summary>
    public float At(float percent, float chance = 0.5f)
    {
        if (_keys.Length == 0)
            return _middle + _swing * MathF.Cos(MathF.Tau / 100 * _turns * (percent - _peak));
        float sway = 2 * chance - 1;
        ref readonly var last = ref _keys[0];
        if (percent < last.At || _keys.Length == 1)
            return last.Value + last.Vary * sway;
        for (int i = 1; i < _keys.Length; i++)
        {
            ref readonly var next = ref _keys[i];
            if (percent < next.At)
            {
                float from = last.Value + last.Vary * sway,
                    to = next.Value + next.Vary * sway;
                return from + (to - from) * Easing.Apply(next.Ease, (percent - last.At) / (next.At - last.At));
            }
            last = ref next;
        }
        return last.Value + last.Vary * sway;
    }

    public void Write(BinaryWriter to)
    {
        to.Write((byte)_keys.Length);
        if (_keys.Length == 0)
        {
            to.Write(_middle);
            to.Write(_swing);
            to.Write((byte)_turns);
            to.Write(_peak);
        }
        foreach (var key in _keys)
        {
            to.Write(key.At);
            to.Write(key.Value);
            to.Write((byte)((int)key.Ease | (key.Vary != 0 ? Varies : 0)));
            if (key.Vary != 0)
                to.Write(key.Vary);
        }
    }

    public static Curve Read(BinaryReader from)
    {
        var keys = new CurveKey[from.ReadByte()];
        if (keys.Length == 0)
            return new(
                middle: from.ReadSingle(),
                swing: from.ReadSingle(),
                turns: from.ReadByte(),
                peak: from.ReadSingle()
            );
        for (int i = 0; i < keys.Length; i++)
            keys[i] = ReadKey(from);
        return new(keys);
    }

    private static CurveKey ReadKey(BinaryReader from)
    {
        float at = from.ReadSingle(),
            value = from.ReadSingle();
        byte ease = from.ReadByte();
        return new(at, value, (Ease)(ease & ~Varies), Vary: (ease & Varies) != 0 ? from.ReadSingle() : 0);
    }
}
