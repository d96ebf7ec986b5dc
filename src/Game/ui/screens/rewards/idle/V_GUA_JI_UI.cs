namespace EmberWilds;

/// <summary>Two windows of a hub: what the survivor did while the player was away, and the contest of power.</summary>
public partial class V_GUA_JI_UI : Component
{
    private static V_Gameing_UI_Root Hud => Registry.Hud!;
    private static PlayerObj Player => Registry.Player!;
    private static SysObj Account => Registry.Account!;

    protected override void Awake()
    {
        WireIdle();
        WirePowerRank();
    }

    protected override void Update() => TickIdle();
}
