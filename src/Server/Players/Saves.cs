using EmberWilds.Server.Calls;
using EmberWilds.Wire;

namespace EmberWilds.Server.Players;

/// <summary>Two copies of every player's save: the automatic one and the one saved by hand.</summary>
internal static class Saves
{
    private const int DownloadsAWeek = 1;
    private const string Automatic = "playerAllData",
        ByHand = "playerAllDataByHand";

    /// <summary>Keeps a copy of the player's save, in place of the last one of its kind.</summary>
    public static Reply Write(Call call)
    {
        int byHand = call.Has(ByHand) ? 1 : 0;
        string pack = call.Text(byHand == 1 ? ByHand : Automatic, Envelope.LargestBody);
        if (pack.Length == 0)
            throw new Refusal(RefusalCode.NotAccepted); // it would take a good copy's place
        long level = call.Number("level", least: 0, Profiles.HighestLevel);
        call.Store.Run(
            $"""
            INSERT INTO saves(player, by_hand, level, name, made, pack)
            SELECT id, {byHand}, CAST({level} AS TEXT), name, {call.Now}, {pack} FROM players WHERE id = {call.Player}
            ON CONFLICT(player, by_hand) DO UPDATE SET level = excluded.level, name = excluded.name, made = excluded.made, pack = excluded.pack
            """
        );
        if (level > 0)
            Profiles.SetLevel(call, level);
        return Reply.Ok();
    }

    /// <summary>Which copies there are: their level, name and time.</summary>
    public static Reply List(Call call) =>
        new()
        {
            ["list"] = call.Store.Rows<object>(
                $"SELECT level, name, made, by_hand FROM saves WHERE player = {call.Player} ORDER BY by_hand",
                row => new
                {
                    level = row.GetString(0),
                    displayName = row.GetString(1),
                    updatedat = row.GetInt64(2),
                    byhand = row.GetInt64(3),
                }
            ),
        };

    /// <summary>No "bigdata": there is no such copy.</summary>
    public static Reply Read(Call call)
    {
        int byHand = call["keys"] == ByHand ? 1 : 0;
        var copy = call.Store.Rows(
            $"SELECT pack, made FROM saves WHERE player = {call.Player} AND by_hand = {byHand}",
            row => (Pack: row.GetString(0), Made: row.GetInt64(1))
        );
        if (copy is not [var save])
            return [];
        Goods.Orders.ReopenMadeUntil(call, save.Made);
        return new() { ["bigdata"] = save.Pack, ["totalAmount"] = Goods.Orders.PaidSince(call, save.Made) };
    }

    /// <summary>Every Monday there is a new one.</summary>
    public static long DownloadsLeft(Call call, long player)
    {
        long week = Calendar.Week(call.Now);
        call.Store.Run(
            $"UPDATE players SET downloads = {DownloadsAWeek}, downloads_week = {week} WHERE id = {player} AND downloads_week <> {week}"
        );
        return call.Store.Number($"SELECT downloads FROM players WHERE id = {player}");
    }

    /// <summary>The game tells when one is used; it can't give itself more.</summary>
    public static void SetDownloadsLeft(Call call, long left) =>
        call.Store.Run(
            $"UPDATE players SET downloads = {left} WHERE id = {call.Player} AND downloads > {left}"
        );
}
