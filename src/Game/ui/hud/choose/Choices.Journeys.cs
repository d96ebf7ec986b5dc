/*
 * Builds the questions about where to go next and carries out their answers. OfJourneys turns a
 * kind into a Choice, ForStamina wraps the answers that are paid for on the click, and GoTo,
 * BeginningAnew and GoOnWhereHeLeft do the travelling. A chapter's exit is recorded through Shown,
 * as the question opens, so it counts whichever answer follows. GoOnWhereHeLeft restores the
 * stored progress and starts the map through ChapterStart.Enter.
 */
namespace EmberWilds;

public static partial class Choices
{
    /// <summary><see cref="ChooseKind"/> says what the two values mean. Null for a kind that isn't about journeys.</summary>
    private static Choice? OfJourneys(int kind, int value, int value2) =>
        kind switch
        {
            ChooseKind.ChapterExit => new(
                LangUtil.getStr(
                    "前往下一章或返回避难所？\n（进入下一章消耗{0}点体力）",
                    $"{Stamina.ChapterCost}"
                ),
                Closing("避难所", () => Registry.Hud.GoHome(HomeKind.Shelter)),
                PaidJourney("前往下一章", value)
            )
            {
                // WantsAnswer is worked out while the question is built, before PassExit runs and
                // may change the current map. Computed later, it could look at the next chapter
                // instead of the one being left.
                ShowsStamina = true,
                WantsAnswer =
                    Registry.Player.getCurMapId() == MapId.AirRaidShelter
                    && !Registry.IsChapterWonOrBossEntering,
                Shown = () => PassExit(value, value2),
            },
            ChooseKind.ResumeChapter => new(
                "发现上次进行该章节的进度存储，\n是否继续该进度？",
                BeginningAnew("重头开始"),
                Closing("继续进度", ResumeChapter)
            )
            {
                IsAskedInWindow = true,
            },
            ChooseKind.GiveUpProgress => new(
                $"[72EEFF]{ChapterLooks.Title(V_Gameing_UI_Root_3.ChapterLeftHalfway()!)}[-]\n还有保存的进度，去别的章节后就无法继续。",
                BeginningAnew("仍要出发"),
                Cancel // Enter gives this answer, so that a player in a hurry pays nothing
            )
            {
                IsAskedInWindow = true,
            },
            ChooseKind.GoToThirdChapter => new(
                "是否立刻前往第3章\n（通关第3章开启避难所）",
                Cancel,
                ForStamina("前往第3章", Stamina.ChapterCost, GoToThirdChapter)
            )
            {
                ShowsStamina = Registry.Stamina < Stamina.ChapterCost,
            },
            ChooseKind.GoOnAfterDeath => AfterDeath(
                Registry.Player.getCurMapId() == MapId.Abyss ? Stamina.AbyssCost : Stamina.ChapterCost
            ),
            ChooseKind.Revive => new(Text: "", Closing("返回存储点", () => Registry.Hero.WakeUpElsewhere()))
            {
                // The question's own text is empty; IsAfterDeath turns on chooseDeadTxt instead
                // and makes the buttons deaf for a moment.
                Advert = ReviveOnTheSpot(),
                WantsAnswer = true,
                IsAfterDeath = true,
                Badge = QuestionSubject.Death,
            },
            ChooseKind.MineExit => new(
                "前往下一层或返回矿洞入口？",
                Closing("矿洞入口", () => GoTo(MapId.MineEntrance)),
                Closing("前往下一层", () => GoTo(MapId.MineFloor))
            ),
            ChooseKind.AbyssLimit => new(
                LangUtil.getStr("今日开放至第{0}层，你已达到上限，明日将开放至{1}层", $"{value}", $"{value2}")
            )
            {
                Only = Closing("返回避难所", () => Registry.Hud.GoHome(HomeKind.Shelter, entersAnew: true)),
                WantsAnswer = true,
            },
            ChooseKind.SkipFloors => new(
                $"[72EEFF]是否跳过前{value}层，从第{value + 1}层进入\n（前{value}层奖励直接获得）[-]",
                Closing("从1层进入", () => Registry.RewardWindows.goToSpeedBattleNow(skippedFloors: 0)),
                // the value is the number of floors that are skipped
                Closing("确认跳过", () => Registry.RewardWindows.goToSpeedBattleNow(value))
            )
            {
                // With a value of 10, the text offers to skip floors 1 to 10 and enter at 11, and
                // goToSpeedBattleNow receives 10.
                IsAboveEverything = true,
                IsAskedInWindow = true,
            },
            _ => null,
        };

