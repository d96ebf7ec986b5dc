/*
 * Supplies the blessing draw's names, saved id and score, server requests and entry button to the
 * base class, and works out what an old event still owes. Owed takes the goals from the old config
 * but the player's progress from the save, so that event's save must still be there when it runs.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class BlessingActivityObj
{
    /// <summary>
    /// Build also looks up RewardList in the config, so it must match the server's name for the
    /// rank rewards.
    /// </summary>
    protected override ServerEventNames Names { get; } =
        new(
            Name: "祈福",
            IdWhenMissing: "",
            KeyOfRestoredId: "download_succ_blessing",
            EntryOfRestoredId: "blessingId",
            LeastRestoredScore: 0,
            RewardList: "rank_rewards",
            Ranking: "prayer_rank_",
            MailTitle: "祈福活动排名结算！",
            NameInLetter: "祈福活动",
            MailKind: EventRankType.Blessing,
            Toast: "祈福排名奖励已发送至邮箱"
        );

    public override List<GDESellRootData> RewardsByPlace
    {
        get => listBlessingRankReward;
        protected set => listBlessingRankReward = value;
    }

    protected override string SavedId
    {
        get => SaveUtil.loadBlessingIdInfo();
        set => SaveUtil.saveBlessingIdInfo(value);
    }

    /// <summary>The saved score: the last field of the record of draws.</summary>
    protected override string SavedScore => SaveUtil.loadBlessingDrawData().Split('_')[^1];

    protected override IEnumerable<List<CollectObj>> Owed(JsonElement old)
    {
        var goals = old.List<BlessingScoreRewardData>("integral_rewards")
            .ConvertAll(goal => new BlessingScoreRewardObj(goal, rewardTaken: 0));
        // The empty action keeps this reading of an old event from writing to the save.
        RestoreGoals(goals, save: () => { });
        int score = new SavedRecord("blessing draws", SaveUtil.loadBlessingDrawData(), separator: '_').Amount(
            ScoreField
        );
        // With a score of 370 and goals at 100, 300 and 500, of which the first is taken, just the
        // 300 goal is owed. All owed goals share one list.
        var waiting = goals.FindAll(goal => goal.RewardTaken == 0 && goal.ScoreNeeded <= score);
        return waiting.Count > 0 ? [waiting.ConvertAll(goal => goal.Item)] : [];
    }

    protected override void ForgetSave() => SaveUtil.clearBlessingActivityData();

    protected override void UploadScore(int score) => MyHttpUtil.updateBlessingScoreForRank(score);

    protected override void AskForRewards(string id, string nextEventJson) =>
        MyHttpUtil.getPrayerRankReward(id, nextEventJson);

    protected override void ShowButton() => Registry.BlessingWindow?.openEnterBtn();
}
