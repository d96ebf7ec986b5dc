namespace Engine;

/// <summary>Adds up all that sounds. Knows no device: it fills whatever buffer it is given, or lets time pass in silence.</summary>
public sealed class Mixer
{
    public const int MostVoices = 32;

    /// <summary>Levels move in straight lines over this stretch: 12 ms.</summary>
    public const int BlockFrames = 512;

    /// <summary>How far the music steps back under a sound that asks for it: 4 dB.</summary>
    private const float Ducked = .63f;
    private const float DuckSeconds = .06f,
        ReturnSeconds = .6f;

    private readonly List<Voice> _voices = [];
    private readonly Stack<TakeVoice> _free = [];
    private readonly Limiter _limiter = new();
    private float _duck = 1;

    public SoundGroup Effects { get; } = new();
    public SoundGroup Ambience { get; } = new();
    public SoundGroup Music { get; } = new();
    public float Volume { get; set; } = 1;

    /// <summary>Frames since the beginning: the time that sounds live in.</summary>
    public long Now { get; private set; }

    internal List<Voice> Voices => _voices;

    /// <summary>A voice for a new effect, or null when everything that sounds matters more. The least of all makes way, the oldest first.</summary>
    public TakeVoice? Claim(SoundKind kind)
    {
        TakeVoice? least = null;
        int taken = 0;
        foreach (var voice in _voices)
        {
            if (voice is not TakeVoice take || take.Group != Effects || take.IsLeaving || take.IsOver)
                continue;
            taken++;
            if (take.Kind.Rank < (least?.Kind.Rank ?? SoundKind.NeverDropped))
                least = take;
        }
        if (taken >= MostVoices)
        {
            if (least == null || least.Kind.Rank > kind.Rank)
                return null;
            least.FadeOut(0);
        }
        return Claim();
    }

    public TakeVoice Claim()
    {
        var voice = _free.Count > 0 ? _free.Pop() : new TakeVoice();
        _voices.Add(voice);
        return voice;
    }

    public void Add(Voice voice) => _voices.Add(voice);

    /// <summary>Fills the buffer, left and right by turns.</summary>
    public void Mix(Span<float> stereo)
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
            if (voice.IsOver || (voice.Group.Paused && voice.IsSilent))
                continue;
            float level = voice.Group == Music ? Volume * _duck : Volume;
            voice.Mix(stereo, voice.Group.Paused ? 0 : level); // one more stretch: a wave that stops short clicks
        }
        _limiter.Run(stereo);
        Pass(frames);
    }

    /// <summary>The same time, but nobody listens.</summary>
    public void Skip(int frames)
    {
        foreach (var voice in _voices)
            if (!voice.Group.Paused && !voice.IsOver)
                voice.Skip(frames);
        Pass(frames);
    }

    private void Duck(int frames)
    {
        bool under = false;
        foreach (var voice in _voices)
            under |= voice is TakeVoice { Kind.Ducks: true, Wait: 0, IsOver: false } && voice.Group == Effects;
        float step = (1 - Ducked) * frames / SoundPack.Rate;
        _duck = Math.Clamp(_duck + (under ? -step / DuckSeconds : step / ReturnSeconds), Ducked, 1);
    }

    private void Pass(int frames)
    {
        Now += frames;
        for (int i = _voices.Count - 1; i >= 0; i--)
        {
            if (!_voices[i].IsOver)
                continue;
            if (_voices[i] is TakeVoice take)
                _free.Push(take);
            (_voices[i] as IDisposable)?.Dispose();
            _voices.RemoveAt(i);
        }
    }
}
