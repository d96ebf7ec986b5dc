namespace EmberWilds;

// What the server hears of the player's progress
public static partial class MyHttpUtil
{
    public static void updatePlayerCol(string col, string val) => NotBuilt.Yet();
    public static void updateMyData() => NotBuilt.Yet();
    public static void updateAllPlayerData(Action? callback, bool isByHand) => NotBuilt.Yet();
    public static void updateBaseCityLevelForRank() => NotBuilt.Yet();
    public static void updateChapterRank(int diff, int mapId) => NotBuilt.Yet();
    public static void updateDeepHoleForRank(int floor) => NotBuilt.Yet();
    public static void updateDeepHoleForRank2(int floor) => NotBuilt.Yet();
    public static void savePoint(string name, string val) => NotBuilt.Yet();
    public static void submitVornNotice(CollectObj? item, int type, string operatorStr) => NotBuilt.Yet();
    public static void sendPlayerInfo(int type) => NotBuilt.Yet();
    public static void getBetaTitle() => NotBuilt.Yet();
    public static void updatePlayerStep() => NotBuilt.Yet();
}
