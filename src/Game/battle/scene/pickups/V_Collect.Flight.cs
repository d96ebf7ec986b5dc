/*
 * Times a thing's way to the floor: reset starts the flight, and Update calls Land one second
 * later, which makes the thing ready to be taken.
 */
namespace EmberWilds;

public partial class V_Collect
{
    /// <summary>Game time before which the thing can't be picked up, since it still flies.</summary>
    public float canPickTime;
    public Vector2 dropStartPos;

    private float _appearedAt;
    private bool _hasLanded;

    public void reset()
    {
        sp.Tint = Colour.White;
        sp.Layer = IsPlaced ? GameWorld.StandingLayer : GameWorld.FlyingLootLayer;
        isPicking = _hasLanded = false;
        _appearedAt = Clock.Now;
        // The lock ends after 0.98 s, just before Land switches the box on again, so that touch
        // already counts.
        canPickTime = Clock.Now + FlightSeconds;
        box.Size = initBoxSize;
        SecondsToNextTouch = RefreshSeconds;
    }

    public void setDelayChangeOrder() => sp.Layer = GameWorld.StandingLayer;

    private void Land()
    {
        _hasLanded = true;
        setDelayChangeOrder();
        enableBox();
        if (!StaysPut && !Registry.ItemsToFetch!.Contains(this))
            Registry.ItemsToFetch.Add(this);
    }
}
