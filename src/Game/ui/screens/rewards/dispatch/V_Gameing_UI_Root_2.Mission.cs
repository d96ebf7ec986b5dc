using System.Globalization;
using Engine;
using static EmberWilds.MyGameGolbal;

namespace EmberWilds;

// The chosen mission: its place, who goes there, and what they bring home
public partial class V_Gameing_UI_Root_2
{
    private const int MissionRewards = 3,
        MostWalkers = 6;
    private static readonly Colour Pressable = Colour.FromBytes(253, 255, 122),
        NotPressable = Colour.FromBytes(173, 173, 173);

    public SceneObject survior_quest_info,
        survior_quest_info_has_get;
    public Image survior_quest_info_icon_rarity_bg,
        survior_quest_info_icon,
        missionPlace;
    public Label survior_quest_info_name,
        survior_quest_info_desc,
        survior_quest_info_get_reward_btn_txt;
    public Button survior_quest_info_get_reward_btn;
    public Puppet missionGiver;

    [Count(MostWalkers)]
    public Puppet[] missionPeople;

    [Count(MissionRewards)]
    public Image[] surviorQuestRewardRarityArr,
        surviorQuestRewardIconArr;

    [Count(MissionRewards)]
    public Label[] surviorQuestRewardCountArr;

    [Count(MissionRewards)]
    public SceneObject[] surviorQuestRewardWenHaoArr;

    public void showSurviorQuestInfo(UI_SurviorQuestItem surviorQuestItemJs)
    {
        var mission = surviorQuestItemJs.surviorQuestObj!;
        var row = mission.baseData;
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
        missionGiver.Kind = QuestGiver.FigureOf(mission.baseData.desc);
        string state = mission.doing_type == SurviorQuestObj.Running ? "move" : "idle";
        foreach (var (i, walker) in missionPeople.Index())
        {
            walker.Object.Active = i < mission.value1;
            if (walker.Rest != state)
                walker.Rest = state;
        }
    }

    private void ShowMissionKey(SurviorQuestObj mission)
    {
        bool isClaimed = mission.doing_type == SurviorQuestObj.Claimed,
            isReady = mission.doing_type == SurviorQuestObj.Finished;
        survior_quest_info_has_get.Active = isClaimed;
        survior_quest_info_get_reward_btn.Object.Active = !isClaimed;
        survior_quest_info_get_reward_btn.Usable = isReady;
        survior_quest_info_get_reward_btn_txt.Tint = isReady ? Pressable : NotPressable;
    }

    /// <summary>What they will find isn't known before they are back.</summary>
    public void updateSurviorQuestOneReward(int idx, SurviorQuestObj surviorQuestObj)
    {
        var mission = surviorQuestObj;
        bool isKnown = mission.doing_type is SurviorQuestObj.Finished or SurviorQuestObj.Claimed;
        var slot = surviorQuestRewardRarityArr[idx];
        surviorQuestRewardWenHaoArr[idx].Active = !isKnown;
        surviorQuestRewardCountArr[idx].Text = "";
        if (isKnown)
        {
            slot.Object.Parent!.Active = idx < mission.drop_list.Count;
            if (idx >= mission.drop_list.Count)
                return;
            var found = mission.drop_list[idx];
            ItemSlot.Show(slot, surviorQuestRewardIconArr[idx], surviorQuestRewardCountArr[idx], found);
            ItemSlot.PreviewOnTap(slot, found);
            return;
        }
        var row = mission.baseData;
        string[] reward = (
            idx switch
            {
                0 => row.reward_1_str,
                1 => row.reward_2_str,
                _ => row.reward_3_str,
            }
        ).Split('*');
        slot.Object.Parent!.Active = !EventRewards.IsNone(reward[0]);
        if (EventRewards.IsNone(reward[0]))
            return;
        var (picture, rarity) = Expected(reward);
        slot.Art = ItemPictures.BagFrame(rarity);
        surviorQuestRewardIconArr[idx].Art = ItemPictures.Icon(picture);
        slot.OnClick(_ => { });
    }

    /// <summary>Gear is only known by its kind: the number behind it is a picture.</summary>
    private static (int Picture, int Rarity) Expected(string[] reward)
    {
        if (SurviorQuestObj.IsGear(reward[0]))
            return (int.Parse(reward[1], CultureInfo.InvariantCulture), Rarity.Orange);
        var item = GdeRootUtil.Needed<GDEItemRootData>(reward[0]);
        return (item.imgId, item.rarity);
    }

    public void getSurviorQuestRewardBtnClick(SceneObject? btn)
    {
        if (last_click_survior_quest_item_js is not { IsAlive: true, surviorQuestObj: { } mission } row)
            return;
        if (mission.doing_type != SurviorQuestObj.Finished)
        {
            ErrorLine.Show("未满足条件，不可领取", 2);
            return;
        }
        mission.getQuestReward();
        Missions.updateShowSurviorQuestList();
        Announce.Toast("领取成功", 1);
        ShowMissionKey(mission);
        row.updateInfo();
        sysObj!.passQuestListObj?.check_one_quest_progress(PassQuestKind.ClaimSurvivorReward, 1, 0, "0");
    }
}
