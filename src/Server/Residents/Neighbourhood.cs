using EmberWilds.Server.Guilds;
using EmberWilds.Server.Store;

namespace EmberWilds.Server.Residents;

/// <summary>
/// Makes the residents (survivors whom the server plays) act when a player's game sends a request, but at most once a
/// minute.
/// </summary>
internal sealed class Neighbourhood(Database database, ServerSettings settings)
{
    private const long SecondsOfRound = 60,
        SecondsOfTurn = 10 * 60,
        SecondsOfHour = 3600;

    /// <summary>
    /// After a long time without players, the residents play only this many of the first missed days, and as
    /// many of the last.
    /// </summary>
    private const long DaysOfRound = 7;

    private readonly Lock _lock = new();
    private long _minute = -1;
    private Task _round = Task.CompletedTask;

    public Task CatchUp(long now)
    {
        lock (_lock)
        {
            if (_minute != now / SecondsOfRound)
                (_minute, _round) = (now / SecondsOfRound, Task.Run(() => Round(now)));
            return _round;
        }
    }

    private async Task Round(long now)
    {
        try
        {
            foreach (var zone in settings.Zones)
            {
                foreach (long evening in await database.Work(store => MissedEvenings(store, zone.Id, now)))
                    await database.Work(store => MakeUpFor(store, zone.Id, evening));
                await database.Work(store => Live(store, zone.Id, now));
            }
        }
        catch (Exception error)
        {
            await Console.Error.WriteLineAsync($"The residents' round has failed: {error}");
        }
    }

    /// <summary>Returns the ends of the days that the residents still have to play.</summary>
    private static List<long> MissedEvenings(Session store, string zone, long now)
    {
        long today = Calendar.Day(now),
            last = LastDay(store, zone);
        var evenings = new List<long>();
        if (last == 0)
            return evenings; // the residents move in only today
        for (long day = last; day < today; day++)
            if (day <= last + DaysOfRound || day >= today - DaysOfRound)
                evenings.Add(Calendar.Midnight(now) - (today - day - 1) * Calendar.OneDay - 1);
        return evenings;
    }

    private void MakeUpFor(Session store, string zone, long evening)
    {
        store.Lock("residents");
        if (LastDay(store, zone) <= Calendar.Day(evening))
            Live(store, zone, evening);
    }

    /// <summary>The last day that the residents of a zone have played; 0 when none has ever lived there.</summary>
    private static long LastDay(Session store, string zone) =>
        store.Number($"SELECT last FROM series WHERE name = {Series("day", zone)}");

    private static string Series(string what, string zone) => $"residents' {what} in {zone}";

    private void Live(Session store, string zone, long now)
    {
        store.Lock("residents");
        bool IsNew(string what, long number) => store.PutSeriesAt(Series(what, zone), number);

        bool isNewDay = IsNew("day", Calendar.Day(now));
        if (isNewDay)
            Moving.MoveIn(store, settings, zone, now);
        var all = LivingIn(store, zone, now);
        if (all.Count == 0)
            return;
        if (isNewDay)
            all.ForEach(one => one.Try(() => SpendDay(one)));
        if (OreVein.IsOpen(now) && IsNew("digging", now / SecondsOfHour))
            all.ForEach(GuildWork.Dig);
        if (IsNew("turn", now / SecondsOfTurn))
        {
            Sociability.GoOut(all[(int)(now / SecondsOfTurn % all.Count)]);
            GuildWork.SendApplicant(all);
            all.ForEach(GuildWork.JoinFight);
        }
        Sociability.AcceptFriends(store, all);
        GuildWork.ApproveApplicants(store, all);
    }

    private static void SpendDay(ResidentInZone one)
    {
        one.ShowLevel();
        Sociability.BeginDay(one);
        GuildWork.DoDuties(one);
        Achievements.Report(one);
    }

    private List<ResidentInZone> LivingIn(Session store, string zone, long now)
    {
        var rows = store.Rows(
            $"SELECT id, name FROM {ResidentInZone.ResidentRows} AND zone = {zone} ORDER BY id",
            row => (Id: row.GetInt64(0), Name: row.GetString(1))
        );
        return
        [
            .. rows.Join(
                Roster.All,
                row => row.Name,
                resident => resident.Name,
                (row, resident) => new ResidentInZone(store, settings, now, row.Id, resident)
            ),
        ];
    }
}
