namespace Engine;

/// <summary>The two clocks of the game: game time, which stops in a pause and slows down in slow motion, and real time.</summary>
public sealed class Clock
{
    /// <summary>In seconds; movements and contacts are computed once in each time step.</summary>
    public const float StepSeconds = 0.02f;

    /// <summary>In seconds. Longer frames are cut, so that a hitch never makes the game jump.</summary>
    public const float LongestFrameSeconds = 0.1f;

    /// <summary>Some speeds are given per frame, at this frame rate.</summary>
    public const float UsualFramesASecond = 35;

    /// <summary>0 = paused, 1 = normal.</summary>
    public float Scale { get; set; } = 1;

    public float Now => (float)Seconds;
    public float RealNow => (float)RealSeconds;

    /// <summary>In game seconds; within a time step, the length of the time step.</summary>
    public float Delta { get; private set; }

    public float RealDelta { get; private set; }

    /// <summary>How many frames of 1/35 second this frame lasts.</summary>
    public float ThirtyFifthsPassed => Delta * UsualFramesASecond;

    public int FrameNumber { get; private set; }

    /// <summary>How far the drawn picture is between the last two time steps, from 0 to 1.</summary>
    public float ShareOfStep { get; private set; } = 1;

    /// <summary>Game seconds since the start, in full precision.</summary>
    internal double Seconds { get; private set; }
    internal double RealSeconds { get; private set; }

    private double _debt;
    private float _frameDelta;

    internal void BeginFrame(float realSeconds)
    {
        RealDelta = Math.Clamp(realSeconds, 0, LongestFrameSeconds);
        _frameDelta = Delta = RealDelta * Scale;
        RealSeconds += RealDelta;
        _debt += Delta;
        FrameNumber++;
    }

    internal bool BeginStep()
    {
        if (_debt < StepSeconds - 1e-6)
            return false;
        _debt -= StepSeconds;
        Delta = StepSeconds;
        return true;
    }

    internal void EndSteps()
    {
        Delta = _frameDelta;
        Seconds += _frameDelta;
        ShareOfStep = (float)Math.Clamp(_debt / StepSeconds, 0, 1);
    }
}
