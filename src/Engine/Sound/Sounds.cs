namespace Engine;

/// <summary>
/// Plays sounds, one ambience and one piece of music by their names. Without a device it keeps the same time in silence,
/// so that whoever waits for a sound waits just as long.
/// </summary>
public sealed class Sounds : IDisposable
{
    /// <summary>Of one name.</summary>
    private const int MostAtOnce = 3;

    /// <summary>So many sounds play at full level; from there on each new one is softer.</summary>
    private const int Few = 3;

    /// <summary>Samples between the beginnings of two sounds of one name: 40 ms.</summary>
    private const int Apart = SoundPack.SampleRate * 40 / 1000;
    private const int FanfaresApart = SoundPack.SampleRate * 150 / 1000,
        SamePieceWithin = SoundPack.SampleRate * 5;
    private const float WidestPan = .6f,
        Yielding = .65f, // at .5 a crowd would be as loud as a few; above it, softer
        Detune = .03f, // share of the pitch
        LevelSpread = 1; // decibels

    private const string MusicEnding = ".ogg",
        FightFolder = "fights";

    private readonly string _folder;
    private readonly SoundPack _pack;
    private readonly Mixer _mixer = new();
    private readonly Chance _chance = new(seed: 1); // its own: a sound must not change what happens in the game
    private readonly Dictionary<string, History> _histories = [];
    private readonly HashSet<string> _banks = [];
    private readonly Misses _misses = new();
    private PlayingSound _music,
        _ambience;
    private long _musicStopped,
        _stirredUntil;
    private Task _reading = Task.CompletedTask;
    private Speaker? _speaker;
    private double _mixerFramesDue;

    private sealed class History
    {
        public int LastTake = -1; // none yet
        public long LastStart = long.MinValue / 2;
    }

    public Sounds(string contentFolder)
    {
        _folder = Path.Combine(contentFolder, "sound");
        string pack = Path.Combine(_folder, "effects.pack");
        _pack = File.Exists(pack) ? new SoundPack(pack) : new SoundPack([]);
    }

    public SoundGroup Effects => _mixer.Effects;
    public SoundGroup Ambience => _mixer.Ambience;
    public SoundGroup Music => _mixer.Music;

    /// <summary>What the player looks at: sounds come from the side on which their place is, and far ones are softer.</summary>
    public Vector2 ScreenCentre { get; set; }
    public float ScreenHalfWidth { get; set; } = 4;

    /// <summary>All that sounds now, the oldest first.</summary>
    public IReadOnlyList<Voice> Voices => _mixer.Voices;

    /// <summary>Counts the effects that were asked for, also those that found no voice.</summary>
    public int PlayCount { get; private set; }

    /// <summary>Names of all sounds and pieces of music.</summary>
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

    /// <summary>Asks without an error, for a sound that needn't be there.</summary>
    public bool Exists(string name) => _pack.Find(name) != null || File.Exists(MusicFile(name));

    /// <summary>Plays on the machine's sound device. A machine without one stays silent until it gets one.</summary>
    public void OpenDevice() => _speaker ??= new Speaker(_mixer);

    /// <summary>To be called before the window closes: the devices go with it.</summary>
    public void CloseDevice()
    {
        _speaker?.Dispose();
        _speaker = null;
    }

    /// <summary>Hears the game where no device does: gets what each frame adds to the mix, left and right by turns.</summary>
    public Action<ReadOnlySpan<float>>? Listener { get; set; }

    /// <summary>Writes what would be heard next, left and right by turns, instead of playing it.</summary>
    public void Mix(Span<float> stereo)
    {
        _mixer.Settle();
        _mixer.Mix(stereo);
    }

    /// <summary>The player is elsewhere: nothing is heard, and all goes on from here when he is back.</summary>
    public bool IsPaused
    {
        get => _mixer.IsPaused;
        set => _mixer.IsPaused = value;
    }

