/*
 * Reads the blessing draw's config into lists of score goals, rare rewards, rank rewards and
 * ordinary items, and joins them with the player's saved progress. Build starts from empty lists,
 * calls an init method for each section that the config has, and then loads the draw counts and
 * the score. The init methods here append, so they rely on that fresh start; those for goals and
 * rare rewards also restore what was taken or won.
 */
using System.Text.Json;

namespace EmberWilds;

/// <summary>The blessing draw: a few rare rewards among ordinary ones, and a score for every draw.</summary>
public partial class BlessingActivityObj : ServerEvent
{
    /// <summary>The index of the score in the saved record of draws.</summary>
    private const int ScoreField = 3;

    public bool curBlessActivityOpenState
    {
        get => IsOpen;
        set => IsOpen = value;
    }
    public string curBlessActivityName => Title;
    public string curBlessActivityId => Id;
    public DateTime curBlessActivityStartTime => StartTime;
    public DateTime curBlessActivityEndTime => EndTime;

    public List<BlessingScoreRewardObj> listBlessingScoreReward = [];

    public List<BlessingPoolRewardObj> listBlessingPoolReward = [];

    public List<GDESellRootData> listBlessingRankReward = [];

    public List<BlessingItem> listBlessingNormalItem = [];

    public int freeDrawCount;

    public int oneDrawCount;

    /// <summary>How many draws the player has made in packs of ten: each pack adds ten.</summary>
    public int tenDrawCount;

    public int curDrawScore;

    /// <summary>
    /// A config without a level passes for everyone, and so does one that comes before there is a
    /// player. Otherwise the player's level must reach it: level 10 passes for 10, level 9 doesn't.
    /// </summary>
    protected override bool CanOpen(JsonElement config) =>
        !config.Has("level") || Registry.Player is not { } player || player.curLevel >= config.Number("level");

    protected override void Build(JsonElement config)
    {
        (listBlessingScoreReward, listBlessingPoolReward, RewardsByPlace, listBlessingNormalItem) = (
            [],
            [],
            [],
            []
        );
        if (config.Has("integral_rewards"))
            initScoreReward(config.GetProperty("integral_rewards"));
        if (config.Has(Names.RewardList))
            initRankReward(config.GetProperty(Names.RewardList));
        if (config.Has("rare_items"))
            initPoolReward(config.GetProperty("rare_items"));
        if (config.Has("normal_items"))
            initNormalPoolReward(config.GetProperty("normal_items"));

        // A record of 2_5_30_370 means 2 free draws, 5 single ones, 30 in packs of ten (three
        // packs) and a score of 370.
        var draws = new SavedRecord("blessing draws", SaveUtil.loadBlessingDrawData(), separator: '_');
        (freeDrawCount, oneDrawCount, tenDrawCount, curDrawScore) = (
            draws.Amount(0),
            draws.Amount(1),
            draws.Amount(2),
            draws.Amount(ScoreField)
        );
    }

    public void initScoreReward(JsonElement array)
    {
        foreach (var entry in array.EnumerateArray())
            listBlessingScoreReward.Add(
                new BlessingScoreRewardObj(entry.As<BlessingScoreRewardData>(), rewardTaken: 0)
            );
        RestoreGoals(listBlessingScoreReward, SaveUtil.saveBlessingScoreRewardData);
    }

    /// <summary>
    /// Shared with Owed, which passes the goals of an old event and a save that does nothing. Field
    /// 1 is the taken mark, 0 while the reward is still open.
    /// </summary>
    private static void RestoreGoals(List<BlessingScoreRewardObj> goals, Action save) =>
        Restore(
            goals,
            r => r.Record.key,
            SaveUtil.loadBlessingScoreRewardData(),
            separator: '_',
            (reward, record) => reward.RewardTaken = record.Amount(1),
            save
        );

    public void initPoolReward(JsonElement array)
    {
        foreach (var entry in array.EnumerateArray())
            listBlessingPoolReward.Add(
                new BlessingPoolRewardObj(entry.As<BlessingPoolRewardData>(), timesWon: 0)
            );
        // Field 1 here is a number of wins, not a mark, and CanGet compares it with the reward's
        // limit.
        Restore(
            listBlessingPoolReward,
            r => r.Record.key,
            SaveUtil.loadBlessingPoolRewardData(),
            separator: '_',
            (reward, record) => reward.hasGetNumber = record.Amount(1),
            SaveUtil.saveBlessingPoolRewardData
        );
    }

    public void initNormalPoolReward(JsonElement array)
    {
        foreach (var entry in array.EnumerateArray())
            listBlessingNormalItem.Add(entry.As<BlessingItem>());
    }
}
