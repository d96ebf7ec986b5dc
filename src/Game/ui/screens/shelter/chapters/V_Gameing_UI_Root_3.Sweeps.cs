/*
 * Carries out a chapter sweep once it is decided on. rushNow runs the sweep, spends a charge and
 * stamina, counts the quests and may mark a chapter with a survivor, then redraws stamina and
 * charges. The buttons react only after WireSweeps has run.
 */
namespace EmberWilds;

// Sweeps: the motorcycle fetches the loot of a passed chapter
public partial class V_Gameing_UI_Root_3
{
    private const int SweepsGuidedToLevel = 15,
        SurvivorsAfterChapter = 10,
        MotorNoticeId = 3;

    public SceneObject chapterRushBtn;
    public SceneObject chapterRushBtnGuideShine,
        chapterAdBtn,
        motorLevelUpBtn,
        motorLevelUpBtnAlertPoint,
        motor_lv_up_guide;

    public void rushNow()
    {
        // Checked here as well as at the click, so that a call without a charge can't push
        // ChapterSweepsLeft below 0.
        if (Registry.ChosenChapter == null || Registry.Account.ChapterSweepsLeft < 1)
            return;
        // Loot, charge and stamina belong in one saving step, so that none is kept without the
        // others.
        SaveUtil.AllOrNothing(() =>
        {
            Registry.Hud.RunSweep(SweepKind.Chapter);
            Registry.Account.ChapterSweepsLeft--;
            SaveUtil.SaveChapterSweeps();
            Stamina.Spend(Stamina.ChapterCost);
            LookForSurvivor();
            EventQuests.Count(EventQuestKind.SweepChapter);
            EventQuests.Count(EventQuestKind.ClearAnyChapter);
        });
        ShowChapterStamina();
        ShowCharges();
    }

    /// <summary>Chooses by chance a chapter with a boss, in which a survivor waits to be rescued.</summary>
    private static void LookForSurvivor()
    {
        var progress = ChapterProgress.Of(Registry.Player);
        // On Normal the search starts when Next is 11 or more; with a higher difficulty open, it
        // starts at any chapter.
        if (
            Registry.Account.IsShelterFull
            || (progress.HighestOpenDifficulty == Difficulty.Normal && progress.Next <= SurvivorsAfterChapter)
        )
            return;
        int chapter = Util.rndInt(1, progress.Next + 1);
        // A drawn chapter without a boss gives way to the one before it: 7 without a boss becomes
        // 6.
        Registry.MapOfSureSurvivor = ChapterLooks.HasBoss(chapter) ? chapter : chapter - 1;
        SaveUtil.saveChapterHasSurviorMapId(Registry.MapOfSureSurvivor);
        Announce.Toast("发现幸存者，请前往救助！（主线章节副本）", seconds: 5);
    }

    private void WireSweeps()
    {
        chapterRushBtn.OnClick(chapterRushBtnClick);
        chapterAdBtn.OnClick(chapterAdBtnClick);
        motorLevelUpBtn.OnClick(motorLevelUpBtnClick);
    }
}