    /// <summary>Call once a frame.</summary>
    public void Frame(float realSeconds)
    {
        foreach (var voice in _mixer.Voices)
        {
            voice.FollowSource();
            Locate(voice);
            if (voice is MusicVoice music)
                (music.IsFightOn, music.ExpectsFight) = (_mixer.Now < _stirredUntil, ExpectsFights);
        }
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

    /// <summary>Plays a sound once, or until it is stopped if it is a loop.</summary>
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

    public bool IsPlaying([SoundName] string name)
    {
        foreach (var voice in _mixer.Voices)
            if (voice.Name == name && !voice.IsOver)
                return true;
        return false;
    }

    /// <summary>Fades over to another piece; the same one plays on.</summary>
    public PlayingSound PlayMusic([SoundName] string name, float volume = 1, float fadeSeconds = 1) =>
        FadeOver(ref _music, name, Music, volume, fadeSeconds);

    /// <summary>If the same piece is wanted again within five seconds, it goes on from there.</summary>
    public void StopMusic(float fadeSeconds = 0)
    {
        _musicStopped = _mixer.Now;
        _music.Stop(fadeSeconds);
    }

    /// <summary>The piece that plays, unless it is fading out; "" = none.</summary>
    public string MusicName => _music.Voice is { IsFadingOut: false } music ? music.Name : "";

    /// <summary>False where there are none, as at home: then the music takes half as much memory.</summary>
    public bool ExpectsFights { get; set; } = true;

    /// <summary>A fight is on: for so long all that its piece has for fights is heard of the music, too.</summary>
    public void PlayFightMusic(float seconds) =>
        _stirredUntil = _mixer.Now + (long)(seconds * SoundPack.SampleRate);

    /// <summary>Fades over to another ambience; the same one plays on.</summary>
    public PlayingSound PlayAmbience([SoundName] string name, float volume = 1, float fadeSeconds = 1) =>
        FadeOver(ref _ambience, name, Ambience, volume, fadeSeconds);

    public void StopAmbience(float fadeSeconds = 0) => _ambience.Stop(fadeSeconds);

    /// <summary>Unpacks ahead what a place will play, so that its first sounds make no work. The name of a single sound counts as a bank that holds only this sound. False when there is no such bank.</summary>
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

    /// <summary>What has been unpacked stays: the same sounds are heard in the next place.</summary>
    public void ReleaseBank(string name) => _banks.Remove(name);

    public void Dispose()
    {
        _reading.Wait();
        CloseDevice();
        foreach (var voice in _mixer.Voices)
            (voice as IDisposable)?.Dispose();
        _pack.Dispose();
    }

    /// <summary>What is seen is heard on its side and at full level. Beyond the screen's edge, twice as far is a quarter as loud.</summary>
    private void Locate(Voice voice)
    {
        if (voice.Place is not { } place)
            return;
        var way = (place - ScreenCentre) / ScreenHalfWidth;
        voice.Pan = WidestPan * Math.Clamp(way.X, -1, 1);
        if (voice is not TakeVoice { Kind.QuietensMusic: true }) // a boss is heard wherever he leaps
            voice.Nearness = 1 / Math.Max(1, way.LengthSquared());
    }

    /// <summary>Never the same take twice running, never quite the same pitch and level: no two shots are alike.</summary>
    private TakeVoice? StartTake(SoundItem item, float volume)
    {
        if (!_histories.TryGetValue(item.Name, out var history))
            _histories.Add(item.Name, history = new History());
        long now = _mixer.Now, // asked once: it runs on meanwhile
            start = Math.Max(now, history.LastStart + Apart);
        if (start - now >= MostAtOnce * Apart)
            return null;
        if (item.Kind.QuietensMusic && now < history.LastStart + FanfaresApart)
            return null; // several rewards at once have one fanfare
        MakeRoom(item.Name);
        if (_mixer.FindVoiceFor(item.Kind) is not { } voice)
            return null;
        history.LastStart = start;
        int take = _chance.Range(0, item.Takes.Length - (history.LastTake < 0 ? 0 : 1));
        if (item.Takes.Length == 1)
            take = 0;
        else if (history.LastTake >= 0 && take >= history.LastTake)
            take++;
        history.LastTake = take;
        float pitch = item.KeepsPitch ? 1 : 1 + _chance.Range(-Detune, Detune);
        voice.Begin(
            item,
            take,
            Effects,
            volume * ShareOf(item.Kind) * MathF.Pow(10, _chance.Range(-LevelSpread, LevelSpread) / 20),
            pitch,
            // Only loops are in stereo
            loops: item.Channels == 2
        );
        voice.FramesToWait = (int)(start - now);
        if (item.Channels == 2)
            voice.FadeIn(seconds: 0); // a loop begins in the middle of its wave
        return voice;
    }

    /// <summary>A thick fight is a little softer than a small one, so that the music is heard through it: the more sounds already, the softer the next.</summary>
    private float ShareOf(SoundKind kind)
    {
        int sounding = 0;
        foreach (var voice in _mixer.Voices)
            if (voice is TakeVoice { IsOver: false, IsFadingOut: false } take && take.Group == Effects)
                sounding++;
        return kind.Importance == SoundKind.NeverDropped || sounding < Few
            ? 1
            : MathF.Pow((float)Few / sounding, Yielding);
    }

    /// <summary>The oldest of the same name leaves for the newest.</summary>
    private void MakeRoom(string name)
    {
        Voice? oldest = null;
        int count = 0;
        foreach (var voice in _mixer.Voices)
        {
            if (voice.Name != name || voice.IsFadingOut || voice.IsOver)
                continue;
            oldest ??= voice;
            count++;
        }
        if (count >= MostAtOnce)
            oldest!.FadeOut(seconds: .02f);
    }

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
        bool comesUp = current.IsPlaying || group == Ambience;
        current.Stop(fadeSeconds);
        var voice = StartLoop(name, group, volume);
        if (voice is MusicVoice music && _mixer.Now < _musicStopped + SamePieceWithin)
            comesUp |= music.GoOnFrom(current.VoiceEvenIfOver);
        if (comesUp)
            voice?.FadeIn(fadeSeconds);
        return current = voice == null ? default : new PlayingSound(voice);
    }

    /// <summary>Something that goes on until it is stopped: a piece of music, or any sound of the pack over and over.</summary>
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
            var chance = new Chance(_chance.Range(0, int.MaxValue)); // its own: it is mixed on another thread
            var music = new MusicVoice(name, file, File.Exists(fight) ? fight : null, chance, group, volume);
            _mixer.Add(music);
            return music;
        }
        _misses.Report("sound", name);
        return null;
    }

    private string MusicFile(string name) => Path.Combine(_folder, name + MusicEnding);
}
