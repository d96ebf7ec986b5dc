/*
 * Stores the progress of the blessing event as text under four keys: an id record composed by the
 * caller, the draw counters, and a list each for score and pool rewards. The savers of the
 * counters and lists read Registry.BlessingEvent, so it must be set before they run. Underscores
 * part the fields of a row, and bars part the rows of a list.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    /// <summary>
    /// Three free draws, then zero for single draws, tenfold draws and score, in the order in which
    /// saveBlessingDrawData writes them.
    /// </summary>
    private const string FirstBlessings = "3_0_0_0";

    /// <summary>
    /// Starts the event over. Three records are cleared, but the draw counters are set back to
    /// their first values, which restores the three free draws.
    /// </summary>
    public static void clearBlessingActivityData()
    {
        Clear("blessing_activity_id_info", "blessing_pool_reward_data", "blessing_score_reward_data");
        Save("blessing_activity_draw_data", FirstBlessings);
    }

    public static string loadBlessingIdInfo() => Load("blessing_activity_id_info");

    public static void saveBlessingIdInfo(string record) => Save("blessing_activity_id_info", record);

    /// <summary>Free draws left, single draws made, draws made in packs of ten, and the score of the draws.</summary>
    public static string loadBlessingDrawData() => Saved("blessing_activity_draw_data", FirstBlessings);

    /// <inheritdoc cref="loadBlessingDrawData"/>
    public static void saveBlessingDrawData() =>
        Save(
            "blessing_activity_draw_data",
            $"{Registry.BlessingEvent!.freeDrawCount}_{Registry.BlessingEvent!.oneDrawCount}_{Registry.BlessingEvent!.tenDrawCount}_{Registry.BlessingEvent!.curDrawScore}"
        );

    public static string loadBlessingScoreRewardData() => Load("blessing_score_reward_data");

    /// <summary>
    /// Writes a row for each score reward, its key before the underscore and its RewardTaken after
    /// it.
    /// </summary>
    public static void saveBlessingScoreRewardData() =>
        Save(
            "blessing_score_reward_data",
            string.Join(
                '|',
                Registry.BlessingEvent!.listBlessingScoreReward.Select(reward =>
                    $"{reward.Record.key}_{reward.RewardTaken}"
                )
            )
        );

    public static string loadBlessingPoolRewardData() => Load("blessing_pool_reward_data");

    /// <summary>
    /// Has the same shape as the score rewards, but the second field is hasGetNumber.
    /// </summary>
    public static void saveBlessingPoolRewardData() =>
        Save(
            "blessing_pool_reward_data",
            string.Join(
                '|',
                Registry.BlessingEvent!.listBlessingPoolReward.Select(reward =>
                    $"{reward.Record.key}_{reward.hasGetNumber}"
                )
            )
        );
}
