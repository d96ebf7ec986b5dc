using System.Globalization;

namespace EmberWilds;

// The chosen mission: its place, who goes there, and what they bring home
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

    [Count(MissionRewards)]
    public Image[] surviorQuestRewardRarityArr,
        surviorQuestRewardIconArr;

    [Count(MissionRewards)]
    public Label[] surviorQuestRewardCountArr;

    /// <summary>Question marks over what they will bring.</summary>
    [Count(MissionRewards)]
    public SceneObject[] surviorQuestRewardWenHaoArr;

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

    /// <summary>Before they are back, it is only known what they are looking for.</summary>
    public void updateSurviorQuestOneReward(int place, SurviorQuestObj surviorQuestObj)
    {
        bool areBack = surviorQuestObj.State is SurviorQuestObj.Finished or SurviorQuestObj.Claimed;
        surviorQuestRewardWenHaoArr[place].Active = !areBack;
        surviorQuestRewardRarityArr[place].Object.Parent!.Active = areBack
            ? ShowFound(place, surviorQuestObj.drop_list)
            : ShowHopedFor(place, surviorQuestObj.Record);
    }

    private bool ShowFound(int place, List<CollectObj> found)
    {
        if (place >= found.Count)
            return false;
        var slot = surviorQuestRewardRarityArr[place];
        ItemSlot.Show(slot, surviorQuestRewardIconArr[place], surviorQuestRewardCountArr[place], found[place]);
        ItemSlot.PreviewOnTap(slot, found[place]);
        return true;
    }

    /// <summary>Gear is only known by its kind: the number behind it is a picture.</summary>
    private bool ShowHopedFor(int place, GDEQuestRootData row)
    {
        string[] rewards = [row.reward_1_str, row.reward_2_str, row.reward_3_str];
        if (rewards[place].Split('*') is not [var key, var number] || EventRewards.IsNone(key))
            return false;
        var (slot, icon) = (surviorQuestRewardRarityArr[place], surviorQuestRewardIconArr[place]);
        surviorQuestRewardCountArr[place].Text = "";
        if (SurviorQuestObj.IsGear(key))
        {
            slot.Art = ItemPictures.BagFrame(Rarity.Orange);
            icon.Art = ItemPictures.Icon(int.Parse(number, CultureInfo.InvariantCulture));
            slot.OnClick(_ => Announce.Toast("带回来才知道是哪一件"));
            return true;
        }
        var item = new CollectObj(key, count: 1);
        ItemSlot.Show(slot, icon, item);
        ItemSlot.PreviewOnTap(slot, item);
        return true;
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
