namespace EmberWilds;

// Two sets of gear side by side for half a day, at a low and at a high price
public partial class V_First_Charge_UI
{
    private const int LowTier = 1,
        HighTier = 2,
        SetSlots = 6,
        PiecesOfSet = 5; // the last slot holds gold

    /// <summary>The tier on show.</summary>
    public int cur_eq_group_sell_type = LowTier;

    /// <summary>What lies in the first and the second set at the low price.</summary>
    public List<CollectObj> eqGroupList1 = [],
        eqGroupList2 = [];

    /// <summary>What lies in the first and the second set at the high price.</summary>
    public List<CollectObj> eqGroupList3 = [],
        eqGroupList4 = [];

    /// <summary>The window in which two gear sets are on sale.</summary>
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

    /// <summary>The five pieces of the first set (g1) or the second, and last its gold.</summary>
    [Count(SetSlots)]
    public Image[] eq_group_charge_rarity_arr_g1,
        eq_group_charge_icon_arr_g1,
        eq_group_charge_rarity_arr_g2,
        eq_group_charge_icon_arr_g2;

    [Count(SetSlots)]
    public SceneObject[] eq_group_charge_has_get_arr_g1,
        eq_group_charge_has_get_arr_g2;

    [Count(SetSlots)]
    public UI_Loop_Anim[] eq_group_charge_shine_g1,
        eq_group_charge_shine_g2;

    /// <summary>The hero in each set.</summary>
    public Image eq_group_charge_body_g1,
        eq_group_charge_body_g2;

    /// <summary>What the hero in each set wears.</summary>
    public Image[] eq_group_charge_clothes_g1,
        eq_group_charge_clothes_g2;

    /// <summary>Behind him, what the set does.</summary>
    public Image eq_group_charge_power_g1,
        eq_group_charge_power_g2;

    /// <summary>Its patch beside the name.</summary>
    public Image eq_group_charge_badge_g1,
        eq_group_charge_badge_g2;

    /// <summary>What two, three and all five pieces do.</summary>
    [Count(3)]
    public Label[] eq_group_charge_bonus_g1,
        eq_group_charge_bonus_g2;

    private static ref int StateOf(int tier)
    {
        if (tier == LowTier)
            return ref Registry.Account.CheapSetState;
        return ref Registry.Account.DearSetState;
    }

    /// <summary>A set was paid for, and not taken yet.</summary>
    private static bool IsSetWaiting =>
        StateOf(LowTier) == SetSale.Bought || StateOf(HighTier) == SetSale.Bought;

    /// <summary>A set can still be bought.</summary>
    private static bool IsSetOffered =>
        Registry.Account.SetSaleEnd > Registry.ServerNow
        && (StateOf(LowTier) == SetSale.OnOffer || StateOf(HighTier) == SetSale.OnOffer);

    /// <summary>It goes on after its end, at both prices, while a set that was paid for waits.</summary>
    private static bool IsSetSaleOver => Registry.Account.SetSaleEnd <= Registry.ServerNow && !IsSetWaiting;

    private WindowDoor SetDoor =>
        new(
            eq_group_charge_main,
            eq_group_charge_close_btn_click,
            Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview,
            Sound: "ui_alert"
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
        eq_group_charge_main_btn_alert_point.Active = false;
        updateEqGroupList();
        eq_group_charge_tab_1_click();
        _secondsToNextTick = 0;
        Util.PopUp(eq_group_charge_main_bg);
    }

    public void updateEqGroupList()
    {
        var (first, second) = (Registry.Account.FirstSetOnSale, Registry.Account.SecondSetOnSale);
        (eqGroupList1, eqGroupList2) = (
            SetSale.Tier(LowTier).Contents(first),
            SetSale.Tier(LowTier).Contents(second)
        );
        (eqGroupList3, eqGroupList4) = (
            SetSale.Tier(HighTier).Contents(first),
            SetSale.Tier(HighTier).Contents(second)
        );
    }

    public void eq_group_charge_tab_1_click(SceneObject? btn = null) => ShowTier(LowTier);

    public void eq_group_charge_tab_2_click(SceneObject? btn) => ShowTier(HighTier);

    /// <param name="tierNumber"><see cref="LowTier"/> or <see cref="HighTier"/>.</param>
    public void updateEqGroupSellView(int tierNumber)
    {
        cur_eq_group_sell_type = tierNumber;
        var tier = SetSale.Tier(tierNumber);
        ShowSet(
            group: 1,
            tier,
            new(eq_group_charge_body_g1, eq_group_charge_clothes_g1),
            eq_group_charge_title_g1,
            eq_group_charge_bonus_g1
        );
        ShowSet(
            group: 2,
            tier,
            new(eq_group_charge_body_g2, eq_group_charge_clothes_g2),
            eq_group_charge_title_g2,
            eq_group_charge_bonus_g2
        );
    }

    public void eq_group_charge_buy_btn_click(SceneObject? btn)
    {
        if (StateOf(cur_eq_group_sell_type) == SetSale.OnOffer && !IsSetSaleOver)
            Registry.Hud.PurchaseWindow.chargeNow(
                SetSale.Tier(cur_eq_group_sell_type).Yuan,
                PurchaseKind.FirstChargeOrSet
            );
    }

    /// <summary>He has paid, and takes the first of the two sets.</summary>
    public void eq_group_charge_get_1_btn_click(SceneObject? btn = null) => TakeSet(group: 1);

