namespace EmberWilds;

// The light that he carries, and its flicker
public partial class V_Player
{
    /// <summary>The light that he carries. Its alpha is its strength.</summary>
    public Drawable playerLightSp;

    /// <summary>The flicker of the light that he carries. Its alpha is its strength.</summary>
    public Drawable playerLightShineSp;

    /// <summary>It flickers here.</summary>
    public bool isLightShine;

    /// <summary>Game time of its next flicker.</summary>
    public float nextLightShineTime;

    /// <summary>His light begins to flicker.</summary>
    public void lightShineNow() => isLightShine = true;

    /// <summary>His light is steady again.</summary>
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
        nextLightShineTime = Clock.Now + Util.rndFloat(shortestRest, longestRest);
        playerLightShineSp.Tint = Colour.White.Fade(Util.rndFloat(dimmest, brightest));
    }
}
