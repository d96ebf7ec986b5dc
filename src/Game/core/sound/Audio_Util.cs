namespace EmberWilds;

/// <summary>Plays and stops the game's sounds, by their names.</summary>
/// <remarks>For some seconds after an advert no sound can be stopped.</remarks>
public static class Audio_Util
{
    private const float WhileSeconds = 10,
        WhileFadeSeconds = 2,
        FadeToSilenceSeconds = 3;
    public const float MusicVolume = 0.65f,
        UsualVolume = 0.55f;
    private const string SwitchedOff = "switched_off",
        MusicOff = "music ",
        SoundsOff = "sounds ";

    private static Sounds Sounds => World.Current.Sounds;

    public static void Play(string soundName) => Play(soundName, UsualVolume);

    public static void Play(string soundName, float volume) => Sounds.Play(soundName, volume);

    /// <summary>Plays a sound at the place of its source.</summary>
    public static void Play(string soundName, SceneObject source, float volume = UsualVolume) =>
        Sounds.Play(soundName, volume).Follow(source);

    public static void PlayUnlessHeard(string soundName, SceneObject source)
    {
        if (!IsPlaying(soundName, source))
            Play(soundName, source);
    }

    public static void PlayAt(string soundName, Vector2 place) => Sounds.Play(soundName, UsualVolume, place);

    /// <summary>Plays a loop, such as birds, flies or fires, for some seconds.</summary>
    public static PlayingSound PlayForAWhile(string soundName)
    {
        var sound = Sounds.Play(soundName, UsualVolume).FadeIn(WhileFadeSeconds);
        Timeline.Plan(WhileSeconds, () => sound.Stop(WhileFadeSeconds), ignoreTimeScale: true);
        return sound;
    }

    public static void Stop(string soundName) => Stop(soundName, fadeSeconds: 0);

    public static void Stop(string soundName, float fadeSeconds)
    {
        if (!Registry.IsAdvertJustOver)
            Sounds.Stop(soundName, fadeSeconds);
    }

    public static void PlayAmbienceSound(string soundName, float volume, float fadeSeconds = 1) =>
        Sounds.PlayAmbience(soundName, volume, fadeSeconds);

    public static void StopAmbienceSound() => StopAmbienceSound(fadeSeconds: 0);

    public static void StopAmbienceSound(float fadeSeconds)
    {
        if (!Registry.IsAdvertJustOver)
            Sounds.StopAmbience(fadeSeconds);
    }

    /// <summary>
    /// Plays music in place of the music before. All music is equally loud, whatever <paramref name="volume"/> says.
    /// </summary>
    public static PlayingSound PlayMusic(
        string soundName,
        float volume = MusicVolume,
        float fadeSeconds = 1
    ) => Sounds.PlayMusic(soundName, MusicVolume, fadeSeconds);

    public static void StopMusic() => StopMusic(fadeSeconds: 0);

    public static void StopMusic(float fadeSeconds)
    {
        if (!Registry.IsAdvertJustOver)
            Sounds.StopMusic(fadeSeconds);
    }

    public static void ReturnToAreaMusic()
    {
        string music = Registry.AreaEnteredLast?.Find<EnterAreaSetNormal>()?.music_key ?? "";
        if (music.Length > 0)
            PlayMusic(music);
        else
            StopMusic(FadeToSilenceSeconds);
    }

    public static void MuteMusic(bool isMuted) => Sounds.Music.Muted = isMuted;

    /// <summary>Mutes all sounds but the music, or lets them be heard again.</summary>
    public static void MuteSound(bool isMuted) => Sounds.Effects.Muted = Sounds.Ambience.Muted = isMuted;

    /// <summary>Switches music and sounds on or off.</summary>
    public static void Switch(bool hasMusic, bool hasSounds)
    {
        MuteMusic(!hasMusic);
        MuteSound(!hasSounds);
        string off = (hasMusic ? "" : MusicOff) + (hasSounds ? "" : SoundsOff);
        World.Current.Preferences.Set(SwitchedOff, off);
    }

    public static void SwitchAsLastTime()
    {
        string off = World.Current.Preferences.Get(SwitchedOff);
        MuteMusic(off.Contains(MusicOff));
        MuteSound(off.Contains(SoundsOff));
    }

    public static void StopAll()
    {
        if (!Registry.IsAdvertJustOver)
            Sounds.StopAll();
    }

    public static bool IsPlaying(string soundName) => Sounds.IsPlaying(soundName);

    public static bool IsPlaying(string soundName, SceneObject source) => Sounds.IsPlaying(soundName, source);

    public static void stopAllMoveSound() => Footsteps.Stop();
}
