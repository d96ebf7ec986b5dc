namespace EmberWilds;

/// <summary>The sound of the hero's steps, which changes with the floor on which he runs.</summary>
public static class Footsteps
{
    private const string OnEarth = "playerMove1";

    private static string _sound = OnEarth;

    /// <summary>
    /// Call this in every frame in which the hero runs: one sound has several steps, and the next sound begins
    /// only when it is over.
    /// </summary>
    public static void Sound(Vector2 feet)
    {
        if (Audio_Util.IsPlaying(_sound))
            return;
        _sound = Registry.CurrentMap?.Object.Find<StepFloors>()?.SoundAt(feet) ?? OnEarth;
        Audio_Util.Play(_sound);
    }

    public static void Stop() => Audio_Util.Stop(_sound);
}
