/*
 * Keeps one piece of music and one ambience going, each in a handle of its own. Both start through
 * FadeOver, which lets the same sound go on or fades the old one out and starts the new one. Times
 * are in samples on the mixer's clock, and Frame passes the state of the fight music on to the
 * voices.
 */
namespace Engine;

public sealed partial class Sounds
{
    private const int SamePieceWithin = SoundPack.SampleRate * 5;

    private PlayingSound _music,
        _ambience;
    /// <summary>
    /// Set by StopMusic, but not when one piece replaces another.
    /// </summary>
    private long _musicStopped;
    private long _stirredUntil;

    /// <summary>If the same piece is already playing, it goes on.</summary>
    public PlayingSound PlayMusic([SoundName] string name, float volume = 1, float fadeSeconds = 1) =>
        FadeOver(ref _music, name, Music, volume, fadeSeconds);

    /// <summary>If the same piece is wanted again within five seconds, it goes on from where it stopped.</summary>
    public void StopMusic(float fadeSeconds = 0)
    {
        _musicStopped = _mixer.Now;
        _music.Stop(fadeSeconds);
    }

    /// <summary>A piece that fades out doesn't count.</summary>
    public string MusicName => NameOf(_music);

    /// <summary>Whether the music's instruments for fights are loaded ahead.</summary>
    public bool ExpectsFights { get; set; } = true;

    /// <summary>
    /// A later call sets the end anew, even to an earlier time; 0 seconds end the fight music at
    /// the next Frame.
    /// </summary>
    public void PlayFightMusic(float seconds) =>
        _stirredUntil = _mixer.Now + (long)(seconds * SoundPack.SampleRate);

    public PlayingSound PlayAmbience([SoundName] string name, float volume = 1, float fadeSeconds = 1) =>
        FadeOver(ref _ambience, name, Ambience, volume, fadeSeconds);

    public string AmbienceName => NameOf(_ambience);

    public void StopAmbience(float fadeSeconds = 0) => _ambience.Stop(fadeSeconds);

    private static string NameOf(PlayingSound sound) =>
        sound.Voice is { IsFadingOut: false } voice ? voice.Name : "";

    private PlayingSound FadeOver(
        ref PlayingSound current,
        string name,
        SoundGroup group,
        float volume,
        float fadeSeconds
    )
    {
        if (current.Voice is { } same && same.Name == name)
        {
            same.Volume = volume;
            if (same.IsFadingOut)
                same.FadeIn(fadeSeconds);
            return current;
        }
        // Must be asked before Stop. Music that begins in silence starts at full volume, while
        // ambience fades in.
        bool comesUp = current.IsPlaying || group == Ambience;
        current.Stop(fadeSeconds);
        var voice = StartLoop(name, group, volume);
        // The old voice may be over by now, so it is fetched without that check. The |= calls
        // GoOnFrom even if comesUp is already true.
        if (voice is MusicVoice music && _mixer.Now < _musicStopped + SamePieceWithin)
            comesUp |= music.GoOnFrom(current.VoiceEvenIfOver);
        if (comesUp)
            voice?.FadeIn(fadeSeconds);
        // If the name isn't found, the old sound has still been stopped and the handle is empty.
        return current = voice == null ? default : new PlayingSound(voice);
    }
}
