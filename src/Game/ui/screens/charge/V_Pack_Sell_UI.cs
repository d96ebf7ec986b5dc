namespace EmberWilds;

/// <summary>Supply packs, whose keys stand in the windows that need what they hold.</summary>
public partial class V_Pack_Sell_UI : Component
{
    public void checkShowBtn(int type) => NotBuilt.Yet();
}
