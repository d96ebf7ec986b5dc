/*
 * Sets the colour over the world to white, counts real time in Update, and clears the colour when
 * the duration is over or the component is destroyed. A new flash during a running one starts the
 * count again.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Covers the screen with white for a moment, even while the game stands still.</summary>
public sealed class ScreenFlash : Component
{
    public enum FlashType
    {
        Hard,
        None,
    }

    /// <summary>Lengths of flashes in hundredths of a second.</summary>
    public enum FlashDuration
    {
        Short = 5,
        Medium = 15,
        Long = 30,
    }

    private static ScreenFlash? instance;

    public FlashType flashType = FlashType.None;
    public float timeElapsedSinceFlashStart,
        flashDuration;

    public static ScreenFlash Instance => Singletons.Find(instance);

    protected override void Awake() => instance = this;

    protected override void OnDestroy() => OnFlashComplete();

    /// <summary>
    /// The enum's value becomes seconds: Medium is 15 * 0.01 = 0.15.
    /// </summary>
    public void Flash(FlashDuration duration)
    {
        (flashType, timeElapsedSinceFlashStart, flashDuration) = (FlashType.Hard, 0, (int)duration * 0.01f);
        World.Atmosphere.ColourOverWorld = Colour.White;
    }

    protected override void Update()
    {
        if (flashType == FlashType.None)
            return;
        timeElapsedSinceFlashStart += Clock.RealDelta;
        if (timeElapsedSinceFlashStart >= flashDuration)
            OnFlashComplete();
    }

    public void OnFlashComplete()
    {
        // ScreenFade writes to the same colour, so without a running flash this must not clear it.
        if (flashType == FlashType.None)
            return;
        flashType = FlashType.None;
        World.Atmosphere.ColourOverWorld = Colour.Clear;
    }
}
