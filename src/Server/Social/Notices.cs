using System.Text.RegularExpressions;
using EmberWilds.Server.Calls;
using EmberWilds.Server.Players;
using EmberWilds.Wire;

namespace EmberWilds.Server.Social;

/// <summary>News for everybody: the operator's news, and lines in the ticker about what players have just reached.</summary>
internal static partial class Notices
{
    private const int ShownBetweenRequests = 2;

    private const int MostWaiting = 20;

    private const int MostLookedAt = 200;

    private const int MostOfOnePlayer = 3,
        LongestMessage = 2000,
        LongestText = 200;

    /// <summary>Counts how many lines each player has sent today. It never refuses one.</summary>
    private static readonly Allowance Lines = new("notice", MostADay: int.MaxValue);

    /// <summary>Stands in place of the item in a line that isn't about one.</summary>
    public const string NoItem = "0";

    /// <summary>Players can't send lines of kind 1, which come from the server itself.</summary>
    public const int ItemGained = 2,
        DifficultyCleared = 3,
        Feat = 4;

    /// <summary>A player who starts the game for the first time gets no news.</summary>
    public static Reply News(Call call) =>
        new()
        {
            ["news"] = call
                .Settings.News.Where(_ => call["hasPlayed"] != "0")
                .Select(n => new
                {
                    title = n.Title,
                    content = n.Content,
                    height = $"{n.Height}",
                    url_title = n.UrlTitle,
                    url = n.Url,
                }),
        };

    public static Reply Push(Call call)
    {
        // Kind, sender's id and name, an item and its saved record, and a text or the difficulty
        string[] fields = call.Text("message", LongestMessage).Split('|');
        if (
            fields is not [var toldKind, var sender, _, var item, var record, var text]
            || sender != $"{call.Player}"
        )
            throw new Refusal(RefusalCode.NotAccepted);
        long kind = call.Number("type", ItemGained, Feat);
        bool isSound =
            toldKind == $"{kind}"
            && (IsItem(item, record) || (kind != ItemGained && item == NoItem && record == NoItem))
            && text.Length <= LongestText
            && Markup.IsColoursOnly(text)
            && (kind != DifficultyCleared || byte.TryParse(text, out _));
        if (!isSound)
            throw Refusal.OutOfRange("message");
        Say(call, kind, item, record, text);
        return Reply.Ok();
    }

    /// <summary>The record is empty for an item that was never saved.</summary>
    private static bool IsItem(string key, string record) =>
        ItemKey().IsMatch(key)
        && (
            record.Length == 0
            || (
                record.Split('*') is [var recorded, var count, ..]
                && recorded == key
                && uint.TryParse(count, out _)
            )
        )
        && Markup.IsFreeOf(record);

    [GeneratedRegex(@"^[A-Za-z][A-Za-z0-9_]{0,39}\z")]
    private static partial Regex ItemKey();

    /// <summary>Of each player's lines, only the newest few are kept.</summary>
    public static void Say(Actor actor, long kind, string item, string record, string text)
    {
        string name = actor.PlayerName;
        Refusal.Unless(name.Length > 0, RefusalCode.NotAccepted);
        string message = $"{kind}|{actor.Player}|{name}|{item}|{record}|{text}";
        Lines.Take(actor);
        long id = actor.Store.NextNumber("notice");
        actor.Store.Run(
            $"""
            INSERT INTO notices(id, zone, player, kind, message, made)
            VALUES({id}, {actor.Zone}, {actor.Player}, {kind}, {message}, {actor.Now})
            """
        );
        actor.Store.Run(
            $"""
            DELETE FROM notices WHERE player = {actor.Player}
            AND id NOT IN (SELECT id FROM notices WHERE player = {actor.Player} ORDER BY id DESC LIMIT {MostOfOnePlayer})
            """
        );
    }

    /// <summary>
    /// Returns the next lines for the ticker. When more than <see cref="MostWaiting"/> wait, those of the players who have
    /// sent most today are left out.
    /// </summary>
    public static Reply Pull(Call call)
    {
        long heard = call.Store.Number($"SELECT heard FROM players WHERE id = {call.Player}");
        FormattableString newest = $"""
            SELECT id, kind, message, player FROM notices
            WHERE zone = {call.Zone} AND id > {heard} AND player <> {call.Player} AND made >= {call.Now
                - Calendar.OneDay} ORDER BY id DESC LIMIT {MostLookedAt}
            """;
        FormattableString saidToday =
            $"coalesce((SELECT used FROM allowances WHERE player = n.player AND name = {Lines.Name} AND day = {call.Today}), 0)";
        var waiting = call.Store.Rows(
            $"SELECT id, kind, message FROM ({newest}) n ORDER BY {saidToday}, id DESC LIMIT {MostWaiting}",
            row => (Id: row.GetInt64(0), Kind: row.GetInt64(1), Message: row.GetString(2))
        );
        var next = waiting.OrderBy(line => line.Id).Take(ShownBetweenRequests).ToList();
        if (next.Count > 0)
            call.Store.Run($"UPDATE players SET heard = {next[^1].Id} WHERE id = {call.Player}");
        return new() { ["messages"] = next.Select(n => new { type = n.Kind, message = n.Message }) };
    }
}
