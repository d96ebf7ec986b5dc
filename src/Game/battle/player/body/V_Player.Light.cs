/*
 * Lets the shine of the player's light flicker while isLightShine is set; FlickerLight must be
 * called repeatedly, as it only acts on the flag and the clock.
 */
namespace EmberWilds;

public partial class V_Player
{
    /// <summary>The light that the player carries. Its alpha is its strength.</summary>
    public Drawable playerLightSp;
    public Drawable playerLightShineSp;
    public bool isLightShine;
    public float nextLightShineTime;

    public void lightShineNow() => isLightShine = true;

    public void lightShineStop() => isLightShine = false;

    private void FlickerLight()
    {
        const float shortestRest = 0.12f,
            longestRest = 0.22f,
            dimmest = 0.03f,
            brightest = 0.11f;
        if (!isLightShine)
            playerLightShineSp.Tint = Colour.Clear;
        if (!isLightShine || Clock.Now <= nextLightShineTime)
            return;
        // Each strength is held for a random rest: at 10 s with a rest of 0.2, the next change
        // comes after 10.2.
        nextLightShineTime = Clock.Now + Util.rndFloat(shortestRest, longestRest);
        playerLightShineSp.Tint = Colour.White.Fade(Util.rndFloat(dimmest, brightest));
    }
}
