namespace Engine;

/// <summary>Measures that are the same everywhere.</summary>
public static class Units
{
    /// <summary>Drawing units in one world unit, at scale 1.</summary>
    public const float PerWorldUnit = 313;

    /// <summary>Drawing units in one local unit of an actor, whose root doubles everything below it.</summary>
    public const float PerActorUnit = 626;

    /// <summary>Pixels in one world unit on a window 720 lines high.</summary>
    public const float PixelsPerWorldUnit = 156.5f;
}
