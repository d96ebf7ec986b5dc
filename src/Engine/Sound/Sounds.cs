namespace Engine;

/// <summary>
/// Plays sounds, one ambience and one piece of music by their names. Without a device, sounds are silent but last just
/// as long.
/// </summary>
public sealed partial class Sounds : IDisposable
{
    private const float WidestPan = .6f;
    private const string MusicEnding = ".ogg",
        FightFolder = "fights";

    private readonly string _folder;
    private readonly SoundPack _pack;
    private readonly Mixer _mixer = new();
    private readonly Chance _chance = new(seed: 1); // a random source of its own, since sounds must not change what happens in the game
    private readonly HashSet<string> _banks = [];
    private readonly Misses _misses = new();
    private Task _reading = Task.CompletedTask;
    private Speaker? _speaker;
    private double _mixerFramesDue;

    public Sounds(string contentFolder)
    {
        _folder = Path.Combine(contentFolder, "sound");
        string pack = Path.Combine(_folder, "effects.pack");
        _pack = File.Exists(pack) ? new SoundPack(pack) : new SoundPack([]);
    }

    public SoundGroup Effects => _mixer.Effects;
    public SoundGroup Ambience => _mixer.Ambience;
    public SoundGroup Music => _mixer.Music;

    public Vector2 ScreenCentre { get; set; }

    /// <summary>In world units.</summary>
    public float ScreenHalfWidth { get; set; } = 4;

    /// <summary>The oldest first.</summary>
    public IReadOnlyList<Voice> Voices => _mixer.Voices;

    /// <summary>Also counts effects that found no voice.</summary>
    public int PlayCount { get; private set; }

    public IEnumerable<string> Names
    {
        get
        {
            string[] music = Directory.Exists(_folder) ? Directory.GetFiles(_folder, "*" + MusicEnding) : [];
            return _pack
                .Items.Select(item => item.Name)
                .Concat(music.Select(file => Path.GetFileNameWithoutExtension(file)));
        }
    }

    public bool Exists(string name) => _pack.Find(name) != null || File.Exists(MusicFile(name));

    public void OpenDevice() => _speaker ??= new Speaker(_mixer);

    /// <summary>Call this before the window closes. Otherwise the device ends while the sound thread still uses it.</summary>
    public void CloseDevice()
    {
        _speaker?.Dispose();
        _speaker = null;
    }

    /// <summary>
    /// When there is no device, gets the newly mixed samples in each frame of the game, left and right in turns.
    /// </summary>
    public Action<ReadOnlySpan<float>>? Listener { get; set; }

    /// <summary>Left and right samples take turns.</summary>
    public void Mix(Span<float> stereo)
    {
        _mixer.Settle();
        _mixer.Mix(stereo);
    }

    public bool IsPaused
    {
        get => _mixer.IsPaused;
        set => _mixer.IsPaused = value;
    }

    /// <summary>Call this once in each frame of the game.</summary>
    public void Frame(float realSeconds)
    {
        foreach (var voice in _mixer.Voices)
        {
            voice.FollowSource();
            Locate(voice);
            if (voice is MusicVoice music)
                (music.IsFightOn, music.ExpectsFight) = (_mixer.Now < _stirredUntil, ExpectsFights);
        }
        DropDoubles();
        _mixer.Settle();
        if (_speaker is { Plays: true })
            return;
        _mixerFramesDue += realSeconds * SoundPack.SampleRate;
        if (Listener == null)
            _mixer.Skip((int)_mixerFramesDue);
        else
            Listen((int)_mixerFramesDue);
        _mixerFramesDue -= (int)_mixerFramesDue;
    }

    private void Listen(int frames)
    {
        foreach (var voice in _mixer.Voices)
            (voice as MusicVoice)?.AwaitSamples();
        float[] heard = new float[2 * frames];
        _mixer.Mix(heard);
        Listener!(heard);
    }

    public PlayingSound Play([SoundName] string name, float volume = 1, Vector2? at = null)
    {
        PlayCount++;
        var voice = _pack.Find(name) is { } item ? StartTake(item, volume) : StartLoop(name, Effects, volume);
        if (voice == null)
            return default;
        if (at is { } place)
        {
            voice.StayAt(place);
            Locate(voice);
        }
        return new PlayingSound(voice);
    }

    public void Stop([SoundName] string name, float fadeSeconds = 0)
    {
        foreach (var voice in _mixer.Voices)
            if (voice.Name == name && !voice.IsFadingOut)
                voice.FadeOut(fadeSeconds);
    }

    public void StopAll()
    {
        foreach (var voice in _mixer.Voices)
            voice.FadeOut(seconds: 0);
    }

    public bool IsPlaying([SoundName] string name, SceneObject? from = null)
    {
        foreach (var voice in _mixer.Voices)
            if (voice.Name == name && !voice.IsOver && (from == null || voice.Follows(from)))
                return true;
        return false;
    }

    /// <summary>The name of a single sound counts as a bank with only this sound.</summary>
    public bool LoadBank(string name)
    {
        string[]? members = _pack.Bank(name) ?? (Exists(name) ? [name] : null);
        if (members == null)
            return false;
        if (!_banks.Add(name))
            return true;
        _reading = Task.WhenAll(
            _reading,
            Task.Run(() =>
            {
                foreach (string member in members)
                    _pack.Find(member)?.UnpackAhead();
            })
        );
        return true;
    }

    public void ReleaseBank(string name) => _banks.Remove(name);

    public void Dispose()
    {
        _reading.Wait();
        CloseDevice();
        foreach (var voice in _mixer.Voices)
            (voice as IDisposable)?.Dispose();
        _pack.Dispose();
    }

    /// <summary>Sets a voice's side and loudness by its place.</summary>
    private void Locate(Voice voice)
    {
        if (voice.Place is not { } place)
            return;
        var way = (place - ScreenCentre) / ScreenHalfWidth;
        float side = Math.Clamp(way.X, -1, 1);
        voice.Pan = WidestPan * side * (2 - Math.Abs(side));
        if (voice is not TakeVoice { Kind.Importance: SoundKind.NeverDropped }) // the most important sounds are heard from anywhere
            voice.Nearness = 1 / Math.Max(1, way.LengthSquared());
    }

    private Voice? StartLoop(string name, SoundGroup group, float volume)
    {
        if (_pack.Find(name) is { } item)
        {
            var voice = _mixer.AddVoice();
            voice.Begin(item, take: 0, group, volume, pitch: 1, loops: true);
            return voice;
        }
        string file = MusicFile(name);
        if (File.Exists(file))
        {
            string fight = Path.Combine(_folder, FightFolder, name + MusicEnding);
            var chance = new Chance(_chance.Range(0, int.MaxValue));
            var music = new MusicVoice(name, file, File.Exists(fight) ? fight : null, chance, group, volume);
            _mixer.Add(music);
            return music;
        }
        _misses.Report("sound", name);
        return null;
    }

    private string MusicFile(string name) => Path.Combine(_folder, name + MusicEnding);
}
