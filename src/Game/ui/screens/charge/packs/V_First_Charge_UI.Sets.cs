/*
 * Runs the window of the gear set sale: its two price tabs, its countdown and the state of each
 * price. openEqGroupSell builds the contents and shows the low price; ShowTier draws a tab, and
 * ShowTierState sets its buttons and marks. Both prices share the end time in the account, but
 * each has its own state, reached through StateOf. TickSets updates the times, hides the main
 * button when the sale is over, and closes a withdrawn window.
 */
namespace EmberWilds;

// For half a day two sets are offered side by side, both in a cheap and in an expensive version
public partial class V_First_Charge_UI
{
    private const int LowTier = 1,
        HighTier = 2,
        SetSlots = 6,
        PiecesOfSet = 5; // the last slot holds gold

    /// <summary>Which price is shown: <see cref="LowTier"/> or <see cref="HighTier"/>.</summary>
    public int cur_eq_group_sell_type = LowTier;

    public SceneObject eq_group_charge_main;

    public SceneObject eq_group_charge_main_bg,
        eq_group_charge_close_btn,
        eq_group_charge_buy_btn,
        eq_group_charge_get_1_btn,
        eq_group_charge_get_2_btn,
        eq_group_charge_tab_1,
        eq_group_charge_tab_2,
        eq_group_charge_tab_choose_1,
        eq_group_charge_tab_choose_2;

    public Label eq_group_charge_buy_btn_txt,
        eq_group_charge_time_txt,
        eq_group_charge_title_g1,
        eq_group_charge_title_g2,
        eq_group_gold_count_txt_1,
        eq_group_gold_count_txt_2;

    [Count(SetSlots)]
    public SceneObject[] eq_group_charge_has_get_arr_g1,
        eq_group_charge_has_get_arr_g2;

    /// <summary>
    /// Returns a reference to the account's field, so that TakeSet can assign through it. A tier
    /// other than LowTier leads to the state of the high price.
    /// </summary>
    private static ref int StateOf(int tier)
    {
        if (tier == LowTier)
            return ref Registry.Account.CheapSetState;
        return ref Registry.Account.DearSetState;
    }

    /// <summary>
    /// True as soon as one of the two prices is paid for and its set not yet taken.
    /// </summary>
    private static bool IsSetWaiting =>
        StateOf(LowTier) == SetSale.Bought || StateOf(HighTier) == SetSale.Bought;

    /// <summary>
    /// The end itself no longer counts: with an end of 1000, the sale is offered at 999 and not at
    /// 1000. It also stops before the end once neither price is still on offer.
    /// </summary>
    private static bool IsSetOffered =>
        Registry.Account.SetSaleEnd > Registry.ServerNow
        && (StateOf(LowTier) == SetSale.OnOffer || StateOf(HighTier) == SetSale.OnOffer);

    /// <summary>The sale isn't over before the player has taken the sets that he has paid for.</summary>
    private static bool IsSetSaleOver => Registry.Account.SetSaleEnd <= Registry.ServerNow && !IsSetWaiting;

    private WindowDoor SetDoor =>
        new(
            eq_group_charge_main,
            eq_group_charge_close_btn_click,
            Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview,
            Sound: "ui_alert",
            NewsDot: eq_group_charge_main_btn_alert_point
        );

    private TabBar SetTabs =>
        new(
            [eq_group_charge_tab_1, eq_group_charge_tab_2],
            [eq_group_charge_tab_choose_1, eq_group_charge_tab_choose_2]
        );

    public void openEqGroupSell(SceneObject? btn)
    {
        if (!SetDoor.Open())
            return;
        // Comes before the tab is shown, because drawing the tab reads these lists.
        updateEqGroupList();
        eq_group_charge_tab_1_click();
        // Makes the next tick due at once, so the time label in the window doesn't wait for it.
        _secondsToNextTick = 0;
        Util.PopUp(eq_group_charge_main_bg);
    }

    public void eq_group_charge_tab_1_click(SceneObject? btn = null) => ShowTier(LowTier);

