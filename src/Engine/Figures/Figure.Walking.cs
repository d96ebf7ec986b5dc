namespace Engine;

/// <summary>Keeps the feet in step with the ground.</summary>
public sealed partial class Figure
{
    /// <summary>The slowest playing at which steps still look like steps.</summary>
    private const float SlowestSteps = 0.7f;

    /// <summary>The fastest playing at which steps still look like steps.</summary>
    private const float FastestSteps = 1.6f;

    /// <summary>How much shorter than drawn a stride may be.</summary>
    private const float ShortestStride = 0.6f;

    /// <summary>How much longer than drawn a stride may be.</summary>
    private const float LongestStride = 1.5f;

    /// <summary>Factor on the way of the feet in a loop.</summary>
    private float _stride = 1;

    /// <summary>
    /// Takes such steps that the feet keep pace with the ground: a faster figure steps both wider and more often. Where even
    /// that isn't enough, the figure raises dust.
    /// </summary>
    public void WalkAt(float unitsASecond)
    {
        Ready();
        float own = (_kind?.FeetSpeed ?? 0) / UnitsInOne * MathF.Abs(Object.Scale.Y);
        if (own <= 0)
        {
            Speed = 1;
            return;
        }
        float fit = unitsASecond / own,
            wide = Math.Min(MathF.Sqrt(Math.Max(fit, 1)), LongestStride);
        Speed = Math.Clamp(fit / wide, SlowestSteps, FastestSteps);
        _stride = Math.Clamp(fit / Speed, ShortestStride, LongestStride);
        Slides = fit > FastestSteps * LongestStride;
    }

    /// <summary>True while the ground is faster than the feet.</summary>
    public bool Slides { get; private set; }

    /// <summary>The effect that each step raises while the figure slides; "" = none.</summary>
    [EffectName]
    public string Dust { get; set; } = "";

    /// <summary>Number of steps taken: a foot comes down at the start and in the middle of each round.</summary>
    private int Steps(double at) => (int)Math.Floor((at + (_beganAtGivenMoment ? 0 : LoopStart)) * 2);
}
