/*
 * Fills the card of the chosen mission and pays its reward. showSurviorQuestInfo draws the card
 * from the row's mission: its texts, place, figures, three rewards and the key.
 * getSurviorQuestRewardBtnClick pays only a finished mission, then updates the key and the row in
 * place without dealing out the list again.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    private const int MissionRewards = 3,
        MostWalkers = 6;

    public SceneObject survior_quest_info;
    public SceneObject survior_quest_info_has_get;
    public Image survior_quest_info_icon_rarity_bg,
        survior_quest_info_icon,
        missionPlace;
    public Label survior_quest_info_name,
        survior_quest_info_desc;

    public Button survior_quest_info_get_reward_btn;
    public SceneObject missionRewardNote;
    public Puppet missionGiver;

    [Count(MostWalkers)]
    public Puppet[] missionPeople;

    /// <summary>
    /// The row must hold a mission, so init has to come first.
    /// </summary>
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

    /// <summary>Shows the place of the mission with its survivors.</summary>
    private void ShowPlace(SurviorQuestObj mission)
    {
        missionPlace.Art = Destination.PictureOf(mission);
        missionGiver.Kind = QuestGiver.FigureOf(mission.Record.desc);
        string state = mission.State == SurviorQuestObj.Running ? "move" : "idle";
        foreach (var (i, walker) in missionPeople.Index())
        {
            // As many figures show as the mission needs people: for 2, the walkers at 0 and 1. A
            // mission that needs more than there are figures shows them all.
            walker.Object.Active = i < mission.SurvivorsNeeded;
            if (walker.RestState != state)
                walker.RestState = state;
        }
    }

    /// <summary>
    /// Finished makes the key pressable and Claimed shows the reward as paid. In the other states
    /// the note stands there instead.
    /// </summary>
    private void ShowMissionKey(SurviorQuestObj mission)
    {
        bool areBack = mission.State == SurviorQuestObj.Finished,
            isPaid = mission.State == SurviorQuestObj.Claimed;
        new QuestKey(survior_quest_info_get_reward_btn, survior_quest_info_has_get).Show(areBack, isPaid);
        missionRewardNote.Active = !areBack && !isPaid;
    }

    public void getSurviorQuestRewardBtnClick(SceneObject? btn = null)
    {
        // Nothing happens when no row is chosen, or when the row is gone or holds no mission.
        if (Registry.ChosenMissionRow is not { Exists: true, surviorQuestObj: { } mission } row)
            return;
        if (mission.State != SurviorQuestObj.Finished)
        {
            ErrorLine.Show("未满足条件，不可领取", seconds: 2);
            return;
        }
        // Comes before the updates below, which show the state and the count of people that the
        // claim leaves behind.
        mission.getQuestReward();
        Registry.Player.SurvivorMissions.updateShowSurviorQuestList();
        updateSurviorFreePeople(); // the survivors may have brought somebody along
        Announce.Toast("领取成功", seconds: 1);
        ShowMissionKey(mission);
        row.updateInfo();
        // There may be no season quests, and then the deed is not counted.
        Registry.Account.SeasonQuests?.CountDeed(PassQuestKind.ClaimSurvivorReward);
    }
}
