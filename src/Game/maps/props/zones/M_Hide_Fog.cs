namespace EmberWilds;

/// <summary>The zone at which fog and rain end.</summary>
public class M_Hide_Fog : PlayerZone
{
    private const float FadeSeconds = 5,
        ClearSeconds = 0.8f;

    /// <summary>True once fog and rain were cleared here, so that this happens only once.</summary>
    public bool isIn;

    public void hide_all_fog()
    {
        isIn = true;
        var lens = Registry.MainScene!.mainCamera;
        Clear(lens.Child("fog_0"));
        if (lens.Child("rain_2") is not { Active: true } rain)
            return;
        Clear(rain);
        Audio_Util.StopAmbienceSound(FadeSeconds);
    }

    public void reset() => isIn = false;

    private void Clear(SceneObject? weather)
    {
        if (weather is { Active: true })
            World
                .Tweens.Fade(weather.Get<Effect>(), toAlpha: 0, ClearSeconds)
                .Then(() => weather.Active = false);
    }

    protected override void PlayerEnters()
    {
        if (!isIn)
            hide_all_fog();
    }
}
