using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Players;

/// <summary>Keeps lines about what players gain, spend and reach.</summary>
internal static class Logs
{
    private const int DaysKept = 90,
        LinesBetweenClearings = 1000,
        LongestLine = 8000; // a longer one is refused, not cut

    public static Reply Write(Call call)
    {
        string kind = call["key"],
            line = call.Text("value", LongestLine);
        long id = call.Store.NextNumber("log line");
        call.Store.Run(
            $"INSERT INTO log_lines(id, player, kind, text, made) VALUES({id}, {call.Player}, {kind}, {line}, {call.Now})"
        );
        if (id % LinesBetweenClearings == 0)
            call.Store.Run($"DELETE FROM log_lines WHERE made < {call.Now - DaysKept * Calendar.OneDay}");
        return Reply.Ok();
    }
}
