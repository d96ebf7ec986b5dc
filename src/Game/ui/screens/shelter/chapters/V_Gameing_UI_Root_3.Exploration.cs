/*
 * Spends and restores the motorcycle's charges. A click on chapterRushBtn checks the charges, the
 * chapter and the cost, then asks for confirmation; rushNow does the exploration. Charges return
 * through checkRushCanUseCD, which asks the server for its time, and rushCdReadySucc, which
 * reckons them from the answer; an advert adds one too. These paths share ChapterSweepsLeft and
 * NextChapterSweep of the account, so each saves what it changed and redraws.
 */
namespace EmberWilds;

// Quick exploration: the motorcycle fetches the loot of a passed chapter
public partial class V_Gameing_UI_Root_3
{
    private const int ExplorationGuidedToLevel = 15,
        SurvivorsAfterChapter = 10,
        MotorNoticeId = 3;

    public SceneObject chapterTimeIcon;

    /// <summary>Sends the motorcycle through the chosen chapter.</summary>
    public SceneObject chapterRushBtn;
    public SceneObject chapterRushBtnGuideShine,
        chapterAdBtn,
        motorLevelUpBtn,
        motorLevelUpBtnAlertPoint,
        motor_lv_up_guide;
    public Label chapterTimeTxt;
    public Image chapterMotor;

    private readonly ServerJob _motorRefill = new();

    private static int MotorLevel => SaveUtil.LevelOfFacility(System_Name_All.motor);

