using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using EmberWilds.Server.Accounts;
using EmberWilds.Server.Calls;
using EmberWilds.Server.Residents;
using EmberWilds.Server.Store;
using EmberWilds.Wire;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;

namespace EmberWilds.Server;

/// <summary>Opens a request, finds out who asks, and closes the reply in the same way.</summary>
internal sealed class Envelope(WireCipher cipher, Database store, ServerSettings settings, TimeProvider clock)
{
    /// <summary>A late account's save takes about a fifth of it.</summary>
    public const int LargestBody = 8 << 20;

    /// <summary>Of all requests but the one that brings a save.</summary>
    private const int LargestOther = 1 << 20;

    private static readonly JsonSerializerOptions Form = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    private readonly Neighbourhood? _residents = settings.Residents == true ? new(store, settings) : null;

    public Action<string>? Asked { get; init; }

    public async Task Answer(HttpContext http)
    {
        string name = (string)http.Request.RouteValues["name"]!,
            body;
        if (name != "user.savePlayerBigData")
            http.Features.GetRequiredFeature<IHttpMaxRequestBodySizeFeature>().MaxRequestBodySize = LargestOther;
        using (var reader = new StreamReader(http.Request.Body, Encoding.ASCII))
            body = await reader.ReadToEndAsync(http.RequestAborted);
        if (Open(http.Request.Headers, body) is not { } fields)
        {
            http.Response.StatusCode = StatusCodes.Status400BadRequest;
            await http.Response.WriteAsync(
                $"Game and server have different keys: see {WireKeys.FileName}",
                http.RequestAborted
            );
            return;
        }
        string reply = await Reply(name, fields, Calendar.Now(clock));
        int key = Random.Shared.Next(WireKeys.Count);
        http.Response.Headers["vornt5"] = $"{"".PadRight(WireCipher.KeyAt, 'x')}{key}".PadRight(
            WireCipher.KeyHeaderLength,
            'x'
        );
        // The game unescapes what it has deciphered.
        await http.Response.WriteAsync(
            cipher.ToBody(reply.Replace("%", "%25").Replace("+", "%2B"), key),
            http.RequestAborted
        );
    }

    /// <summary>Null: whoever has sent this doesn't have the keys.</summary>
    private Dictionary<string, string>? Open(IHeaderDictionary headers, string body)
    {
        int key = WireCipher.KeyOf(headers["vornt5"]);
        if (
            key < 0
            || !long.TryParse(headers["vornts"], out long seconds)
            || cipher.Sign(seconds, body) != headers["vornt1"]
        )
            return null;
        try
        {
            return WireForm.Split(cipher.FromBody(body, key));
        }
        catch (Exception error) when (error is FormatException or System.Security.Cryptography.CryptographicException)
        {
            return null;
        }
    }

    private async Task<string> Reply(string name, Dictionary<string, string> fields, long now)
    {
        try
        {
            Asked?.Invoke(name);
            if (_residents != null && NeedsPlayer(name))
                await _residents.CatchUp(now);
            var data = await store.Work(session => Answer(name, fields, session, now));
            return JsonSerializer.Serialize(new Message("0", data, null), Form);
        }
        catch (Refusal refusal)
        {
            return Refused(refusal.Code, refusal.Message, now);
        }
        catch (Exception error)
        {
            await Console.Error.WriteLineAsync($"{name} has failed: {error}");
            return Refused(Refusal.SystemError, "", now);
        }
    }

    private static string Refused(string code, string text, long now) =>
        JsonSerializer.Serialize(new Message(code, new() { ["time"] = now }, text.Length > 0 ? text : null), Form);

    private Reply Answer(string name, Dictionary<string, string> fields, Session session, long now)
    {
        var (account, player, seen) = Logins.Of(fields.GetValueOrDefault("token", ""), session);
        if (player == 0 && NeedsPlayer(name))
            throw new Refusal(Refusal.LoginExpired);
        var call = new Call(name, fields, session, settings, now, player) { Account = account };
        Logins.NoteSeen(call, seen);
        var reply = Requests.Answer(call);
        reply["time"] = now;
        // Lists are read while the database is still open.
        foreach (string member in reply.Keys.ToList())
            if (reply[member] is IEnumerable<object> rows and not object[])
                reply[member] = rows.ToArray();
        return reply;
    }

    private static bool NeedsPlayer(string name) =>
        !name.StartsWith("account.", StringComparison.Ordinal) && !name.StartsWith("game.", StringComparison.Ordinal);

    private sealed record Message(
        [property: JsonPropertyName("code")] string Code,
        [property: JsonPropertyName("data")] Reply Data,
        [property: JsonPropertyName("msg"), JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)] string? Text
    );
}
