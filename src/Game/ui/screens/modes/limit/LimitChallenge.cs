namespace EmberWilds;

/// <summary>The rules of the limit challenge.</summary>
public static class LimitChallenge
{
    public const int Streets = 12;
    public const int LastProficiencyLevel = 99;
    public const int StaminaCost = 10;

    /// <summary>A proficiency above all those that bring a gift.</summary>
    public const int BeyondLastMilestone = 99;

    private const int PortionExperience = 160,
        SweepPortions = 3;

    /// <summary>In the event for new servers, a sweep counts as having reached this street.</summary>
    private const int SweptFloorInNewServerEvent = 6;

    /// <summary>In the event with a theme for each day, a sweep counts as having reached this street.</summary>
    private const int SweptFloorInThemeDays = 10;

    public static Price SweepPrice => new(2000, Currency.Coins);

    /// <summary>
    /// Each box in the streets holds one of these two materials. The last box has a piece of orange gear instead.
    /// </summary>
    public static CollectObj[] BoxHolds => [new(ItemKey.GearAdvance, 1), new(ItemKey.GearBreak, 1)];

    /// <summary>Whether a gift for the proficiency waits.</summary>
    public static bool HasGift =>
        Registry.Account.NextLimitChallengeMilestone < BeyondLastMilestone
        && Registry.Account.LimitChallengeProficiency >= Registry.Account.NextLimitChallengeMilestone;

    public static void BeginDay(string serverTime) =>
        SaveUtil.AllOrNothing(() =>
        {
            Registry.Account.LimitChallengeTriesLeft = DailyTries.LimitChallenges;
            SaveUtil.SaveLimitChallenge();
            SaveUtil.saveJiXianRefreshTime(serverTime);
        });

    /// <summary>
    /// Returns why the player can't begin a run; null when he can. The bow and the stamina aren't checked here.
    /// </summary>
    public static string? RefusalOfRun()
    {
        const int OpenLevel = Consts.LimitChallengeOpensAt;
        return Registry.Player.curLevel < OpenLevel
            ? LangUtil.getStr("{0}级开启极限挑战", $"{OpenLevel}")
            : RefusalOfTry();
    }

    public static string? RefusalOfTry() =>
        Registry.Account.LimitChallengeTriesLeft < 1 ? "次数不足，请等待明日恢复"
        : HasGift ? "熟练度级别奖励已经可以领取，请先领取奖励"
        : null;

    public static void Begin()
    {
        SpendTry();
        Registry.Player.ResetRunRates();
        Registry.Player.RunBuffs.clearAllBuff();
        RunStages.EnterFirstStreet();
        Count("极限挑战挑战1次");
    }

    public static void Sweep()
    {
        SpendTry();
        Registry.Player.NewServerEvent.NoteBest(
            EventQuestKind.LimitChallengeFloor,
            SweptFloorInNewServerEvent
        );
        Registry.Player.ThemeDays.CountDeed(EventQuestKind.LimitChallengeFloor, SweptFloorInThemeDays);
        Util.dropItem(Registry.Hero.Object, SupplyBox.Roll("ji_xian_rush"), goesIntoBag: true);
        // in portions, since one gain raises the proficiency by one level at most
        for (int i = 0; i < SweepPortions; i++)
            Registry.Account.GainLimitChallengeExperience(PortionExperience);
        Count("极限挑战扫荡1次");
    }

    private static void SpendTry()
    {
        SaveUtil.AllOrNothing(() =>
        {
            Stamina.Spend(StaminaCost);
            Registry.Account.LimitChallengeTriesLeft--;
            SaveUtil.SaveLimitChallenge();
        });
        EventQuests.Count(EventQuestKind.LimitChallenge);
        Registry.Account.FeatureTasks.CountUse(FeatureKind.LimitChallenge);
    }

    private static void Count(string deed)
    {
        Registry.Player.OwnRank.CountDeed(RankRule.LimitChallenge);
        MyHttpUtil.updateLog(LogKind.LimitChallenge, deed);
    }
}
