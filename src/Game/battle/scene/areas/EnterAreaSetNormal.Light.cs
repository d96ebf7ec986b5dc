namespace EmberWilds;

public partial class EnterAreaSetNormal
{
    private const float LightSeconds = 2,
        MusicFadeSeconds = 3;
    private static readonly Vector2 LightPlace = new(0, 0.2f);

    /// <summary>The alphas for level 1, level 2 and so on, out of 255.</summary>
    private static readonly int[] LightAlphas = [30, 44, 58, 86, 112],
        ShadowAlphas = [100, 132, 165, 195, 225, 30];

    public bool isLightShine;

    /// <summary>The level of the player's light, 1 to 5; other values mean none.</summary>
    public int curLightLevel = 3;

    /// <summary>The level of the darkness round the player, 1 to 6; other values mean none.</summary>
    public int curShadowLevel = 3;

    private void SetMood()
    {
        if (isLightShine)
            Registry.Hero.lightShineNow();
        else
            Registry.Hero.lightShineStop();
        Fade(Registry.Hero.playerLightSp, LightAlphas, curLightLevel);
        Fade(Registry.Hero.DarknessPicture, ShadowAlphas, curShadowLevel);

        ChangeSounds();
        ChangeFog();
    }

    private void Fade(Drawable picture, int[] alphas, int level)
    {
        World.Tweens.Kill(picture); // the opening scene of a boss's fight may still be fading the picture
        picture.Object.LocalPosition = LightPlace;
        picture.Enabled = level >= 1 && level <= alphas.Length;
        if (picture.Enabled)
            World.Tweens.Fade(picture, alphas[level - 1] / 255f, LightSeconds);
    }
}
