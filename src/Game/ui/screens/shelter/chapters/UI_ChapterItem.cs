namespace EmberWilds;

/// <summary>A chapter in the list: its picture, what is found there, and the reward for passing it first.</summary>
public class UI_ChapterItem : Component, IChoosable
{
    private const int ExplainedFinds = 3;
    private static readonly Colour PassedColour = Colour.FromBytes(30, 255, 0),
        OpenColour = Colour.FromBytes(255, 87, 49);

    public GDEChapterRootData? chapterBase;
    public string chapter_id_str = "";

    /// <summary>The <see cref="ChapterWindow"/> that the row was made for.</summary>
    public int show_type;

    /// <summary>For passing it first; null when it has none, or it was claimed.</summary>
    public CollectObj? reward;

    public Image chapter_icon,
        reward_rarity,
        reward_item;

    [Count(5)]
    public Image[] item_icons;
    public Label chapter_name,
        over_tip;
    public SceneObject choose_img,
        survion_icon,
        lock_icon,
        reward_btn,
        alert_icon;

    /// <summary>Points a newcomer to the chapter in which it goes on.</summary>
    public SceneObject guide_for_next;

    public GDEChapterRootData Chapter => chapterBase!;

    /// <summary>Why it can't be entered or explored; "" when it can.</summary>
    public string Obstacle =>
        ChapterProgress.Of(Registry.Player).Obstacle(Chapter.difficult, Chapter.chapter_id, show_type);

    private bool IsPassed =>
        ChapterProgress.Of(Registry.Player).HasPassed(Chapter.difficult, Chapter.chapter_id);
    private bool IsClaimed => Registry.Account.curHasGetChapterRewardList.Contains(chapter_id_str);

    public void init(string key, bool hasSurvior, int showType)
    {
        show_type = showType;
        chapterBase = GdeRootUtil.Needed<GDEChapterRootData>(key);
        chapter_id_str = $"{Chapter.difficult}_{Chapter.chapter_id}";
        survion_icon.Active = hasSurvior;
        Object.OnClick(OnClick);
        reward_btn.OnClick(getRewardNow);
        updateInfo();
    }

    public void updateInfo()
    {
        ChapterLooks.Title(chapter_name, Chapter, gap: "");
        chapter_icon.Art = ChapterLooks.Small(Chapter.img_id);
        lock_icon.Active = Obstacle != "";
        guide_for_next.Active =
            show_type == ChapterWindow.Select
            && ChapterProgress.Of(Registry.Player) is { IsNewInShelter: true, Next: var next }
            && next == Chapter.chapter_id;
        bool isTeaser = ChapterProgress.IsTeaser(Chapter.difficult, Chapter.chapter_id);
        over_tip.Text = isTeaser ? "" : LangUtil.getStr(IsPassed ? "已通关" : "未通关");
        over_tip.Tint = IsPassed ? PassedColour : OpenColour;
        ShowFinds();
        ShowReward();
    }

    public void clickShowItemBaseInfo(string key) => ItemSlot.Preview(new CollectObj(key, count: 0));

    public void getRewardNow(SceneObject? btn = null)
    {
        if (reward == null || IsClaimed)
            return;
        if (!IsPassed)
        {
            string what = Util.QualityName(reward.Record.rarity) + reward.Record.name;
            Announce.Toast(LangUtil.getStr("通关后可领取:") + what);
            return;
        }
        Claim.MarkAndGrant(
            stateNow: ClaimState.Ready,
            () => Registry.Account.getOneChapterReward(chapter_id_str),
            [reward],
            sourceInServerLog: "主线关卡奖励领取"
        );
        Audio_Util.Play("get_achieve");
        reward_btn.Active = false;
        Announce.Toast("领取成功！");
    }

    public void Choose()
    {
        RowList.Choose(ref Registry.ChosenChapter, this);
        Registry.ShelterWindows.showChapterInfo(this);
    }

    public void showChooseBg()
    {
        choose_img.Active = true;
        guide_for_next.Active = false;
    }

    public void hideChooseBg() => choose_img.Active = false;

    private void OnClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        Choose();
    }

    private void ShowFinds()
    {
        string[] finds =
        [
            Chapter.s_item_1,
            Chapter.s_item_2,
            Chapter.s_item_3,
            Chapter.s_item_4,
            Chapter.s_item_5,
        ];
        foreach (var (i, icon) in item_icons.Index())
        {
            string key = finds[i].Split('|')[0]; // behind it stands how many
            var cell = icon.Object.Parent!;
            cell.Active =
                key is not (Noted.None or "") && (key != ItemKey.Experience || !Registry.Player.IsAtTopLevel);
            if (!cell.Active)
                continue;
            icon.Art = ItemPictures.OnFloor(GdeRootUtil.Needed<GDEItemRootData>(key).imgId);
            if (i < ExplainedFinds)
                icon.OnClick(_ => clickShowItemBaseInfo(key));
        }
    }

    private void ShowReward()
    {
        bool isOffered = show_type == ChapterWindow.Select && Chapter.first_reward != Noted.None && !IsClaimed;
        reward = isOffered ? new CollectObj(Chapter.first_reward, count: 1) : null;
        reward_btn.Active = isOffered;
        if (reward == null)
            return;
        reward_rarity.Art = ItemPictures.PlainFrame(reward.Record.rarity);
        reward_item.Art = ItemPictures.Icon(reward);
        alert_icon.Active = IsPassed;
    }
}