    private static void GoTo(int map) => Registry.Hud.goToMap(map, Player_in_area_id.area0);

    /// <summary>Returns an answer that begins the chosen chapter at its start.</summary>
    private static Answer BeginningAnew(string caption)
    {
        // Read when the question is built, so a later change of the chosen chapter doesn't change
        // what this answer starts. It may be null and is passed on as it is.
        var chapter = Registry.ChosenChapter?.Chapter;
        return Closing(caption, () => Registry.ShelterWindows.EnterAnew(chapter));
    }

    private static Answer PaidJourney(string caption, int map) =>
        ForStamina(caption, Stamina.ChapterCost, () => GoTo(map));

    /// <summary>Returns an answer that costs stamina.</summary>
    private static Answer ForStamina(string caption, int cost, Action act) =>
        new(
            caption,
            () =>
            {
                // Payment comes first: if it fails, the dialog stays open and the action doesn't
                // run, so the action may take the cost as paid.
                if (!Stamina.TrySpend(cost))
                    return;
                Close();
                act();
            }
        )
        {
            // Makes the button refuse while stamina is too low; TrySpend still has the last word
            // at the click.
            StaminaCost = cost,
        };

    /// <summary>Counts a chapter without a boss as won when the player leaves it by the exit.</summary>
    /// <param name="exitUse">The number of this use of the exit, so that each use counts only once.</param>
    private static void PassExit(int nextChapter, int exitUse)
    {
        // Only an odd next chapter above 1 counts here: 3 means that chapter 2 was left and is
        // counted, while 4 and 1 are not.
        bool wasWithoutBoss = nextChapter > 1 && nextChapter % 2 == 1;
        if (wasWithoutBoss)
            ReachChapter(Math.Min(nextChapter, Util.ChaptersOn(Registry.Player.getCurDifficult())), exitUse);
        // Runs at each exit, whether or not the chapter was counted, so the progress stored before
        // it can't be resumed afterwards.
        SaveUtil.clearLastChapterProgress();
    }

    private static void ReachChapter(int chapter, int exitUse)
    {
        int cleared = chapter - 1;
        Registry.Player.setCurMapId(chapter);
        Registry.Player.OpenNextChapter(upTo: chapter);
        Registry.Player.setCurAreaId(Player_in_area_id.area0, isSaveNow: false);
        Registry.Player.setCurAreaSavePointId(SavePoint.StartOfArea);
        Registry.Player.DailyQuests.CountDeed(DailyQuestKind.ClearGivenChapter, count: 1, chapter: cleared);
        Registry.Player.NewServerEvent.NoteBest(EventQuestKind.ClearGivenChapter, cleared);
        // The steps above may be repeated for the same use of the exit, but the counters below add
        // up, so the same number must not reach them twice in a row.
        if (Registry.Hud.pass_quest_chapter_rnd == exitUse)
            return;
        Registry.Hud.pass_quest_chapter_rnd = exitUse;
        Registry.Account.SeasonQuests.CountDeed(PassQuestKind.ClearChapter, count: 1, detail: cleared);
        Registry.Player.NewServerEvent.CountDeed(EventQuestKind.ClearAnyChapter);
        Registry.Player.ThemeDays.CountDeed(EventQuestKind.ClearAnyChapter);
    }

    /// <summary>A player who has left the third chapter halfway for the camp continues where he was.</summary>
    private static void GoToThirdChapter()
    {
        // ForStamina has already taken the cost, so neither way charges again.
        if (V_Gameing_UI_Root_3.ChapterLeftHalfway() is { chapter_id: MapId.MinePit })
            GoOnWhereHeLeft();
        else
            GoTo(MapId.MinePit);
    }

    private static void ResumeChapter()
    {
        // This answer is made by Closing, which charges nothing, so the cost is taken here and not
        // in GoOnWhereHeLeft, which GoToThirdChapter uses too.
        Stamina.Spend(Stamina.ChapterCost);
        GoOnWhereHeLeft();
    }

    private static void GoOnWhereHeLeft()
    {
        // Needs exactly four parts in this order; with null or another length nothing is started.
        if (SaveUtil.loadLastChapterProgress() is not [var difficulty, var map, var area, var savePoint])
            return;
        Registry.Player.setCurDifficult(int.Parse(difficulty));
        Announce.To(() => Registry.ShelterWindows?.chapterCloseBtnClick());
        // The difficulty and this flag are set before Enter, which takes neither as a parameter
        // and begins loading the map at once.
        Registry.ResumesWhereHeLeft = true;
        ChapterStart.Enter(int.Parse(map), Enum.Parse<Player_in_area_id>(area), int.Parse(savePoint));
    }
}
