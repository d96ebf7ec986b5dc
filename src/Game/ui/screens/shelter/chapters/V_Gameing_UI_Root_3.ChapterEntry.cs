namespace EmberWilds;

// From the card into the chapter: what it costs, and where the player goes on
public partial class V_Gameing_UI_Root_3
{
    public void chapterEnterBtnClick(SceneObject? btn)
    {
        if (Registry.ChosenChapter is not { } row || !AffordsChapter())
            return;
        Audio_Util.stopAllMoveSound();
        if (WasLeftHalfway(row.Chapter))
            Registry.Hud.openChoose(ChooseKind.ResumeChapter);
        else
            EnterChosenChapterAnew();
    }

    /// <summary>The player pays the stamina, and enters the chosen chapter at its start.</summary>
    public void EnterChosenChapterAnew()
    {
        if (Registry.ChosenChapter?.Chapter is not { } chapter)
            return;
        Stamina.Spend(Stamina.ChapterCost);
        Registry.Player.setCurDifficult(chapter.difficult);
        chapterCloseBtnClick();
        ChapterStart.Enter(chapter.chapter_id, ChapterStart.FirstArea(chapter.chapter_id));
    }

    private static bool WasLeftHalfway(GDEChapterRootData chapter)
    {
        if (SaveUtil.loadLastChapterProgress() is not [var difficulty, var map, var areaName, var savePoint])
            return false;
        if (difficulty != $"{chapter.difficult}" || map != $"{chapter.chapter_id}")
            return false;
        var area = Enum.Parse<Player_in_area_id>(areaName);
        bool isAtStart = area == Player_in_area_id.area0 && savePoint == "0";
        bool isRightAfterTutorial =
            chapter.chapter_id == MapId.FirstChapter && area == Player_in_area_id.area1;
        return !isAtStart && !isRightAfterTutorial;
    }

    private void ShowChapterStamina() =>
        chapterHealNumTxt.Text = $"{LangUtil.getStr("体力:")} {Registry.Stamina}";

    /// <summary>He has the stamina for a chapter; else he is led to where he gets more.</summary>
    private bool AffordsChapter() => Stamina.HasOrLeadsToMore(Stamina.ChapterCost, chapterCloseBtnClick);
}
