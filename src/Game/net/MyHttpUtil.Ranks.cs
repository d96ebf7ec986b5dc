using System.Text.Json;

namespace EmberWilds;

// Results that count for rankings
public static partial class MyHttpUtil
{
    /// <summary>The power that the last upload told.</summary>
    public static int report_power;

    /// <summary>How many uploads of the power have arrived; the save keeps it.</summary>
    public static float client_update_value_by_time;

    /// <summary>1 once an upload of the power has arrived in this run.</summary>
    public static int client_status;

    /// <summary>Time of the last answer to an upload of world-boss damage; the least time: the next one can't tell that a day has passed.</summary>
    public static DateTime lastDateTime;

    public static void updateSpeedBattleForRank(int floor) => NotBuilt.Yet();
    public static void updateDeepHoleForRank(int floor) => NotBuilt.Yet();
    public static void updateDeepHoleForRank2(int floor) => NotBuilt.Yet();
    public static void updateKuangDongFloorForRank(int floor) => NotBuilt.Yet();
    public static void updateKuangDongFloorForRank2(int floor) => NotBuilt.Yet();
    public static void updateJiXianTimeForRank(int overTimeSec) => NotBuilt.Yet();
    public static void updateYingJiuTimeForRank(int overTimeSec) => NotBuilt.Yet();
    public static void updateLiveBossTimeForRank(int overTimeSec) => NotBuilt.Yet();
    public static void updateChapterTimeForRank(int overTimeSec, int dif, int chapter_id) => NotBuilt.Yet();
    public static void updateChapterRank(int diff, int mapId) => NotBuilt.Yet();
    public static void updateGameJewelScoreForRank(int score) => NotBuilt.Yet();
    public static void updateGame2048ScoreForRank(int score) => NotBuilt.Yet();
    public static void updateGameSpaceScoreForRank(int score) => NotBuilt.Yet();
    public static void updateAdventureScoreForRank(int score) => NotBuilt.Yet();
    public static void updateFunRank(int score) => NotBuilt.Yet();
    public static void updateHuntingRank(int val) => NotBuilt.Yet();
    public static void updateHolidayCandyForRank(int rankScore, Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void updateAutoSellScoreForRank(int rankScore, Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void updateBlessingScoreForRank(int rankScore, Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void updateBaseCityLevelForRank() => NotBuilt.Yet();
    public static void updateMiJingBLevelForRank() => NotBuilt.Yet();

    /// <summary><paramref name="isUpdateInfo"/>: the public profile goes up as well.</summary>
    public static void updateSeasonLevelForRank(bool isUpdateInfo) => NotBuilt.Yet();
    public static void updateWorldBossDamage() => NotBuilt.Yet();
    public static void updatePropRank() => NotBuilt.Yet();
    public static void updatePowerRank() => NotBuilt.Yet();

    /// <summary>0: the event item in the bag counts.</summary>
    public static void updateDay7ScoreForRank(int score) => NotBuilt.Yet();
}
