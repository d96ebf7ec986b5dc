namespace EmberWilds;

public sealed partial class GuildData
{
    /// <summary>What the guild asks for today, by the numbers in <see cref="GuildConst.listDonateData"/>.</summary>
    public List<int> donateListToday = [];

    /// <summary>The day's trades; null until the guild is known.</summary>
    public List<GuildRecyclingData>? recyclingListToday;

    private void DrawLists()
    {
        donateListToday = ClacUtil.DrawDifferent(
            GiftsADay,
            least: 0,
            most: GuildConst.listDonateData.Count - 1
        );
        SaveUtil.saveGuildDonateToday(donateListToday);
        DrawTrades();
    }

    public List<GuildRecyclingData> TradesOfToday()
    {
        if (recyclingListToday is not { Count: > 0 })
            DrawTrades();
        return recyclingListToday!;
    }

    private void DrawTrades()
    {
        recyclingListToday = GuildConst.GetRecyclingListToday(
            ClacUtil.DrawDifferent(TradesADay, least: 0, most: GuildConst.dictRecyclingData.Count - 1)
        );
        SaveUtil.saveGuildRecyclingToday();
    }

    /// <summary>
    /// Reads the day's trades. A damaged save may hold unknown trades, which are left out.
    /// </summary>
    private static List<GuildRecyclingData> ReadTrades(string saved) =>
        [
            .. from piece in saved.Split('|')
            let trade = new SavedRecord("a trade of the guild", piece, separator: '_')
            where GuildConst.dictRecyclingData.ContainsKey(trade.Int(0, otherwise: -1))
            select GuildConst.dictRecyclingData[trade.Int(0)] with
            {
                hasGet = trade.Amount(1),
            },
        ];
}
