/*
 * Plays short effects on widgets: a bounce in scale, copies of pictures that fly into a target,
 * and a flash with an optional burst picture. Absorb sends the copies off and plans one callback
 * for the end of their flight, which lets the caller show the result before Flash plays on the
 * target. The tweens and the delay are set to real time, so the flight and its callback stay in
 * step.
 */
namespace EmberWilds;

public static class Cheer
{
    private const float FlightSeconds = 0.25f,
        BounceSeconds = 0.12f;

    public static void Bounce(Component widget, float delay = 0)
    {
        var (tweens, o) = (widget.World.Tweens, widget.Object);
        // A bounce that is still running would pull at the same scale, and stopping it can leave
        // the object at an odd size, hence the reset to one.
        tweens.Kill(o);
        o.LocalScale = Vector2.One;
        foreach (float scale in (ReadOnlySpan<float>)[1.2f, 0.8f, 1])
        {
            // Each step waits for the one before: without a delay they start at 0, 0.12 and 0.24
            // seconds, and the last brings the scale back to 1.
            tweens.Scale(o, new(scale), BounceSeconds).After(delay).InRealTime();
            delay += BounceSeconds;
        }
    }

    /// <summary>
    /// Lets copies of the pictures fly into a widget. Call this before the slots of the pictures are emptied.
    /// </summary>
    /// <param name="arrived">Called when the pictures have arrived, to show the result.</param>
    public static void Absorb(
        IEnumerable<Image> pictures,
        Widget target,
        Widget? burst = null,
        Action? arrived = null
    )
    {
        var tweens = target.World.Tweens;
        foreach (var picture in pictures.Where(picture => picture.Object.ActiveInHierarchy))
        {
            // The copy hangs under the target's parent but starts where the picture is seen, so
            // the caller may empty the slot while the copy flies.
            var ghost = picture.Object.Clone(target.Object.Parent, keepWorldPlace: true);
            tweens
                .Move(ghost, target.Position, FlightSeconds)
                .Ease(Ease.InQuad)
                .InRealTime()
                .Then(ghost.Destroy);
        }
        // Planned once for all copies, and even when no picture was visible, so the result is
        // shown in any case.
        target.World.Delays.Plan(FlightSeconds, Arrive, realTime: true);

        void Arrive()
        {
            arrived?.Invoke();
            Flash(target, burst);
        }
    }

    public static void Flash(Widget target, Widget? burst = null)
    {
        const float Seconds = 0.55f;
        // The target may have been destroyed during the flight of Absorb.
        if (!target.Exists)
            return;
        target.World.Interface.Motions.ShowGain(target);
        if (burst == null)
            return;
        var tweens = target.World.Tweens;
        tweens.Kill(burst.Object);
        tweens.Value(burst.Object, from: 0, to: 1, Seconds, Spread).Ease(Ease.OutQuad).InRealTime();

        void Spread(float share)
        {
            // Halfway, at 0.5, the burst has scale 1.3 and alpha 0.75; at 1 it is switched off.
            burst.Object.Active = share < 1;
            burst.Object.LocalScale = new(0.8f + share);
            burst.Alpha = 1 - share * share;
        }
    }
}
