namespace EmberWilds;

// The chosen mission: its place, and who goes there
public partial class V_Gameing_UI_Root_2
{
    private const int MissionRewards = 3,
        MostWalkers = 6;

    /// <summary>All that tells of the chosen mission.</summary>
    public SceneObject survior_quest_info;
    public SceneObject survior_quest_info_has_get;
    public Image survior_quest_info_icon_rarity_bg,
        survior_quest_info_icon,
        missionPlace;
    public Label survior_quest_info_name,
        survior_quest_info_desc;

    /// <summary>Claims what the survivors have brought home.</summary>
    public Button survior_quest_info_get_reward_btn;

    /// <summary>Why that key is off while they are away.</summary>
    public SceneObject missionRewardNote;
    public Puppet missionGiver;

    [Count(MostWalkers)]
    public Puppet[] missionPeople;

    /// <summary>Shows the chosen mission: its place, who goes there, and what it brings.</summary>
    public void showSurviorQuestInfo(UI_SurviorQuestItem chosen)
    {
        var mission = chosen.surviorQuestObj!;
        var row = mission.Record;
        survior_quest_info_icon_rarity_bg.Art = ItemPictures.BagFrame(row.rariry);
        survior_quest_info_icon.Art = UI_QuestItem.Picture(row.imgId);
        ItemSlot.Write(survior_quest_info_name, LangUtil.getStr(row.name), row.rariry);
        survior_quest_info_desc.Text = LangUtil.getStr(row.desc);
        ShowPlace(mission);
        for (int i = 0; i < MissionRewards; i++)
            updateSurviorQuestOneReward(i, mission);
        ShowMissionKey(mission);
    }

    /// <summary>They wait in the foreground, walk while they are away, and stand there again with what they found.</summary>
    private void ShowPlace(SurviorQuestObj mission)
    {
        missionPlace.Art = Destination.PictureOf(mission);
        missionGiver.Kind = QuestGiver.FigureOf(mission.Record.desc);
        string state = mission.State == SurviorQuestObj.Running ? "move" : "idle";
        foreach (var (i, walker) in missionPeople.Index())
        {
            walker.Object.Active = i < mission.SurvivorsNeeded;
            if (walker.RestState != state)
                walker.RestState = state;
        }
    }

    private void ShowMissionKey(SurviorQuestObj mission)
    {
        bool areBack = mission.State == SurviorQuestObj.Finished,
            isPaid = mission.State == SurviorQuestObj.Claimed;
        new QuestKey(survior_quest_info_get_reward_btn, survior_quest_info_has_get).Show(areBack, isPaid);
        missionRewardNote.Active = !areBack && !isPaid;
    }

    /// <summary>The player claims what the survivors have brought home.</summary>
    public void getSurviorQuestRewardBtnClick(SceneObject? btn = null)
    {
        if (Registry.ChosenMissionRow is not { Exists: true, surviorQuestObj: { } mission } row)
            return;
        if (mission.State != SurviorQuestObj.Finished)
        {
            ErrorLine.Show("未满足条件，不可领取", seconds: 2);
            return;
        }
        mission.getQuestReward();
        Registry.Player.SurvivorMissions.updateShowSurviorQuestList();
        updateSurviorFreePeople(); // somebody may have come along
        Announce.Toast("领取成功", seconds: 1);
        ShowMissionKey(mission);
        row.updateInfo();
        Registry.Account.SeasonQuests?.CountDeed(PassQuestKind.ClaimSurvivorReward);
    }
}
