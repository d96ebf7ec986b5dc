namespace EmberWilds;

/// <summary>Entry and shop of the rescue mode.</summary>
public partial class V_YING_JIU_SYS_UI : Component
{
    public void readyOpenYingJiu() => NotBuilt.Yet();

    public void ShowMilestone() => NotBuilt.Yet();

    public void openYingJiuShop() => NotBuilt.Yet();

    public void updateYingJiuShopMoneyCount() => NotBuilt.Yet();
}
