using EmberWilds.Server.Accounts;
using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Events;

/// <summary>On each of a zone's first days its players sign up for supplies, and see who else has. The game mails the supplies.</summary>
internal static class Supplies
{
    private const int LastDay = 8,
        MostNames = 50;

    /// <summary>The count of sign-ups that the game shows is full at ten in the evening.</summary>
    private const long FullAfterSeconds = 22 * 60 * 60;

    /// <summary>The player signs up for today's supplies.</summary>
    public static Reply SignUp(Call call) => Reply.Ok(SignUp((Actor)call));

    /// <summary>False: the zone's days of supplies are over.</summary>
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

    /// <summary>Today's latest of the player's own zone, in any order.</summary>
    public static Reply Names(Call call)
    {
        var names = call.Store.Rows(
            $"""
            SELECT p.name FROM supply_signups s JOIN players p ON p.id = s.player
            WHERE s.zone = {call.Zone} AND s.made >= {Calendar.Midnight(call.Now)} AND p.name <> ''
            ORDER BY s.made DESC LIMIT {call.RowLimit("length", MostNames)}
            """,
            row => row.GetString(0)
        );
        return new() { ["users"] = names.Shuffle() };
    }

    /// <summary>When the count that the game shows is full; one signs up until midnight.</summary>
    public static Reply WhenFull(Call call)
    {
        var reply = new Reply();
        Tell(call, reply);
        return reply;
    }

    /// <summary>The game mails a day's supplies when it hears when a later day's count is full: whoever has signed up goes on hearing one.</summary>
    public static void Tell(Actor actor, Reply reply)
    {
        if (
            Zones.DayOfZone(actor) <= LastDay
            || actor.Store.Any($"SELECT 1 FROM supply_signups WHERE player = {actor.Player}")
        )
            reply["receive_time"] = $"{Calendar.Midnight(actor.Now) + FullAfterSeconds}";
    }
}