    public void eq_group_charge_tab_2_click(SceneObject? btn) => ShowTier(HighTier);

    public void eq_group_charge_close_btn_click(SceneObject? btn) => SetDoor.Close(btn);

    private void ShowTier(int tierNumber)
    {
        // Also stores the tier in cur_eq_group_sell_type, which ShowTierState reads at the end, so
        // this call must come before that one.
        updateEqGroupSellView(tierNumber);
        SetTabs.Show(tierNumber);
        var tier = SetSale.Tier(tierNumber);
        eq_group_charge_buy_btn_txt.Text = $"{tier.Yuan}元";
        eq_group_gold_count_txt_1.Text = eq_group_gold_count_txt_2.Text = ItemSlot.Times(tier.Gold);
        ShowTierState();
    }

    /// <summary>
    /// On offer, only the buy button shows; once bought, both take buttons show, since the player
    /// may choose either set. After the choice all three are hidden, and the marks appear on the
    /// slots of the chosen set alone.
    /// </summary>
    private void ShowTierState()
    {
        int state = StateOf(cur_eq_group_sell_type);
        eq_group_charge_buy_btn.Active = state == SetSale.OnOffer;
        eq_group_charge_get_1_btn.Active = eq_group_charge_get_2_btn.Active = state == SetSale.Bought;
        foreach (var mark in eq_group_charge_has_get_arr_g1)
            mark.Active = state == SetSale.FirstTaken;
        foreach (var mark in eq_group_charge_has_get_arr_g2)
            mark.Active = state == SetSale.SecondTaken;
    }

    private void TickSets()
    {
        bool isOpen = SetDoor.IsOpen,
            hasKey = eq_group_charge_main_btn.Object.Active;
        // With neither the window nor the main button visible, there is no time to show.
        if (!isOpen && !hasKey)
            return;
        var end = Registry.Account.SetSaleEnd;
        TellTime(end, eq_group_charge_main_btn_time, isOpen ? eq_group_charge_time_txt : null);
        // When the sale is over, no set is waiting or offered, so ShowSetKey hides the button.
        // hasKey is then false at the next tick, and this doesn't repeat.
        if (IsSetSaleOver && hasKey)
            ShowSetKey();
        // The window serves both prices, so it closes only when both are withdrawn; one that isn't
        // keeps it open.
        if (
            isOpen
            && IsWithdrawn(IsSetSaleOver, SetSale.Tier(LowTier).Yuan, PurchaseKind.FirstChargeOrSet)
            && IsWithdrawn(IsSetSaleOver, SetSale.Tier(HighTier).Yuan, PurchaseKind.FirstChargeOrSet)
        )
            CloseWithdrawn(eq_group_charge_close_btn_click);
    }

    private void WireSets()
    {
        eq_group_charge_main_btn.OnClick(openEqGroupSell);
        eq_group_charge_close_btn.OnClick(eq_group_charge_close_btn_click);
        eq_group_charge_buy_btn.OnClick(eq_group_charge_buy_btn_click);
        eq_group_charge_get_1_btn.OnClick(eq_group_charge_get_1_btn_click);
        eq_group_charge_get_2_btn.OnClick(eq_group_charge_get_2_btn_click);
        SetTabs.Bind(eq_group_charge_tab_1_click, eq_group_charge_tab_2_click);
        // The range leaves out index 5, the gold, so five slots meet five handlers.
        eq_group_charge_rarity_arr_g1[..PiecesOfSet]
            .OnClick(
                eq_group_g1_click_1,
                eq_group_g1_click_2,
                eq_group_g1_click_3,
                eq_group_g1_click_4,
                eq_group_g1_click_5
            );
        eq_group_charge_rarity_arr_g2[..PiecesOfSet]
            .OnClick(
                eq_group_g2_click_1,
                eq_group_g2_click_2,
                eq_group_g2_click_3,
                eq_group_g2_click_4,
                eq_group_g2_click_5
            );
    }
}
