namespace EmberWilds;

/// <summary>The sounds of spoken lines, places, monsters and things.</summary>
public static partial class AudioUitl
{
    private const float VoiceVolume = 1.2f;

    /// <summary>The loaded sound banks, by their names.</summary>
    public static Dictionary<string, SceneObject> load_sound_arr = [];

    /// <summary>The sound that speaks a line of a story, by the text of the line.</summary>
    public static Dictionary<string, string> storySayDict = [];

    public static string lastPlayStoryId = Noted.Null;

    public static void intStorySayDict()
    {
        var voices = TextTable.Of("story_voices");
        storySayDict = voices.Keys.ToDictionary(line => line, line => voices[line][0]["voice"]);
    }

    /// <summary><paramref name="key"/> is the line's text.</summary>
    public static void playStoryAudio(string key)
    {
        if (!storySayDict.TryGetValue(key, out string? voice))
            return;
        Audio_Util.Stop(lastPlayStoryId);
        Audio_Util.Play(voice, VoiceVolume);
        lastPlayStoryId = voice;
    }

    /// <summary>Loads a bank of sounds. They stay until the next map.</summary>
    public static void LoadBank(string sounds) => loadSoundControl(sounds);

    /// <inheritdoc cref="LoadBank"/>
    public static void loadSoundControl(string bankName)
    {
        if (load_sound_arr.ContainsKey(bankName) || !World.Current.Sounds.LoadBank(bankName))
            return;
        var bank = World.Current.Scenes.Make(bankName);
        if (Registry.CurrentMap is { Exists: true } map)
            bank.SetParent(map.Object);
        load_sound_arr[bankName] = bank;
    }

    /// <summary>Does nothing: single banks are never unloaded.</summary>
    /// <param name="bankName">Not used.</param>
    public static void unloadSoundControl(string bankName = "") { }

    public static void unloadAllSoundControl()
    {
        foreach (var (name, bank) in load_sound_arr)
        {
            World.Current.Sounds.ReleaseBank(name);
            bank.Destroy();
        }
        load_sound_arr.Clear();
    }
}
