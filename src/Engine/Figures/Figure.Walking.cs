namespace Engine;

/// <summary>Makes the feet of a walking figure move as fast as the ground below them.</summary>
public sealed partial class Figure
{
    /// <summary>
    /// A walk looks natural from this speed up to <see cref="FastestSteps"/>. Both are factors of the drawn speed.
    /// </summary>
    private const float SlowestSteps = 0.7f;

    private const float FastestSteps = 1.6f;

    /// <summary>
    /// A step looks natural from this length up to <see cref="LongestStride"/>. Both are factors of the drawn length.
    /// </summary>
    private const float ShortestStride = 0.6f;

    private const float LongestStride = 1.5f;

    private float _stride = 1;

    /// <summary>Takes such steps that the feet keep pace with the ground.</summary>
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

    public bool Slides { get; private set; }

    [EffectName]
    public string Dust { get; set; } = "";

    /// <summary>Counts the steps up to a moment.</summary>
    private int Steps(double at) => (int)Math.Floor((at + (_beganAtGivenMoment ? 0 : LoopStart)) * 2);
}
