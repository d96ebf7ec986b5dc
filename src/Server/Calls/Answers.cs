/*
 * Turns a request's name and fields into the JSON text of its answer. To takes the time once, lets
 * the residents catch up if there are any, and runs Answer in a transaction. Answer finds the
 * login by its token, builds the Call and passes it to Requests. Refusals and errors thrown on the
 * way end up in To, which puts them into the same form of message with another code.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using EmberWilds.Server.Accounts;
using EmberWilds.Server.Residents;
using EmberWilds.Server.Store;
using EmberWilds.Wire;

namespace EmberWilds.Server.Calls;

/// <summary>Finds out who makes a request, and answers it within one transaction.</summary>
internal sealed class Answers(Database store, ServerSettings settings, GameClock clock)
{
    private const string NoRoom = "保存游戏数据的磁盘已满，请清理磁盘后重试";

    /// <summary>
    /// Writes Chinese texts as they are instead of escaping each character.
    /// </summary>
    private static readonly JsonSerializerOptions Form = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    private readonly Neighbourhood? _residents = settings.Residents == true ? new(store, settings) : null;

    /// <summary>Called with the name of each request. If this throws a refusal, the game gets the refusal as the answer.</summary>
    public Action<string>? BeforeAnswer { get; init; }

    public async Task<string> To(string name, Dictionary<string, string> fields)
    {
        // The same moment serves the whole request, including the "time" of a refusal.
        long now = clock.Now();
        try
        {
            BeforeAnswer?.Invoke(name);
            if (_residents != null && NeedsPlayer(name))
                await _residents.CatchUp(now);
            // The reply is serialized after the transaction, so it mustn't hold anything that
            // still reads the database.
            var data = await store.Work(session => Answer(name, fields, session, now));
            return JsonSerializer.Serialize(new Message(RefusalCode.None, data, Text: null), Form);
        }
        catch (Refusal refusal)
        {
            return Refused(refusal.Code, refusal.Message, now);
        }
        catch (Exception error)
            when (Database.IsFull(error) && name.StartsWith("account.", StringComparison.Ordinal))
        {
            // Other requests that meet a full disk fall through to the next handler and get
            // SystemError without a text.
            return Refused(RefusalCode.Closed, NoRoom, now);
        }
        catch (Exception error)
        {
            await Console.Error.WriteLineAsync($"{name} has failed: {error}");
            return Refused(RefusalCode.SystemError, text: "", now);
        }
    }

    /// <summary>
    /// An empty text becomes null, and "msg" is then left out.
    /// </summary>
    private static string Refused(string code, string text, long now) =>
        JsonSerializer.Serialize(
            new Message(code, new() { ["time"] = now }, text.Length > 0 ? text : null),
            Form
        );

    private Reply Answer(string name, Dictionary<string, string> fields, Session session, long now)
    {
        var (account, player, seen) = Logins.Of(fields.GetValueOrDefault("token", ""), session);
        // Comes before the Call is built, so an ended login neither locks a player nor reaches a
        // handler.
        if (player == 0 && NeedsPlayer(name))
            throw Logins.WhyEnded(account);
        // The constructor locks the player if there is one, so the handler has the player to
        // itself.
        var call = new Call(name, fields, session, settings, now, player) { Account = account };
        Logins.NoteSeen(call, seen);
        clock.Note(session);
        var reply = Requests.Answer(call);
        reply["time"] = now;
        // Lazy lists are read now, while the database is still open.
        foreach (string member in reply.Keys.ToList())
            if (reply[member] is IEnumerable<object> rows and not object[])
                reply[member] = rows.ToArray();
        return reply;
    }

    /// <summary>
    /// Goes by the prefix alone, so it also holds for names that Requests doesn't know.
    /// </summary>
    private static bool NeedsPlayer(string name) =>
        !name.StartsWith("account.", StringComparison.Ordinal)
        && !name.StartsWith("game.", StringComparison.Ordinal);

    private sealed record Message(
        [property: JsonPropertyName("code")] string Code,
        [property: JsonPropertyName("data")] Reply Data,
        [property: JsonPropertyName("msg"), JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
            string? Text
    );
}
