namespace EmberWilds;

/// <summary>Makes a call after some seconds, even if the scene has changed meanwhile.</summary>
public static class Timeline
{
    /// <summary>Calls a method after some seconds. By default the wait stops while the game is paused.</summary>
    public static void Plan(float seconds, Action callback, bool ignoreTimeScale = false) =>
        World.Current.Delays.Plan(seconds, callback, ignoreTimeScale);
}
