/*
 * Asks for the player's own place in the power rankings and shows it in the idle and power
 * windows. Both requests go through getRank with a single row, since only myRankNo in the reply is
 * used here. After a power upload RefreshOwnPlace asks for one ranking at most, while
 * AskForOwnRanks asks for both.
 */
using System.Text.Json;

namespace EmberWilds;

public static partial class MyHttpUtil
{
    /// <summary>Asks for the player's place, but only in about half of the calls.</summary>
    private static void RefreshOwnPlace()
    {
        if (Util.rndInt(0, 100) > 49)
            return;
        // The second draw is independent of the first, so each ranking is asked for in about a
        // quarter of the calls.
        if (Util.rndInt(0, 100) <= 49)
            AskForPlaceInZone();
        else
            AskForPlaceInAllZones();
    }

    /// <summary>Asks for the player's place in his own zone and in all zones.</summary>
    public static void AskForOwnRanks()
    {
        AskForPlaceInZone();
        AskForPlaceInAllZones();
    }

    private static void AskForPlaceInZone() =>
        getRank(getMyZoneRankSucc, PowerQuestBoard.OfOwnZone.Ranking, places: 1);

    private static void AskForPlaceInAllZones() =>
        getRank(getAllZoneRankSucc, PowerQuestBoard.OfAllZones.Ranking, places: 1);

    public static void getMyZoneRankSucc(JsonElement reply)
    {
        // Without a place nothing is announced, and the windows keep what they showed before.
        if (reply.Text("myRankNo") != Ranked.NoPlace)
            Announce.To(() =>
                Registry.Hud?.IdleAndPowerWindows.ShowPowerDots(myZoneRank: (int)reply.Number("myRankNo"))
            );
    }

    public static void getAllZoneRankSucc(JsonElement reply)
    {
        if (reply.Text("myRankNo") != Ranked.NoPlace)
            Announce.To(() =>
                Registry.Hud?.IdleAndPowerWindows.ShowPowerDots(allZoneRank: (int)reply.Number("myRankNo"))
            );
    }
}
