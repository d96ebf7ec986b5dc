namespace EmberWilds;

/// <summary>The survival mode's daily reward.</summary>
public partial class V_Live_Daily_Reward : Component
{
    public void open_live_daily_reward() => NotBuilt.Yet();
}
