namespace EmberWilds.KorruEngine;

/// <summary>Covers the level with a colour, and uncovers it again.</summary>
public sealed class ScreenFade : Component
{
    public enum FadeType
    {
        /// <summary>The colour goes, and the level becomes visible.</summary>
        In,

        /// <summary>The colour covers the level, until a fade in.</summary>
        Out,
        None,
    }

    /// <summary>Lengths of fades in hundredths of a second.</summary>
    public enum FadeDuration
    {
        Immediate = 0,
        Short = 10,
        Medium = 25,
        Long = 65,
        Dramatic = 150,
    }

    private static ScreenFade? instance;

    public float currentFadeDuration = 0.25f;
    public float textureAlpha = 1;

    public FadeType fadeType = FadeType.None;
    public Colour fadeColor = Colour.Black;
    public float targetTextureAlpha,
        currentFadeLerp,
        startingAlpha = 1;

    public static ScreenFade Instance => Singletons.Find(instance);

    protected override void Awake() => instance = this;

    protected override void OnDestroy() => World.Atmosphere.ColourOverWorld = Colour.Clear;

    /// <param name="color"><see cref="Colour.Clear"/> keeps the colour of the last fade.</param>
    public void Fade(FadeType type, FadeDuration duration, Colour color, bool willStartFreshFade = true)
    {
        (fadeType, targetTextureAlpha, currentFadeLerp) = (type, type == FadeType.Out ? 1 : 0, 0);
        currentFadeDuration = (int)duration * 0.01f;
        if (color != default)
            fadeColor = color;
        if (willStartFreshFade)
            textureAlpha = type == FadeType.In || duration == FadeDuration.Immediate ? 1 : 0;
        startingAlpha = textureAlpha;
        Cover();
    }

    protected override void Update()
    {
        if (fadeType == FadeType.None)
            return;
        currentFadeLerp = currentFadeDuration > 0 ? currentFadeLerp + Clock.Delta / currentFadeDuration : 1;
        textureAlpha = float.Lerp(startingAlpha, targetTextureAlpha, Math.Clamp(currentFadeLerp, 0, 1));
        if (fadeType == FadeType.In && textureAlpha <= 0)
            OnFadeComplete();
        Cover();
    }

    public void OnFadeComplete()
    {
        if (fadeType == FadeType.In)
            (fadeType, textureAlpha) = (FadeType.None, 0);
    }

    private void Cover() =>
        World.Atmosphere.ColourOverWorld =
            fadeType == FadeType.None ? Colour.Clear : fadeColor with { A = textureAlpha };
}
