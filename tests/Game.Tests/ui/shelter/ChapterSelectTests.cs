/*
 * Plays the choice of chapters in the shelter: entering, continuing, rewards, the first visit, and
 * sweeps. Most tests start a session from an account, reach the window by talking at a point of
 * the shelter or by a prepared way, tap rows by index, and then look at map, area and stamina. Row
 * indexes start at 0, so row 2 is the third chapter, MinePit. Changing the map takes time, so a
 * test must run until it is over before it reads where the player is.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class ChapterSelectTests
{
    /// <summary>
    /// Sets the mark that the tour of the shelter leaves behind, so that the tour does not start
    /// and get in the way of a test about something else.
    /// </summary>
    private static void HasBeenShownRound() => Util.MarkAsHappened("m999_shown_round");

    [Fact]
    public void The_reward_for_clearing_a_chapter_is_paid_once()
    {
        using var session = new Session(Account.Mid);
        Ways.Find("chapters.passed")!.Walk(session);
        var row = Registry.ChosenChapter!;
        string reward = row.reward!.Key;
        int held = Purse.Held(reward),
            stamina = Registry.Stamina;
        session.Tap(row.reward_btn);
        // Claims a second time without the button, so the rule of one payment has to hold in the
        // method itself and not only in what can be tapped.
        row.getRewardNow();
        session.Tap("chapterEnterBtn");
        session.RunUntil(() => !Registry.IsMapChanging);
        Assert.Equal(
            (MapId.BrokenBridge, Difficulty.Normal),
            (session.Player.getCurMapId(), session.Player.getCurDifficult())
        );
        Assert.Equal(stamina - Stamina.ChapterCost, Registry.Stamina);

        session.Restart();
        // Two claims, one item more, and one entry in the list: the restart shows that both the
        // payment and the mark were saved.
        Assert.Equal(held + 1, Purse.Held(reward));
        Assert.Equal(
            [$"{Difficulty.Normal}_{MapId.BrokenBridge}"],
            Registry.Account.curHasGetChapterRewardList
        );
    }

    [Theory]
    [InlineData(4, true)]
    [InlineData(5, true)]
    [InlineData(7, false)]
    public void A_shine_shows_the_next_chapter_to_a_player_who_is_new_in_the_shelter(int next, bool isShown)
    {
        var account = Account.Mid with { Difficulty = Difficulty.Normal, Chapter = next };
        using var session = new Session(
            new SessionSetup { Account = account, Prepare = _ => HasBeenShownRound() }
        );
        session.Talk(System_Name_All.chapter_select);
        // Gathers the chapters of all shining rows, so the comparison also fails when a second row
        // shines.
        int[] pointedAt =
        [
            .. Registry
                .ShelterWindows!.uiChapterItemJsList.Where(row => row.guide_for_next.Active)
                .Select(row => row.Chapter.chapter_id),
        ];
        Assert.Equal(isShown ? [next] : [], pointedAt);
    }

    [Fact]
    public void A_player_who_first_comes_to_the_shelter_is_shown_round_and_asked_to_supper()
    {
        using var session = new Session(Account.Mid with { Difficulty = Difficulty.Normal, Chapter = 4 });
        session.Run(2);
        Assert.NotNull(Registry.WayArrowPointsAt?.FindInParents<M_Camera_View>());
        session.Press(Key.S, seconds: 1.5f);
        Assert.Equal(Guide.Scene, Registry.InControl);
        // Keeps the light of the day. It must differ while the story of the supper plays and be
        // the same again when the player is back in control.
        var day = session.World.Lights.AmbientLight;
        var guest = new TestPlayer(session) { WalksOn = false };
        // The order matters: the gifts for newcomers open first, and the story may begin only
        // after them, with no window left open.
        guest.PlayUntil(() => Registry.Hud.NewcomerGifts.new_day_reward_main.Active);
        Assert.False(Registry.Hud.isPlayingStory);
        guest.PlayUntil(() => Registry.Hud.isPlayingStory);
        Assert.Empty(OpenWindows.curOpenWinList);
        Assert.NotEqual(day, session.World.Lights.AmbientLight);
        // The tour sets this mark at its end; until then HasNeverHappened stays true.
        guest.PlayUntil(() => !Util.HasNeverHappened("m999_shown_round"));
        session.Run(1);
        Assert.NotNull(WayAhead.LeadsTo?.Find<M_Can_Talk>());
        Assert.Equal((day, Guide.Player), (session.World.Lights.AmbientLight, Registry.InControl));
    }

    [Theory]
    [InlineData(4)]
    [InlineData(9)]
    public void Enter_leads_to_the_chapter_that_comes_next_and_then_into_it(int next)
    {
        using var session = new Session(Account.Mid with { Difficulty = Difficulty.Normal, Chapter = next });
        session.Talk(System_Name_All.chapter_select);
        session.Run(Session.GlanceSeconds);
        // The first Enter only chooses the next chapter, the second one enters it.
        session.Press(Key.Enter);
        Assert.Equal(next, Registry.ChosenChapter!.Chapter.chapter_id);
        session.Press(Key.Enter);
        session.RunUntil(() => !Registry.IsMapChanging);
        Assert.Equal(next, session.Player.getCurMapId());
    }

    [Fact]
    public void After_the_last_chapter_of_the_highest_difficulty_no_next_one_is_offered()
    {
        int last = Util.ChaptersOn(Difficulty.Ruin);
        var account = Account.Late with { Difficulty = Difficulty.Ruin, Chapter = last };
        // Asks for one chapter beyond the last, so that the last one counts as passed and the
        // window has nothing further to offer.
        using var session = new Session(
            new SessionSetup { Account = account, Prepare = player => player.OpenNextChapter(upTo: last + 1) }
        );
        session.Talk(System_Name_All.chapter_select);
        Assert.True(session.IsShown("chapterEnterBtn"));
        Assert.False(session.IsShown("chapterNextBtn"));
    }

    [Fact]
    public void A_player_who_lacks_the_stamina_for_a_chapter_can_rest_first()
    {
        using var session = new Session(Account.Mid);
        Ways.Find("chapters.select")!.Walk(session);
        // The box of a chapter that is not yet cleared must give nothing, so the list of claimed
        // rewards stays empty.
        session.Tap("UI_ChapterItem[2]/reward_btn");
        Assert.Empty(Registry.Account.curHasGetChapterRewardList);
        const int tooLittle = Stamina.ChapterCost - 1,
            gainOfRest = 25;
        Registry.Stamina = tooLittle;
        session.Tap("chapterEnterBtn");
        Assert.Equal(
            (ChooseKind.StaminaShort, MapId.Shelter),
            (Registry.OpenChoice, session.Player.getCurMapId())
        );

        // Accepts the rest and confirms it. Stamina ends at ChapterCost - 1 + 25, which shows that
        // the refused entry took nothing.
        session.Tap("chooseBtn1");
        session.Tap("twiceOkBtn");
        Assert.Equal(tooLittle + gainOfRest, Registry.Stamina);
    }

    /// <summary>
    /// The first answer begins the chapter anew in area0, the second goes on in the saved area1.
    /// Both cost one ChapterCost.
    /// </summary>
    [Theory]
    [InlineData("chooseBtn1", Player_in_area_id.area0)]
    [InlineData("chooseBtn2", Player_in_area_id.area1)]
    public void A_chapter_left_halfway_can_be_continued_or_begun_anew_for_the_same_price(
        string answer,
        Player_in_area_id area
    )
    {
        using var session = new Session(Account.Mid);
        int stamina = Registry.Stamina;
        // Saves progress for the same chapter and difficulty that is entered below; this is what
        // makes the game ask.
        SaveUtil.saveLastChapterProgress(
            Difficulty.Hard,
            MapId.MinePit,
            Player_in_area_id.area1,
            savePoint: 0
        );
        session.Talk(System_Name_All.chapter_select);
        session.Tap("UI_ChapterItem[2]");
        session.Tap("chapterEnterBtn");
        session.Tap(answer);
        session.RunUntil(() => !Registry.IsMapChanging);
        Assert.Equal(
            (MapId.MinePit, area, stamina - Stamina.ChapterCost),
            (session.Player.getCurMapId(), session.Player.getCurAreaId(), Registry.Stamina)
        );
        Assert.False(Registry.Hud.IsAsideForWindow);
    }

    [Fact]
    public void A_player_who_went_to_the_camp_goes_on_with_the_third_chapter_where_he_left_it()
    {
        using var session = new Session(Account.Camp);
        ChapterStart.Enter(MapId.MinePit, Player_in_area_id.area1);
        session.RunUntil(() => Entrance.HasArrived);
        SavePoint.SaveProgress(point: 1);
        Registry.Hud.goToCamp();
        session.Tap(Registry.Hud.ConfirmKey);
        // Arrival alone is not enough, since the talk that follows needs the exit's talk point to
        // be there.
        session.RunUntil(() => Entrance.HasArrived && session.HasTalkPoint(System_Name_All.camp_exit));

        session.Talk(System_Name_All.camp_exit);
        session.Tap(Registry.Hud.SecondChoiceKey);
        // HasArrived was already true in the camp, so the map is asked for as well; otherwise the
        // wait could end before the journey begins.
        session.RunUntil(() => Entrance.HasArrived && MapScenes.IsOn(MapId.MinePit));
        Assert.Equal(
            (Player_in_area_id.area1, 1),
            (session.Player.getCurAreaId(), session.Player.getCurAreaSavePointId())
        );
    }

    [Fact]
    public void The_button_for_the_next_chapter_shows_whether_boxes_wait_further_down_the_list()
    {
        using var session = new Session(Account.Mid);
        session.Player.setCurDifficult(session.Player.Reached.Difficulty);
        // Opens chapters until the sixth is reached. An account that is already that far skips the
        // loop.
        while (session.Player.Reached.Chapter < 6)
            session.Player.OpenNextChapter(upTo: 6);
        session.Talk(System_Name_All.chapter_select);
        Assert.True(session.IsShown("chapterNextBoxes"));
        session.ScrollTo("UI_ChapterItem[4]");
        // With this box claimed, no other waits further down, and the sign on the button must go
        // out.
        session.Tap("UI_ChapterItem[4]/reward_btn");
        Assert.False(session.IsShown("chapterNextBoxes"));
    }

    [Fact]
    public void The_player_is_told_in_which_other_chapter_he_would_lose_his_progress()
    {
        using var session = new Session(Account.Mid);
        // The progress lies in another chapter than the one entered below. The question has to
        // name it as 普通 第4章, the fourth chapter on normal.
        SaveUtil.saveLastChapterProgress(
            Difficulty.Normal,
            MapId.MillTown,
            Player_in_area_id.area1,
            savePoint: 2
        );
        session.Talk(System_Name_All.chapter_select);
        session.Tap("UI_ChapterItem[2]");
        session.Tap("chapterEnterBtn");
        Assert.Contains("普通 第4章", Registry.Hud.chooseTxt.Text);
        session.Run(0.5f);
        // Enter must not agree to the loss of progress. No map change follows, and the test has to
        // raise the question again and tap the answer.
        session.Press(Key.Enter, seconds: 0.1f);
        session.Run(1);
        Assert.False(Registry.IsMapChanging);
        session.Tap("chapterEnterBtn");
        session.Tap("chooseBtn1");
        // Before the change begins IsMapChanging is false too, so the wait also names the map it
        // should end on.
        session.RunUntil(() => !Registry.IsMapChanging && session.Player.getCurMapId() == MapId.MinePit);
    }

    [Fact]
    public void A_chapter_whose_checkpoint_is_damaged_begins_anew()
    {
        using var session = new Session(Account.Mid);
        // The record holds difficulty, map, area and save point, joined by underscores. Its area
        // names no place, so the chapter must start without the question whether to continue; no
        // answer is tapped here.
        SaveUtil.WriteRecord("save_last_chapter_progress", $"{Difficulty.Hard}_{MapId.MinePit}_nowhere_0");
        session.Talk(System_Name_All.chapter_select);
        session.Tap("UI_ChapterItem[2]");
        session.Tap("chapterEnterBtn");
        session.RunUntil(() => !Registry.IsMapChanging && session.Player.getCurMapId() == MapId.MinePit);
    }

    [Fact]
    public void A_sweep_pays_what_its_report_shows_and_can_be_repeated_after_some_hours()
    {
        using var session = new Session(Account.Mid);
        int coins = Purse.Held(ItemKey.Coins),
            stamina = Registry.Stamina;
        session.Talk(System_Name_All.motor);
        session.Tap("chapterRushBtn");
        session.Tap("twiceOkBtn");
        session.RunUntil(() => Registry.Hud.SweepResultCloseKey.Usable);
        // Coins must fill exactly one cell of the report. Its count is compared with the purse
        // after the restart.
        int shown = Registry
            .Hud.rushResultOverItemList.Single(cell => cell.Item!.Key == ItemKey.Coins)
            .Item!.count;
        session.Back();
        Assert.Equal(
            (0, stamina - Stamina.ChapterCost),
            (Registry.Account.ChapterSweepsLeft, Registry.Stamina)
        );
        Assert.True(session.IsShown("chapterAdBtn"));

        session.Restart(away: TimeSpan.FromHours(17));
        // Seventeen hours later the count of sweeps is still 0. It is filled up only by the talk
        // at the motor below, to 2 or 3.
        Assert.Equal((0, coins + shown), (Registry.Account.ChapterSweepsLeft, Purse.Held(ItemKey.Coins)));
        session.Talk(System_Name_All.motor);
        session.RunUntil(() => session.IsShown("chapterRushBtn"));
        Assert.InRange(Registry.Account.ChapterSweepsLeft, 2, 3);
    }

    [Fact]
    public void A_ticket_allows_one_more_sweep_when_none_is_left()
    {
        // Takes only the set-up of this way, an account with no sweep left, and does not walk it.
        using var session = new Session(Ways.Find("chapters.no_charge")!.Setup);
        Ways.HoldExactly(1, ItemKey.AdvertTicket);
        int tries = Registry.Account.ChapterSweepAdvertsLeft;
        session.Talk(System_Name_All.motor);
        session.Tap("chapterAdBtn");
        session.Tap(Registry.Hud.FirstChoiceKey);
        Assert.True(session.IsShown("chapterRushBtn"));

        session.Restart();
        // The ticket buys one sweep but also uses up one of the tries for adverts, just as it
        // leaves no ticket behind.
        Assert.Equal(
            (1, tries - 1, 0),
            (Registry.Account.ChapterSweepsLeft, Registry.Account.ChapterSweepAdvertsLeft, AdOrTicket.Tickets)
        );
    }

    [Fact]
    public void Every_chapter_can_be_shown_and_swept()
    {
        using var session = new Session(Account.Late);
        session.Talk(System_Name_All.motor);
        session.Tap("CHAPTER_TAB_ARR[2]");
        foreach (var row in Registry.ShelterWindows.uiChapterItemJsList)
        {
            row.Choose();
            Registry.Hud.RunSweep(SweepKind.Chapter);
            // Each report is closed before the next sweep, so this wait cannot be met by the
            // report of the row before.
            session.RunUntil(() => Registry.Hud.SweepResultCloseKey.Usable);
            Assert.NotEmpty(Registry.Hud.rushResultOverItemList);
            Registry.Hud.closeRushBtnClick();
        }
    }
}
