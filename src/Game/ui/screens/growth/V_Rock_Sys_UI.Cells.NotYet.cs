namespace EmberWilds;

// What the cells of crystals ask of their window
public partial class V_Rock_Sys_UI
{
    public void showRockInfo(CollectObj item, int windowType) => NotBuilt.Yet();
}
