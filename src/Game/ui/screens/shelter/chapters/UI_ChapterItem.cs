/*
 * Shows one chapter in the list and lets the player choose it. init ties the row to a chapter and
 * must run first; updateInfo then redraws everything from the player's present progress. A click
 * goes through Choose, which records the row in Registry.ChosenChapter and has the card beside the
 * list filled from it.
 */
namespace EmberWilds;

/// <summary>The row of a chapter in the list.</summary>
public partial class UI_ChapterItem : Component, IChoosable
{
    private static readonly Colour PassedColour = Colour.FromBytes(30, 255, 0),
        OpenColour = Colour.FromBytes(255, 87, 49);

    public GDEChapterRootData? chapterBase;
    public string chapter_id_str = "";

    /// <summary>A <see cref="ChapterWindow"/>.</summary>
    public int show_type;

    public Image chapter_icon,
        reward_rarity,
        reward_item;

    public Label chapter_name,
        over_tip;
    public SceneObject choose_img,
        survion_icon,
        lock_icon,
        reward_btn,
        alert_icon;

    public SceneObject guide_for_next;

    /// <summary>
    /// Usable only after init, which loads chapterBase.
    /// </summary>
    public GDEChapterRootData Chapter => chapterBase!;

    /// <summary>Empty when the chapter can be entered or swept.</summary>
    public string Obstacle =>
        ChapterProgress.Of(Registry.Player).Obstacle(Chapter.difficult, Chapter.chapter_id, show_type);

    /// <summary>
    /// Worked out from the player's progress at each read, so it can't go stale as the drawn texts
    /// can.
    /// </summary>
    public bool IsPassed =>
        ChapterProgress.Of(Registry.Player).HasPassed(Chapter.difficult, Chapter.chapter_id);

    public void init(string key, bool hasSurvior, int showType)
    {
        // Must be set, like chapterBase, before updateInfo, because Obstacle depends on both.
        show_type = showType;
        chapterBase = GdeRootUtil.Needed<GDEChapterRootData>(key);
        // Chapter 7 on difficulty 2 gives "2_7", the key under which the account lists a claimed
        // reward.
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
        // Comparing the chapter's number is enough: IsNewInShelter holds only while Normal is the
        // highest open difficulty.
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

    public void Choose()
    {
        RowList.Choose(ref Registry.ChosenChapter, this);
        Registry.ShelterWindows.showChapterInfo(this);
    }

    public void showChooseBg()
    {
        choose_img.Active = true;
        // The shine has done its work once the row is chosen; a later updateInfo may light it
        // again.
        guide_for_next.Active = false;
    }

    public void hideChooseBg() => choose_img.Active = false;

    private void OnClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        Choose();
    }
}
