/*
 * Shows one quest of the event with its progress, obstacle and reward, and lets the player claim
 * it or go to where it is done. The row keeps no claim state of its own: State is worked out from
 * questObj on each read, so TakeReward marks the quest and then calls updateInfo to redraw.
 */
namespace EmberWilds;

/// <summary>The row of a quest in the new-year event.</summary>
public sealed class UI_New_Year_Quest : QuestRow
{
    /// <summary>The name of the feast in the quests' texts.</summary>
    private const string AnyFeast = "春节";

    public NewYearQuestObj questObj = null!;

    /// <summary>Shown while the reward can be claimed.</summary>
    public SceneObject packet;
    public Image reward_rarity,
        reward_icon;
    public Label reward_count,
        progress_txt;

    public Label wait_txt;

    [Count(8)]
    public Image[] crackers;

    protected override ClaimState State =>
        Claim.StateOf(questObj.IsReached, isClaimed: questObj.RewardTaken == 1);
    protected override int Feature => questObj.Record.jump_type;

    public void init(NewYearQuestObj quest)
    {
        questObj = quest;
        updateInfo();
    }

    public void updateInfo()
    {
        ShowKey();
        packet.Active = State == ClaimState.Ready;
        // The count is capped at the goal, so 12 of 10 reads 10/10; a claimed quest shows no
        // progress.
        progress_txt.Text =
            State == ClaimState.Claimed
                ? ""
                : $"进度:{Math.Min(questObj.curProgress, questObj.Goal)}/{questObj.Goal}";
        wait_txt.Text = ShortObstacle ?? "";
        Tally.Show(crackers, questObj.curProgress, questObj.Goal);
        // The name gets the feast's title in brackets, the description gets it bare.
        quest_name_txt.Text = Named(questObj.Record.name, $"【{Registry.NewYearTitle}】");
        quest_info_txt.Text = "条件:" + Named(questObj.Record.desc, Registry.NewYearTitle);
        var reward = Reward();
        ItemSlot.Show(reward_rarity, reward_icon, reward_count, reward);
        ItemSlot.PreviewOnTap(reward_rarity, reward, PreviewKind.RewardOnTop);
    }

    protected override void TakeReward()
    {
        // On false the row stays as it is and no success is announced. MarkClaimed sets the flag
        // and saves it.
        if (!Claim.MarkAndGrant(State, MarkClaimed, [Reward()], sourceInServerLog: "新年活动任务"))
            return;
        updateInfo();
        Announce.Toast("领取成功", seconds: 3);
    }

    protected override void GoThere()
    {
        Registry.Hud.NewYearWindow.Close();
        Util.GoToFeature(questObj.Record.jump_type);
    }

    /// <summary>
    /// Relies on each quest record having a reward text that can be read, since a null would pass
    /// the "!" unnoticed.
    /// </summary>
    private CollectObj Reward() => Util.ToItemObj(questObj.Record.reward_1_str)!;

    private void MarkClaimed()
    {
        questObj.RewardTaken = 1;
        SaveUtil.saveNewYearQuestAbout();
    }

    private static string Named(string text, string? feast)
    {
        // Replaces the first mention only: "春节登录" with the feast "【X】" becomes "【X】登录". A text
        // without the word comes back unchanged, and a null feast just removes the word.
        int at = text.IndexOf(AnyFeast, StringComparison.Ordinal);
        return at < 0 ? text : text[..at] + feast + text[(at + AnyFeast.Length)..];
    }
}
