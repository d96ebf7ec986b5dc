namespace Engine;

/// <summary>
/// Adds up all sounds. It uses no sound device. Another thread than the game's may do the mixing, but only the game's
/// thread adds and removes voices.
/// </summary>
public sealed class Mixer
{
    public const int MostVoices = 32;

    /// <summary>The number of sound frames over which a level changes in a straight line: 12 ms. A sound frame is one sample for each ear.</summary>
    public const int BlockFrames = 512;

    /// <summary>A factor for the level of the music while a sound quietens it: 4 dB less.</summary>
    private const float Ducked = .63f;
    private const float DuckSeconds = .06f,
        ReturnSeconds = .6f;

    private readonly Lock _turn = new();
    private readonly List<Voice> _voices = [];
    private readonly Stack<TakeVoice> _free = [];
    private readonly Limiter _limiter = new();
    private float _duck = 1;

    public SoundGroup Effects { get; } = new();
    public SoundGroup Ambience { get; } = new();
    public SoundGroup Music { get; } = new();
    public bool IsPaused { get; set; }

    public long Now { get; private set; }

    internal List<Voice> Voices => _voices;

    /// <summary>When all voices are in use, the least important sound ends, and among equal ones the oldest.</summary>
    public TakeVoice? FindVoiceFor(SoundKind kind)
    {
        TakeVoice? least = null;
        int taken = 0;
        foreach (var voice in _voices)
        {
            if (voice is not TakeVoice take || take.Group != Effects || take.IsFadingOut || take.IsOver)
                continue;
            taken++;
            if (take.Kind.Importance < (least?.Kind.Importance ?? SoundKind.NeverDropped))
                least = take;
        }
        if (taken >= MostVoices)
        {
            if (least == null || least.Kind.Importance > kind.Importance)
                return null;
            least.FadeOut(seconds: 0);
        }
        return AddVoice();
    }

    public TakeVoice AddVoice()
    {
        var voice = _free.Count > 0 ? _free.Pop() : new TakeVoice();
        Add(voice);
        return voice;
    }

    public void Add(Voice voice)
    {
        voice.IsNew = true;
        lock (_turn)
            _voices.Add(voice);
    }

    /// <summary>
    /// Call this once in each frame of the game, when the game has set everything about the sounds that it has
    /// started.
    /// </summary>
    public void Settle()
    {
        lock (_turn)
            for (int i = _voices.Count - 1; i >= 0; i--)
            {
                _voices[i].IsNew = false;
                if (!_voices[i].IsOver)
                    continue;
                _voices[i].LetSourceGo();
                if (_voices[i] is TakeVoice take)
                    _free.Push(take);
                (_voices[i] as IDisposable)?.Dispose();
                _voices.RemoveAt(i);
            }
    }

    /// <summary>Left and right samples take turns.</summary>
    public void Mix(Span<float> stereo)
    {
        lock (_turn)
            MixBlocks(stereo);
    }

    private void MixBlocks(Span<float> stereo)
    {
        for (; stereo.Length > 2 * BlockFrames; stereo = stereo[(2 * BlockFrames)..])
            MixBlock(stereo[..(2 * BlockFrames)]);
        MixBlock(stereo);
    }

    private void MixBlock(Span<float> stereo)
    {
        stereo.Clear();
        int frames = stereo.Length / 2;
        Duck(frames);
        foreach (var voice in _voices)
        {
            if (voice.IsNew || voice.IsOver)
                continue;
            bool stands = StandsStill(voice);
            if (stands && voice.IsSilent)
                continue;
            float level = voice.Group == Music ? _duck : 1;
            voice.Mix(stereo, level: stands ? 0 : level); // a paused sound fades out for one more block, since a wave that stops suddenly clicks
        }
        _limiter.Run(stereo);
        Now += frames;
    }

    public void Skip(int frames)
    {
        lock (_turn)
            foreach (var voice in _voices)
                if (!voice.IsNew && !voice.IsOver && !StandsStill(voice))
                    voice.Skip(frames);
        Now += frames;
    }

    private bool StandsStill(Voice voice) => IsPaused || voice.Group.Paused;

    private void Duck(int frames)
    {
        bool under = false;
        foreach (var voice in _voices)
            under |=
                voice is TakeVoice { IsNew: false, Kind.QuietensMusic: true, FramesToWait: 0, IsOver: false }
                && voice.Group == Effects;
        float step = (1 - Ducked) * frames / SoundPack.SampleRate;
        _duck = Math.Clamp(_duck + (under ? -step / DuckSeconds : step / ReturnSeconds), Ducked, 1);
    }
}
