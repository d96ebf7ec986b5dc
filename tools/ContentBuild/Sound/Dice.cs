namespace ContentBuild.Sound;

/// <summary>Random numbers that depend only on a name.</summary>
public sealed class Dice
{
    private uint _state;

    public Dice(string name)
    {
        uint hash = 2166136261; // FNV-1a
        foreach (byte letter in System.Text.Encoding.UTF8.GetBytes(name))
            hash = (hash ^ letter) * 16777619;
        _state = hash == 0 ? 1 : hash;
    }

    /// <summary>From 0 to 1.</summary>
    public float Next()
    {
        _state ^= _state << 13; // xorshift
        _state ^= _state >> 17;
        _state ^= _state << 5;
        return _state * (1f / uint.MaxValue);
    }

    public float Around() => 2 * Next() - 1;

    public void Noise(Span<float> into)
    {
        for (int i = 0; i < into.Length; i++)
            into[i] = Around();
    }

    /// <summary>Writes a smooth random curve between -1 and 1. <paramref name="pointsPerSecond"/> counts its turning points.</summary>
    public void Wander(Span<float> into, float pointsPerSecond)
    {
        float from = Around(),
            to = Around(),
            at = 0,
            step = pointsPerSecond / Recipe.SampleRate;
        for (int i = 0; i < into.Length; i++)
        {
            into[i] = from + (to - from) * at * at * (3 - 2 * at);
            if ((at += step) < 1)
                continue;
            at -= 1;
            (from, to) = (to, Around());
        }
    }
}
