/*
 * Shows and grants the free gift of the theme on display. The theme's IsGiftTaken decides whether
 * it can be claimed, and also drives the dots on the theme buttons, so both are redrawn after a
 * claim.
 */
namespace EmberWilds;

public sealed partial class V_Week_Bonus_UI
{
    public SceneObject gift_alert_point;

    public Image gift_item_icon,
        gift_item_rarity;

    public void gift_item_btn_click(SceneObject? btn = null)
    {
        var theme = WeekTheme.Of(curGroup);
        bool isPaid = Claim.MarkAndGrant(
            theme.IsGiftTaken ? ClaimState.Claimed : ClaimState.Ready,
            () =>
            {
                // Set before the save, so that the stored state already has the gift as taken.
                theme.IsGiftTaken = true;
                SaveUtil.saveWeekDayGift();
            },
            RewardSlots.Read(baseRoot.gift_str),
            PlayerItemListObj.NotInServerLog
        );
        if (!isPaid)
        {
            Announce.Toast("今日已领取，请明日再领取");
            return;
        }
        ShowGift();
        Cheer.Flash(gift_item_icon);
        ShowKeysToIt();
    }

    private void ShowGift()
    {
        const float TakenAlpha = 0.45f;
        // Only the first item is shown, though a claim grants all that gift_str lists.
        var gift = RewardSlots.Read(baseRoot.gift_str)[0];
        ItemSlot.Show(gift_item_rarity, gift_item_icon, gift_item_count, gift);
        gift_alert_point.Active = !WeekTheme.Of(curGroup).IsGiftTaken;
        gift_item_rarity.Alpha = gift_alert_point.Active ? 1 : TakenAlpha;
    }
}
