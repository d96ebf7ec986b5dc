namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public Image quest_info_icon_rarity_bg,
        quest_info_icon;
    public Label quest_info_name,
        quest_info_desc,
        quest_progress_txt,
        quest_refresh_info_txt,
        quest_info_get_reward_btn_txt;
    public Bar quest_info_pro;

    public Puppet questGiver;

    [Count(3)]
    public Image[] questRewardRarityArr,
        questRewardIconArr;

    [Count(3)]
    public Label[] questRewardCountArr;

    public UI_Loop_Anim quest_info_reward_1_rarity_8_anim_up;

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
}
