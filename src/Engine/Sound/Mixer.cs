namespace Engine;

/// <summary>
/// Adds up all that sounds. Knows no device: it fills whatever buffer it is given, or lets time pass in silence.
/// That may happen on another thread than the game's, which alone adds and removes voices.
/// </summary>
public sealed class Mixer
{
    public const int MostVoices = 32;

    /// <summary>Levels move in straight lines over this stretch: 12 ms.</summary>
    public const int BlockFrames = 512;

    /// <summary>How far the music steps back under a sound that asks for it: 4 dB.</summary>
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

    /// <summary>All stand still, as if each group were paused.</summary>
    public bool IsPaused { get; set; }

    /// <summary>Frames since the beginning: the time that sounds live in.</summary>
    public long Now { get; private set; }

    internal List<Voice> Voices => _voices;

    /// <summary>A voice for a new effect, or null when everything that sounds matters more. The least of all makes way, the oldest first.</summary>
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

    /// <summary>Once a frame, when the game has said all about the sounds that it has started: they begin, and those that are over go.</summary>
    public void Settle()
    {
        lock (_turn)
            for (int i = _voices.Count - 1; i >= 0; i--)
            {
                _voices[i].IsNew = false;
                if (!_voices[i].IsOver)
                    continue;
                if (_voices[i] is TakeVoice take)
                    _free.Push(take);
                (_voices[i] as IDisposable)?.Dispose();
                _voices.RemoveAt(i);
            }
    }

    /// <summary>Fills the buffer, left and right by turns.</summary>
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
            voice.Mix(stereo, level: stands ? 0 : level); // one more stretch: a wave that stops short clicks
        }
        _limiter.Run(stereo);
        Now += frames;
    }

    /// <summary>Lets the time of a stretch pass while nobody listens.</summary>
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
