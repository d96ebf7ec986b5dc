namespace Engine;

/// <summary>The ways in which a value goes from start to end. "In" begins slowly, and "Out" ends slowly.</summary>
public enum Ease : byte
{
    Linear,
    InSine,
    OutSine,
    InOutSine,

    InQuad,
    OutQuad,
    InOutQuad,
    InCubic,
    OutCubic,
    InOutCubic,
    InQuint,
    OutQuint,

    /// <summary>Goes beyond the end, and comes back to it.</summary>
    OutBack,

    OutBounce,

    /// <summary>Goes beyond the end a little less far than <see cref="OutBack"/>.</summary>
    SoftOutBack,

    Smooth,

    /// <summary>Stays at the start, and jumps to the end at the last moment.</summary>
    Jump,
}

public static class Easing
{
    public static float Apply(Ease ease, float t) =>
        ease switch
        {
            Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
            Ease.OutSine => MathF.Sin(t * MathF.PI / 2),
            Ease.InOutSine => (1 - MathF.Cos(t * MathF.PI)) / 2,
            Ease.InQuad => t * t,
            Ease.OutQuad => 1 - (1 - t) * (1 - t),
            Ease.InOutQuad => t < 0.5f ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t),
            Ease.InCubic => t * t * t,
            Ease.OutCubic => 1 + (t - 1) * (t - 1) * (t - 1),
            Ease.InOutCubic => t < 0.5f ? 4 * t * t * t : 1 - 4 * MathF.Pow(1 - t, 3),
            Ease.InQuint => MathF.Pow(t, 5),
            Ease.OutQuint => 1 - MathF.Pow(1 - t, 5),
            Ease.OutBack => 1 + (t - 1) * (t - 1) * (2.70158f * (t - 1) + 1.70158f),
            Ease.SoftOutBack => 1 + (t - 1) * (t - 1) * (2.2f * (t - 1) + 1.2f),
            Ease.Smooth => t * t * (3 - 2 * t),
            Ease.Jump => t < 1 ? 0 : 1,
            Ease.OutBounce => Bounce(t),
            _ => t,
        };

    private static float Bounce(float t)
    {
        const float n = 7.5625f,
            d = 2.75f;
        if (t < 1 / d)
            return n * t * t;
        if (t < 2 / d)
            return n * (t -= 1.5f / d) * t + 0.75f;
        if (t < 2.5f / d)
            return n * (t -= 2.25f / d) * t + 0.9375f;
        return n * (t -= 2.625f / d) * t + 0.984375f;
    }
}
