namespace EmberWilds;

/// <summary>The steps of the player's character, which sound like the floor that he runs on.</summary>
public static class Footsteps
{
    private const string OnEarth = "playerMove1";

    private static string _sound = OnEarth;

    /// <summary>In every frame in which he runs: one sound has several steps, and the next begins when it is over.</summary>
    public static void Sound(Vector2 feet)
    {
        if (Audio_Util.IsPlaying(_sound))
            return;
        _sound = Registry.CurrentMap?.Object.Find<StepFloors>()?.SoundAt(feet) ?? OnEarth;
        Audio_Util.Play(_sound);
    }

    public static void Stop() => Audio_Util.Stop(_sound);
}
