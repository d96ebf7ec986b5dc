namespace EmberWilds;

// The day's quests, and whoever asks for the chosen one
public partial class V_Gameing_UI_Root_3
{
    /// <summary>The window with the day's quests.</summary>
    public SceneObject questMain;
    public SceneObject uiQuestGrid,
        questItemPb,
        quest_close_btn,
        quest_info_has_get;
    public ScrollView questScrollView;
    public Grid questGrid;
    public Image quest_info_icon_rarity_bg,
        quest_info_icon;
    public Label quest_info_name,
        quest_info_desc,
        quest_progress_txt,
        quest_refresh_info_txt,
        quest_info_get_reward_btn_txt;
    public Bar quest_info_pro;
    public Button quest_info_get_reward_btn;
    public Puppet questGiver;

    [Count(3)]
    public Image[] questRewardRarityArr,
        questRewardIconArr;

    [Count(3)]
    public Label[] questRewardCountArr;

    /// <summary>The red shine over the first reward of the quests that the others count for.</summary>
    public UI_Loop_Anim quest_info_reward_1_rarity_8_anim_up;

    /// <summary>The day's quests.</summary>
    public List<UI_QuestItem> uiQuestItemList = [];

    private WindowDoor QuestDoor =>
        new(questMain, questCloseBtnClick, Door.OpensWhileNoneIsOpen, Sound: "ui_open_achieve");

    private RowList<UI_QuestItem> QuestRows => field ??= new(questItemPb, questGrid, uiQuestItemList);

    /// <summary>Wires the key that closes the day's quests.</summary>
    public void initQuest() => quest_close_btn.OnClick(questCloseBtnClick);

    private void WireDailyQuests() => quest_info_get_reward_btn.OnClick(getQuestRewardBtnClick);

    /// <summary>Opens the day's quests.</summary>
    public void readyOpenQuest() => openQuest();

    public void openQuest()
    {
        if (QuestDoor.Open())
            ListQuests();
    }

    /// <summary>A new day has begun: the window shows it if it is open.</summary>
    public void BeginQuestDay()
    {
        if (QuestDoor.IsOpen)
            ListQuests();
    }

    private void ListQuests()
    {
        var quests = Registry.Player.DailyQuests;
        quests.updateShowQuestList();
        QuestRows.Fill(
            [.. quests.rewardQuestList, .. quests.progressQuestList, .. quests.overQuestList],
            (row, quest) => row.init(quest)
        );
        ChooseQuest(uiQuestItemList[0]);
        quest_refresh_info_txt.Text = LangUtil.getStr("每日{0}重置", ClacUtil.getResetTimeStr());
    }

    public void ChooseQuest(UI_QuestItem row)
    {
        RowList.Choose(ref Registry.ChosenDailyQuest, row);
        showQuestInfo(row);
    }

    public void showQuestInfo(UI_QuestItem chosen)
    {
        var quest = chosen.questObj;
        var row = quest.Record;
        quest_info_icon_rarity_bg.Art = ItemPictures.BagFrame(row.rariry);
        quest_info_icon.Art = UI_QuestItem.Picture(row.imgId);
        quest_info_name.Text = UI_QuestItem.NameOf(quest, chapterName: "通关第{0}章1次");
        quest_info_desc.Text = QuestGiver.Lines(row.desc);
        questGiver.Kind = QuestGiver.FigureOf(row.desc);
        int progress = quest.IsReached ? quest.Goal : quest.curProgress;
        quest_info_pro.Value = (float)progress / quest.Goal;
        quest_progress_txt.Text = $"{progress}/{quest.Goal}";
        new RewardSlots(questRewardRarityArr, questRewardIconArr, questRewardCountArr).Show(
            row.reward_1_str,
            row.reward_2_str,
            row.reward_3_str
        );
        bool isGrand = row.type is DailyQuestKind.FinishQuests or DailyQuestKind.FinishMoreQuests;
        quest_info_reward_1_rarity_8_anim_up.Object.Active = isGrand;
        if (isGrand)
            quest_info_reward_1_rarity_8_anim_up.ShowRedShine();
        ShowQuestKey(quest);
    }

    /// <summary>Where the key on the card leads; 0 = nowhere. Quests of a day have no other use for this field.</summary>
    private static int FeatureOf(QuestObj quest) => quest.Record.day;

    /// <summary>It takes the reward, or leads to the work.</summary>
    private void ShowQuestKey(QuestObj quest)
    {
        bool leads = !quest.IsReached && FeatureOf(quest) != 0;
        string? obstacle = leads ? Util.ObstacleTo(FeatureOf(quest)) : null;
        quest_info_get_reward_btn_txt.Text = obstacle ?? LangUtil.getStr(leads ? "前往完成任务" : "领取奖励");
        new QuestKey(quest_info_get_reward_btn, quest_info_has_get).Show(
            isPressable: (leads && obstacle == null) || quest.canGetReward(),
            isPaid: quest.RewardTaken != 0
        );
    }

    /// <summary>Claims the reward of the chosen quest, or leads to where it is done.</summary>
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
        }
        else if (!quest.IsReached && FeatureOf(quest) != 0)
        {
            questCloseBtnClick();
            Util.GoToFeatureFor(quest.Chapter, FeatureOf(quest));
        }
    }

    /// <summary>Closes the day's quests.</summary>
    public void questCloseBtnClick(SceneObject? btn = null)
    {
        if (!QuestDoor.Close(btn))
            return;
        RowList.ChooseNone(ref Registry.ChosenDailyQuest);
        QuestRows.Clear();
    }
}
