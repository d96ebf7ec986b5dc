using System.Text.Json;

namespace EmberWilds;

// The player's own place in the rankings of strength
public static partial class MyHttpUtil
{
    /// <summary>After half of all uploads, as chance has it: asks for his place in the own zone, or in all of them.</summary>
    private static void RefreshOwnPlace()
    {
        if (Util.rndInt(0, 100) > 49)
            return;
        if (Util.rndInt(0, 100) <= 49)
            AskForPlaceInZone();
        else
            AskForPlaceInAllZones();
    }

    /// <summary>Quests for places may wait since before the start.</summary>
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
