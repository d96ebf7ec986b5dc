namespace EmberWilds;

/// <summary>A quest of the season: of a week or of the day, for everybody or for who has the pass.</summary>
public sealed class UI_PassQuestItem : Component
{
    private const int AsksForNothing = 0;
    private static readonly Colour EliteTint = Colour.FromBytes(243, 255, 30),
        DailyTint = Colour.FromBytes(0, 255, 33);

    public PassQuestObj passQuestObj = null!;

    /// <summary>The sign of an ordinary quest.</summary>
    public SceneObject title_icon_1;

    /// <summary>The sign of an elite quest.</summary>
    public SceneObject title_icon_2;
    public Image rairty_img,
        quest_icon;
    public Label quest_name_txt,
        quest_info_txt,
        progress_txt,
        exp_txt,
        point_txt,
        ui_get_btn_txt;

    /// <summary>The stamp of a claimed quest.</summary>
    public SceneObject hasOverTip;

    /// <summary>Says of one that is under way that it is, or why its key leads nowhere yet.</summary>
    public SceneObject doingTip;
    public Button ui_get_btn,
        ui_buy_btn;
    public SceneObject ui_get_btn_alert_point;

    private static V_Gameing_UI_Root Hud => Registry.Hud!;
    private static V_Gameing_UI_Pass_Sys Window => Hud.v_gameing_ui_pass_sys;
    private GDEPassQuestRootData Row => passQuestObj.baseData;
    private bool IsDaily => Row.week == 0;

    /// <summary>Why the player can't go there yet.</summary>
    private string? Obstacle =>
        Registry.Player!.OwnsShelter ? Util.ObstacleTo(Row.jump_type) : "抵达避难所后可进行[前往]操作";

    public void init(PassQuestObj quest)
    {
        passQuestObj = quest;
        updateInfo();
    }

    public void updateInfo()
    {
        bool isTaken = passQuestObj.hasGet == 1,
            isOver = passQuestObj.isOver,
            leads = Row.jump_type >= 1,
            needsPass = passQuestObj.IsElite && !Registry.Account!.HasSeasonPass;
        hasOverTip.Active = isTaken;
        doingTip.Active = !isOver && !isTaken;
        bool waits = !isOver && leads && Obstacle != null;
        doingTip.Get<Label>().Text = waits ? Util.ObstacleTo(Row.jump_type) ?? "请先抵达避难所" : "进行中";
        ui_buy_btn.Object.Active = needsPass && isOver && !isTaken;
        ui_get_btn.Object.Active = !isTaken && !ui_buy_btn.Object.Active;
        ui_get_btn.Usable = isOver || leads;
        ui_get_btn.Refuses = waits;
        ui_get_btn_txt.Text = !isOver && leads ? "前往" : "领取";
        ui_get_btn_alert_point.Active = passQuestObj.IsWaiting(Registry.Account!.HasSeasonPass);
        title_icon_1.Active = Row.rariry <= Rarity.White;
        title_icon_2.Active = !title_icon_1.Active;
        rairty_img.Art = ItemPictures.BagFrame(Row.rariry);
        quest_icon.Art = Badge(Row.imgId);
        quest_info_txt.Text = passQuestObj.name;
        exp_txt.Text = $"{Row.exp_count}";
        point_txt.Text = $"{Row.point_count}";
        progress_txt.Text =
            IsDaily && Row.type == AsksForNothing
                ? "1/1"
                : $"{Math.Min(passQuestObj.curProgress, Row.value1)}/{Row.value1}";
        (quest_name_txt.Text, quest_name_txt.Tint) =
            Row.rariry > Rarity.White ? ("精英-周任务", EliteTint)
            : IsDaily ? ("普通-每日任务（每日刷新）", DailyTint)
            : ("普通-周任务", Colour.White);
    }

    public void clickGetBtn(SceneObject? btn = null)
    {
        if (!Hud.MayOpenWindow)
            return;
        Audio_Util.Play("ui_click");
        if (passQuestObj.hasGet == 1)
            return;
        if (!passQuestObj.isOver)
            GoThere();
        else if (!passQuestObj.IsWaiting(Registry.Account!.HasSeasonPass))
            Announce.Toast("激活通行证后可领取");
        else
            Take();
    }

    public void clickBuyBtn(SceneObject? btn) => Window.buy_pass_btn_Click();

    protected override void Awake()
    {
        ui_get_btn.OnClick(clickGetBtn);
        ui_buy_btn.OnClick(clickBuyBtn);
    }

    private void Take()
    {
        Claim.MarkAndGrant(
            ClaimState.Ready,
            MarkTaken,
            [
                new CollectObj(ItemKey.PassExperience, Row.exp_count),
                new CollectObj(ItemKey.PassPoints, Row.point_count),
            ],
            PlayerItemListObj.NoLog
        );
        SaveUtil.saveSeasonInfo();
        Window.updatePointTxt();
        updateInfo();
        Announce.Toast("领取成功", seconds: 3);
        Window.checkPassAlert();
    }

    private void MarkTaken()
    {
        passQuestObj.hasGet = 1;
        if (IsDaily)
            SaveUtil.savePassDailyQuestAbout();
        else
            SaveUtil.savePassWeekQuestAbout();
    }

    [PictureName]
    private static string Badge([Tried("PassQuest.imgId")] int imgId) => $"Res_Texture/achieve/{imgId}";

    private void GoThere()
    {
        if (Obstacle is { } reason)
        {
            Announce.Toast(reason);
            return;
        }
        Window.passMainCloseBtnClick();
        Util.GoToFeature(Row.jump_type);
    }
}
