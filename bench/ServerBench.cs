/*
 * Starts a game server on a temporary database and lets many clients send it requests over HTTP at
 * the same time. Measure logs the clients in one after another, plays a tenth of the requests as a
 * warm-up, and then times the full number. Play shares the requests out among the clients and
 * picks the kind of each from its number, while Ask encodes, signs and sends one and decodes the
 * reply. Outcomes come back through a callback, which runs on several threads at once.
 */
using System.Diagnostics;
using System.Net;
using System.Text.Json;
using EmberWilds.Server;
using EmberWilds.Wire;

namespace Bench;

/// <summary>Fifty players who play at once: scores, log lines, profiles, rankings, and every fiftieth request a whole save.</summary>
public static class ServerBench
{
    private const double MostMilliseconds = 1000;
    private const int SaveCharacters = 200_000,
        OneSaveIn = 50;

    /// <summary>
    /// The server is started with these same keys, so that it and the clients can read each other's
    /// messages.
    /// </summary>
    private static readonly WireKeys Keys = WireKeys.Make();
    private static readonly WireCipher Cipher = new(Keys);
    /// <summary>
    /// Built once and shared by the requests, so that making the large text does not count as time
    /// of the server.
    /// </summary>
    private static readonly string Save = new('7', SaveCharacters);

    public static Result Run(BenchOptions options) =>
        Measure(options.Get("clients", 50), options.Get("requests", 10_000)).GetAwaiter().GetResult();

    private static async Task<Result> Measure(int clients, int requests)
    {
        string folder = Directory.CreateTempSubdirectory("server-").FullName;
        try
        {
            // Declared inside the try, so the server is disposed before the finally block deletes
            // the folder with its database.
            await using var server = await GameServer.Start(new ServerSetup(Keys, Path.Combine(folder, "server.db")));
            using var http = new HttpClient { BaseAddress = new Uri(server.Address) };
            var tokens = new string[clients];
            for (int i = 0; i < clients; i++)
                tokens[i] = await Login(http, i);
            int errors = 0,
                slowest = 0;
            // The outcomes are ignored here, so failures in the warm-up do not count as errors.
            await Play(http, tokens, requests / 10, _ => { });
            long start = Stopwatch.GetTimestamp();
            await Play(
                http,
                tokens,
                requests,
                outcome =>
                {
                    // A negative outcome marks a failed request, which has no time to compare. The
                    // count is raised atomically because clients report in parallel.
                    if (outcome < 0)
                        Interlocked.Increment(ref errors);
                    else if (outcome > slowest)
                        slowest = outcome;
                }
            );
            double milliseconds = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            Console.WriteLine(
                $"{requests / milliseconds * 1000:0} requests a second from {clients} clients, the slowest took {slowest} ms, {errors} errors"
            );
            // The time is scaled to 1000 requests: 10,000 in 2,500 ms give 250 ms. Without a
            // reference, that number itself is held against the limit.
            return new Result(
                "server, 1000 requests",
                milliseconds * 1000 / requests,
                0,
                MostMilliseconds,
                Faulty: errors > 0
            );
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static async Task<string> Login(HttpClient http, int client)
    {
        var account = await Ask(http, "account.alogin", ("sdkId", $"bench_{client}"), ("sdkToken", "secret"));
        // A refused login gives null and throws here, which ends the benchmark instead of counting
        // as an error.
        string token = account!.Value.GetProperty("access_token").GetString()!;
        await Ask(http, "account.ulogin", ("zoneId", "1"), ("force", "0"), ("token", token));
        return token;
    }

    /// <summary>Tells the milliseconds of every request, or -1 for one that has failed.</summary>
    private static Task Play(HttpClient http, string[] tokens, int requests, Action<int> tell) =>
        Task.WhenAll(
            tokens.Select(
                (token, client) =>
                    Task.Run(async () =>
                    {
                        // Client 3 of 50 takes the requests 3, 53, 103 and so on, so no number is
                        // sent twice and the clients need no shared counter. A client waits for
                        // its reply before it sends the next request.
                        for (int i = client; i < requests; i += tokens.Length)
                        {
                            long start = Stopwatch.GetTimestamp();
                            // Adding the client's number shifts the clients against each other, so
                            // that they do not all send their large save in the same turn. Request
                            // 103 of client 3 has turn 103 / 50 + 3 = 5, which sends a rank; turn
                            // 50 would send a save.
                            int turn = i / tokens.Length + client;
                            var reply = await (
                                turn % OneSaveIn == 0
                                    ? Ask(
                                        http,
                                        "user.savePlayerBigData",
                                        ("keys", "playerAllData|level"),
                                        ("playerAllData", Save),
                                        ("level", "40"),
                                        ("token", token)
                                    )
                                    : (turn % 5) switch
                                    {
                                        0 => Ask(
                                            http,
                                            "user.updateRank",
                                            ("rankName", "power_rank_1"),
                                            ("rankValue", $"{i}"),
                                            ("token", token)
                                        ),
                                        1 => Ask(
                                            http,
                                            "user.operationlog",
                                            ("key", "gold"),
                                            ("value", $"{i}_-20_480_S"),
                                            ("token", token)
                                        ),
                                        2 => Ask(
                                            http,
                                            "user.savePlayerData",
                                            ("keys", "prop_info"),
                                            ("prop_info", $"{i}|152|83|900"),
                                            ("token", token)
                                        ),
                                        3 => Ask(
                                            http,
                                            "user.getRank",
                                            ("rankName", "power_rank_1"),
                                            ("length", "1"),
                                            ("token", token)
                                        ),
                                        _ => Ask(http, "game.getServerTime", ("token", token)),
                                    }
                            );
                            // Sending, waiting and decoding the reply are all in this time, cut to
                            // whole milliseconds.
                            tell(reply == null ? -1 : (int)Stopwatch.GetElapsedTime(start).TotalMilliseconds);
                        }
                    })
            )
        );

    private static async Task<JsonElement?> Ask(
        HttpClient http,
        string name,
        params (string Name, string Value)[] fields
    )
    {
        // The fields are joined into one form and then encoded as a whole. The signature below is
        // made from this encoded body and from the same number that goes into the vornts header,
        // so the three must change together.
        string body = Cipher.ToBody(WireForm.Join(fields.Select(f => KeyValuePair.Create(f.Name, f.Value))), 5);
        using var request = new HttpRequestMessage(HttpMethod.Post, name) { Content = new StringContent(body) };
        request.Headers.Add("vornts", "1700000000");
        request.Headers.Add("vornt1", Cipher.Sign(1700000000, body));
        request.Headers.Add("vornt5", "xxxxxxxxxxxxx5xxxxxx");
        using var response = await http.SendAsync(request);
        if (!response.IsSuccessStatusCode)
            return null;
        // The key for decoding comes from the reply's own vornt5 header. Single throws if that
        // header has more than one value.
        string text = WebUtility.UrlDecode(
            Cipher.FromBody(
                await response.Content.ReadAsStringAsync(),
                WireCipher.KeyOf(response.Headers.GetValues("vornt5").Single())
            )
        );
        var reply = JsonSerializer.Deserialize<JsonElement>(text);
        // A request can also fail with a successful HTTP status: any code but "0" gives null,
        // which Play reports as -1.
        return reply.GetProperty("code").GetString() == "0" ? reply.GetProperty("data") : null;
    }
}
