/*
 * Opens and redraws the tab with the payment gifts and the two pots. openTabBg6 turns the player
 * away with a toast once the event is over; otherwise it draws the pots through ShowPots and fills
 * a row for each gift. ShowSpent serves ShowPots, which calls it for each pot.
 */
namespace EmberWilds;

// The tab of gifts for payments that the player makes elsewhere in the game
public partial class V_Charge_Sys_UI
{
    public SceneObject ui_gift_for_charge_grid,
        giftForChargeItemPb;
    public Grid gift_for_charge_grid;
    public ScrollView gift_for_charge_scrollView;
    public List<UI_Gift_For_Charge_Item> giftForChargeJsList = [];

    /// <summary>The pictures for the gifts, from the lowest payment to the highest.</summary>
    [Count(4)]
    public Image[] bonusHeaps;

    private RowList<UI_Gift_For_Charge_Item> BonusRows =>
        field ??= new(giftForChargeItemPb, gift_for_charge_grid, giftForChargeJsList);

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
        // Pictures go to rows by position. Take stops at the shorter of the two lists, so a fifth
        // gift would keep the picture its row already has.
        foreach (var (i, row) in giftForChargeJsList.Take(bonusHeaps.Length).Index())
            row.heap.Art = bonusHeaps[i].Art;
    }

    private static void ShowSpent(int goal, Bar bar, Label amount)
    {
        // Capped at the goal: with a goal of 100, 250 coins spent read 100/100 and the bar stands
        // at 1.
        int spent = Math.Min(Registry.Player.PurchaseGifts.CoinsSpent, goal);
        amount.Text = $"{spent}/{goal}";
        // Without the cast, the division of whole numbers would give 0 until the goal is met.
        bar.Value = (float)spent / goal;
    }

    private void ShowChargeBonus()
    {
        // A hidden tab can be skipped, because openTabBg6 fills its rows anew.
        if (tab_6_main.ActiveInHierarchy)
            giftForChargeJsList.ForEach(row => row.updateInfo());
    }

    private void WireBonus()
    {
        gift_for_charge_free_1_btn.OnClick(gift_for_charge_free_1_btn_click);
        gift_for_charge_free_2_btn.OnClick(gift_for_charge_free_2_btn_click);
    }
}
