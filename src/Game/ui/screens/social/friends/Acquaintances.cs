using System.Globalization;
using System.Text.Json;

namespace EmberWilds;

/// <summary>Reads the players of the friends' lists from the server's replies. A damaged entry is left out, and the others are still shown.</summary>
public static class Acquaintances
{
    private const int LongestName = 64,
        LongestWord = 128;

    /// <summary>Reads the players of one of the lists that <see cref="FriendList"/> numbers.</summary>
    public static List<FriendPlayer> Read(JsonElement reply, int list) =>
        list == FriendList.Recommended ? Ranked.Players(reply).ConvertAll(FromRanking) : Read(reply, "list");

    public static List<FriendPlayer> Read(JsonElement reply, string member)
    {
        var players = new List<FriendPlayer>();
        if (!reply.Has(member) || reply.GetProperty(member) is not { ValueKind: JsonValueKind.Array } rows)
            return players;
        foreach (var row in rows.EnumerateArray())
            if (ReadOne(row) is { } player)
                players.Add(player);
        return players;
    }

    private static FriendPlayer? ReadOne(JsonElement row)
    {
        try
        {
            var player = row.As<FriendPlayer>();
            if (
                player is { userid.Length: <= LongestWord, level.Length: <= LongestWord }
                && (player.displayName ?? "").Length <= LongestName
            )
                return player;
        }
        catch (JsonException) { }
        Log.Warn("a row of friends is damaged");
        return null;
    }

    private static FriendPlayer FromRanking(RankDataForOnePlayer player) =>
        new()
        {
            displayName = player.displayName,
            userid = player.userid,
            level = player.rankValue.ToString(CultureInfo.InvariantCulture), // in the list of recommended players, rankValue is the level
            flag = player.nameFlag,
            playerStep = player.playerStep,
            player_skin = player.player_skin,
            equip_list = player.equip_list,
            WornPieces = player.WornPieces,
        };
}
