namespace EmberWilds;

// The windows of body tools get ready
public partial class V_Gameing_UI_Root_2
{
    public void initBodyToolLevelUp() => NotBuilt.Yet();

    public void openBodyToolLevelUp() => NotBuilt.Yet();

    private void WireBodyToolList() => NotBuilt.Yet();
}
