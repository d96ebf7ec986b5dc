namespace EmberWilds;

/// <summary>The game's one timer: runs a call once, after a while, whatever happens to the scene meanwhile.</summary>
public static class Timeline
{
    /// <summary>Plans a call. By default the wait stops while the game is paused.</summary>
    public static void Plan(float seconds, Action callback, bool ignoreTimeScale = false) =>
        World.Current.Delays.Plan(seconds, callback, ignoreTimeScale);
}
