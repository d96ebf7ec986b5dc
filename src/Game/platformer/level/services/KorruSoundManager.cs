namespace EmberWilds.KorruEngine;

/// <summary>The music of a level: one piece at a time.</summary>
public sealed class KorruSoundManager : Component
{
    public enum FadeType
    {
        None,
        In,
        Out,
    }

    private const float FramesASecond = 60;

    private static KorruSoundManager? instance;

    public bool isMuteKeyEnabled;
    public bool isMuted,
        isPaused;
    public string currentTrack = "";
    public FadeType fadeType;

    /// <summary>How much a fade changes the volume in a sixtieth of a second.</summary>
    public float fadeAmount = 0.0065f;

    public float fadeMultiplier = 1;

    /// <summary>1 = the usual volume of music.</summary>
    public float volume = 1;

    private PlayingSound _music;

    public static KorruSoundManager Instance => Singletons.Find(instance);

    protected override void Awake() => instance = this;

    public void SetMusic(string track, bool willLoop, float volume)
    {
        if (track != currentTrack || !_music.IsPlaying || isPaused)
            Play(track, willLoop, volume);
    }

    /// <summary>Plays a piece of music; without a track the music falls silent.</summary>
    public void Play(string track, bool willLoop, float volume)
    {
        (fadeMultiplier, this.volume) = (1, volume);
        if (track.Length == 0)
        {
            Audio_Util.StopMusic();
            return;
        }
        currentTrack = track;
        isPaused = false;
        _music = Audio_Util.PlayMusic(track);
        fadeType = FadeType.None;
        SetLoop(willLoop);
    }

    public void Pause() => isPaused = true;

    /// <summary>With <paramref name="willLoop"/> the music goes on repeating. Otherwise it fades out.</summary>
    public void SetLoop(bool willLoop)
    {
        if (!willLoop)
            Fade();
    }

    public void Mute() => isMuted = true;

    public void Unmute() => isMuted = false;

    public void Fade() => fadeType = FadeType.Out;

    public void FadeIn() => fadeType = FadeType.In;

    public void FadeInAfterDuration(float seconds) => After(seconds, FadeIn);

    protected override void Update()
    {
        float step = fadeAmount * FramesASecond * Clock.RealDelta;
        fadeMultiplier = Math.Clamp(
            fadeType switch
            {
                FadeType.In => fadeMultiplier + step,
                FadeType.Out => fadeMultiplier - step,
                _ => fadeMultiplier,
            },
            0,
            1
        );
        if (fadeMultiplier == (fadeType == FadeType.In ? 1 : 0))
            fadeType = FadeType.None;
        if (isMuteKeyEnabled && World.Input.Pressed(Key.M))
            isMuted = !isMuted;
        _music.SetVolume(isMuted || isPaused ? 0 : Audio_Util.MusicVolume * volume * fadeMultiplier);
    }
}
