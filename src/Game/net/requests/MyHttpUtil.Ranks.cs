/*
 * Reports the player's floors, times, scores and levels to rankings that are told apart by the
 * name of their board. The public methods choose the board and pass the value to Report,
 * ReportReverted, ReportEvent or ReportLevel, which send it as user.updateRank. Where a contest,
 * event or season number is part of the name, each of these has a ranking of its own. ReportLevel
 * also writes the level into the player's profile.
 */
using System.Text.Json;

namespace EmberWilds;

// A report that got lost isn't sent again, since the next one replaces it
public static partial class MyHttpUtil
{
    /// <summary>
    /// The lowest level that is reported: a player of level 3 sends neither his power rating nor
    /// his strength, one of level 4 sends both.
    /// </summary>
    private const int LeastRankedLevel = 4;

    /// <summary>
    /// The value is text because some boards take several numbers in one value, such as "2_15" for
    /// a chapter.
    /// </summary>
    private static Promise<JsonElement> Report(
        string board,
        string value,
        Action<JsonElement>? success = null,
        Action<Exception>? failure = null
    ) => Ask("user.updateRank", Fields(("rankName", board), ("rankValue", value)), success, failure);

    /// <summary>
    /// Takes no failure handler; a caller that needs one must turn the number into text and use the
    /// other overload.
    /// </summary>
    private static Promise<JsonElement> Report(string board, int value, Action<JsonElement>? success = null) =>
        Report(board, Text(value), success);

    /// <summary>Reports a value with the mark "revert", which the game's own server doesn't need.</summary>
    private static Promise<JsonElement> ReportReverted(string board, int value) =>
        Ask("user.updateRank", Fields(("rankName", board), ("rankValue", Text(value)), ("revert", Noted.Yes)));

    /// <summary>Reports the player's floor in the archery challenge.</summary>
    public static void updateSpeedBattleForRank(int floor) => Report("speed_battle_floor", floor);

    /// <summary>Reports the last floor of the abyss that the player has passed.</summary>
    public static void updateDeepHoleForRank(int floor) => Report("deep_hole", floor);

    public static void ReportAbyss(int floor) => updateDeepHoleForRank(floor);

    /// <summary>
    /// The nightmare abyss has a board of its own, so its floors don't mix with those of
    /// "deep_hole".
    /// </summary>
    public static void updateDeepHoleForRank2(int floor) => Report("deep_hole_2", floor);

    public static void ReportNightmareAbyss(int floor) => updateDeepHoleForRank2(floor);

    /// <summary>Reports the floor of the mine that the player fights next.</summary>
    public static void updateKuangDongFloorForRank(int floor) => Report("kuang_dong_floor", floor);

    public static void ReportMine(int floor) => updateKuangDongFloorForRank(floor);

    /// <summary>
    /// Separate from "kuang_dong_floor" in the same way as the two boards of the abyss.
    /// </summary>
    public static void updateKuangDongFloorForRank2(int floor) => Report("kuang_dong_floor_2", floor);

    public static void ReportNightmareMine(int floor) => updateKuangDongFloorForRank2(floor);

    /// <summary>Reports how long the player took for the limit challenge.</summary>
    public static void updateJiXianTimeForRank(int seconds) => ReportReverted("ji_xian_time", seconds);

    /// <summary>Reports how long the player took for the rescue.</summary>
    public static void updateYingJiuTimeForRank(int seconds) => ReportReverted("ying_jiu_time", seconds);

    /// <summary>
    /// The seconds are sent as they are; only the mark tells this from a plain report.
    /// </summary>
    public static void updateLiveBossTimeForRank(int seconds) => ReportReverted("live_boss_time", seconds);

    /// <summary>
    /// Each chapter has its own board on each difficulty: difficulty 2 and chapter 15 give
    /// "instance_time_2_15".
    /// </summary>
    public static void updateChapterTimeForRank(int seconds, int difficulty, int chapterId) =>
        ReportReverted($"instance_time_{difficulty}_{chapterId}", seconds);

    /// <summary>
    /// Unlike the times, progress uses one board, and the value holds both numbers with the
    /// difficulty first: difficulty 2 and map 15 give "2_15".
    /// </summary>
    public static void updateChapterRank(int difficulty, int mapId) =>
        Report("chapter", $"{difficulty}_{mapId}");

    /// <summary>
    /// The mark belongs to the board, not to scores in general: "game_jewel_score" and "game_2048"
    /// are sent with it, "game_space" and "jump" without.
    /// </summary>
    public static void updateGameJewelScoreForRank(int score) => ReportReverted("game_jewel_score", score);

    public static void updateGame2048ScoreForRank(int score) => ReportReverted("game_2048", score);

    public static void updateGameSpaceScoreForRank(int score) => Report("game_space", score);

    public static void updateAdventureScoreForRank(int score) => Report("jump", score);

    // ---- contests and events

    /// <summary>Reports the player's score in today's one-day contest.</summary>
    public static void updateFunRank(int score) =>
        Report($"fun_rank_{Registry.Account.OneDayContest.ContestId}", score);

