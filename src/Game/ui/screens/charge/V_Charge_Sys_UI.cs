namespace EmberWilds;

/// <summary>The shop for real money. It lives as long as the game, so purchases are paid out while its window is closed.</summary>
public partial class V_Charge_Sys_UI : Component
{
    public SceneObject? uiChargeMain;

    public void checkShowAlert() => NotBuilt.Yet();

    public void openCharge(SceneObject? button) => NotBuilt.Yet();

    public void openTabBg4() => NotBuilt.Yet();

    /// <summary>Of the deals of 1, 3 and 6 yuan: what came into the bag.</summary>
    public List<CollectObj> pickDayChargeReward(int price, string byOther105Str)
    {
        NotBuilt.Yet();
        return [];
    }

    public void updateDayCharge() => NotBuilt.Yet();

    public void updateJiJinList(int type) => NotBuilt.Yet();

    public void updateTimePassList(int type) => NotBuilt.Yet();

    /// <summary>The rows of gifts that come with a charge, while their tab is open.</summary>
    private void ShowChargeBonus() => NotBuilt.Yet();

    private void ShowGoldAndTiers() => NotBuilt.Yet();
}
