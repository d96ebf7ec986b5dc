namespace EmberWilds;

// Entries of the challenge modes
public partial class V_Gameing_UI_Root_2
{
    public void ShowLimitMilestone() => NotBuilt.Yet();

    public void openSpeedBattle() => NotBuilt.Yet();

    public void readyOpenJiXian() => NotBuilt.Yet();

    /// <summary>Game time at which the run of the limit challenge began.</summary>
    public float ji_xian_battle_time;

    public bool is_rush_deep_hole_1000_repair_ing;

    public void openJiXian() => NotBuilt.Yet();
}
