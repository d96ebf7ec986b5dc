namespace EmberWilds;

// The distance at which the player can pick up a thing grows while the thing lies there
public partial class V_Collect
{
    public Vector2 initBoxSize;

    /// <summary>Seconds until the thing is offered again to a player who stands on it.</summary>
    public float checkCheckPickFix = RefreshSeconds;
    public ref float SecondsToNextTouch => ref checkCheckPickFix;

    public void enableBox()
    {
        if (StaysPut || isPicking)
            return;
        box.Size = initBoxSize * ReachAfter(Clock.Now - _appearedAt);
        box.Enabled = false;
        box.Enabled = true;
    }

    public static float ReachAfter(float seconds) =>
        seconds switch
        {
            < 3 => 1,
            < 7 => 2.5f,
            _ => 4,
        };
}
