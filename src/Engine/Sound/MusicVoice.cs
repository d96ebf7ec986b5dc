/*
 * Mixes an endless piece of music and, on top of it, a second recording that swells during fights.
 * Add passes the current frame to the MusicFile objects, whose first Decode call starts decoding
 * in the background, and then reads their samples through FrameAt. MusicTurns picks the next frame
 * for both recordings, which keeps them in step.
 */
namespace Engine;

/// <summary>Plays a piece of music without end.</summary>
public sealed class MusicVoice : Voice, IDisposable
{
    private const float StirSeconds = .4f,
        CalmSeconds = 4;

    private readonly MusicFile _piece;
    private readonly MusicFile? _fight;
    private readonly Chance _chance;
    private MusicTurns? _turns;

    /// <summary>How loud the extra music for fights is, 0 to 1; below 0 until the piece begins.</summary>
    private float _stir = -1;

    public MusicVoice(
        string name,
        string path,
        string? fightPath,
        Chance chance,
        SoundGroup group,
        float volume
    )
    {
        _piece = new MusicFile(path);
        _fight = fightPath == null ? null : new MusicFile(fightPath);
        _chance = chance;
        Begin(name, group, volume);
    }

    public float Seconds => (_turns?.Frame ?? 0) / (float)SoundPack.SampleRate;

    public bool IsFightOn { get; set; }

    /// <summary>Whether a fight may come.</summary>
    public bool ExpectsFight { get; set; }

    internal bool GoOnFrom(Voice? broken)
    {
        if (broken is not MusicVoice music || music.Name != Name)
            return false;
        // The object is shared, not copied, so stepping either voice moves both. If it is null,
        // the piece starts from its beginning.
        _turns = music._turns;
        return true;
    }

    protected override void Add(Span<float> stereo, float left, float right, float leftStep, float rightStep)
    {
        const float Scale = 1f / short.MaxValue;
        int frame = _turns?.Frame ?? 0;
        _piece.Decode(frame);
        if (IsFightOn || ExpectsFight)
            _fight?.Decode(frame);
        if (_piece.IsBroken)
        {
            IsOver = true;
            return;
        }
        if (_piece.ReadySamples == 0)
            return;
        // MusicFile sets Sections and the length of Samples before ReadySamples leaves 0, so both
        // can be used here.
        _turns ??= new MusicTurns(_piece.Sections, _piece.Samples.Length / 2, _chance);
        bool rises = IsFightOn && _fight?.ReadySamples > 2 * frame;
        // The first audible block takes its level at once: a fight already on starts at full
        // strength.
        if (_stir < 0)
            _stir = rises ? 1 : 0;
        float stirStep = (rises ? 1 / StirSeconds : -1 / CalmSeconds) / SoundPack.SampleRate;
        // At a frame that isn't decoded yet, the rest of the block stays silent and the position
        // waits, so no music is lost.
        for (int i = 0; i < stereo.Length && 2 * _turns.Frame < _piece.ReadySamples; i += 2)
        {
            var heard = FrameAt(_turns.Frame);
            if (_turns.ShareOfComing > 0 && 2 * _turns.ComingFrame < _piece.ReadySamples)
                heard = Vector2.Lerp(heard, FrameAt(_turns.ComingFrame), _turns.ShareOfComing);
            stereo[i] += heard.X * Scale * left;
            stereo[i + 1] += heard.Y * Scale * right;
            left += leftStep;
            right += rightStep;
            _stir = Math.Clamp(_stir + stirStep, 0, 1);
            _turns.Step();
        }
    }

    private Vector2 FrameAt(int frame)
    {
        var heard = new Vector2(_piece.Samples[2 * frame], _piece.Samples[2 * frame + 1]);
        // Only a fight recording with decoded samples can lift _stir above 0, so _fight isn't null
        // here.
        return _stir > 0
            ? heard + _stir * new Vector2(_fight!.Samples[2 * frame], _fight.Samples[2 * frame + 1])
            : heard;
    }

    /// <summary>Does nothing: unheard music stays at its place in the piece, and goes on from there.</summary>
    protected override void Pass(int frames) { }

    internal void AwaitSamples()
    {
        _piece.Await();
        if (IsFightOn)
            _fight?.Await();
    }

    public void Dispose()
    {
        _piece.Dispose();
        _fight?.Dispose();
    }
}
