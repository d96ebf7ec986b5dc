/*
 * Runs the button on a daily quest's card, which either pays the reward or leads to the feature
 * where the quest is done. ShowQuestKey sets its text and state from the quest, and
 * getQuestRewardBtnClick acts on the quest of the chosen row. After a claim, ChooseNextRewardAfter
 * moves the choice to a row whose reward is still waiting.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    private const float SecondsWithStamp = 0.5f;

    public Button quest_info_get_reward_btn;

    /// <summary>
    /// The feature to which the card's button leads; 0 for none. Daily quests keep this number in the field named
    /// day.
    /// </summary>
    private static int FeatureOf(QuestObj quest) => quest.Record.day;

    private void ShowQuestKey(QuestObj quest)
    {
        // An obstacle replaces the button's text and also stops it being pressable, so the player
        // reads why the feature can't be entered yet.
        bool leads = !quest.IsReached && FeatureOf(quest) != 0;
        string? obstacle = leads ? Util.ObstacleTo(FeatureOf(quest)) : null;
        quest_info_get_reward_btn_txt.Text = obstacle ?? LangUtil.getStr(leads ? "前往完成任务" : "领取奖励");
        new QuestKey(quest_info_get_reward_btn, quest_info_has_get).Show(
            isPressable: (leads && obstacle == null) || quest.canGetReward(),
            isPaid: quest.RewardTaken != 0
        );
    }

    public void getQuestRewardBtnClick(SceneObject? btn = null)
    {
        if (Registry.ChosenDailyQuest is not { Exists: true } row)
            return;
        var quest = row.questObj;
        if (quest.canGetReward())
        {
            quest.getQuestReward();
            Announce.Toast("领取成功", seconds: 1);
            ShowQuestKey(quest);
            row.updateInfo();
            After(SecondsWithStamp, () => ChooseNextRewardAfter(row), realTime: true);
        }
        else if (!quest.IsReached && FeatureOf(quest) != 0)
        {
            questCloseBtnClick();
            Util.GoToFeatureFor(quest.Chapter, FeatureOf(quest));
        }
    }

    private void ChooseNextRewardAfter(UI_QuestItem taken)
    {
        // The player may have chosen another row during the delay, and that choice must stand.
        // FindIndex gives -1 when no reward is left, which the pattern rejects.
        if (
            Registry.ChosenDailyQuest != taken
            || uiQuestItemList.FindIndex(row => row.questObj.canGetReward()) is not (>= 0 and var next)
        )
            return;
        ChooseQuest(uiQuestItemList[next]);
        questScrollView.Reveal(next * questGrid.Cell.Y, (next + 1) * questGrid.Cell.Y, smoothly: true);
    }
}
