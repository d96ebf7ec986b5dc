namespace EmberWilds;

// The rewards along a track of milestones
public partial class V_Gameing_UI_Root
{
    public void openNormalReward(int type, int val) => NotBuilt.Yet();
}
