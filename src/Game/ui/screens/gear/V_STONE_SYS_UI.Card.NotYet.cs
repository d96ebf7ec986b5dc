namespace EmberWilds;

// What an item's card leads to
public partial class V_STONE_SYS_UI
{
    public void openBreakStone() => NotBuilt.Yet();
}