    public void chapterRushBtnClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        if (Registry.ChosenChapter is not { } row)
            return;
        // Asked before the stamina, so a player without charges is told about those first.
        if (Registry.Account.ChapterSweepsLeft < 1)
        {
            Announce.Toast($"快速探索次数不足，请等待恢复或者观看{Consts.AdvertWord}加速！", seconds: 3);
            return;
        }
        chapterRushBtnGuideShine.Active = false;
        if (row.Obstacle == "" && AffordsChapter())
            Registry.Hud.Confirm(ConfirmKind.SweepChapter, row.Chapter.chapter_id);
    }

    /// <summary>The motorcycle fetches the loot of the chosen chapter.</summary>
    public void rushNow()
    {
        // Checked again, because the choice or the charges may have changed since the confirmation
        // was asked for.
        if (Registry.ChosenChapter == null || Registry.Account.ChapterSweepsLeft < 1)
            return;
        // Loot, charge and stamina belong together: saving only some of them would give loot for
        // nothing or take a charge without loot.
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

    /// <summary>Charges come back only while the player looks at them, but for all the time that has passed.</summary>
    public void checkRushCanUseCD()
    {
        bool isLookedAt = ChapterListWindow.Active && chapter_window_type == ChapterWindow.Exploration;
        if (!isLookedAt || Registry.Account.ChapterSweepsLeft >= MotorCharges.Full)
            return;
        // The clock at hand only decides whether to ask; the charges are reckoned from the time in
        // the server's answer.
        if (Registry.ServerNow < Registry.Account.NextChapterSweep)
            updateMotorCountTxt();
        else
            _motorRefill.Ask(rushCdReadySucc, rushCdReadyError);
    }

    public void rushCdReadySucc(DateTime serverTime)
    {
        var account = Registry.Account;
        // The server finds the charge not yet due although the check above did. No charge is
        // given, and the due time moves back so that the question isn't repeated at once.
        if (serverTime < account.NextChapterSweep)
        {
            if (ChapterListWindow.Active)
                ErrorLine.ClockIsWrong();
            account.NextChapterSweep += ServerJob.Postponement;
            SaveUtil.SaveChapterSweeps();
            return;
        }
        ErrorLine.Clear();
        // The first charge is due at NextChapterSweep itself. Two and a half intervals later gives
        // 2 + 1 = 3 charges with half an interval left to wait. Refill returns at most 20.
        var (charges, secondsToNext) = MotorCharges.Refill(
            (long)(serverTime - account.NextChapterSweep).TotalSeconds
        );
        int extra = RollExtraCharges();
        // Full only stops the asking; it doesn't cap the sum. With 29 charges left, 20 returned
        // and 2 extra, the player has 51.
        account.ChapterSweepsLeft += charges + extra;
        // Counts on from the server's time with the rest of the running interval, so the part
        // already waited isn't lost.
        account.NextChapterSweep = serverTime.AddSeconds(secondsToNext);
        SaveUtil.AllOrNothing(() =>
        {
            if (extra > 0)
                SaveUtil.saveOneMail(MotorCharges.MailOf(extra));
            SaveUtil.SaveChapterSweeps();
        });
        Util.localPush(
            LangUtil.getStr("摩托车快速探索次数恢复！"),
            MotorCharges.SecondsForCharge,
            MotorNoticeId
        );
        ShowCharges();
    }

    /// <summary>
    /// Leaves charges and due time as they are, so a later check can ask again.
    /// </summary>
    public void rushCdReadyError()
    {
        if (ChapterListWindow.Active)
            ErrorLine.NoConnection();
    }

    public void updateMotorCountTxt() =>
        chapterTimeTxt.Text = MotorCharges.Line(
            Registry.Account.ChapterSweepsLeft,
            (Registry.Account.NextChapterSweep - Registry.ServerNow).TotalSeconds
        );

    public void chapterAdBtnClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        // Without adverts left, the message depends on the player's level, because higher levels
        // bring more of them.
        if (Registry.Account.ChapterSweepAdvertsLeft >= 1)
            Registry.Hud.openChoose(ChooseKind.ExtraSweep);
        else
            Announce.Toast(MotorCharges.NoAdvertLeft(Registry.Player.curLevel), seconds: 3);
    }

    /// <summary>The advert for one more ride of the motorcycle is over.</summary>
    public void AdViewOver(bool isWatched) =>
        AdOrTicket.Reward(isWatched, AddChargeForAdvert, failure: " 摩托车广告回调异常 = ");

    public void motorLevelUpBtnClick(SceneObject? btn)
    {
        chapterCloseBtnClick();
        OpenWorks(System_Name_All.motor_level_up);
    }

    /// <summary>
    /// Adds the chance of the motorcycle's level to that of the worn skin. With 0.75 and 0.5 the
    /// sum is 1.25: a roll up to 0.25 gives two extra charges, a higher one gives one.
    /// </summary>
    private static int RollExtraCharges() =>
        MotorCharges.Extra(
            GdeRootUtil.Needed<GDEMakeItemRootData>($"make_sys_motor_{MotorLevel}").value_1,
            Registry.Account.Skins.BonusOf(SkinGroup.Motorcycle, MotorcycleLook.ExtraChance),
            Util.rndFloat(0, 1)
        );

    /// <summary>Somebody is sighted in a chapter with a boss, and waits there to be rescued.</summary>
    private static void LookForSurvivor()
    {
        var progress = ChapterProgress.Of(Registry.Player);
        // Nobody is sighted while the shelter is full, or on Normal until chapter 10 is passed.
        if (
            Registry.Account.IsShelterFull
            || (progress.HighestOpenDifficulty == Difficulty.Normal && progress.Next <= SurvivorsAfterChapter)
        )
            return;
        int chapter = Util.rndInt(1, progress.Next + 1);
        // A draw of 6 has no boss and becomes 5. The smallest even draw, 2, becomes 1, so the step
        // back can't leave the chapters.
        Registry.MapOfSureSurvivor = ChapterLooks.HasBoss(chapter) ? chapter : chapter - 1; // every other one has
        SaveUtil.saveChapterHasSurviorMapId(Registry.MapOfSureSurvivor);
        Announce.Toast("发现幸存者，请前往救助！（主线章节副本）", seconds: 5);
    }

    /// <summary>
    /// Takes one advert and adds one charge; both counts are then saved in one step, so that
    /// neither is stored without the other.
    /// </summary>
    private void AddChargeForAdvert()
    {
        Registry.Account.ChapterSweepAdvertsLeft--;
        Registry.Account.ChapterSweepsLeft++;
        SaveUtil.AllOrNothing(() =>
        {
            SaveUtil.SaveAdverts();
            SaveUtil.SaveChapterSweeps();
        });
        Announce.Toast("成功获得1次快速探索次数！", seconds: 3);
        ShowCharges();
    }

    private void WireExploration()
    {
        chapterRushBtn.OnClick(chapterRushBtnClick);
        chapterAdBtn.OnClick(chapterAdBtnClick);
        motorLevelUpBtn.OnClick(motorLevelUpBtnClick);
    }

    private void ShowMotorcycle(bool isShown)
    {
        chapterTimeIcon.Active =
            motorLevelUpBtn.Active =
            skinBtn_motor.Active =
            chapterMotor.Object.Active =
                isShown;
        // For choosing a chapter the title and the sound are left to openChapter.
        if (!isShown)
            return;
        int level = MotorLevel;
        Audio_Util.Play("ui_open_motor");
        chapterTitleLabel.Text = LangUtil.getStr("摩托车[FFFB67]{0}级[-]", $"{level}");
        ShelterLooks.ShowWornLook(chapterMotor, SkinGroup.Motorcycle);
        updateMotorCountTxt();
        // From level 15 on, a motorcycle still at level 1 or below is pointed out for upgrading.
        motor_lv_up_guide.Active = Registry.Player.curLevel >= ExplorationGuidedToLevel && level <= 1;
        motorLevelUpBtnAlertPoint.Active = MachineCard.MayMotorcycleRise;
    }

    /// <summary>Without a charge, the advert's key stands in place of the exploration's.</summary>
    private void OfferExploration(bool isOffered)
    {
        bool isCharged = Registry.Account.ChapterSweepsLeft >= 1;
        chapterRushBtn.Active = isOffered && isCharged;
        chapterAdBtn.Active = isOffered && !isCharged;
        AdOrTicket.OfferTry(chapterAdBtn, Registry.Account.ChapterSweepAdvertsLeft > 0, offer: "增加探索次数");
        // Lights the shine up to level 15, whether or not the button is offered; ShowCharges puts
        // it out again.
        chapterRushBtnGuideShine.Active = Registry.Player.curLevel <= ExplorationGuidedToLevel;
    }

    /// <summary>Midnight has renewed the adverts.</summary>
    public void BeginExplorationDay()
    {
        // A closed window needs no redraw, since opening it draws the charges anew.
        if (ChapterListWindow.Active && chapter_window_type == ChapterWindow.Exploration)
            ShowCharges();
    }

    private void ShowCharges()
    {
        updateMotorCountTxt();
        // If either button was showing, the pair is offered again, so they can swap when the
        // charges reach or leave 0. If neither was, as for a closed chapter, both stay hidden.
        OfferExploration(chapterRushBtn.Active || chapterAdBtn.Active);
        // Must follow OfferExploration, which would otherwise leave the shine lit for low levels
        // after a mere redraw.
        chapterRushBtnGuideShine.Active = false;
    }
}
