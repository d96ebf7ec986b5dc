namespace EmberWilds;

/// <summary>A heap of gold on its shelf, with its price.</summary>
public class UI_ChargeItem : Component
{
    public Button charge_btn;
    public Label price_txt,
        title_txt,
        tip_txt;

    /// <summary>The pictures of the heaps: one for each tier.</summary>
    [Count(7)]
    public SceneObject[] charge_icon;

    /// <summary>Shown until the tier's first purchase, which brings its gold twice.</summary>
    public SceneObject doubleTip;
    public GDEChargeRootData chargeRoot = null!;

    /// <summary>
    /// The tier's number, from 0. Each tier has its own picture, so the tier follows from the picture's
    /// number.
    /// </summary>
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
