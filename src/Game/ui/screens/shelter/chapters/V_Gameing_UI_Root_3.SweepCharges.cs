/*
 * Keeps the sweep controls of the chapter list in step with the charges on the account. OfferSweep
 * shows either the sweep button or the advert button, and ShowCharges renews that choice together
 * with the countdown. A click on the sweep button checks charge, obstacle and stamina before the
 * player is asked to confirm.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public void chapterRushBtnClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        if (Registry.ChosenChapter is not { } row)
            return;
        if (Registry.Account.ChapterSweepsLeft < 1)
        {
            Announce.Toast($"快速探索次数不足，请等待恢复或者观看{Consts.AdvertWord}加速！", seconds: 3);
            return;
        }
        chapterRushBtnGuideShine.Active = false;
        if (row.Obstacle == "" && DemandChapterStamina())
            Registry.Hud.Confirm(ConfirmKind.SweepChapter, row.Chapter.chapter_id);
    }

    public void updateMotorCountTxt() =>
        chapterTimeTxt.Text = MotorCharges.Line(
            Registry.Account.ChapterSweepsLeft,
            (Registry.Account.NextChapterSweep - Registry.ServerNow).TotalSeconds
        );

    private void OfferSweep(bool isOffered)
    {
        bool isCharged = Registry.Account.ChapterSweepsLeft >= 1;
        chapterRushBtn.Active = isOffered && isCharged;
        chapterAdBtn.Active = isOffered && !isCharged;
        AdOrTicket.OfferTry(chapterAdBtn, Registry.Account.ChapterSweepAdvertsLeft > 0, offer: "增加探索次数");
        chapterRushBtnGuideShine.Active = Registry.Player.curLevel <= SweepsGuidedToLevel;
    }

    public void BeginSweepDay()
    {
        if (ChapterListWindow.Active && chapter_window_type == ChapterWindow.Sweep)
            ShowCharges();
    }

    private void ShowCharges()
    {
        updateMotorCountTxt();
        // If either button is active, a sweep was on offer, so the offer stays and only the choice
        // between the two is made anew.
        OfferSweep(chapterRushBtn.Active || chapterAdBtn.Active);
        // OfferSweep has just set the shine by the player's level; a mere refresh must not bring
        // the hint back.
        chapterRushBtnGuideShine.Active = false;
    }
}
