using EmberWilds.Server.Accounts;
using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Events;

/// <summary>Signs players up for the supplies of a zone's first days.</summary>
internal static class Supplies
{
    private const int LastDay = 8,
        MostNames = 50;

    /// <summary>The game lets the shown number of sign-ups rise until this second of the day.</summary>
    private const long FullAfterSeconds = 22 * 60 * 60;

    public static Reply SignUp(Call call) => Reply.Ok(SignUp((Actor)call));

    /// <summary>False when the zone's days of supplies are over.</summary>
    public static bool SignUp(Actor actor)
    {
        if (Zones.DayOfZone(actor) > LastDay)
            return false;
        actor.Store.Run(
            $"""
            INSERT INTO supply_signups(player, zone, made) VALUES({actor.Player}, {actor.Zone}, {actor.Now})
            ON CONFLICT(player) DO UPDATE SET made = excluded.made WHERE supply_signups.made < {Calendar.Midnight(
                actor.Now
            )}
            """
        );
        return true;
    }

    public static Reply Names(Call call)
    {
        var names = call.Store.Rows(
            $"""
            SELECT p.name FROM supply_signups s JOIN players p ON p.id = s.player
            WHERE s.zone = {call.Zone} AND s.made >= {Calendar.Midnight(
                call.Now
            )} AND p.name <> '' AND {Barring.IsFree}
            ORDER BY s.made DESC LIMIT {call.RowLimit("length", MostNames)}
            """,
            row => row.GetString(0)
        );
        return new() { ["users"] = names.Shuffle() };
    }

    public static Reply WhenFull(Call call)
    {
        var reply = new Reply();
        Tell(call, reply);
        return reply;
    }

    /// <summary>
    /// Adds the time at which the shown number of sign-ups stops rising today. The time is also sent after the last day
    /// of supplies, to players who have ever signed up.
    /// </summary>
    public static void Tell(Actor actor, Reply reply)
    {
        if (
            Zones.DayOfZone(actor) <= LastDay
            || actor.Store.Any($"SELECT 1 FROM supply_signups WHERE player = {actor.Player}")
        )
            reply["receive_time"] = $"{Calendar.Midnight(actor.Now) + FullAfterSeconds}";
    }
}
