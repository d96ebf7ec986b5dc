/*
 * Builds the questions about journeys and quick sweeps, and holds the actions that a yes to a
 * journey starts. OfTravel and OfSweeps turn a kind into a Confirmation, or into null so that Of
 * can try the next topic. Texts and IsInVain are worked out when the question is asked, while the
 * actions, StillHolds and Pay run at the answer and read the state anew. The ways home share
 * EndVisitOrChallenge, which has to run before GoHome.
 */
namespace EmberWilds;

public static partial class Confirmations
{
    /// <summary>For <see cref="ConfirmKind.ToShelter"/>: the player is a guest in another player's shelter.</summary>
    public const int FromVisit = 1;

    /// <summary>
    /// The value matters for two kinds: ToShelter compares it with FromVisit to choose the wording,
    /// and EnterSurvivalMap takes it as the island. The lambdas capture that island, so a yes acts
    /// on the one that was asked about.
    /// </summary>
    private static Confirmation? OfTravel(int kind, int value) =>
        kind switch
        {
            ConfirmKind.ToShelter => new(
                value == FromVisit ? "确定要返回自己的避难所吗？" : "确定要返回避难所吗？",
                GoToShelter
            )
            {
                Badge = QuestionSubject.Shelter,
            },
            ConfirmKind.ToCamp => new("确定要返回营地吗？", GoToCamp),
            ConfirmKind.ToSecondChapter => new("确定前往下一章吗？", () => GoTo(MapId.BrokenBridge)),
            ConfirmKind.RestartChapter => new(
                "确定要重新开始该章节吗？"
                    + (Registry.Player.OwnsShelter ? "\n（消耗10点体力）" : "")
                    + (Registry.Stamina < Stamina.ChapterCost ? $"\n体力不足{Stamina.ChapterCost}点" : ""),
                RestartChapter
            )
            {
                IsInVain = Registry.Stamina < Stamina.ChapterCost,
            },
            ConfirmKind.ToRainbow => new(
                LangUtil.getStr("是否前往彩虹关？\n（今日剩余{0}次）", $"{Registry.Account.RainbowTriesLeft}")
                    + (RainbowGate() is { } gate ? "\n" + gate : ""),
                GoToRainbow
            )
            {
                // Holds the same two conditions under which GoToRainbow turns the player away, so
                // the yes key already refuses while the text names the reason. Change both places
                // together.
                IsInVain = RainbowGate() != null || Registry.Account.RainbowTriesLeft < 1,
            },
            ConfirmKind.ToFestival => new(FestivalText(), () => GoTo(MapId.NewYear)),
            ConfirmKind.ToSurvivalBase => new("是否前往生存区？", () => GoTo(MapId.SurvivalBase)),
            ConfirmKind.EnterSurvivalMap => SurvivalIsland.CanRush(value)
                ? new(
                    LangUtil.getStr(
                        "是否[00FF4E]速通[-]该地图？\n消耗1把生存钥匙（剩余{0}把）",
                        $"{Registry.Account.SurvivalKeys}"
                    ),
                    () => SweepSurvivalMap(value)
                )
                : new(
                    LangUtil.getStr(
                        "是否进入该地图？\n消耗1把生存钥匙（剩余{0}把）",
                        $"{Registry.Account.SurvivalKeys}"
                    ),
                    () => EnterSurvivalMap(value)
                ),
            _ => null,
        };

