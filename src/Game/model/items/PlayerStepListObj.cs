namespace EmberWilds;

/// <summary>The steps of the player's rank.</summary>
public partial class PlayerStepListObj
{
    public void check_step_pro_for_type(int type) => NotBuilt.Yet();
}
