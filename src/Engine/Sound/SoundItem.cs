namespace Engine;

/// <summary>
/// A named sound with its takes: variants, of which one is played each time. A sound with two channels is a seamless
/// loop; its samples are left and right in turn.
/// </summary>
/// <param name="KeepsPitch">False = the pitch varies a little each time.</param>
public sealed record SoundItem(string Name, SoundKind Kind, bool KeepsPitch, int Channels, Take[] Takes)
{
    internal void UnpackAhead()
    {
        foreach (var take in Takes)
            _ = take.All;
    }
}

/// <summary>What a group of sounds has in common.</summary>
public sealed record SoundKind(string Name, int Importance, bool QuietensMusic)
{
    /// <summary>Sounds of this importance or more never end to make room for other sounds.</summary>
    public const int NeverDropped = 100;
}
