/*
 * Reads the last place from a ranking's reply, stores it for the Rescue and WorldBoss rankings,
 * awards a title for first place, and returns the line to show, or "" for none.
 */
using System.Globalization;
using System.Text.Json;

namespace EmberWilds;

/// <summary>The player's place when a ranking was last settled, and the title that the first place brings.</summary>
public static class LastPlace
{
    private const float TitleToastSeconds = 6;

    public static string Read(int rankType, JsonElement reply)
    {
        string place = reply.Text("lastMyRankNo", otherwise: Ranked.NoPlace);
        // A failed parse leaves number at 0, so the test for first place below can't pass by
        // accident. Text that isn't a number, 0 and negative numbers all count as unplaced and are
        // stored as 0.
        bool isPlaced = int.TryParse(place, CultureInfo.InvariantCulture, out int number) && number > 0;
        if (rankType == RankType.Rescue)
            Registry.Account.LastRescueRankingPlace = isPlaced ? number : 0;
        if (rankType == RankType.WorldBoss)
            Registry.Account.LastWorldBossRankingPlace = isPlaced ? number : 0;
        // Earns comes last because it changes the player's titles: it runs only for place 1 in a
        // ranking that has a title. The toast also needs it to return true.
        if (number == 1 && TitleOf(rankType) is var (kind, name) && Earns(kind))
            Announce.Toast($"获得新称号[{name}]！", TitleToastSeconds);
        // The line and the title are independent. First place in Abyss gives a line without a
        // title; in WorldBoss, it can give a title but no line.
        return isPlaced && HasLine(rankType) ? LangUtil.getStr("上次排名：{0}", place) : "";
    }

    private static bool Earns(int kind) => Registry.Player.Titles.NoteChange(kind, deeds: 1);

    private static (int Kind, string Name)? TitleOf(int rankType) =>
        rankType switch
        {
            RankType.LimitChallenge => (TitleKind.BestInLimitChallenge, "影舞者"),
            RankType.Jewels => (TitleKind.BestWithJewels, "游戏大师"),
            RankType.Archery => (TitleKind.BestArcher, "猎人"),
            RankType.Rescue => (TitleKind.BestRescuer, "救世主"),
            RankType.WorldBoss => (TitleKind.BestAgainstWorldBoss, "勇者"),
            _ => null,
        };

    private static bool HasLine(int rankType) =>
        rankType
            is RankType.LimitChallenge
                or RankType.Jewels
                or RankType.Archery
                or RankType.Game2048
                or RankType.Abyss
                or RankType.Adventure;
}