    /// <summary>
    /// For SweepChapter the chapter is captured at asking and compared again at the answer. If
    /// chapter 3 was asked about and 4 is chosen by then, or none, StillHolds is false and the
    /// player gets a toast instead of a sweep. Pay there tests the stamina without taking it.
    /// </summary>
    private static Confirmation? OfSweeps(int kind, int chapter) =>
        kind switch
        {
            ConfirmKind.SweepChapter => new(
                LangUtil.getStr("确定要快速探索第{0}章吗？", $"{chapter}"),
                () => Registry.ShelterWindows.rushNow()
            )
            {
                StillHolds = () => Registry.ChosenChapter?.Chapter.chapter_id == chapter,
                // rushNow takes the stamina
                Pay = () => Registry.Stamina >= Stamina.ChapterCost,
            },
            ConfirmKind.SweepAbyss => new(
                LangUtil.getStr("确定要快速探索1至{0}层吗？", $"{Registry.Player.AbyssFloorsPassed}"),
                () => Registry.RewardWindows.rushDeepHole1000Now()
            ),
            ConfirmKind.SweepMine => new(
                LangUtil.getStr(
                    "确定要快速探索1至{0}层吗？（今日剩余{1}次）",
                    $"{Registry.Account.MineFloorsPassed}",
                    $"{Registry.Account.MineSweepsLeft}"
                ),
                () => Registry.Hud.WorldMap.SweepNormalMine()
            ),
            ConfirmKind.SweepNightmareMine => new(
                LangUtil.getStr(
                    "确定要快速探索噩梦1至{0}层吗？（今日剩余{1}次）",
                    $"{Registry.Account.NightmareMineFloorsPassed}",
                    $"{Registry.Account.NightmareMineSweepsLeft}"
                ),
                () => Registry.Hud.WorldMap.SweepNightmareMine()
            ),
            ConfirmKind.SweepBrokenUpMeeting => new(
                $"是否快速探索\n（今日剩余{Registry.Account.MeetingRealmTriesLeft}次）",
                SweepBrokenUpMeeting
            )
            {
                Pay = TakeRealmTry,
            },
            ConfirmKind.SweepHeadquarters => new(
                $"本次快速探索需要消耗1张地图\n[6AECE1]（剩余地图{Registry.Player.Bag.getItemCount(ItemKey.HeadquartersMap)}张）[-]",
                SweepHeadquarters
            ),
            _ => null,
        };

    /// <summary>
    /// Enters the map at area0, the default starting area for the journeys here.
    /// </summary>
    private static void GoTo(int map) => Registry.Hud.goToMap(map, Player_in_area_id.area0);

    private static void GoToShelter()
    {
        const int PointAfterVisit = 1;
        // Read before EndVisitOrChallenge, which clears the flag. GoHome still needs the old value
        // to know whether the shelter is entered anew.
        bool isVisiting = Registry.IsVisiting;
        // The landing point is set for a return from a visit; a player coming from his own
        // journeys keeps whatever landing was there.
        if (isVisiting)
            Registry.NextLanding = Landing.At(MapId.Shelter, PointAfterVisit);
        EndVisitOrChallenge();
        Registry.Hud.GoHome(HomeKind.Shelter, entersAnew: isVisiting);
    }

    private static void GoToCamp()
    {
        // The player has already won the way into the shelter, but goes to the camp first. The shelter is opened for
        // him now, or he would have to win the way again
        if (Registry.Player is { OwnsShelter: false, Reached.MayEnterShelter: true })
        {
            Registry.Player.OpenShelter();
            Registry.Hud.openBaseCityAbout();
        }
        // Runs after the shelter has been opened and before the journey, so the camp is entered
        // with no visit pending.
        EndVisitOrChallenge();
        Registry.Hud.GoHome(HomeKind.Camp);
    }

    private static void EndVisitOrChallenge()
    {
        // The visit is tested first, so when both states hold, the other player's name is hidden
        // and the status line is left alone.
        if (Registry.IsVisiting)
            Registry.Hud.hideOtherBaseCityName();
        else if (Registry.IsInLimitChallenge)
            Registry.Hud.HideStatusLine();
        // Cleared on both ways home, even when no visit was under way, so callers needn't test it
        // first.
        Registry.IsVisiting = false;
    }

    private static void RestartChapter()
    {
        Announce.To(() => Registry.Hud.closePauseBtnClick());
        // The stamina is taken here and not by a Pay step. If it falls short the chapter isn't
        // restarted, though the pause menu has been asked to close by then.
        if (!Stamina.TrySpend(Stamina.ChapterCost))
            return;
        Audio_Util.stopAllMoveSound();
        // When a chapter is won, the saved map is already the next one
        int chapter = Registry.IsChapterWonOrBossEntering
            ? Registry.LastWonChapter
            : Registry.Player.getCurMapId();
        // In this test field area0 means that no area was chosen. Any other value overrides the
        // chapter's first area as the starting point.
        bool isTest = Registry.Hud.testRestartAreaId != Player_in_area_id.area0;
        Registry.Hud.curComboTimeIngTip = 0;
        ChapterStart.Enter(chapter, isTest ? Registry.Hud.testRestartAreaId : ChapterStart.FirstArea(chapter));
    }

    /// <summary>
    /// The remaining time is counted from the last server time, not the device's clock, and is
    /// fixed in the text when the question is asked.
    /// </summary>
    private static string FestivalText()
    {
        string left = ClacUtil.DaysAndHours(Registry.NewYearEventEnd, Registry.LastServerTime);
        return $"[FF0079]是否前往【{Registry.NewYearTitle}】庆典\n（{Registry.NewYearTitle}活动剩余时间: {left}）[-]";
    }
}
