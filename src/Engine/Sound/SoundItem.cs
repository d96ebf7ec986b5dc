namespace Engine;

/// <summary>
/// A named sound with its takes: variants, of which one is played each time. In stereo, left and right samples take
/// turns, and the sound is a seamless loop.
/// </summary>
/// <param name="KeepsPitch">Whether the sound always has its own pitch. Others vary a little, so that no two sound exactly the same.</param>
public sealed record SoundItem(string Name, SoundKind Kind, bool KeepsPitch, int Channels, Take[] Takes)
{
    internal void UnpackAhead()
    {
        foreach (var take in Takes)
            _ = take.All;
    }
}

/// <summary>What a group of sounds has in common. When all voices are in use, the least important sound ends first.</summary>
public sealed record SoundKind(string Name, int Importance, bool QuietensMusic)
{
    /// <summary>Sounds of this importance or more never end to make room for other sounds.</summary>
    public const int NeverDropped = 100;
}
