using System.Globalization;
using System.Text.Json;

namespace EmberWilds;

/// <summary>Finds the rewards for places in rankings, and sends them by mail.</summary>
public static class RankRewards
{
    /// <summary>Null if the player has no place.</summary>
    public static int? PlaceIn(JsonElement reply)
    {
        string place = reply.Text("myRankNo");
        return place.Equals("false", StringComparison.OrdinalIgnoreCase)
            ? null
            : int.Parse(place, CultureInfo.InvariantCulture);
    }

    /// <summary>Settles the last season in which the player played.</summary>
    /// <param name="board">The name of the ranking without its season.</param>
    /// <param name="unsettled">The last season in which the player played, which isn't settled yet.</param>
    public static void SettleLast(
        string board,
        int unsettled,
        int season,
        JsonElement reply,
        Action<JsonElement> settle
    )
    {
        // A season's ranking also tells the player's place in the season before it
        if (unsettled < season - 1)
            MyHttpUtil.getRank(settle, $"{board}{unsettled + 1}", places: 1);
        else
            settle(reply);
    }

    public static GDESellRootData RowFor(int place, string family, int rowCount) =>
        RowFor(place, [.. GdeRootUtil.Series<GDESellRootData>(family, rowCount)])
        ?? throw new KeyNotFoundException($"no rank rewards {family}1");

    public static GDESellRootData? RowFor(int place, List<GDESellRootData> rows) =>
        rows.Find(r => r.rank_1 <= place && place <= r.rank_2) ?? rows.LastOrDefault();

    public static bool HadEndedBeforeHeCame(DateTime end) => Registry.PlayerFirstDay >= end;

    public static MailInfoData MailToLatecomer(string name, GDESellRootData row) =>
        Mail("活动奖励补发", $"{name}在你到来前已经结束，现补发一份奖励给你，请查收。", row);

    public static MailInfoData Mail(string title, string text, GDESellRootData row)
    {
        var mail = new MailInfoData(Util.genMailLocalKey(), title, text);
        mail.rewardList.AddRange(EventRewards.Of(row, slots: 3));
        return mail;
    }
}
