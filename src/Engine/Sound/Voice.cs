namespace Engine;

/// <summary>One sound that is played: its level, its side and its fades.</summary>
/// <remarks>Throughout this folder, a frame is one sample for each ear, not a frame of the game.</remarks>
public abstract class Voice
{
    private const float ShortestFade = .005f; // a wave that is cut off suddenly clicks

    private float _fade = 1,
        _fadeStep;

    /// <summary>The levels for the left and the right ear at the end of the last mix; below 0 before the first mix.</summary>
    private float _left = -1,
        _right;

    public string Name { get; private set; } = "";
    public SoundGroup Group { get; private set; } = null!;
    public float Volume { get; set; }

    /// <summary>-1 = left, 1 = right.</summary>
    public float Pan { get; set; }

    /// <summary>1 = as near as what is on the screen, 0 = too far to be heard.</summary>
    public float Nearness { get; set; }

    /// <summary>In the world; null for a sound without a place, as in the interface.</summary>
    public Vector2? Place { get; private set; }

    private SceneObject? _source;

    public int FramesToWait { get; set; }

    /// <summary>Whether the sound was started in this frame of the game.</summary>
    internal bool IsNew { get; set; }

    public bool IsOver { get; protected set; } = true;
    public bool IsFadingOut => _fadeStep < 0;

    internal bool IsSilent => _left <= 0 && _right <= 0;

    /// <summary>By this number a <see cref="PlayingSound"/> knows whether the voice still plays its sound.</summary>
    public int UseCount { get; private set; }

    protected void Begin(string name, SoundGroup group, float volume)
    {
        (Name, Group, Volume, Pan, Nearness, FramesToWait) = (name, group, volume, 0, 1, 0);
        (Place, _source) = (null, null);
        (_fade, _fadeStep, _left, _right, IsOver) = (1, 0, -1, 0, false);
        UseCount++;
    }

    public void StayAt(Vector2 place) => (Place, _source) = (place, null);

    /// <summary>When the object is removed, the sound finishes at the object's last place.</summary>
    public void Follow(SceneObject source) => (Place, _source) = (source.Position, source);

    internal bool Follows(SceneObject source) => _source == source;

    /// <summary>A voice that waits to be used again mustn't keep an object in memory.</summary>
    internal void LetSourceGo() => _source = null;

    internal void FollowSource()
    {
        if (_source is { Exists: true, ActiveInHierarchy: true })
            Place = _source.Position;
        else
            _source = null;
    }

    public void FadeIn(float seconds)
    {
        if (!IsFadingOut)
            _fade = 0;
        _fadeStep = 1 / (Math.Max(ShortestFade, seconds) * SoundPack.SampleRate);
    }

    public void FadeOut(float seconds)
    {
        if (FramesToWait > 0 || Group.Paused)
            IsOver = true;
        _fadeStep = -1 / (Math.Max(ShortestFade, seconds) * SoundPack.SampleRate);
    }

    public void Mix(Span<float> stereo, float level)
    {
        int skipped = Math.Min(FramesToWait, stereo.Length / 2);
        FramesToWait -= skipped;
        stereo = stereo[(2 * skipped)..];
        if (stereo.IsEmpty)
            return;
        Fade(stereo.Length / 2);
        level *= Volume * Nearness * Group.Level * _fade * MathF.Sqrt(2); // with the root of 2, a sound in the middle plays at full level on both sides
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

    /// <summary>Adds the next samples to the mix, and sets <see cref="IsOver"/> at the sound's end.</summary>
    protected abstract void Add(Span<float> stereo, float left, float right, float leftStep, float rightStep);

    protected abstract void Pass(int frames);
}
