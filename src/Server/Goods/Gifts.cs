using System.Text.Json;
using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Goods;

/// <summary>Tells players of gifts from friends, and of bosses that other members of their guild have beaten.</summary>
/// <remarks>
/// An answer may get lost. So each message about gifts has a number, and is repeated until the game sends that number
/// back.
/// </remarks>
internal static class Gifts
{
    public static void Tell(Call call, Reply notice)
    {
        foreach (
            var (name, value) in call.Has("heard")
                ? Unheard(call, call.Number("heard", least: 0, int.MaxValue))
                : New(call)
        )
            notice[name] = value;
    }

    private static Reply New(Call call) =>
        new()
        {
            ["friendLike"] = Social.Friends.Givers(call),
            ["boss_killed"] = Guilds.Bosses.NewVictories(call),
        };

    private static Reply Unheard(Call call, long heard)
    {
        var last = call.Store.Rows(
            $"SELECT telling, gifts FROM told_gifts WHERE player = {call.Player}",
            row => (Telling: row.GetInt64(0), Gifts: row.GetString(1))
        );
        if (last is [var (told, gifts)] && told > heard)
            return JsonSerializer.Deserialize<Reply>(gifts)!;

        var news = New(call);
        if (news.Values.All(list => list is List<object> { Count: 0 }))
            return news;
        long telling = heard + 1;
        news["gifts"] = telling;
        call.Store.Run(
            $"""
            INSERT INTO told_gifts(player, telling, gifts) VALUES({call.Player}, {telling}, {JsonSerializer.Serialize(
                news
            )})
            ON CONFLICT(player) DO UPDATE SET telling = excluded.telling, gifts = excluded.gifts
            """
        );
        return news;
    }
}
