namespace EmberWilds;

/// <summary>A sound in a shot of a <see cref="Film"/>.</summary>
public sealed class FilmSound : Component
{
    private const float FadeSeconds = 0.6f;

    [SoundName]
    public string sound = "";

    /// <summary>In seconds from the shot's beginning.</summary>
    public float[] at = [0];
    public float volume = 0.55f;

    /// <summary>Whether the sound goes on until the end of the shot, and fades then.</summary>
    public bool lasts;

    protected override void OnEnable()
    {
        foreach (float seconds in at)
            After(seconds, Begin);
    }

    protected override void OnDisable()
    {
        if (lasts)
            Audio_Util.Stop(sound, FadeSeconds);
    }

    private void Begin()
    {
        if (IsSwitchedOn)
            Audio_Util.Play(sound, volume);
    }
}
