/*
 * Hands out the two daily gifts. Both handlers pass their own flag, day and hour to TakeFreeGift,
 * which grants a gift only while its flag is 0. checkJoinFreeRefresh sets that flag back to 0 once
 * the hour has come on a new day.
 */
namespace EmberWilds;

// The two gifts a day for everybody, at 13:00 and at 20:00
public partial class V_Charge_Sys_UI
{
    private const int NoonGiftHour = 13,
        EveningGiftHour = 20;

    public void join_charge_free_get_btn_1_click(SceneObject? btn = null) =>
        TakeFreeGift(
            ref Registry.Account.FirstDailyGiftTaken,
            Registry.Account.FirstDailyGiftOpenedOn,
            NoonGiftHour,
            ("充值界面免费硬币", new(ItemKey.Coins, FreeCoins)),
            (PlayerItemListObj.NotInServerLog, new(ItemKey.RifleBullets, 200))
        );

    public void join_charge_free_get_btn_2_click(SceneObject? btn) =>
        TakeFreeGift(
            ref Registry.Account.SecondDailyGiftTaken,
            Registry.Account.SecondDailyGiftOpenedOn,
            EveningGiftHour,
            ("充值界面连充", new(ItemKey.Coins, FreeCoins)),
            ("充值界面连充", new(ItemKey.GreenAttackGem, 5))
        );

    private void TakeFreeGift(
        ref int taken,
        int dayOpened,
        int hour,
        params (string Source, CollectObj Item)[] contents
    )
    {
        // A taken gift gets one of two answers: if it opened on an earlier day, today's is still
        // to come and the toast names the hour; otherwise today's is gone.
        if (taken != 0)
        {
            Announce.Toast(
                dayOpened < Registry.PlayerDay ? $"请稍作等待，{hour}:00可领取" : "今日已领取",
                seconds: 1
            );
            return;
        }
        // Set through the ref before the claim, so that the save run by MarkAndGrant already
        // stores the gift as taken.
        taken = 1;
        Claim.MarkAndGrant(stateNow: ClaimState.Ready, SaveUtil.saveJoinChargeAbout, contents);
        ShowFreeGifts();
        RenewOffersAndDots();
    }
}
