namespace EmberWilds;

/// <summary>The row of a milestone in a mode, with its reward.</summary>
public sealed partial class UI_Npc_Quest : QuestRow
{
    public NpcQuestObj npcQuestObj = null!;

    /// <summary>The place of the milestone in the list, from 1.</summary>
    public int curIndex;
    public Image reward_rarity,
        reward_icon;
    public Label reward_count;

    /// <summary>
    /// The text that says why the row's button does nothing now, or what the button can be used for meanwhile.
    /// </summary>
    public Label order_txt;

    /// <summary>
    /// The text that says when the player can begin to work towards the milestone, for example when an island opens.
    /// </summary>
    public Label opens_txt;
    public SceneObject quest_icon_gold,
        quest_icon_coin;

    public SceneObject waiting_card,
        claimed_card;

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

    protected override void GoThere()
    {
        Registry.MilestonesWindow!.Close();
        if (Kind == GiverKind.Survival)
            UIManager.ShowUI(PopUp_Live_Chapter_UI.UIInfo()); // the player is already at the pier, where this person stands, so only the sea chart has to open
        else
            Util.GoToFeature(Feature);
    }
}
