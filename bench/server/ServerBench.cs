/*
 * Gather signs up the clients and sorts them into guilds, then Play lets them all send requests at
 * once: first a warm-up of half the length, then the measured run. RequestOf derives each request
 * from the number of the turn, so that repeated runs send the same mix. The result is the time
 * that 1000 requests take, and it counts as failed if a request of either run had an error.
 */
using System.Collections.Concurrent;
using System.Diagnostics;

namespace Bench;

/// <summary>Lets fifty players in five guilds play at once.</summary>
public static class ServerBench
{
    /// <summary>
    /// Stands against the time for 1000 requests, so 500 means at least 2,000 requests a second.
    /// </summary>
    private const double MostMilliseconds = 500;
    private const int SaveCharacters = 200_000,
        OneSaveIn = 50,
        GuildSize = 10;

    /// <summary>What a request for a guild's bosses asks for: 0 = only the lists, 1 = also today's boss.</summary>
    private const int OnlyLists = 0,
        FindsABoss = 1;

    private const int WithCoins = 1;
    private const int Running = 1;

    /// <summary>
    /// Built once, so that making a string of 200,000 characters doesn't count in the time of each
    /// save.
    /// </summary>
    private static readonly string Save =
        $"keys=playerAllData|level level=40 playerAllData={new('7', SaveCharacters)}";

    public static Result Run(BenchOptions options) =>
        Measure(options.Get("clients", otherwise: 50), options.Get("requests", otherwise: 20_000))
            .GetAwaiter()
            .GetResult();

    private static async Task<Result> Measure(int clients, int requests)
    {
        await using var server = await BenchServer.Start();
        // Clients run on several threads and may add their times at the same moment, which a plain
        // list wouldn't bear.
        var times = new ConcurrentBag<double>();
        var players = await Gather(server, clients, (_, milliseconds) => times.Add(milliseconds));
        int errors = await Play(server, players, requests / 2);
        // Drops the times of joining and of the warm-up, so that the slowest request printed below
        // is from the measured run. The errors of the warm-up still count.
        times.Clear();

        long start = Stopwatch.GetTimestamp();
        errors += await Play(server, players, requests);
        double milliseconds = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        Console.WriteLine(
            $"{requests / milliseconds * 1000:0} requests a second from {clients} clients, the slowest took {times.Max():0} ms, {errors} errors"
        );
        // If 20,000 requests take 4,000 ms, this gives 4,000 * 1000 / 20,000 = 200 ms.
        return new Result(
            "server, 1000 requests",
            milliseconds * 1000 / requests,
            Result.NoReference,
            MostMilliseconds,
            HasFailed: errors > 0
        );
    }

    private static async Task<Member[]> Gather(BenchServer server, int clients, Action<string, double> timed)
    {
        var members = new Member[clients];
        string guild = "";
        // Players join one at a time, because those after a founder need the id of the new guild.
        // Clients 0, 10, 20 and so on found one, so 50 clients make five guilds.
        for (int i = 0; i < clients; i++)
        {
            var player = await server.Join(timed);
            if (i % GuildSize == 0)
                guild = await player.FoundGuild();
            else
                await player.Ask("guild.applyGuild", $"guildid={guild}");
            await player.Ask("guild.sign", $"type={WithCoins} exp=100 contribution=50");
            await player.Ask("guild.getGuildBossList", $"status={FindsABoss}");
            members[i] = new(player, guild);
        }
        return members;
    }

    private static async Task<int> Play(BenchServer server, Member[] members, int requests)
    {
        async Task<int> PlayAs(Member member, int client)
        {
            int errors = 0;
            // Starting at the client's own number lets clients ask for different things at the
            // same moment. With 20,000 requests and 50 clients each has 400 turns, which are 7 to
            // 406 for client 7. The division drops a remainder.
            for (int turn = client; turn < client + requests / members.Length; turn++)
            {
                var (name, fields) = RequestOf(server, member, turn);
                // A failed request is counted and the client plays on. An exception of another
                // type ends the whole run.
                try
                {
                    await member.Player.Ask(name, fields);
                }
                catch (HttpRequestException)
                {
                    errors++;
                }
            }
            return errors;
        }
        return (
            await Task.WhenAll(members.Select((member, client) => Task.Run(() => PlayAs(member, client))))
        ).Sum();
    }

    /// <summary>
    /// Saves are checked first: turn 50 is a save, although 50 % 21 is 8. Turn 21 leaves 0 and
    /// updates a rank, while the remainders 18 and 20 fall through to the server's time. Because 50
    /// and 21 share no divisor, saves displace all 21 cases equally often in the long run.
    /// </summary>
    private static (string Name, string Fields) RequestOf(BenchServer server, Member member, int turn) =>
        turn % OneSaveIn == 0
            ? ("user.savePlayerBigData", Save)
            : (turn % 21) switch
            {
                0 or 10 => ("user.updateRank", $"rankName=power_rank_1 rankValue={turn}"),
                2 or 12 => (
                    "user.operationlog",
                    $"key=gold value={turn + 20}_-20_{turn}_S" /* the gold before, the change, the gold afterwards, and its reason */
                ),
                4 or 14 => (
                    "user.savePlayerData",
                    $"keys=prop_info prop_info=30|{turn}|83|900" /* level, attack, defence, health */
                ),
                6 or 16 => ("user.getRank", "rankName=power_rank_1 length=1"),
                8 => ("user.getNotice", ""),
                1 => ("guild.getUserGuildInfo", ""),
                3 => ("guild.getGuildMembers", $"guildid={member.Guild}"),
                5 => ("guild.getGuildBossList", $"status={OnlyLists}"),
                7 => ("mine.commitMineral", "mineral=2"),
                9 => ("mine.getGuildMineInfo", ""),
                11 => ("guild.getGuildSignLog", ""),
                // The vending machine's event
                13 => ("game.getLottery", ""),
                15 => ("user.updateRank", $"rankName={server.EventBoard} rankValue={turn}"),
                // The ranking of the hunt's second day
                17 => (
                    "user.updateRank",
                    $"rankName=hunting_rank_{BenchServer.HuntNumber}_2 rankValue={turn}"
                ),
                19 => (
                    "user.getHuntingInfo",
                    $"rank_name=hunting_rank_{BenchServer.HuntNumber} hunting_status={Running}"
                ),
                _ => ("game.getServerTime", ""),
            };

    private sealed record Member(BenchPlayer Player, string Guild);
}
