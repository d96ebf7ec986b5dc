namespace Engine;

/// <summary>One named sound with its takes. In stereo, left and right samples take turns, and the sound is a seamless loop.</summary>
public sealed record SoundItem(string Name, SoundKind Kind, bool InTune, int Channels, Memory<short>[] Takes)
{
    /// <summary>Touches every page of the mapped file, so that the system reads it now.</summary>
    internal void ReadAhead()
    {
        const int Page = 4096 / sizeof(short);
        foreach (var take in Takes)
            for (int i = 0; i < take.Length; i += Page)
                Volatile.Read(ref take.Span[i]);
    }
}

/// <summary>What a group of sounds has in common. When all voices are taken, the lowest rank makes way first.</summary>
public sealed record SoundKind(string Name, int Rank, bool Ducks)
{
    public const int NeverDropped = 100;
}
