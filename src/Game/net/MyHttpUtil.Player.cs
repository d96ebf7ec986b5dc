namespace EmberWilds;

// Reports of what the player does
public static partial class MyHttpUtil
{
    public static void savePoint(string pointName, string val) => NotBuilt.Yet();
    public static void updateAdultStatus(string adult) => NotBuilt.Yet();

    /// <summary>Tells the platform of the role. <paramref name="type"/>: 2 new, 3 enters the game, 4 has gained a level, 5 leaves.</summary>
    public static void sendPlayerInfo(int type) => NotBuilt.Yet();

    /// <summary>For scripts: hears of every advert.</summary>
    public static void ReportAdLog(string placeId, int status) { }
}
