namespace EmberWilds;

/// <summary>
/// The shop for real money. This component lives as long as the game, so that the player gets what he has paid for
/// even while the window is closed.
/// </summary>
public partial class V_Charge_Sys_UI : Component
{
    public SceneObject uiChargeMain,
        charge_close_btn;

    /// <summary>True while the shop lies over another window, to which the player returns.</summary>
    public bool isSecondLayerCharge;

    /// <summary>The item whose card is open in the window below the shop.</summary>
    private (CollectObj Item, int Kind)? _offerBelow;

    private WindowDoor ChargeDoor =>
        new(
            uiChargeMain,
            chargeCloseClick,
            Door.NotRightAfterWindowChange
                | Door.ClosesOnBackKey
                | Door.ClosesPreview
                | (isSecondLayerCharge ? Door.None : Door.HidesHud),
            Sound: "ui_open_shop"
        );

    /// <param name="btn">Without a button, the shop opens over the window that is open.</param>
    public void openCharge(SceneObject? btn = null)
    {
        if (!Build_Set.is_open_charge)
        {
            Announce.Toast("暂未开启");
            return;
        }
        if (!Registry.Hud.IsPastWindowChange)
            return;
        if (ChargeDoor.IsOpen)
        {
            if (!ComeForward())
                chargeCloseClick();
            return;
        }
        isSecondLayerCharge = (isSecondLayerCharge || btn == null) && Registry.Hud.IsAsideForWindow;
        _offerBelow =
            Registry.Hud.PreviewWindow.Active && PreviewKind.IsOffer(Registry.Hud.curBaseItemInfoShowType)
                ? (Registry.PreviewedItem!, Registry.Hud.curBaseItemInfoShowType)
                : null;
        if (!ChargeDoor.Open())
            return;
        WindowLayer.Place(uiChargeMain.Get<Panel>(), isSecondLayerCharge);
        MyHttpUtil.getServerTime();
        RenewOffersAndDots();
        OfferTabs();
        if (Registry.Player.PurchaseGifts.IsRunning && btn != null)
            openTabBg6();
        else
            OpenGoldTab();
    }

    public void chargeCloseClick(SceneObject? btn = null)
    {
        if (!ChargeDoor.Close(btn))
            return;
        isSecondLayerCharge = false;
        if (_offerBelow is (var item, var kind) && ItemCardDock.Shown(World) != null)
            ItemSlot.Preview(item, kind);
        _offerBelow = null;
        Registry.Hud.GuildShopWindow.updateShopMoneyCount();
        Registry.Hud.BodoShopWindow.updateShopMoneyCount();
        Registry.Hud.WeekendSupplies.ShowPrice();
        Registry.Hud.SupplyPackWindow.ShowPrice();
        Registry.Hud.WeekCardWindow.ShowCards();
        if (Registry.ShelterWindows is not { } shops)
            return;
        if (shops.uiShopMain.Active)
            shops.updateShopMoneyCount(ShopNames.Shelter);
        else if (shops.MerchantWindow.Active)
            shops.updateShopMoneyCount(ShopNames.Travelling);
        else if (shops.uiSkinMain.Active)
            shops.updateSkinMoneyCount();
    }

    protected override void Awake()
    {
        charge_close_btn.OnClick(chargeCloseClick);
        Tabs.Bind(tab_1_Click, tab_2_Click, tab_3_Click, tab_4_Click, tab_5_Click, tab_6_Click, tab_7_Click);
        reChargeOrderBtn.OnClick(reChargeOrderBtnClick);
        WireMonthCards();
        WireFunds();
        WireDeals();
        WireChargeWeek();
        WireBonus();
        WirePasses();
    }

    protected override void Update() => TickCountdowns();

    /// <summary>Closes the windows that were opened from the shop and lie over it.</summary>
    private bool ComeForward()
    {
        int above = OpenWindows.CountAbove(chargeCloseClick);
        if (above <= 0)
            return false;
        for (; above > 0; above--)
            OpenWindows.CloseTop();
        OpenGoldTab();
        return true;
    }
}
