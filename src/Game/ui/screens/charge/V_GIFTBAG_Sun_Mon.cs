namespace EmberWilds;

/// <summary>The weekend's supplies.</summary>
public partial class V_GIFTBAG_Sun_Mon : Component
{
    public void checkBtnShow(DateTime serverTime) => NotBuilt.Yet();
}
