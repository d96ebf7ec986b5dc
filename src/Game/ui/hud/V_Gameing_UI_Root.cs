namespace EmberWilds;

/// <summary>HUD root and its wiring.</summary>
public partial class V_Gameing_UI_Root : Component
{
    /// <summary>Seconds until the public profile and the whole save go up to the server.</summary>
    public float reportInfoDelayTimeTip,
        reportAllInfoDelayTimeTip;
}
