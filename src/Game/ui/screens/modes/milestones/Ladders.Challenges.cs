/*
 * Defines the ladders for the limit challenge and the rescue, both of which end at level 95 and
 * read their rewards through OfChallenge. A key without a row in the data gives an empty list of
 * rewards.
 */
namespace EmberWilds;

public static partial class Ladders
{
    /// <summary>
    /// The saved number is the next level to claim, so from 1 the steps are 1, 6, 11 and so on up
    /// to 91; 96 lies beyond the last level.
    /// </summary>
    private static Ladder LimitChallenge =>
        new()
        {
            Claimed = () => ref Registry.Account.NextLimitChallengeMilestone,
            Progress = () => Registry.Account.LimitChallengeProficiency,
            Last = LastChallengeLevel,
            StepsBetweenRewards = Fifth,
            BeginsAtFirst = true,
            Rewards = level => OfChallenge($"ji_xian_level_{level}"),
            Tip = _ => "熟练度达到{0}级可领取",
            Save = SaveUtil.SaveLimitChallenge,
            TellOwner = () => Registry.RewardWindows?.ShowLimitMilestone(),
        };

    /// <summary>
    /// The saved number is the level claimed last, so from 0 the steps are 5, 10 and so on up to
    /// 95.
    /// </summary>
    private static Ladder Rescue =>
        new()
        {
            Claimed = () => ref Registry.Account.ClaimedRescueMilestone,
            Progress = () => Registry.Account.RescueLevel,
            Last = LastChallengeLevel,
            StepsBetweenRewards = Fifth,
            Rewards = level => OfChallenge($"ying_jiu_level_{level}"),
            PaysInSinglePieces = true,
            Tip = _ => "难度{0}级奖励",
            Save = SaveUtil.SaveRescue,
            TellOwner = () => Registry.Hud?.RescueWindow.ShowMilestone(),
        };

    /// <summary>Returns the rewards of a challenge's level: three items that share one count.</summary>
    private static List<CollectObj> OfChallenge(string key) =>
        GdeRootUtil.getRootData<GDEJiXianRootData>(key) is { } row
            ? RewardSlots.Read(
                new[] { row.reward_1, row.reward_2, row.reward_3 }.Select(item => $"{item}*{row.reward_count}")
            )
            : [];
}
