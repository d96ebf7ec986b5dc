/*
 * Sends signed and enciphered requests to the bench's server and unpacks the answers. All goes
 * through Ask, which adds the token that LogIn has fetched, times the exchange and turns a refusal
 * into an exception. LogIn therefore comes before anything that needs a player.
 */
using System.Diagnostics;
using System.Net;
using System.Text.Json;
using EmberWilds.Wire;

namespace Bench;

/// <summary>Talks to the server as a player's game program does.</summary>
internal sealed class BenchPlayer(BenchServer server)
{
    private static readonly WireCipher Cipher = new(BenchServer.Keys);

    /// <summary>In seconds since 1970. Any time will do, since the server checks only the signature.</summary>
    private const long AnyTime = 1_700_000_000;
    private string _token = "";

    public string Id { get; private set; } = "";
    public Action<string, double>? Timed { get; init; }

    /// <summary>
    /// The first answer gives the token, which Ask then sends along with the second request to
    /// learn the player's id.
    /// </summary>
    public async Task LogIn(string account)
    {
        _token = (await Ask("account.alogin", $"sdkId={account} sdkToken=secret"))
            .GetProperty("access_token")
            .GetString()!;
        Id = (await Ask("account.ulogin", "zoneId=1 force=0")).GetProperty("userid").GetString()!;
    }

    public async Task<JsonElement> Hall() => (await Ask("guild.getUserGuildInfo")).GetProperty("guild");

    /// <summary>Returns the guild's number.</summary>
    public async Task<string> FoundGuild()
    {
        // The name is built from Id, so a player must have logged in, and two players don't clash.
        await Ask("guild.createGuild", $"guild_name=G{Id}");
        return (await Hall()).GetProperty("guildid").ToString();
    }

    /// <param name="fields">The request's fields, such as "rankName=jump length=30".</param>
    public async Task<JsonElement> Ask(string name, string fields = "")
    {
        // Spaces part the fields, so a value can't contain one. It may contain "=", since only the
        // first one splits. Before the login the token is sent empty.
        var pairs =
            from field in $"{fields} token={_token}".Split(' ', StringSplitOptions.RemoveEmptyEntries)
            let sides = field.Split('=', 2)
            select KeyValuePair.Create(sides[0], sides[1]);
        // Key 5 must agree with the digit in the key header below. The signature covers the
        // enciphered body, so it can only be made afterwards.
        string body = Cipher.ToBody(WireForm.Join(pairs), key: 5);
        using var request = new HttpRequestMessage(HttpMethod.Post, name)
        {
            Content = new StringContent(body),
        };
        request.Headers.Add(WireCipher.TimeHeader, $"{AnyTime}");
        request.Headers.Add(WireCipher.SignatureHeader, Cipher.Sign(AnyTime, body));
        // the character at WireCipher.KeyAt is the key's number; the others mean nothing
        request.Headers.Add(WireCipher.KeyHeader, "xxxxxxxxxxxxx5xxxxxx");

        long start = Stopwatch.GetTimestamp();
        using var response = await server.Http.SendAsync(request);
        // SendAsync returns once the whole body has been read, so the time covers the exchange but
        // not the ciphering. Refused requests are timed too.
        Timed?.Invoke(name, Stopwatch.GetElapsedTime(start).TotalMilliseconds);

        string answer = await response.EnsureSuccessStatusCode().Content.ReadAsStringAsync();
        // The server names the key of its answer in its own header; it need not be the one used
        // for the request.
        int key = WireCipher.KeyOf(response.Headers.GetValues(WireCipher.KeyHeader).Single());
        var reply = JsonSerializer.Deserialize<JsonElement>(
            WebUtility.UrlDecode(Cipher.FromBody(answer, key))
        );
        string code = reply.GetProperty("code").GetString()!;
        return code == RefusalCode.None
            ? reply.GetProperty("data")
            : throw new HttpRequestException($"{name} is refused with {code}");
    }
}
