/*
 * Redeems gift codes listed in the settings, with the row in used_codes deciding whether a player
 * gets the rewards as new.
 */
using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Goods;

internal static class Codes
{
    public static Reply Use(Call call)
    {
        // Case and outer spaces are ignored here, but the settings' spelling is stored, so the
        // later lookup by code still matches.
        var code = call.Settings.Codes.FirstOrDefault(c =>
            c.Code.Equals(call["code"].Trim(), StringComparison.OrdinalIgnoreCase)
        );
        if (code == null)
            return No("invalid");
        // If A and B share a kind, using A makes B end as "type_invalid" and A again as "used".
        int used = call.Store.Run(
            $"""
            INSERT INTO used_codes(player, code, kind) VALUES({call.Player}, {code.Code}, {code.Kind}) ON CONFLICT(player, kind) DO NOTHING
            """
        );
        if (used == 1)
            return new() { ["ok"] = true, ["rewards"] = Mails.GiftsOf(code.Rewards) };
        if (!call.Store.Any($"SELECT 1 FROM used_codes WHERE player = {call.Player} AND code = {code.Code}"))
            // The player has used another code of this kind
            return No("type_invalid");
        var reply = No("used");
        reply["rewards"] = Mails.GiftsOf(code.Rewards); // sent again for a game whose save lacks them
        return reply;
    }

    private static Reply No(string reason) => new() { ["ok"] = false, ["msg"] = reason };
}
