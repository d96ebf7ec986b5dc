namespace EmberWilds;

/// <summary>The player's rank, step by step.</summary>
public partial class PlayerStepListObj
{
    public int curPlayerStep = 1, curPlayerStepGetIdx;
    public List<GDETitleRootData> allPlayerStepList = [];

    public void check_step_pro_for_type(int type) => NotBuilt.Yet();
}
