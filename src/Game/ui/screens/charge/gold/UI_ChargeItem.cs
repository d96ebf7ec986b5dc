namespace EmberWilds;

/// <summary>An amount of gold that is sold for real money, with its picture and price.</summary>
public class UI_ChargeItem : Component
{
    public Button charge_btn;
    public Label price_txt,
        title_txt,
        tip_txt;

    [Count(7)]
    public SceneObject[] charge_icon;

    /// <summary>The note that the first purchase of this amount brings twice the gold.</summary>
    public SceneObject doubleTip;
    public GDEChargeRootData chargeRoot = null!;

    /// <summary>The number of this amount of gold, from 0.</summary>
    private int Tier => chargeRoot.icon - 1;

    public void init(GDEChargeRootData chargeRoot)
    {
        this.chargeRoot = chargeRoot;
        charge_btn.OnClick(charge_btn_click);
        updateShow();
    }

    public void updateShow()
    {
        bool isDoubled = Registry.Account.DoublingUsed[Tier] == Noted.No;
        int bonus = isDoubled ? chargeRoot.reward_count_1 : chargeRoot.reward_count_2;
        price_txt.Text = $"{PaymentOrder.YuanOf(chargeRoot)}元";
        title_txt.Text = $"{chargeRoot.reward_count_1}金币 [FFFF00]+赠送{bonus}[-]";
        tip_txt.Text = $"{Consts.AdvertTicketName}x{chargeRoot.reward_count_3}";
        doubleTip.Active = isDoubled;
        foreach (var (tier, heap) in charge_icon.Index())
            heap.Active = tier == Tier;
    }

    public void charge_btn_click(SceneObject? btn) =>
        Registry.Hud.PurchaseWindow.chargeNow(PaymentOrder.YuanOf(chargeRoot), PurchaseKind.Gold);
}
