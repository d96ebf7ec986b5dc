namespace EmberWilds;

/// <summary>Fog and rain end here.</summary>
public class M_Hide_Fog : PlayerZone
{
    private const float FadeSeconds = 5;

    public bool isIn;

    public void hide_all_fog()
    {
        isIn = true;
        var lens = MyGameGolbal.vGameingMainService!.mainCamera;
        lens.Child("fog_0")?.Active = false;
        if (lens.Child("rain_2") is not { Active: true } rain)
            return;
        rain.Active = false;
        Audio_Util.StopAmbienceSound(FadeSeconds);
    }

    public void reset() => isIn = false;

    protected override void PlayerEnters()
    {
        if (!isIn)
            hide_all_fog();
    }
}
