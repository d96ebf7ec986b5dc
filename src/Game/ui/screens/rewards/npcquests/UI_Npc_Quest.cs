namespace EmberWilds;

/// <summary>A milestone of a mode, with its reward.</summary>
public sealed class UI_Npc_Quest : QuestRow
{
    public NpcQuestObj npcQuestObj = null!;

    /// <summary>Its place in the list, from 1.</summary>
    public int curIndex;
    public Image reward_rarity,
        reward_icon;
    public Label reward_count;

    /// <summary>Why its key does nothing now, or what it is good for meanwhile.</summary>
    public Label order_txt;

    /// <summary>When that opens which the milestone asks for. Stands with the milestone, since the key works all the same.</summary>
    public Label opens_txt;
    public SceneObject quest_icon_gold,
        quest_icon_coin;

    /// <summary>The stone by the way that says how far the milestone is.</summary>
    public Label goal_txt;
    public Image stone_cap;

    /// <summary>Up to the next stone it has the colour of whoever stands by it.</summary>
    public Image way;
    public Bar progress_bar;
    public Label progress_txt;
    public SceneObject waiting_card,
        claimed_card;

    /// <summary>Lies under the milestone that is next. Those behind it are dim, but for their keys.</summary>
    public SceneObject next_card;
    public Widget milestone_part;

    private static readonly Colour Ahead = Colour.Parse("4A4064");

    protected override ClaimState State =>
        Claim.StateOf(npcQuestObj.IsReached, isClaimed: npcQuestObj.RewardTaken != 0);
    protected override bool Leads => true;
    protected override int Feature => MilestoneGiver.Of(Kind)!.Feature;
    private int Kind => npcQuestObj.questType;
    private bool IsOfAdventure => Kind is GiverKind.Adventure or GiverKind.AdventureStars;

    public void init(int placeFromZero, NpcQuestObj quest)
    {
        (npcQuestObj, curIndex) = (quest, placeFromZero + 1);
        updateInfo();
    }

    public void updateInfo()
    {
        var giver = MilestoneGiver.Of(Kind)!;
        ShowKey();
        string? refusal = State == ClaimState.Ready && !IsNextClaim ? "先领前面的" : WhyKeyRefuses;
        ui_get_btn.Refuses |= refusal != null;
        bool isShut = KeyRefusals.Tell(refusal == null ? OpensAt : null, opens_txt);
        KeyRefusals.Tell(refusal ?? (isShut ? giver.UseOfKeyMeanwhile : null), order_txt);
        ui_get_btn_alert_point.Active &= IsNextClaim;
        ShowDistance();
        waiting_card.Active = State == ClaimState.Ready;
        claimed_card.Active = State == ClaimState.Claimed;
        int number = IsOfAdventure ? curIndex : npcQuestObj.Place;
        quest_name_txt.Text = LangUtil.getStr(giver.QuestName, $"{number}");
        quest_info_txt.Text = "条件:" + npcQuestObj.desc;
        var reward = Reward();
        ItemSlot.Show(reward_rarity, reward_icon, reward_count, reward);
        ItemSlot.PreviewOnTap(reward_rarity, reward);
        quest_icon_coin.Active = Kind is GiverKind.Adventure or GiverKind.Headquarters;
        quest_icon_gold.Active = !quest_icon_coin.Active;
        ShowProgress(giver.Colour);
    }

    private string? OpensAt => State == ClaimState.Unearned ? MilestoneGiver.OpensAt(npcQuestObj) : null;

    private bool IsNextClaim => IsOfAdventure || MilestoneGiver.NextClaim(Kind) == npcQuestObj.Place;

    private void ShowDistance()
    {
        const float FarAlpha = 0.62f;
        bool isAhead = !IsOfAdventure && State == ClaimState.Unearned,
            isNext =
                isAhead
                && MilestoneGiver.Quests(Kind).First(quest => !quest.IsReached).Place == npcQuestObj.Place;
        next_card.Active = isNext;
        milestone_part.Alpha = isAhead && !isNext ? FarAlpha : 1;
    }

    private void ShowProgress(Colour colour)
    {
        // of the adventure: the number of the map
        goal_txt.Text = $"{npcQuestObj.questValue1}";
        int done = Math.Min(npcQuestObj.done, npcQuestObj.goal);
        progress_txt.Text = $"{done}/{npcQuestObj.goal}";
        progress_bar.Value = (float)done / npcQuestObj.goal;
        progress_bar.Fill!.Tint = stone_cap.Tint = colour;
        way.Tint = State == ClaimState.Unearned ? Ahead : colour;
    }

    protected override void TakeReward()
    {
        if (!IsNextClaim)
        {
            Announce.Toast("请先领取前面完成的奖励", seconds: 1);
            return;
        }
        if (!Claim.MarkAndGrant(State, MarkClaimed, [Reward()], $"npc任务{Kind}任务{npcQuestObj.Place}"))
            return;
        updateInfo();
        Announce.Toast("领取成功", seconds: 3);
    }

    protected override void GoThere()
    {
        Registry.MilestonesWindow!.Close();
        if (Kind == GiverKind.Survival)
            UIManager.ShowUI(PopUp_Live_Chapter_UI.UIInfo()); // he stands on the pier from which one sets out
        else
            Util.GoToFeature(Feature);
    }

    private CollectObj Reward() => new(npcQuestObj.item1, npcQuestObj.item1Count);

    private void MarkClaimed()
    {
        npcQuestObj.RewardTaken = 1;
        if (IsOfAdventure)
        {
            MarkOnMap(Registry.Account.AdventureGame.Levels[npcQuestObj.AdventureMap - 1]);
            SaveUtil.saveGameAdventureData();
            return;
        }
        MilestoneGiver.NextClaim(Kind)++;
        if (Kind == GiverKind.Survival)
            SaveUtil.SaveSurvival();
        else
            SaveUtil.saveNpcQuestRewardAbout();
    }

    private void MarkOnMap(AdventureObj map)
    {
        switch (Kind, npcQuestObj.AdventureMode)
        {
            case (GiverKind.Adventure, MilestoneGiver.Simple):
                map.SimplePassClaim = AdventureObj.PassTaken;
                break;
            case (GiverKind.Adventure, _):
                map.DifficultPassClaim = AdventureObj.PassTaken;
                break;
            case (_, MilestoneGiver.Simple):
                map.SimpleStarRewardTaken = 1;
                break;
            default:
                map.DifficultStarRewardTaken = 1;
                break;
        }
    }
}
