using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Social;

/// <summary>Visits and invitations that a player finds the next time it looks at a ranking.</summary>
internal static class Visits
{
    public const string Visit = "visit",
        Invitation = "invitation";
    private const int MostWaiting = 50;

    public static Reply Leave(Call call, string kind)
    {
        long target = call.Number("userid");
        if (call.Store.Number($"SELECT count(*) FROM visits WHERE target = {target}") < MostWaiting)
            call.Store.Run(
                $"INSERT INTO visits(id, target, kind, player, name) VALUES({call.Store.Next("visit")}, {target}, {kind}, {call.Player}, {call.Shown("displayName")})"
            );
        return Reply.Ok();
    }

    public static void Tell(Call call, Reply reply)
    {
        var all = call.Store.Rows(
            $"SELECT kind, player, name FROM visits WHERE target = {call.Player} ORDER BY id",
            row => (Kind: row.GetString(0), Row: new { userid = $"{row.GetInt64(1)}", displayName = row.GetString(2) })
        );
        if (all.Count == 0)
            return;
        call.Store.Run($"DELETE FROM visits WHERE target = {call.Player}");
        reply["visitors"] = all.Where(v => v.Kind == Visit).Select(v => v.Row);
        reply["invitees"] = all.Where(v => v.Kind == Invitation).Select(v => v.Row);
    }
}
