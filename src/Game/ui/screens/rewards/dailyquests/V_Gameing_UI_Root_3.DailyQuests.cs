namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject questMain;
    public SceneObject uiQuestGrid,
        questItemPb,
        quest_close_btn,
        quest_info_has_get;
    public ScrollView questScrollView;
    public Grid questGrid;

    public List<UI_QuestItem> uiQuestItemList = [];

    private WindowDoor QuestDoor =>
        new(questMain, questCloseBtnClick, Door.OpensWhileNoneIsOpen, Sound: "ui_open_achieve");

    private RowList<UI_QuestItem> QuestRows => field ??= new(questItemPb, questGrid, uiQuestItemList);

    public void initQuest() => quest_close_btn.OnClick(questCloseBtnClick);

    private void WireDailyQuests() => quest_info_get_reward_btn.OnClick(getQuestRewardBtnClick);

    public void readyOpenQuest() => openQuest();

    public void openQuest()
    {
        if (QuestDoor.Open())
            ListQuests();
    }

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

    public void questCloseBtnClick(SceneObject? btn = null)
    {
        if (!QuestDoor.Close(btn))
            return;
        RowList.ChooseNone(ref Registry.ChosenDailyQuest);
        QuestRows.Clear();
    }
}