    public void eq_group_charge_get_2_btn_click(SceneObject? btn) => TakeSet(group: 2);

    public void eq_group_g1_click_1(SceneObject? btn) => showEqGroupItemInfo(set: 1, slot: 0);

    public void eq_group_g1_click_2(SceneObject? btn) => showEqGroupItemInfo(set: 1, slot: 1);

    public void eq_group_g1_click_3(SceneObject? btn) => showEqGroupItemInfo(set: 1, slot: 2);

    public void eq_group_g1_click_4(SceneObject? btn) => showEqGroupItemInfo(set: 1, slot: 3);

    public void eq_group_g1_click_5(SceneObject? btn) => showEqGroupItemInfo(set: 1, slot: 4);

    public void eq_group_g2_click_1(SceneObject? btn) => showEqGroupItemInfo(set: 2, slot: 0);

    public void eq_group_g2_click_2(SceneObject? btn) => showEqGroupItemInfo(set: 2, slot: 1);

    public void eq_group_g2_click_3(SceneObject? btn) => showEqGroupItemInfo(set: 2, slot: 2);

    public void eq_group_g2_click_4(SceneObject? btn) => showEqGroupItemInfo(set: 2, slot: 3);

    public void eq_group_g2_click_5(SceneObject? btn) => showEqGroupItemInfo(set: 2, slot: 4);

    public void showEqGroupItemInfo(int set, int slot) =>
        ItemSlot.Preview(SetOnShow(set)[slot], PreviewKind.Pack);

    public void eq_group_charge_close_btn_click(SceneObject? btn) => SetDoor.Close(btn);

    /// <summary>The server has confirmed the payment.</summary>
    public void ShowSetBought()
    {
        ShowSetKey();
        if (SetDoor.IsOpen)
            ShowTierState();
    }

    private List<CollectObj> SetOnShow(int group) =>
        (cur_eq_group_sell_type, group) switch
        {
            (LowTier, 1) => eqGroupList1,
            (LowTier, _) => eqGroupList2,
            (_, 1) => eqGroupList3,
            _ => eqGroupList4,
        };

    private void ShowTier(int tierNumber)
    {
        updateEqGroupSellView(tierNumber);
        SetTabs.Show(tierNumber);
        var tier = SetSale.Tier(tierNumber);
        eq_group_charge_buy_btn_txt.Text = $"{tier.Yuan}元";
        eq_group_gold_count_txt_1.Text = eq_group_gold_count_txt_2.Text = ItemSlot.Times(tier.Gold);
        ShowTierState();
    }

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

    private void ShowSet(int group, SetSale tier, Doll hero, Label title, Label[] bonuses)
    {
        var contents = SetOnShow(group);
        var (frames, icons, shines) =
            group == 1
                ? (eq_group_charge_rarity_arr_g1, eq_group_charge_icon_arr_g1, eq_group_charge_shine_g1)
                : (eq_group_charge_rarity_arr_g2, eq_group_charge_icon_arr_g2, eq_group_charge_shine_g2);
        for (int i = 0; i < SetSlots; i++)
        {
            frames[i].Art = ItemPictures.BagFrame(tier.Rarity);
            icons[i].Art = ItemPictures.Icon(contents[i]);
            shines[i].Object.Active = true;
            shines[i].ShowRedShine();
        }
        var set = contents[0].GearSetRecord!;
        int kind = contents[0].GearSet;
        (group == 1 ? eq_group_charge_power_g1 : eq_group_charge_power_g2).Art = ItemPictures.SetPower(kind);
        (group == 1 ? eq_group_charge_badge_g1 : eq_group_charge_badge_g2).Art = ItemPictures.SetPatch(kind);
        ItemSlot.Write(title, LangUtil.getStr(set.name) + tier.Suffix, tier.Rarity);
        foreach (var (label, text) in bonuses.Zip([set.desc1, set.desc2, set.desc3]))
            label.Text = LangUtil.getStr(text);
        var worn = new CollectObj?[hero.Clothes.Length];
        foreach (var piece in contents.Where(piece => piece.EquipRecord != null))
            worn[piece.EquipRecord!.type - EquipType.Clothes] = piece;
        hero.Show(Registry.Player.ChosenSkin, worn);
    }

    /// <summary>The other set of this price is gone then.</summary>
    private void TakeSet(int group)
    {
        int type = cur_eq_group_sell_type;
        var contents = SetOnShow(group);
        bool isPaid = Claim.MarkAndGrant(
            StateOf(type) == SetSale.Bought ? ClaimState.Ready : ClaimState.Locked,
            () =>
            {
                StateOf(type) = SetSale.FirstTaken + group - 1;
                SaveUtil.SaveSetSale();
            },
            contents,
            PlayerItemListObj.NotInServerLog
        );
        if (!isPaid)
            return;
        Announce.To(() => Registry.RewardWindows?.ListRewardsIfSeveral(contents));
        MyHttpUtil.updateItemListLog(contents, sourceInServerLog: "套装礼包");
        ShowTierState();
        ShowSetKey();
    }

    private void TickSets()
    {
        bool isOpen = SetDoor.IsOpen,
            hasKey = eq_group_charge_main_btn.Object.Active;
        if (!isOpen && !hasKey)
            return;
        var end = Registry.Account.SetSaleEnd;
        TellTime(end, eq_group_charge_main_btn_time, isOpen ? eq_group_charge_time_txt : null);
        if (IsSetSaleOver && hasKey)
            ShowSetKey();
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
