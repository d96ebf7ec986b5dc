namespace EmberWilds;

/// <summary>
/// Two windows: the patrol, on which the hero earns items while the player is away, and the contest of power.
/// </summary>
public partial class V_GUA_JI_UI : Component
{
    protected override void Awake()
    {
        WireIdle();
        WirePowerRank();
    }

    protected override void Update() => TickIdle();
}