    /// <summary>
    /// The day is part of the name, so each day of a hunt is ranked separately: contest 7 on day 2
    /// reports to "hunting_rank_7_2".
    /// </summary>
    public static void updateHuntingRank(int kills)
    {
        var hunt = Registry.Account.HuntingContest;
        Report($"hunting_rank_{hunt.ContestId}_{hunt.DayOfHunt}", kills);
    }

    /// <summary>
    /// The event's id is read at the moment of the call, so a score must be reported before the id
    /// of the next event takes its place.
    /// </summary>
    public static void updateHolidayCandyForRank(int rankScore, Action<JsonElement>? resultCallback) =>
        ReportEvent("holiday_rank_" + SaveUtil.loadHolidayIdInfo(), rankScore, resultCallback);

    public static void updateAutoSellScoreForRank(int rankScore, Action<JsonElement>? resultCallback) =>
        ReportEvent("lottery_rank_" + SaveUtil.loadAutoSellIdInfo(), rankScore, resultCallback);

    public static void updateBlessingScoreForRank(int rankScore, Action<JsonElement>? resultCallback = null) =>
        ReportEvent("prayer_rank_" + SaveUtil.loadBlessingIdInfo(), rankScore, resultCallback);

    /// <summary>
    /// Turns the score into text to reach the overload with a failure handler, so a lost event
    /// score at least leaves a line in the log.
    /// </summary>
    private static void ReportEvent(string board, int score, Action<JsonElement>? success) =>
        Report(board, Text(score), success, error => LogFailure("result ...222 ", error));

    /// <summary>
    /// Reports the score of the event for new servers, which ends two weeks after the server's opening.
    /// </summary>
    public static void SendNewServerScore(int score = 0) => updateDay7ScoreForRank(score);

    /// <summary>
    /// A score of 0 means "count the items in the bag". With 35 score items in the bag, 0 reports
    /// 35 and 50 reports 50. In the first week a result of 0 is reported too, in the second only a
    /// positive one, and after that nothing is sent.
    /// </summary>
    public static void updateDay7ScoreForRank(int score = 0)
    {
        // A score other than 0 is used whichever key is asked for, so the same argument serves
        // both weeks.
        int InBag(string key) => score != 0 ? score : Registry.Player.Bag.getItemCount(key);
        if (Registry.ServerDay <= ServerWeek.First.LastDay)
            Report("new_server_score", InBag(ItemKey.FirstWeekScore));
        else if (
            Registry.ServerDay <= ServerWeek.Second.LastDay
            && InBag(ItemKey.HalfMonthScore) is > 0 and var points
        )
            Report("new_server_score_2", points);
    }

    // ---- levels that the profile shows too

    /// <summary>Reports the shelter's level for its ranking.</summary>
    public static void updateBaseCityLevelForRank() => ReportShelter(withProfile: true);

    /// <summary>
    /// Without an account there is no level to read, and nothing is sent.
    /// </summary>
    private static void ReportShelter(bool withProfile)
    {
        if (Registry.Account is { } account)
            ReportLevel("base_city_level", "BaseCityLevel", account.ShelterLevel, withProfile);
    }

    public static void updateMiJingBLevelForRank() => ReportHeadquartersFloor(withProfile: true);

    /// <summary>
    /// The board changes with the season, but the profile's column doesn't: in season 3 the board
    /// is "b_floor_level_3", and "BFloorLevel" is written again with the new season's floors.
    /// </summary>
    private static void ReportHeadquartersFloor(bool withProfile) =>
        ReportLevel(
            $"b_floor_level_{Registry.Account.SeasonNumber}",
            "BFloorLevel",
            Registry.Account.HeadquartersFloorsPassed,
            withProfile
        );

    public static void updateSeasonLevelForRank(bool withProfile) =>
        ReportLevel(
            $"season_level_{Registry.Account.SeasonNumber}",
            "SeasonLevel",
            Registry.Account.SeasonLevelReached,
            withProfile
        );

    /// <summary>
    /// Sends the level twice, to the board and to its own column in the profile. The second request
    /// doesn't wait for the first, so the column is sent even if the ranking report fails.
    /// </summary>
    private static void ReportLevel(string board, string column, int level, bool withProfile)
    {
        Report(
            board,
            level,
            _ =>
            {
                // This runs only after the board has taken the level. SendWholeProfile can still
                // decline, for example when the player isn't at home.
                if (withProfile)
                    SendWholeProfile();
            }
        );
        SendProfile(column, Text(level));
    }

    // ---- strength

    public static void updatePropRank()
    {
        var player = Registry.Player;
        // Three values share one board, always in this order: attack 120, defence 80 and health
        // 900 are sent as "120|80|900".
        if (player.curLevel >= LeastRankedLevel)
            Report(
                "atk_def_hp_rank_val",
                $"{player.LastingAttack}|{player.LastingDefence}|{player.LastingHealth}"
            );
    }
}
