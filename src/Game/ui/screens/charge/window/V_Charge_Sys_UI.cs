namespace EmberWilds;

/// <summary>The shop for real money. It lives as long as the game, so purchases are paid out while its window is closed.</summary>
public partial class V_Charge_Sys_UI : Component
{
    /// <summary>The tabs from top to bottom, numbered from 1.</summary>
    private const int GoldTab = 1,
        MonthTab = 2,
        FundTab = 3,
        DealTab = 4,
        WeekTab = 5,
        BonusTab = 6,
        PassTab = 7;

    /// <summary>The level at which the tab of the growth funds, or of the passes, opens.</summary>
    public const int FundsOpenAt = 15,
        PassOpensAt = 20;

    private static readonly string[] Titles =
    [
        "充值",
        "月卡",
        "成长基金",
        "每日特惠",
        "连充有奖",
        "充值加送",
        "战令",
    ];

    public SceneObject uiChargeMain,
        charge_close_btn;
    public Label main_title_txt;
    public Grid tab_grid;

    /// <summary>A tab's two looks and its dot lie in its entry, which comes and goes with the offer.</summary>
    [Count(7)]
    public SceneObject[] tab_arr;
    public SceneObject tab_1,
        tab_2,
        tab_3,
        tab_4,
        tab_5,
        tab_6,
        tab_7;
    public SceneObject tab_1_choose,
        tab_2_choose,
        tab_3_choose,
        tab_4_choose,
        tab_5_choose,
        tab_6_choose,
        tab_7_choose;

    /// <summary>The page of each tab; their order is that of <see cref="GoldTab"/> and the others.</summary>
    public SceneObject tab_1_main,
        tab_2_main,
        tab_3_main,
        tab_4_main,
        tab_5_main,
        tab_6_main,
        tab_7_main;

    /// <summary>It was opened over another window, to which the player returns.</summary>
    public bool isSecondLayerCharge;

    /// <summary>What the card beside that window's list explained. It makes room for the charge window.</summary>
    private (CollectObj Item, int Kind)? _offerBelow;

    private TabBar Tabs =>
        new(
            [tab_1, tab_2, tab_3, tab_4, tab_5, tab_6, tab_7],
            [tab_1_choose, tab_2_choose, tab_3_choose, tab_4_choose, tab_5_choose, tab_6_choose, tab_7_choose]
        )
        {
            Pages = [tab_1_main, tab_2_main, tab_3_main, tab_4_main, tab_5_main, tab_6_main, tab_7_main],
        };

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

    /// <param name="btn">Without one it lies over the window that is open.</param>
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

    /// <inheritdoc cref="OpenGoldTab"/>
    public void tab_1_Click(SceneObject? btn) => OpenGoldTab();

    public void tab_2_Click(SceneObject? btn) => OpenMonthTab();

    public void tab_3_Click(SceneObject? btn) => OpenFundTab();

    public void tab_4_Click(SceneObject? btn) => OpenDealTab();

    public void tab_5_Click(SceneObject? btn) => OpenWeekTab();

    public void tab_6_Click(SceneObject? btn) => openTabBg6();

    public void tab_7_Click(SceneObject? btn) => OpenPassTab();

    /// <param name="tab">From 1: <see cref="GoldTab"/> and the others.</param>
    private void ShowTab(int tab) => checkTabShow(tab - 1);

    /// <summary>Marks a tab, and names its page at the head of the window.</summary>
    /// <param name="tab">From 0.</param>
    public void checkTabShow(int tab)
    {
        if (tab < 0 || tab >= Titles.Length)
            return;
        Tabs.Show(tab + 1);
        main_title_txt.Text = LangUtil.getStr(Titles[tab]);
        uiChargeCurGoldLbl.Object.Parent!.Active = tab + 1 is GoldTab or MonthTab;
        // Asks again about purchases whose goods haven't come
        reChargeOrderBtn.Active = tab + 1 == GoldTab;
        ItemSlot.ClosePreview();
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

    /// <summary>What was opened from here, and leads back, makes room. False when nothing lies above.</summary>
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

    private void OfferTabs()
    {
        tab_arr[FundTab - 1].Active = Registry.Player.curLevel >= FundsOpenAt;
        tab_arr[BonusTab - 1].Active = Registry.Player.PurchaseGifts.IsRunning;
        tab_arr[PassTab - 1].Active = Registry.Player.curLevel >= PassOpensAt;
        tab_grid.Reposition();
    }
}
