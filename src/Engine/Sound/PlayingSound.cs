namespace Engine;

/// <summary>Refers to a sound that was started. When the sound is over, or never began, all members do nothing.</summary>
public readonly struct PlayingSound
{
    private readonly Voice? _voice;
    private readonly int _turn;

    internal PlayingSound(Voice voice) => (_voice, _turn) = (voice, voice.UseCount);

    internal Voice? Voice => _voice != null && _voice.UseCount == _turn && !_voice.IsOver ? _voice : null;
    internal Voice? VoiceEvenIfOver => _voice;

    public bool IsPlaying => Voice != null;

    public void SetVolume(float volume)
    {
        if (Voice is { } voice)
            voice.Volume = volume;
    }

    public PlayingSound Follow(SceneObject source)
    {
        Voice?.Follow(source);
        return this;
    }

    public PlayingSound FadeIn(float seconds)
    {
        Voice?.FadeIn(seconds);
        return this;
    }

    public void Stop(float fadeSeconds = 0) => Voice?.FadeOut(fadeSeconds);
}
