using static EmberWilds.GiftForChargeListObj;

namespace EmberWilds;

// For some hours: gifts that come with purchases elsewhere, and coins back for coins spent
public partial class V_Charge_Sys_UI
{
    public SceneObject ui_gift_for_charge_grid,
        giftForChargeItemPb;
    public Grid gift_for_charge_grid;
    public ScrollView gift_for_charge_scrollView;
    public List<UI_Gift_For_Charge_Item> giftForChargeJsList = [];
    public Button gift_for_charge_free_1_btn,
        gift_for_charge_free_2_btn;
    public Label gift_for_charge_free_1_btn_txt,
        gift_for_charge_free_2_btn_txt,
        gift_for_charge_free_1_pro_txt,
        gift_for_charge_free_2_pro_txt;
    public SceneObject gift_for_charge_free_1_btn_alert_point,
        gift_for_charge_free_2_btn_alert_point;

    /// <summary>How far the spent coins fill each pot.</summary>
    public Bar gift_for_charge_free_1_pro,
        gift_for_charge_free_2_pro;

    /// <summary>For the slips, from the cheapest to the dearest.</summary>
    [Count(4)]
    public Image[] bonusHeaps;

    private RowList<UI_Gift_For_Charge_Item> BonusRows =>
        field ??= new(giftForChargeItemPb, gift_for_charge_grid, giftForChargeJsList);

    /// <summary>Shows the tab of the gifts that come with purchases for some hours.</summary>
    public void openTabBg6()
    {
        if (!Registry.Player.PurchaseGifts.IsRunning)
        {
            Announce.Toast("活动已结束");
            return;
        }
        ShowTab(BonusTab);
        _secondsToNextTick = 0;
        ShowPots();
        BonusRows.Fill(Registry.Player.PurchaseGifts.allGiftForChargeList, (row, gift) => row.init(gift));
        foreach (var (i, row) in giftForChargeJsList.Take(bonusHeaps.Length).Index())
            row.heap.Art = bonusHeaps[i].Art;
    }

    public void gift_for_charge_free_1_btn_click(SceneObject? btn) =>
        TakePot(
            ref Registry.Player.PurchaseGifts.FirstPotTaken,
            FirstPotGoal,
            FirstPotCoins,
            "充值界面免费硬币1"
        );

    public void gift_for_charge_free_2_btn_click(SceneObject? btn) =>
        TakePot(
            ref Registry.Player.PurchaseGifts.SecondPotTaken,
            SecondPotGoal,
            SecondPotCoins,
            "充值界面免费硬币2"
        );

    private void TakePot(ref int taken, int goal, int coins, string sourceInServerLog)
    {
        var state = Claim.StateOf(Registry.Player.PurchaseGifts.CoinsSpent, goal, isClaimed: taken != 0);
        if (state == ClaimState.Ready)
            taken = 1;
        if (
            !Claim.MarkAndGrant(
                state,
                SaveUtil.saveGiftForChargeAbout,
                [new(ItemKey.Coins, coins)],
                sourceInServerLog
            )
        )
            return;
        ShowPots();
        RenewOffersAndDots();
    }

    private void ShowPots()
    {
        ShowPot(
            Claim.StateOf(
                Registry.Player.PurchaseGifts.CoinsSpent,
                FirstPotGoal,
                isClaimed: Registry.Player.PurchaseGifts.FirstPotTaken != 0
            ),
            gift_for_charge_free_1_btn,
            gift_for_charge_free_1_btn_txt,
            gift_for_charge_free_1_btn_alert_point
        );
        ShowPot(
            Claim.StateOf(
                Registry.Player.PurchaseGifts.CoinsSpent,
                SecondPotGoal,
                isClaimed: Registry.Player.PurchaseGifts.SecondPotTaken != 0
            ),
            gift_for_charge_free_2_btn,
            gift_for_charge_free_2_btn_txt,
            gift_for_charge_free_2_btn_alert_point
        );
        ShowSpent(FirstPotGoal, gift_for_charge_free_1_pro, gift_for_charge_free_1_pro_txt);
        ShowSpent(SecondPotGoal, gift_for_charge_free_2_pro, gift_for_charge_free_2_pro_txt);
    }

    private static void ShowPot(ClaimState state, Button key, Label caption, SceneObject dot)
    {
        key.Usable = dot.Active = state == ClaimState.Ready;
        caption.Text = state == ClaimState.Claimed ? "已领取" : "领取";
    }

    private static void ShowSpent(int goal, Bar bar, Label amount)
    {
        int spent = Math.Min(Registry.Player.PurchaseGifts.CoinsSpent, goal);
        amount.Text = $"{spent}/{goal}";
        bar.Value = (float)spent / goal;
    }

    /// <summary>A purchase may have earned some of them, while their tab is open.</summary>
    private void ShowChargeBonus()
    {
        if (tab_6_main.ActiveInHierarchy)
            giftForChargeJsList.ForEach(row => row.updateInfo());
    }

    private void WireBonus()
    {
        gift_for_charge_free_1_btn.OnClick(gift_for_charge_free_1_btn_click);
        gift_for_charge_free_2_btn.OnClick(gift_for_charge_free_2_btn_click);
    }
}
