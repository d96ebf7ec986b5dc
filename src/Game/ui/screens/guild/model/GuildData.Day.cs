namespace EmberWilds;

// What the player does for the guild each day
public sealed partial class GuildData
{
    private const int GiftsADay = 6,
        TradesADay = 4,
        Monday = 1;

    /// <summary>Goods that were given today.</summary>
    public List<string> alreadyDonateList = [];

    /// <summary>Places of the day's offers in <see cref="GuildConst.listDonateData"/>.</summary>
    public List<int> donateListToday = [];

    /// <summary>Null until the guild is known.</summary>
    public List<GuildRecyclingData>? recyclingListToday;

    /// <summary>He has signed in for coins today.</summary>
    public bool isSignSilver;

    /// <summary>He has signed in for gold today.</summary>
    public bool isSignGold;

    private static bool IsNewDay =>
        new SavedRecord("day in the guild", SaveUtil.loadGuildDailyRefreshTime()).Time(0).Date
        != Registry.LastServerTime.Date;

    /// <summary>Reads what the player has done for the guild today, or begins a new day.</summary>
    private void ReadDay()
    {
        ReadSignings(SaveUtil.loadGuildSignInData());
        bool hasLists = SaveUtil.loadGuildDonateToday() != "" && SaveUtil.loadGuildRecyclingToday() != "";
        alreadyDonateList = Pieces(SaveUtil.loadAlreadyGuildDonateToday(), '|');
        if (IsNewDay)
            BeginDay();
        else if (hasLists)
        {
            donateListToday =
            [
                .. Pieces(SaveUtil.loadGuildDonateToday(), '_').Select(place => place.ToWhole()),
            ];
            recyclingListToday ??= ReadTrades(SaveUtil.loadGuildRecyclingToday()); // an open room marks those that it shows
            return;
        }
        DrawLists();
    }

    /// <summary>Belongs to the day on which it is made, even when the house has been open since the day before.</summary>
    public void NoteSigning(bool withGold)
    {
        if (IsNewDay)
        {
            BeginDay();
            DrawLists();
        }
        isSignSilver |= !withGold;
        isSignGold |= withGold;
        SaveUtil.saveGuildSignInData(isSignSilver, isSignGold);
    }

    /// <summary>One number: its last digit is 1 after signing with coins, the one before after signing with gold.</summary>
    private void ReadSignings(string saved)
    {
        if (saved == "")
            return;
        int signings = saved.ToWhole();
        isSignSilver = signings % 10 == 1;
        isSignGold = signings is >= 10 and <= 19;
    }

    private void BeginDay()
    {
        var now = Registry.LastServerTime;
        bool wasHereYesterday =
            SaveUtil.loadGuildDailyRefreshTime() is { Length: > 0 } last
            && ClacUtil.strToTime(last).Date == now.Date.AddDays(-1);
        SaveUtil.saveGuildDailyRefreshTime(ClacUtil.timeToStr(now));
        isSignSilver = isSignGold = false;
        alreadyDonateList = [];
        SaveUtil.saveGuildSignInData(isSignSilver: false, isSignGold: false);
        SaveUtil.saveAlreadyGuildDonateToday(alreadyDonateList);
        if (ClacUtil.getDayOfWeek(now) != Monday || !wasHereYesterday) // on Monday he can still claim Sunday's reward, once
            SaveUtil.clearGuildMineDataToday();
        VeinDay.ReadToday();
    }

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

    /// <summary>The day's trades; they are drawn when there are none yet.</summary>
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

    /// <summary>What a damaged save has made up is left out.</summary>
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

    private static List<string> Pieces(string saved, char separator) =>
        [.. saved.Split(separator, StringSplitOptions.RemoveEmptyEntries)];
}
