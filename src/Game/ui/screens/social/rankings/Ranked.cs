using System.Globalization;
using System.Text.Json;

namespace EmberWilds;

/// <summary>Reads the players from a ranking's reply.</summary>
public static class Ranked
{
    /// <summary>The word that the server sends when the player has no place.</summary>
    public const string NoPlace = "False";
    private const int LongestName = 64;

    /// <summary>Returns the players of a ranking. A damaged entry is left out.</summary>
    public static List<RankDataForOnePlayer> Players(JsonElement reply)
    {
        var players = new List<RankDataForOnePlayer>();
        if (!reply.Has("rank") || reply.GetProperty("rank") is not { ValueKind: JsonValueKind.Array } rows)
            return players;
        foreach (var row in rows.EnumerateArray())
            if (Read(row) is { } player)
                players.Add(player);
        return players;
    }

    private static RankDataForOnePlayer? Read(JsonElement row)
    {
        try
        {
            var player = row.As<RankDataForOnePlayer>();
            if (IsSound(player))
                return player;
        }
        catch (JsonException) { }
        Log.Warn("a row of a ranking is damaged");
        return null;
    }

    private static bool IsSound(RankDataForOnePlayer? player) =>
        player is { userid: not null }
        && (player.displayName ?? "").Length <= LongestName
        && IsNumber(player.like, out _)
        && IsNumber(player.playerStep, out int step)
        && Step(step) != null;

    public static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    private static bool IsNumber(string? text, out int number) =>
        int.TryParse(text, CultureInfo.InvariantCulture, out number);

    /// <summary>Returns the record of a player's rank (段位); the lowest is 1.</summary>
    public static GDETitleRootData? Step(int step) =>
        Registry.Player.OwnRank.allPlayerStepList.ElementAtOrDefault(step - 1);

    [PictureName]
    public static string Badge([CheckedWith("1..27")] int step) => $"Res_Texture/achieve/player_step_{step}";
}
