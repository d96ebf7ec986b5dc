namespace EmberWilds;

/// <summary>The accessory centre: draws, and the stars of pink accessories with their traits.</summary>
public partial class V_STONE_SYS_UI : Component
{
    protected override void Awake()
    {
        WireDraws();
        WireStars();
    }

    protected override void Update()
    {
        if (_secondBeat.Tick(Clock) && Stone_gacha_main.Active)
            _draw.Tick();
    }
}
