using System.Globalization;
using System.Text.Json;

namespace EmberWilds;

/// <summary>Pays for places in rankings, by mail.</summary>
public static class RankRewards
{
    /// <summary>The player's place in the reply; null for none.</summary>
    public static int? PlaceIn(JsonElement reply)
    {
        string place = reply.Text("myRankNo");
        return place.Equals("false", StringComparison.OrdinalIgnoreCase)
            ? null
            : int.Parse(place, CultureInfo.InvariantCulture);
    }

    /// <summary>A ranking tells the place in the season before it. Who was away for longer asks for the one that followed his own.</summary>
    /// <param name="board">Its name without the season.</param>
    /// <param name="unsettled">The season that he was in last, which is still to be settled.</param>
    public static void SettleLast(
        string board,
        int unsettled,
        int season,
        JsonElement reply,
        Action<JsonElement> settle
    )
    {
        if (unsettled < season - 1)
            MyHttpUtil.getRank(settle, $"{board}{unsettled + 1}", places: 1);
        else
            settle(reply);
    }

    /// <summary>Of a table's rows, counted from 1.</summary>
    public static GDESellRootData RowFor(int place, string family, int rowCount) =>
        RowFor(place, [.. GdeRootUtil.Series<GDESellRootData>(family, rowCount)])
        ?? throw new KeyNotFoundException($"no rank rewards {family}1");

    /// <summary>The first row that covers the place, else the last one; null without rows.</summary>
    public static GDESellRootData? RowFor(int place, List<GDESellRootData> rows) =>
        rows.Find(r => r.rank_1 <= place && place <= r.rank_2) ?? rows.LastOrDefault();

    /// <summary>He has joined the server after that, and took part in nothing that had ended by then.</summary>
    public static bool HadEndedBeforeHeCame(DateTime end) => Registry.PlayerFirstDay >= end;

    /// <summary>What such a ranking pays the last is his all the same, but he isn't congratulated on a place.</summary>
    public static MailInfoData MailToLatecomer(string name, GDESellRootData row) =>
        Mail("活动奖励补发", $"{name}在你到来前已经结束，现补发一份奖励给你，请查收。", row);

    /// <summary>A letter with the first three things of a row.</summary>
    public static MailInfoData Mail(string title, string text, GDESellRootData row)
    {
        var mail = new MailInfoData(Util.genMailLocalKey(), title, text);
        mail.rewardList.AddRange(EventRewards.Of(row, slots: 3));
        return mail;
    }
}
