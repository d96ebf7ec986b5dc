namespace EmberWilds;

// What an item's card leads to
public partial class V_Eq_Break_UI
{
    public void openEqBreakEpic() => NotBuilt.Yet();

    public void openEqMake() => NotBuilt.Yet();

    public void openEqGroup(CollectObj item, int type) => NotBuilt.Yet();
}
