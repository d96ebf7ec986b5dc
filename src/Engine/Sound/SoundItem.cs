namespace Engine;

/// <summary>One named sound with its takes. In stereo, left and right samples take turns, and the sound is a seamless loop.</summary>
/// <param name="KeepsPitch">It always sounds at its own pitch. Others vary a little, so that nobody hears the same one twice.</param>
public sealed record SoundItem(string Name, SoundKind Kind, bool KeepsPitch, int Channels, Take[] Takes)
{
    internal void UnpackAhead()
    {
        foreach (var take in Takes)
            _ = take.All;
    }
}

/// <summary>What a group of sounds has in common. When all voices are taken, the least important makes way first.</summary>
/// <param name="QuietensMusic">The music becomes quieter while it sounds.</param>
public sealed record SoundKind(string Name, int Importance, bool QuietensMusic)
{
    /// <summary>A sound as important as this never makes way for another.</summary>
    public const int NeverDropped = 100;
}
