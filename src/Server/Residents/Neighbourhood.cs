using EmberWilds.Server.Guilds;
using EmberWilds.Server.Store;

namespace EmberWilds.Server.Residents;

/// <summary>The residents' time. Nothing runs by itself: the first request of a minute lets them do what is due.</summary>
internal sealed class Neighbourhood(Database database, ServerSettings settings)
{
    private const long SecondsOfRound = 60,
        SecondsOfTurn = 10 * 60,
        SecondsOfHour = 3600;

    private readonly Lock _lock = new();
    private long _minute = -1;
    private Task _round = Task.CompletedTask;

    /// <summary>Ends when they have done all that is due by <paramref name="now"/>.</summary>
    public Task CatchUp(long now)
    {
        lock (_lock)
        {
            if (_minute != now / SecondsOfRound)
                (_minute, _round) = (now / SecondsOfRound, Task.Run(() => Round(now)));
            return _round;
        }
    }

    /// <summary>A failure of theirs is not the player's: its request is answered all the same.</summary>
    private async Task Round(long now)
    {
        try
        {
            foreach (var zone in settings.Zones)
                await database.Work(store => Live(store, zone.Id, now));
        }
        catch (Exception error)
        {
            await Console.Error.WriteLineAsync($"The residents' round has failed: {error}");
        }
    }

    private void Live(Session store, string zone, long now)
    {
        store.Lock("residents");
        bool IsNew(string what, long number) => store.PutSeriesAt($"residents' {what} in {zone}", number);

        bool isNewDay = IsNew("day", Calendar.Day(now));
        if (isNewDay)
            Moving.MoveIn(store, settings, zone, now);
        var all = LivingIn(store, zone, now);
        if (all.Count == 0)
            return;
        if (isNewDay)
            all.ForEach(SpendDay);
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
