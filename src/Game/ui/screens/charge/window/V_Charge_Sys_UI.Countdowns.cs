/*
 * Renews the shop's countdowns about once a second, even while the window is closed, since the
 * button on the HUD shows one too. When the time of the gifts for payments runs out, the server is
 * asked repeatedly until IsRunning turns false.
 */
namespace EmberWilds;

public partial class V_Charge_Sys_UI
{
    private float _secondsToNextTick;

    /// <summary>Until this real time, the server isn't asked again whether the gifts for payments have ended.</summary>
    private float _bonusRests;

    public Label tab_6_txt,
        tab_6_choose_txt,
        gift_for_charge_time_txt;

    private void TickCountdowns()
    {
        _secondsToNextTick -= Clock.RealDelta;
        if (_secondsToNextTick > 0)
            return;
        // Set, not added to, so a frame of five seconds brings one tick and not five.
        _secondsToNextTick = 1;
        if (Registry.Account == null || Registry.Hud == null)
            return;
        if (tab_5_main.ActiveInHierarchy)
            join_charge_cd_txt.Text = TimeTo(Registry.Account.PurchaseWeekEnd) is { } left
                ? "距离活动结束: " + left
                : "";
        ShowBonusTime();
        NoticeGiftHour();
    }

    private void ShowBonusTime()
    {
        if (Registry.Player?.PurchaseGifts is not { IsRunning: true } bonus)
        {
            Registry.Hud.btnChargeTxt.Text = "";
            return;
        }
        string? left = TimeTo(bonus.endTime);
        Registry.Hud.btnChargeTxt.Text = left ?? "";
        tab_6_txt.Text = tab_6_choose_txt.Text = "充值加送\n" + (left ?? "（已结束）");
        gift_for_charge_time_txt.Text = left != null ? "仅存数小时，剩余时间: " + left : "活动已结束";
        if (left == null)
            SettleBonus();
    }

    /// <summary>Mails the gifts that the player hasn't taken, if the server says that their time is over.</summary>
    private void SettleBonus()
    {
        const float BetweenQuestions = 3;
        if (Clock.RealNow < _bonusRests)
            return;
        // Set before the answer comes, so a slow answer doesn't let each tick send another
        // question: asked at 100, it asks again at 103 at the earliest.
        _bonusRests = Clock.RealNow + BetweenQuestions;
        MyHttpUtil.getServerTime(_ => RenewOffersAndDots());
    }

    /// <summary>
    /// Null from the very moment of the end, as 0 seconds left counts as over.
    /// </summary>
    private static string? TimeTo(DateTime end)
    {
        double seconds = (end - Registry.ServerNow).TotalSeconds;
        return seconds > 0 ? ClacUtil.DurationText(seconds) : null;
    }
}
