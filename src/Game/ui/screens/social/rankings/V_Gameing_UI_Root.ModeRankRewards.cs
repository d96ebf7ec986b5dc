/*
 * Handles the rewards for the last world boss and rescue rankings, and the alert on the adventure
 * game's window. A last place of 0 means that the player wasn't ranked. The reward buttons then
 * answer with a toast, and otherwise open the milestones of their kind.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public Button rewardBtnForBossDamage,
        helpBtnForBossDamage,
        rewardBtnForYingJiuTimeRank;

    public SceneObject rewardBtnForBossDamageNewIcon;
    public SceneObject rewardBtnForYingJiuTimeRankNewIcon;

    /// <summary>
    /// An icon needs both a place and an untaken reward: place 7 with 0 taken lights it, while
    /// place 0 or a taken reward leaves it dark.
    /// </summary>
    public void ShowRankRewards()
    {
        var account = Registry.Account;
        rewardBtnForBossDamageNewIcon.Active =
            account.LastWorldBossRankingPlace != 0 && account.WorldBossRankingRewardTaken == 0;
        rewardBtnForYingJiuTimeRankNewIcon.Active =
            account.LastRescueRankingPlace != 0 && account.RescueRankingRewardTaken == 0;
    }

    public void rewardBtnForBossDamageClick(SceneObject? btn) =>
        OpenRankReward(Registry.Account.LastWorldBossRankingPlace, MilestoneKind.WorldBossRank);

    public void rewardBtnForYingJiuTimeRankClick(SceneObject? btn) =>
        OpenRankReward(Registry.Account.LastRescueRankingPlace, MilestoneKind.RescueRank);

    private static string? RewardRefusal(int lastPlace) => lastPlace == 0 ? "上次未进榜" : null;

    /// <param name="reward">A <see cref="MilestoneKind"/>.</param>
    private void OpenRankReward(int lastPlace, int reward)
    {
        if (lastPlace == 0)
            Announce.Toast("你上次未进入榜单，请等待明日结算");
        else
            OpenMilestones(reward);
    }

    public void helpBtnForBossDamageClick(SceneObject? btn) => RewardWindows.ShowHelp(HelpTopic.WorldBoss);

    /// <summary>
    /// Runs after each like given from a row. It leaves the alert as it was unless the adventure
    /// ranking is the one shown and its game window exists, because the rows would otherwise belong
    /// to another ranking.
    /// </summary>
    public void updateAdentureRankAlertPoint()
    {
        if (ShownRanking != RankType.Adventure || Registry.AdventureGameWindow is not { } adventure)
            return;
        var likes = LikeBoard.Of(RankType.Adventure)!;
        // Looks only at the first rows, where likes are possible, and skips rows without a player
        // id.
        bool canLike = uiNormalRankItemJsList
            .Take(RankedRow.PlacesWithLikes)
            .Any(row => row.player_id != "" && likes.Offers(row.player_id));
        adventure.rot_rank_alert?.Active = canLike;
    }
}
