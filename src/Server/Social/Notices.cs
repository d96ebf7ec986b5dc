using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Social;

/// <summary>News for everybody: the server's own, and lines about what players have just reached.</summary>
internal static class Notices
{
    private const int MostAtOnce = 20,
        SenderAt = 1;

    public static Reply News(Call call) =>
        new()
        {
            ["news"] = call.Settings.News.Select(n => new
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
        string message = call.Shown("message");
        if (message.Split('|').ElementAtOrDefault(SenderAt) != $"{call.Player}")
            throw new Refusal(Refusal.NotUnderstood); // nobody speaks for others
        call.Store.Run($"DELETE FROM notices WHERE made < {call.Now - Calendar.OneDay}");
        call.Store.Run(
            $"""
            INSERT INTO notices(id, zone, player, kind, message, made)
            SELECT {call.Store.Next("notice")}, zone, id, {call.Number(
                "type"
            )}, {message}, {call.Now} FROM players WHERE id = {call.Player}
            """
        );
        return Reply.Ok();
    }

    /// <summary>Each player hears a line once; its own it has seen already.</summary>
    public static Reply Pull(Call call)
    {
        var news = call.Store.Rows(
            $"""
            SELECT n.id, n.kind, n.message FROM notices n JOIN players p ON p.id = {call.Player}
            WHERE n.zone = p.zone AND n.id > p.heard AND n.player <> p.id ORDER BY n.id DESC LIMIT {MostAtOnce}
            """,
            row => (Id: row.GetInt64(0), Kind: row.GetInt64(1), Message: row.GetString(2))
        );
        if (news.Count > 0)
            call.Store.Run($"UPDATE players SET heard = {news[0].Id} WHERE id = {call.Player}");
        news.Reverse();
        return new() { ["messages"] = news.Select(n => new { type = n.Kind, message = n.Message }) };
    }
}
