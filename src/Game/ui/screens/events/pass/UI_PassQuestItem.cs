/*
 * Shows one quest of the season and pays its reward in season experience and points. init stores
 * the quest and updateInfo draws everything from it, so any change to the quest must be followed
 * by updateInfo. A reached quest may still be unpayable, because elite quests need the pass, and
 * then the buy button stands in for the claim button. After a reward is taken, the row saves,
 * redraws itself and has the season window renew its points and alerts.
 */
namespace EmberWilds;

/// <summary>A row with a weekly or daily quest of the season.</summary>
public sealed class UI_PassQuestItem : QuestRow
{
    private const int AsksForNothing = 0;
    /// <summary>
    /// An elite quest gets its tint and title before the week is looked at, so DailyTint is only
    /// for daily quests of ordinary rarity.
    /// </summary>
    private static readonly Colour EliteTint = Colour.FromBytes(243, 255, 30),
        DailyTint = Colour.FromBytes(0, 255, 33);

    public PassQuestObj passQuestObj = null!;

    /// <summary>The icon of an ordinary quest.</summary>
    public SceneObject title_icon_1;

    /// <summary>The icon of an elite quest.</summary>
    public SceneObject title_icon_2;
    public Image rairty_img,
        quest_icon;
    public Label progress_txt,
        exp_txt,
        point_txt;

    public SceneObject doingTip;
    public Button ui_buy_btn;

    /// <summary>
    /// Depends only on progress and the taken mark, where 1 means taken. The pass plays no part, so
    /// an elite quest can be Ready while IsPayable is false.
    /// </summary>
    protected override ClaimState State =>
        Claim.StateOf(passQuestObj.IsReached, isClaimed: passQuestObj.RewardTaken == 1);
    protected override int Feature => Row.jump_type;
    protected override string? Obstacle => ObstacleOnEvent;

    private static V_Gameing_UI_Pass_Sys Window => Registry.Hud.SeasonPassWindow;
    private GDEPassQuestRootData Row => passQuestObj.Record;
    /// <summary>
    /// Week 0 in the record marks a daily quest, and other numbers belong to weekly ones.
    /// </summary>
    private bool IsDaily => Row.week == 0;

    /// <summary>An elite quest pays only players with the pass.</summary>
    private bool IsPayable => passQuestObj.IsWaiting(Registry.Account.HasSeasonPass);

    public void init(PassQuestObj quest)
    {
        passQuestObj = quest;
        updateInfo();
    }

    public void updateInfo()
    {
        var state = State;
        ShowKey();
        doingTip.Active = state == ClaimState.Unearned;
        doingTip.Get<Label>().Text = ShortObstacle ?? "进行中";
        ui_buy_btn.Object.Active = state == ClaimState.Ready && !IsPayable;
        // Uses &= to narrow what is already set, so it must come after ShowKey and after the buy
        // button is decided. The claim button can only be hidden here, and both are never visible
        // together.
        ui_get_btn.Object.Active &= !ui_buy_btn.Object.Active;
        // White and lower rarities count as ordinary and anything above as elite, so exactly one
        // of the two icons is active.
        title_icon_1.Active = Row.rariry <= Rarity.White;
        title_icon_2.Active = !title_icon_1.Active;
        rairty_img.Art = ItemPictures.BagFrame(Row.rariry);
        quest_icon.Art = Badge(Row.imgId);
        quest_info_txt.Text = passQuestObj.name;
        exp_txt.Text = $"{Row.exp_count}";
        point_txt.Text = $"{Row.point_count}";
        // Progress is capped at the goal: 7 of 5 reads "5/5". A daily quest of type 0 has nothing
        // to count and reads "1/1".
        progress_txt.Text =
            IsDaily && Row.type == AsksForNothing
                ? "1/1"
                : $"{Math.Min(passQuestObj.curProgress, Row.value1)}/{Row.value1}";
        (quest_name_txt.Text, quest_name_txt.Tint) =
            Row.rariry > Rarity.White ? ("精英-周任务", EliteTint)
            : IsDaily ? ("普通-每日任务（每日刷新）", DailyTint)
            : ("普通-周任务", Colour.White);
    }

    public void clickBuyBtn(SceneObject? btn) => Window.buy_pass_btn_Click();

    protected override void Awake()
    {
        base.Awake();
        ui_buy_btn.OnClick(clickBuyBtn);
    }

    protected override void TakeReward()
    {
        // Stops before anything is marked, so the reward can still be taken once the player has
        // the pass.
        if (!IsPayable)
        {
            Announce.Toast("激活通行证后可领取");
            return;
        }
        Claim.MarkAndGrant(
            stateNow: ClaimState.Ready,
            MarkTaken,
            [
                new CollectObj(ItemKey.PassExperience, Row.exp_count),
                new CollectObj(ItemKey.PassPoints, Row.point_count),
            ],
            PlayerItemListObj.NotInServerLog
        );
        // MarkTaken saves only the list of quests. The experience and points just granted belong
        // to the season's data, which needs this save of its own.
        SaveUtil.saveSeasonInfo();
        Window.updatePointTxt();
        updateInfo();
        Announce.Toast("领取成功", seconds: 3);
        Window.checkPassAlert();
    }

    /// <summary>
    /// Daily and weekly quests are kept in separate saves, so the right one has to be chosen after
    /// the mark is set.
    /// </summary>
    private void MarkTaken()
    {
        passQuestObj.RewardTaken = 1;
        if (IsDaily)
            SaveUtil.savePassDailyQuestAbout();
        else
            SaveUtil.savePassWeekQuestAbout();
    }

    [PictureName]
    private static string Badge([CheckedWith("PassQuest.imgId")] int imgId) => $"Res_Texture/achieve/{imgId}";

    protected override void GoThere()
    {
        Window.passMainCloseBtnClick();
        Util.GoToFeature(Row.jump_type);
    }
}
