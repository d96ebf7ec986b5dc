namespace EmberWilds;

// The longer it lies, the further it reaches
public partial class V_Collect
{
    public Vector2 initBoxSize;

    /// <summary>Seconds until whoever stands on it touches it anew.</summary>
    public float checkCheckPickFix = RefreshSeconds;

    /// <inheritdoc cref="checkCheckPickFix"/>
    public ref float SecondsToNextTouch => ref checkCheckPickFix;

    /// <summary>Whoever stands on it touches it anew. The longer it lies, the further it reaches.</summary>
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
