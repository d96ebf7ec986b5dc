/*
 * Rewards the player during a rescue run and closes it. Encourage is for a rescue after which
 * survivors remain: it grants a random buff and tells how many are left. Finish ends the mode,
 * swaps the monsters for the reward box and clears the HUD, then has CountWin time the run and
 * Rank compare it with the best.
 */
namespace EmberWilds;

public partial class Map_1300_Event
{
    /// <summary>The points for each survivor, and the points that are added when enough of them are rescued.</summary>
    public const int ThanksForOne = 25,
        ThanksForAll = 10;

    private static readonly string[] Gifts =
    [
        BuffKey.FoundAttackUp,
        BuffKey.FoundDefenceUp,
        BuffKey.FoundHealthUp,
        BuffKey.FoundCriticalUp,
        BuffKey.FoundMoveSpeedUp,
        BuffKey.FoundHitRateUp,
        BuffKey.FoundDodgeUp,
    ];

    private static void Thank(int points) =>
        Registry.Player.Bag.Gain(new(ItemKey.ThanksPoints, points), sourceInServerLog: "极限营救");

    private void Encourage()
    {
        ShowWay();
        Registry.Player.addBuff(new BuffObj(Gifts[Util.rndInt(0, Gifts.Length)], BuffObj.SecondsOfRecord));
        Audio_Util.Play("get_achieve");
        // The counter must already include the survivor just rescued, or the message would name
        // one too many.
        string left = $"{RescueMission.SurvivorsToRescue - Registry.RescuedSurvivors}";
        Registry.Hud.showAlertTxt(LangUtil.getStr("成功营救1位幸存者，还剩{0}位待营救", left), seconds: 3);
    }

    private void Finish()
    {
        Thank(ThanksForAll);
        Registry.IsInRescue = false;
        rewardBox.Active = true;
        rewardBox.Get<M_Ji_Xian_Reward_Box>().reset();
        monsterParent.Active = false;
        Registry.Hud.HideStatusLine();
        Registry.Hud.MapClock.Text = "";
        Registry.Hud.MapClock.Object.Active = false;
        Announce.Toast("全部幸存者营救完成！", seconds: 3);

        CountWin();
    }

    private void CountWin()
    {
        // The cast drops the fraction, so 754.9 seconds count as 754.
        int seconds = (int)(Clock.Now - Registry.RewardWindows.LimitOrRescueSince);
        // A run longer than 3599 seconds is neither uploaded nor compared, yet it still gets its
        // banner and counts as a deed.
        if (RunTime.IsRanked(seconds))
            Rank(seconds, Registry.Account);
        Registry.Hud.ShowResult(ResultBanner.Rescue, ClacUtil.DurationText(seconds));
        Registry.Player.GrowthQuests.CountDeed(GoldQuestKind.RescueEveryone);
    }

    private static void Rank(int seconds, SysObj account)
    {
        MyHttpUtil.updateYingJiuTimeForRank(seconds);
        // A best time of 0 means none so far, so the first ranked run sets it; an equal time does
        // not replace it. The upload above happens for every ranked run, better or not.
        if (RunTime.Beats(seconds, account.BestRescueSeconds))
            account.BestRescueSeconds = seconds;
        SaveUtil.SaveRescue();
    }
}
