namespace EmberWilds;

/// <summary>The rules of the rescue.</summary>
public static class RescueMission
{
    /// <summary>How many rescued survivors end a run.</summary>
    public const int SurvivorsToRescue = 3;

    /// <summary>The difficulty for which the last gift is given.</summary>
    public const int LastMilestone = 95;

    private const int MilestoneStep = 5,
        SweepExperience = 70;

    /// <summary>Each kit protects from one of the three kinds of fog in the rescue.</summary>
    public static CollectObj[] Kits =>
        [
            .. Enumerable
                .Range(1, 3)
                .Select(kind => new CollectObj(GradedKey.Of($"kit{kind}", Rarity.White), count: 1)),
        ];

    public static Price SweepPrice => new(2000, Currency.Coins);

    /// <summary>The difficulty for which the next gift is given.</summary>
    public static int NextMilestone => Registry.Account.ClaimedRescueMilestone + MilestoneStep;

    public static bool HasGift =>
        NextMilestone <= LastMilestone && Registry.Account.RescueLevel >= NextMilestone;

    public static void BeginDay(string serverTime) =>
        SaveUtil.AllOrNothing(() =>
        {
            (Registry.Account.RescueTriesLeft, Registry.Account.LastRescueRankingPlace) = (
                DailyTries.Rescues,
                0
            );
            Registry.Account.RescueRankingRewardTaken = 0;
            SaveUtil.SaveRescue();
            SaveUtil.saveYingJiuRefreshTime(serverTime);
        });

    public static string? Refusal() =>
        Registry.Account.RescueTriesLeft < 1 ? "次数不足，请等待明日恢复"
        : HasGift ? "难度奖励已经可以领取，请先领取"
        : null;

    public static void Begin(Map_1300_Event place)
    {
        SpendTry();
        Registry.Player.ResetRunRates();
        Registry.Player.RunBuffs.clearAllBuff();
        (Registry.IsInRescue, Registry.RescuedSurvivors) = (true, 0);
        place.startEvent();
    }

    public static void Sweep()
    {
        SpendTry();
        Util.dropItem(
            Registry.HeroObject!,
            new DropSerObj("ying_jiu_reward_box", DropSerObj.RescueSweep),
            goesIntoBag: true
        );
        Registry.Account.GainRescueExperience(SweepExperience);
    }

    private static void SpendTry()
    {
        Registry.Account.RescueTriesLeft--;
        SaveUtil.SaveRescue();
        Registry.Account.FeatureTasks.CountUse(FeatureKind.Rescue);
    }
}
