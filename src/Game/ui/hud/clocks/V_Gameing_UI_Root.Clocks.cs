/*
 * Runs the HUD's timers: the countdown of a mode with a time limit, and three waits for reports to
 * the server. checkSMapBattleCoolDown takes Clock.RealDelta off ModeSecondsLeft, redraws the label
 * when the whole second changes, and at zero calls EndByTime, which closes the windows and then
 * leaves the map or strikes the hero down. checkReportRankInfo runs its waits in the same way,
 * whatever the mode. Both subtract the delta on each call, so a second call in the same frame
 * would make the time run too fast.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const float UrgentSeconds = 120;
    private const string TimeIsUp = "战斗剩余时间不足，挑战结束";

    public Label map_time_label;

    /// <summary>The time that is left in a mode with a time limit; in other modes the time that has passed.</summary>
    public ref Label MapClock => ref map_time_label;

    public AttachedTween map_time_label_tween;

    /// <summary>The seconds that are left in the mode; 0 = no clock runs.</summary>
    public float s_map_battle_cooldown;

    public ref float ModeSecondsLeft => ref s_map_battle_cooldown;

    /// <summary>
    /// Seconds until the next try to send the profile. The first wait has a constant of its own;
    /// checkReportRankInfo sets the later ones.
    /// </summary>
    public float reportInfoDelayTimeTip = Consts.SecondsUntilProfileIsSent;

    public float reportAllInfoDelayTimeTip = Consts.SecondsUntilSaveIsUploaded;

    public float reportPowerTimeTip = Consts.SecondsBetweenPowerReports;

    /// <summary>
    /// The whole second last written to the label. The countdown is clamped at 0, so -1 matches no
    /// real value and the first tick writes the text.
    /// </summary>
    private int _shownSecondsLeft = -1;

    public void ShowMapClock()
    {
        MapClock.Object.Active = true;
        map_time_label_tween.Rewind();
    }

    public void StopMapClock()
    {
        // Zero makes checkSMapBattleCoolDown return at its first test, so a clock stopped here
        // doesn't lead to EndByTime.
        ModeSecondsLeft = 0;
        MapClock.Object.Active = false;
    }

    /// <summary>Counts down the time of the mode.</summary>
    public void checkSMapBattleCoolDown()
    {
        // The time stands still while buff_choose_main is active. Once the time is at 0 or below,
        // this test also keeps EndByTime from running again.
        if (!ModeTraits.HasCountdown || ModeSecondsLeft <= 0 || buff_choose_main.Active)
            return;
        ModeSecondsLeft -= Clock.RealDelta;
        // The fraction is cut off and an overshoot below zero is clamped: 125.9 gives 125, shown
        // as 2 minutes 5 seconds.
        int left = (int)Math.Max(0, ModeSecondsLeft);
        if (left != _shownSecondsLeft)
        {
            _shownSecondsLeft = left;
            MapClock.Text = LangUtil.getStr("剩余时间: {0}分{1}秒", $"{left / 60}", $"{left % 60}");
            if (left < UrgentSeconds)
                map_time_label_tween.PlayForward();
        }
        // Tests the exact time, not the shown one: with 0.4 seconds left the label already reads
        // 0, but the mode goes on.
        if (ModeSecondsLeft <= 0)
            EndByTime();
    }

    private void EndByTime()
    {
        Announce.To(OpenWindows.CloseAllWindows); // the time can run out behind an open window, which would then still be open at home
        if (Registry.IsInGuildBossFight)
            EndGuildBoss();
        else if (Registry.IsInArchery || Registry.IsInHuntingContest)
        {
            goToMap(MapId.Shelter, Player_in_area_id.area0);
            After(seconds: 1, () => showAlertTxt(TimeIsUp, seconds: 6));
        }
        else
        {
            // Comes before the blows, so the mail is saved before the hero can die of them.
            if (Registry.IsInWorldBossFight)
                RewardSurvival();
            if (Registry.IsInForest)
                TellOnArrival(LangUtil.getStr("守林的伤不会好，下次接着打"));
            // The player is struck twice, because something may save him from the first blow
            for (int blow = 0; blow < 2; blow++)
                Registry.Hero.HitBody.hurt(
                    attacker: null,
                    HurtType.TimeIsUp,
                    new DamageObj(HitKind.Critical, 200 * Registry.Player.maxHp) // far more than any protection could take off
                );
            // In the world boss fight RewardSurvival has already shown its own text.
            if (!Registry.IsInWorldBossFight)
                showAlertTxt(TimeIsUp, seconds: 8);
        }
    }

    private void RewardSurvival()
    {
        MyHttpUtil.updateWorldBossDamage();
        var mail = Letter(
            "[D644FF]世界首领生存奖励[-]",
            "你成功在世界首领挑战中生存2分钟，奖励[D644FF]紫色配件箱x1[-]，请查收奖励！",
            (ItemKey.PurpleStoneBox, 1)
        );
        SaveUtil.saveOneMail(mail);
        string news = LangUtil.getStr("世界首领生存奖励已发送至邮箱");
        showAlertTxt(news, seconds: 6);
        TellOnArrival(news); // told again after the journey
    }

    /// <summary>
    /// Translates title and text itself, so callers pass them untranslated. The guild boss reward
    /// is built with it too.
    /// </summary>
    private static MailInfoData Letter(string title, string text, params (string Key, int Count)[] rewards) =>
        new(Util.genMailLocalKey(), LangUtil.getStr(title), LangUtil.getStr(text))
        {
            rewardList = [.. rewards.Select(reward => new CollectObj(reward.Key, reward.Count))],
        };

    private void checkReportRankInfo()
    {
        const float SecondsToNextTry = 5;
        if ((reportInfoDelayTimeTip -= Clock.RealDelta) <= 0)
        {
            // The standing is reported only after a profile that was sent; a failed one is tried
            // again after 5 seconds instead of the full wait.
            bool wasSent = MyHttpUtil.SendWholeProfile();
            reportInfoDelayTimeTip = wasSent ? Consts.SecondsBetweenProfiles : SecondsToNextTry;
            if (wasSent)
                After(seconds: 1, MyHttpUtil.ReportStanding);
        }
        if ((reportAllInfoDelayTimeTip -= Clock.RealDelta) <= 0)
        {
            reportAllInfoDelayTimeTip = Consts.SecondsBetweenUploadsOfSave;
            MyHttpUtil.UploadSave();
        }
        if ((reportPowerTimeTip -= Clock.RealDelta) <= 0)
        {
            reportPowerTimeTip = Consts.SecondsBetweenPowerReports;
            MyHttpUtil.updatePowerRank();
        }
    }

    private void SendProfileAndSaveWhenDue() => checkReportRankInfo();
}
