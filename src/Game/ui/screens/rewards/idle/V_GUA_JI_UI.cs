namespace EmberWilds;

/// <summary>Two windows of a hub: what the survivor did while the player was away, and the contest of power.</summary>
public partial class V_GUA_JI_UI : Component
{
    protected override void Awake()
    {
        WireIdle();
        WirePowerRank();
    }

    protected override void Update() => TickIdle();
}
