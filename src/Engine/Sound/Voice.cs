namespace Engine;

/// <summary>One thing that sounds: its level, its side and its fades. Where the samples come from is up to the kinds of voices.</summary>
/// <remarks>A frame is a sample for each ear here, as everywhere among the sounds, and no frame of the game.</remarks>
public abstract class Voice
{
    private const float ShortestFade = .005f; // a wave that is cut off clicks

    private float _fade = 1,
        _fadeStep;

    /// <summary>The levels that the last stretch has ended with; below 0 before the first one.</summary>
    private float _left = -1,
        _right;

    public string Name { get; private set; } = "";
    public SoundGroup Group { get; private set; } = null!;
    public float Volume { get; set; }

    /// <summary>-1 = left, 1 = right.</summary>
    public float Pan { get; set; }

    /// <summary>1 = as near as what is seen; 0 = out of earshot.</summary>
    public float Nearness { get; set; }

    /// <summary>Where in the world the sound comes from; null = from nowhere, as in the interface.</summary>
    public Vector2? Place { get; private set; }

    private SceneObject? _source;

    /// <summary>Frames of the sound, not of the game, until it begins: a second has <see cref="SoundPack.SampleRate"/> of them.</summary>
    public int FramesToWait { get; set; }

    /// <summary>Started in this frame: not heard before the game has said where it is and how it comes in.</summary>
    internal bool IsNew { get; set; }

    public bool IsOver { get; protected set; } = true;
    public bool IsFadingOut => _fadeStep < 0;

    /// <summary>Nothing of it was heard lately.</summary>
    internal bool IsSilent => _left <= 0 && _right <= 0;

    /// <summary>Counts the uses of this voice: who holds an earlier one no longer means this sound.</summary>
    public int UseCount { get; private set; }

    protected void Begin(string name, SoundGroup group, float volume)
    {
        (Name, Group, Volume, Pan, Nearness, FramesToWait) = (name, group, volume, 0, 1, 0);
        (Place, _source) = (null, null);
        (_fade, _fadeStep, _left, _right, IsOver) = (1, 0, -1, 0, false);
        UseCount++;
    }

    public void StayAt(Vector2 place) => (Place, _source) = (place, null);

    /// <summary>Goes wherever the object goes. When that is gone, the sound ends where it was.</summary>
    public void Follow(SceneObject source) => (Place, _source) = (source.Position, source);

    /// <summary>It goes where this object goes.</summary>
    internal bool Follows(SceneObject source) => _source == source;

    internal void FollowSource()
    {
        if (_source is { Exists: true, ActiveInHierarchy: true })
            Place = _source.Position;
        else
            _source = null; // a pool may hand it out again, elsewhere
    }

    /// <summary>Comes in from silence, or back from where a fade-out has got to.</summary>
    public void FadeIn(float seconds)
    {
        if (!IsFadingOut)
            _fade = 0;
        _fadeStep = 1 / (Math.Max(ShortestFade, seconds) * SoundPack.SampleRate);
    }

    public void FadeOut(float seconds)
    {
        if (FramesToWait > 0 || Group.Paused)
            IsOver = true; // nobody would hear it fade
        _fadeStep = -1 / (Math.Max(ShortestFade, seconds) * SoundPack.SampleRate);
    }

    /// <summary>Adds what is heard in this stretch of time, left and right by turns.</summary>
    public void Mix(Span<float> stereo, float level)
    {
        int skipped = Math.Min(FramesToWait, stereo.Length / 2);
        FramesToWait -= skipped;
        stereo = stereo[(2 * skipped)..];
        if (stereo.IsEmpty)
            return;
        Fade(stereo.Length / 2);
        level *= Volume * Nearness * Group.Level * _fade * MathF.Sqrt(2); // from the middle, both sides play at full level
        float left = level * MathF.Cos((Pan + 1) * MathF.PI / 4),
            right = level * MathF.Sin((Pan + 1) * MathF.PI / 4);
        if (_left < 0)
            (_left, _right) = (_fadeStep > 0 ? 0 : left, _fadeStep > 0 ? 0 : right);
        float frames = stereo.Length / 2;
        Add(stereo, _left, _right, (left - _left) / frames, (right - _right) / frames);
        (_left, _right) = (left, right);
        if (_fade == 0 && IsFadingOut)
            IsOver = true;
    }

    /// <summary>Time passes and nobody listens.</summary>
    public void Skip(int frames)
    {
        int skipped = Math.Min(FramesToWait, frames);
        FramesToWait -= skipped;
        if (frames == skipped)
            return;
        Fade(frames - skipped);
        Pass(frames - skipped);
        if (_fade == 0 && IsFadingOut)
            IsOver = true;
    }

    private void Fade(int frames) => _fade = Math.Clamp(_fade + _fadeStep * frames, 0, 1);

    /// <summary>Adds samples times a level that moves by a step each frame; sets <see cref="IsOver"/> at the end.</summary>
    protected abstract void Add(Span<float> stereo, float left, float right, float leftStep, float rightStep);

    protected abstract void Pass(int frames);
}
