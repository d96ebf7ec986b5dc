using EmberWilds.Server.Calls;
using EmberWilds.Server.Store;

namespace EmberWilds.Server.Accounts;

/// <summary>Knows when each zone opened.</summary>
internal static class Zones
{
    /// <summary>
    /// Opens the zones of the settings. As long as a zone has no players, its opening moves on with the date.
    /// </summary>
    public static void Open(Session store, ServerSettings settings, long now)
    {
        long opened = Calendar.Midnight(now) - (Math.Max(settings.FirstDay, 1) - 1) * Calendar.OneDay;
        foreach (var zone in settings.Zones)
            store.Run($"INSERT INTO zones(id, opened) VALUES({zone.Id}, {opened}) ON CONFLICT(id) DO NOTHING");
        store.Run(
            $"UPDATE zones SET opened = {opened} WHERE NOT EXISTS (SELECT 1 FROM players WHERE zone = zones.id)"
        );
    }

    /// <summary>In seconds since 1970.</summary>
    public static long Opened(Actor actor, string zone) =>
        actor.Store.OncePerTransaction(
            $"opening of {zone}",
            () => actor.Store.Number($"SELECT opened FROM zones WHERE id = {zone}")
        );

    public static long FirstOpened(Actor actor) =>
        actor.Store.OncePerTransaction(
            "first opening",
            () => actor.Store.Number($"SELECT min(opened) FROM zones")
        );

    /// <summary>1 on the day the player's zone opens.</summary>
    public static long DayOfZone(Actor actor) => actor.Today - Calendar.Day(Opened(actor, actor.Zone)) + 1;

    /// <summary>1 on the day the first zone opens.</summary>
    public static long DayOfRegion(Actor actor) => actor.Today - Calendar.Day(FirstOpened(actor)) + 1;
}
