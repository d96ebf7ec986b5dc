namespace EmberWilds;

// Results that count for rankings
public static partial class MyHttpUtil
{
    /// <summary>Time of the last answer to an upload of world-boss damage; the least time: the next one can't tell that a day has passed.</summary>
    public static DateTime lastDateTime;

    public static void updateGameSpaceScoreForRank(int score) => NotBuilt.Yet();
}
