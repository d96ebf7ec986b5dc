namespace EmberWilds;

// The light that the player carries, and its flicker
public partial class V_Player
{
    /// <summary>The light that the player carries. Its alpha is its strength.</summary>
    public Drawable playerLightSp;

    /// <summary>The flicker of the light that the player carries. Its alpha is its strength.</summary>
    public Drawable playerLightShineSp;

    /// <summary>Whether the player's light flickers, as it does in some areas.</summary>
    public bool isLightShine;

    /// <summary>Game time of the light's next flicker.</summary>
    public float nextLightShineTime;

    /// <summary>Lets the player's light flicker from now on.</summary>
    public void lightShineNow() => isLightShine = true;

    /// <summary>Makes the player's light steady again.</summary>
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
