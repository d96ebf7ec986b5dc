/*
 * Leads from the chosen row into the chapter itself. chapterEnterBtnClick checks stamina and looks
 * for progress left halfway: without any it calls EnterAnew at once, otherwise the player is first
 * asked what to do with it.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public void chapterEnterBtnClick(SceneObject? btn)
    {
        if (Registry.ChosenChapter is not { } row || !DemandChapterStamina())
            return;
        Audio_Util.stopAllMoveSound();
        if (ChapterLeftHalfway() is not { } halfway)
            EnterAnew(row.Chapter);
        else
            Registry.Hud.openChoose(
                halfway == row.Chapter ? ChooseKind.ResumeChapter : ChooseKind.GiveUpProgress
            );
    }

    public void EnterAnew(GDEChapterRootData? chapter)
    {
        if (chapter == null)
            return;
        // The click only checks the stamina and it is spent here, so a click that ends in a
        // question has cost nothing yet.
        Stamina.Spend(Stamina.ChapterCost);
        // Set before entering, because ChapterStart.Enter is given only the chapter's number and
        // area.
        Registry.Player.setCurDifficult(chapter.difficult);
        chapterCloseBtnClick();
        ChapterStart.Enter(chapter.chapter_id, ChapterStart.FirstArea(chapter.chapter_id));
    }

    /// <summary>
    /// Returns the chapter that the player has left halfway and can continue; null when there is none.
    /// </summary>
    public static GDEChapterRootData? ChapterLeftHalfway()
    {
        // Anything but exactly four saved parts counts as no progress.
        if (SaveUtil.loadLastChapterProgress() is not [var difficulty, var map, var areaName, var savePoint])
            return null;
        var area = Enum.Parse<Player_in_area_id>(areaName);
        // Save point "0" in area0 means that nothing would be lost by starting anew.
        bool isAtStart = area == Player_in_area_id.area0 && savePoint == "0";
        bool isRightAfterTutorial = map == $"{MapId.FirstChapter}" && area == Player_in_area_id.area1;
        return isAtStart || isRightAfterTutorial
            ? null
            : GdeRootUtil.getRootData<GDEChapterRootData>($"chapter_{difficulty}_{map}");
    }

    private void ShowChapterStamina() =>
        chapterHealNumTxt.Text = $"{LangUtil.getStr("体力:")} {Registry.Stamina}";

    private bool DemandChapterStamina() => Stamina.Demand(Stamina.ChapterCost, chapterCloseBtnClick);
}
