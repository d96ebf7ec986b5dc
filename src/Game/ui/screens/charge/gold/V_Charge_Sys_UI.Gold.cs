namespace EmberWilds;

// The tab on which gold is bought with real money: one heap of gold for each price
public partial class V_Charge_Sys_UI
{
    private const int Tiers = 7;

    public Label uiChargeCurGoldLbl;

    /// <summary>The button that asks the server again about payments whose goods the player hasn't got.</summary>
    public SceneObject reChargeOrderBtn;
    public SceneObject uiChargeGrid,
        chargeRootPb;
    public ScrollView chargeScrollView;
    public Grid chargeGrid;
    public List<UI_ChargeItem> chargeItemJsList = [];

    public void openTabBg1()
    {
        ShowTab(GoldTab);
        updateChargeCurGold();
        if (chargeItemJsList.Count == 0)
            foreach (var row in GdeRootUtil.ChargeRoot.Values.Take(Tiers))
                addChargePrefabToGrid(row);
        chargeScrollView.ScrollToStart();
        chargeGrid.Reposition();
    }

    public void OpenGoldTab() => openTabBg1();

    public void addChargePrefabToGrid(GDEChargeRootData chargeRoot)
    {
        var tier = chargeRootPb.Clone(uiChargeGrid).Get<UI_ChargeItem>();
        tier.init(chargeRoot);
        chargeItemJsList.Add(tier);
    }

    public void updateChargeCurGold() =>
        uiChargeCurGoldLbl.Text = LangUtil.getStr("{0}金币", $"{Registry.Player.Bag.goldCount}");

    private void ShowGoldAndTiers()
    {
        updateChargeCurGold();
        chargeItemJsList.ForEach(tier => tier.updateShow());
    }
}
