/*
 * Draws one quest of a power ranking and pays its gold. PowerQuestPage calls init with the quest,
 * the board's number and the quest's number from 1, and updateInfo then derives the row's look
 * from whether the quest is taken, waiting or not yet reached. A claim marks the quest, saves its
 * board and calls updateInfo again, then refreshes the window's dots.
 */
namespace EmberWilds;

/// <summary>The row of a quest that pays gold for a place in a power ranking.</summary>
public sealed class UI_PowerQuestItem : Component
{
    /// <summary>
    /// Both arrays are read at type - 1, so kind 1 takes the first entry and kind 2 the second; a
    /// further kind needs an entry in each.
    /// </summary>
    private static readonly string[] Colours = ["[3CFFF7]", "[FF63F4]"],
        Rankings = ["本区战力榜", "跨区战力榜"];

    public Label name_txt,
        desc_txt,
        count_txt;
    public SceneObject hasOverTip,
        waiting_card,
        new_icon;

    public Image place_bg;
    public Label place_txt;
    public Button claimBtn;

    public PowerQuestObj powerQuestObj = null!;

    /// <summary>The <see cref="PowerQuestBoard.Kind"/> of the quest's board, from 1.</summary>
    public int type;

    public int idx;

    private PowerQuestBoard Board =>
        type == PowerQuestBoard.OfOwnZone.Kind ? PowerQuestBoard.OfOwnZone : PowerQuestBoard.OfAllZones;

    public void init(PowerQuestObj powerQuestObj, int boardKind, int questNumber)
    {
        (this.powerQuestObj, this.type, this.idx) = (powerQuestObj, boardKind, questNumber);
        claimBtn.OnClick(claimBtnClick);
        updateInfo();
    }

    public void updateInfo()
    {
        bool isTaken = powerQuestObj.RewardTaken == 1;
        claimBtn.Object.Active = !isTaken;
        bool isWaiting = PowerQuestBoard.IsWaiting(powerQuestObj);
        claimBtn.Usable = waiting_card.Active = new_icon.Active = isWaiting;
        // A quest that was taken gets a text here too, but its button is hidden above.
        claimBtn.Text =
            isWaiting ? "领取"
            : Board.IsOpen ? "未达到"
            : "未开启";
        new RankMedal(place_bg, place_txt, Podium: []).Show(powerQuestObj.Goal);
        hasOverTip.Active = isTaken;
        string colour = Colours[type - 1];
        name_txt.Text =
            $"{colour}任务{idx}: {Rankings[type - 1]}达到[-][3CFF96]{powerQuestObj.Goal}名[-]{colour}可领[-]";
        desc_txt.Text = $"奖励金币 x{powerQuestObj.reward_count}";
        count_txt.Text = ItemSlot.Times(powerQuestObj.reward_count);
    }

    public void claimBtnClick(SceneObject? btn)
    {
        // Keeps a second click from paying again: once Mark has set RewardTaken to 1, IsWaiting is
        // false.
        if (!PowerQuestBoard.IsWaiting(powerQuestObj))
            return;
        Audio_Util.Play("ui_click");
        Claim.MarkAndGrant(
            stateNow: ClaimState.Ready,
            Mark,
            [new(ItemKey.Gold, powerQuestObj.reward_count)],
            $"战力任务{type}"
        );
        updateInfo();
        Registry.Hud.IdleAndPowerWindows.ShowPowerDots();
    }

    private void Mark()
    {
        powerQuestObj.RewardTaken = 1;
        Board.Save();
    }
}
