namespace EmberWilds;

public static class Footsteps
{
    private const string OnEarth = "playerMove1";

    private static string _sound = OnEarth;

    /// <summary>Call this in every frame in which the hero runs.</summary>
    public static void Sound(Vector2 feet)
    {
        if (Audio_Util.IsPlaying(_sound))
            return;
        _sound = Registry.CurrentMap?.Object.Find<StepFloors>()?.SoundAt(feet) ?? OnEarth;
        Audio_Util.Play(_sound);
    }

    public static void Stop() => Audio_Util.Stop(_sound);
}
