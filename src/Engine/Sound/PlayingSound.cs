namespace Engine;

/// <summary>Holds on to a sound that was started. When it is over, or never began, all this does nothing.</summary>
public readonly struct PlayingSound
{
    private readonly Voice? _voice;
    private readonly int _turn;

    internal PlayingSound(Voice voice) => (_voice, _turn) = (voice, voice.UseCount);

    internal Voice? Voice => _voice != null && _voice.UseCount == _turn && !_voice.IsOver ? _voice : null;

    /// <summary>The voice, even when it is over and may play something else by now.</summary>
    internal Voice? VoiceEvenIfOver => _voice;

    public bool IsPlaying => Voice != null;

    public void SetVolume(float volume)
    {
        if (Voice is { } voice)
            voice.Volume = volume;
    }

    /// <summary>Keeps the sound at an object that moves.</summary>
    public PlayingSound Follow(SceneObject source)
    {
        Voice?.Follow(source);
        return this;
    }

    /// <summary>Lets it rise out of silence.</summary>
    public PlayingSound FadeIn(float seconds)
    {
        Voice?.FadeIn(seconds);
        return this;
    }

    public void Stop(float fadeSeconds = 0) => Voice?.FadeOut(fadeSeconds);
}
