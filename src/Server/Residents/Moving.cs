/*
 * Brings the residents of the roster into a zone as rows of the players table, and takes them out
 * again with their traces. MoveIn registers each one, fills its profile and lets it found or join
 * its guild, then sets up the new guilds in a second pass. MoveOut first collects the ids, lets
 * the residents leave their guilds and notes the boards that will change, and only then deletes
 * rows. These steps depend on rows that the deletion removes, so their order has to stay.
 */
using EmberWilds.Server.Calls;
using EmberWilds.Server.Guilds;
using EmberWilds.Server.Players;
using EmberWilds.Server.Store;

namespace EmberWilds.Server.Residents;

/// <summary>Moves residents (survivors whom the server plays) into a zone, and founds their guilds there.</summary>
internal static class Moving
{
    /// <summary>Far above the numbers of players.</summary>
    private const long FirstResident = 990_000_001;

    /// <summary>A resident is left out when its name is taken.</summary>
    public static void MoveIn(Session store, ServerSettings settings, string zone, long now)
    {
        // Holds the guilds founded during this call. The first resident of a guild whose name is
        // free founds it, and later ones find its id here and apply. The entry is made only after
        // Found returns, so if founding throws, the next resident of that guild tries instead.
        var guilds = new Dictionary<ResidentGuild, long>();
        var leaders = new List<(ResidentInZone Leader, ResidentGuild Guild)>();
        foreach (var resident in Roster.All)
        {
            if (Profiles.IsTaken(store, zone, resident.Name))
                continue;
            var one = new ResidentInZone(store, settings, now, Register(store, resident, zone, now), resident);
            // If the columns include "prop_info", this can also change the level that Register has
            // just stored.
            Profiles.Set(one, one.Profile.ColumnsIn(zone));
            if (Roster.GuildOf(resident) is not { } guild)
                continue;
            if (guilds.TryGetValue(guild, out long id))
                one.Try(() => Joining.Apply(one, id));
            else
                one.Try(() =>
                {
                    guilds[guild] = Joining.Found(one, guild.Name);
                    leaders.Add((one, guild));
                });
        }
        // Runs after all residents have applied, so guild.Reviews doesn't yet affect their
        // applications.
        foreach (var (leader, guild) in leaders)
        {
            Hall.Announce(leader, guild.Announcement);
            Hall.SetReview(leader, guild.Reviews);
        }
    }

    private static long Register(Session store, Resident resident, string zone, long now)
    {
        // The number also gives the account, negated: 990000001 gets the account -990000001, so no
        // two residents share one.
        long id = store.NextNumber("resident", FirstResident);
        // An account below 0 doesn't exist: nobody can log in as a resident
        store.Run(
            $"""
            INSERT INTO players(id, account, zone, name, looks, level, registered, seen, downloads, downloads_week, heard)
            VALUES({id}, {-id}, {zone}, {resident.Name}, {NameLooks.Of(
                resident.Name
            )}, {resident.Level}, {now}, {now}, 0, 0, 0)
            """
        );
        return id;
    }

    /// <summary>A guild with players in it stays, and one of them leads it from then on.</summary>
    public static void MoveOut(Session store, ServerSettings settings, long now)
    {
        store.Lock("residents");
        var all = store.Rows($"SELECT id FROM {ResidentInZone.ResidentRows}", row => row.GetInt64(0));
        if (all.Count == 0)
            return;
        // Leaving goes through Members while the rows still exist, so that a guild can pass to a
        // remaining player. Deleting the rows alone would leave it with a leader who is gone.
        foreach (long id in all)
            Members.LeaveAtAnyRate(new Actor(store, settings, now, id));
        // The boards are found through the residents' scores, so this has to come before those are
        // deleted. A board that is already noted keeps its earlier time.
        store.Run(
            $"""
            INSERT INTO changed_boards(board, since) SELECT DISTINCT board, {now} FROM scores WHERE player IN ({all})
            ON CONFLICT(board) DO NOTHING
            """
        );
        // Each entry is the rest of a DELETE statement, run in this order with the player rows
        // last. Tables that link two players are cleared from both sides, so that no friend or
        // visit points to a resident who is gone. A new table with rows of residents needs an
        // entry here.
        FormattableString[] traces =
        [
            $"profile WHERE player IN ({all})",
            $"scores WHERE player IN ({all})",
            $"allowances WHERE player IN ({all})",
            $"hunt_seats WHERE player IN ({all})",
            $"supply_signups WHERE player IN ({all})",
            $"notices WHERE player IN ({all})",
            $"guild_applications WHERE player IN ({all})",
            $"friends WHERE player IN ({all}) OR friend IN ({all})",
            $"friend_requests WHERE player IN ({all}) OR asked_by IN ({all})",
            $"friend_gifts WHERE player IN ({all}) OR giver IN ({all})",
            $"visits WHERE target IN ({all}) OR player IN ({all})",
            // The counter "resident" stays, so that no number is given twice
            $"series WHERE name LIKE 'residents%'",
            ResidentInZone.ResidentRows,
        ];
        foreach (var trace in traces)
            store.Run($"DELETE FROM {trace}");
    }
}
