/*
 * Shows one gold quest with its progress, reward and button, and answers the clicks on them. init
 * stores the quest and draws it; updateInfo draws it again after a claim or a purchase. The look
 * and the click both rest on State, which is worked out from the quest at each read, so the row
 * keeps no copy that could grow old.
 */
namespace EmberWilds;

/// <summary>The row of a gold quest, with its one reward.</summary>
public sealed class UI_GoldQuestItem : Component
{
    /// <summary>The moving figures that replace the pictures of some pets, by the picture's number.</summary>
    private static readonly Dictionary<int, string> LivePets = new()
    {
        [10012] = "pet_12",
        [10013] = "pet_13",
    };

    /// <summary>
    /// Set by init, which must come before anything else here, since Row and State read it.
    /// </summary>
    public GoldQuestObj goldQuestObj = null!;
    public Image rairty_img,
        item_icon;
    public SceneObject pet_icon_parent;
    public Puppet showPet;
    public Label item_count_lbl,
        questName,
        questDesc,
        progress_txt;
    public SceneObject hasOverTip,
        new_icon;
    public Button getRewardBtn;
    public Label getRewardBtnTxt;

    private GDEGoldQuestRootData Row => goldQuestObj.Record;
    private bool AsksForCharge => Row.type == GoldQuestKind.Charge;
    private ClaimState State =>
        Claim.StateOf(goldQuestObj.IsReached, isClaimed: goldQuestObj.RewardTaken != 0);

    public void init(GoldQuestObj goldQuestObj)
    {
        this.goldQuestObj = goldQuestObj;
        updateInfo();
    }

    public void updateInfo()
    {
        var state = State;
        bool isOnTheWay = state == ClaimState.Unearned;
        getRewardBtn.Object.Active = state != ClaimState.Claimed;
        // An unearned quest has a usable button only if it asks for a charge, because the button
        // then leads there instead of claiming.
        getRewardBtn.Usable = !isOnTheWay || AsksForCharge;
        FreeGift.LetEnterTake(getRewardBtn, isFree: state == ClaimState.Ready);
        getRewardBtnTxt.Text = isOnTheWay && AsksForCharge ? "前往充值" : "领 取";
        hasOverTip.Active = state == ClaimState.Claimed;
        new_icon.Active = state == ClaimState.Ready;
        ShowReward();
        // A quest to clear a chapter counts as one step, whatever its rule_value_1; for the other
        // kinds that value is the goal. Progress is capped, so 12 of 10 shows as 10/10.
        int goal = Row.type == GoldQuestKind.ClearChapter ? 1 : Row.rule_value_1;
        progress_txt.Text =
            state == ClaimState.Claimed ? "" : $"进度: {Math.Min(goldQuestObj.curProgress, goal)}/{goal}";
        questName.Text = LangUtil.getStr(Row.name, $"{Row.rule_value_1}");
        questDesc.Text = LangUtil.getStr(Row.desc, $"{Row.rule_value_1}");
    }

    public void show_item_info(SceneObject? btn) => ItemSlot.Preview(goldQuestObj.rewardItem!);

    public void getRewardBtnClick(SceneObject? btn = null)
    {
        // Read anew, as the quest may have moved on since the row was drawn. An unearned charge
        // quest leads on only when the player knows the camp; the other unearned ones just get a
        // toast.
        var state = State;
        if (state == ClaimState.Ready)
            TakeReward();
        else if (state == ClaimState.Claimed)
            return;
        else if (!AsksForCharge)
            Announce.Toast("尚未完成");
        else if (!Registry.Player.KnowsCamp)
            Announce.Toast("抵达营地后开启");
        else
            WayToCharge.Lead();
    }

    protected override void Awake()
    {
        getRewardBtn.OnClick(getRewardBtnClick);
        rairty_img.OnClick(show_item_info);
    }

    private void TakeReward()
    {
        // The claim comes first so that updateInfo draws the state after it. The quest list is
        // renewed before the group's dots are set.
        goldQuestObj.getReward();
        updateInfo();
        Registry.Player.GrowthQuests.updateShowQuestList();
        Registry.Hud.GrowthQuestsWindow.MarkRewards(Row.group);
    }

    private void ShowReward()
    {
        var reward = goldQuestObj.rewardItem!;
        // The frame image is handed over here too, so the quest's own frame has to be set
        // afterwards.
        ItemSlot.Show(rairty_img, item_icon, item_count_lbl, reward);
        rairty_img.Art = ItemPictures.BagFrame(Row.rariry); // the frame shows the rarity of the quest, not that of the reward
        // The figure and the still icon exclude each other. Both are set every time, so a row
        // given another quest doesn't keep the old figure.
        bool isAlive = LivePets.TryGetValue(reward.Record.imgId, out string? pet);
        pet_icon_parent.Active = isAlive;
        item_icon.Object.Active = !isAlive;
        showPet.Kind = pet ?? "";
    }
}
