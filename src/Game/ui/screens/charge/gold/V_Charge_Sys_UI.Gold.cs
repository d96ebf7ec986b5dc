namespace EmberWilds;

// The tab on which gold is bought with real money: one heap of gold for each price
public partial class V_Charge_Sys_UI
{
    /// <summary>How many rows of the price table sell gold. The other prices are those of packs.</summary>
    private const int Tiers = 7;

    /// <summary>How much gold the player has.</summary>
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

    /// <summary>Opens the tab on which gold is bought.</summary>
    public void OpenGoldTab() => openTabBg1();

    public void addChargePrefabToGrid(GDEChargeRootData chargeRoot)
    {
        var tier = chargeRootPb.Clone(uiChargeGrid).Get<UI_ChargeItem>();
        tier.init(chargeRoot);
        chargeItemJsList.Add(tier);
    }

    /// <summary>Shows how much gold the player has.</summary>
    public void updateChargeCurGold() =>
        uiChargeCurGoldLbl.Text = LangUtil.getStr("{0}金币", $"{Registry.Player.Bag.goldCount}");

    /// <summary>Shows how much gold the player has, and what each purchase of gold would bring now.</summary>
    private void ShowGoldAndTiers()
    {
        updateChargeCurGold();
        chargeItemJsList.ForEach(tier => tier.updateShow());
    }
}
