/*
 * Draws the buttons, captions, dots and bars of the two pots. Both pots count the same CoinsSpent,
 * each against its own goal and with its own mark for having been taken, so one coin spent fills
 * both. ShowPots runs when the tab opens and again after TakePot has paid out.
 */
using static EmberWilds.GiftForChargeListObj;

namespace EmberWilds;

// Two pots, which fill while the player spends coins and then give him coins
public partial class V_Charge_Sys_UI
{
    public Button gift_for_charge_free_1_btn,
        gift_for_charge_free_2_btn;
    public Label gift_for_charge_free_1_btn_txt,
        gift_for_charge_free_2_btn_txt,
        gift_for_charge_free_1_pro_txt,
        gift_for_charge_free_2_pro_txt;
    public SceneObject gift_for_charge_free_1_btn_alert_point,
        gift_for_charge_free_2_btn_alert_point;

    public Bar gift_for_charge_free_1_pro,
        gift_for_charge_free_2_pro;

    private void ShowPots()
    {
        // The mark is a number, and anything but 0 counts as taken.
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
        // The bars look only at the coins spent, so a pot stays full after it was taken.
        ShowSpent(FirstPotGoal, gift_for_charge_free_1_pro, gift_for_charge_free_1_pro_txt);
        ShowSpent(SecondPotGoal, gift_for_charge_free_2_pro, gift_for_charge_free_2_pro_txt);
    }

    private static void ShowPot(ClaimState state, Button key, Label caption, SceneObject dot)
    {
        // Button and dot share one condition. A pot that isn't full yet has the same caption as a
        // ready one, but its button can't be used.
        key.Usable = dot.Active = state == ClaimState.Ready;
        caption.Text = state == ClaimState.Claimed ? "已领取" : "领取";
    }
}
