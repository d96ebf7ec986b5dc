/*
 * Carries one request of the game from the raw connection to the enciphered reply. Answer has the
 * signature over the first bytes checked, Hear reads the text, AnswerOpened deciphers it and
 * passes the fields to Answers, and Tell enciphers the result. A long request passes four gates in
 * a fixed order: a place for its address, one of the long slots, the login's turn, and last the
 * single turn at the store. Keep that order, since requests that took the gates in different
 * orders could wait for each other forever. After the reading, patience limits the waits at the
 * gates, but not the work once it has begun.
 */
using System.Diagnostics;
using System.Text;
using System.Threading.RateLimiting;
using EmberWilds.Server.Accounts;
using EmberWilds.Server.Calls;
using EmberWilds.Wire;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.Http.Timeouts;

namespace EmberWilds.Server;

/// <summary>Deciphers a game's request, lets it be answered, and enciphers the reply.</summary>
internal sealed class Envelope(WireCipher cipher, Answers answers, TimeSpan patience)
{
    /// <summary>In bytes, for a request with a save.</summary>
    public const int LargestBody = 8 << 20;

    /// <summary>In bytes.</summary>
    private const int LargestOther = 1 << 20;

    /// <summary>
    /// A download is treated as long whatever the size of its request; an upload only when it
    /// exceeds LargestAtAnyTime, like other requests.
    /// </summary>
    private const string SaveUpload = "user.savePlayerBigData",
        SaveDownload = "user.getPlayerBigData";

    /// <summary>Of requests with more bytes than this, only a few are answered at the same time.</summary>
    private const int LargestAtAnyTime = 1 << 16;

    private const int LongOnesAtOnce = 16;

    /// <summary>The most characters of a long text that are read at once.</summary>
    private const int Piece = 1 << 16;

    private const int AnswersOfOneLogin = 4;

    private readonly AddressPlaces _longPlaces = new(ofOneAddress: 8, ofAll: 128);

    /// <summary>Limits how many short texts may arrive in pieces at a time.</summary>
    private readonly AddressPlaces _slowPlaces = new(ofOneAddress: 32, ofAll: 512);

    /// <summary>Limits how many long texts the server works on at a time.</summary>
    private readonly SemaphoreSlim _longOnes = new(LongOnesAtOnce);

    /// <summary>Lets one long request at a time use the store.</summary>
    private readonly SemaphoreSlim _longTurn = new(1);

    /// <summary>
    /// Gives each token a limiter of its own. As the queue is practically endless, a fifth request
    /// of one login waits for a turn instead of being turned away. An empty token has no limit, or
    /// else all requests without a login would queue behind each other.
    /// </summary>
    private readonly PartitionedRateLimiter<string> _turns = PartitionedRateLimiter.Create<string, string>(
        token =>
            token.Length == 0
                ? RateLimitPartition.GetNoLimiter(token)
                : RateLimitPartition.GetConcurrencyLimiter(
                    token,
                    _ => new() { PermitLimit = AnswersOfOneLogin, QueueLimit = int.MaxValue }
                )
    );

    public async Task Answer(HttpContext http)
    {
        string name = (string)http.Request.RouteValues["name"]!;
        // The limit can't be changed once reading has begun, so this must come before IsSigned. A
        // save upload keeps the limit that is already set.
        if (name != SaveUpload)
            http.Features.GetRequiredFeature<IHttpMaxRequestBodySizeFeature>().MaxRequestBodySize =
                LargestOther;
        if (!await IsSigned(http))
        {
            await Refuse(http);
            return;
        }
        SilentConnections.NotePlayer(http);
        // Without a declared length a request counts as long too, because null is not <= 65,536. A
        // declared length of 65,536 is still short, 65,537 is long.
        bool isLong = name == SaveDownload || http.Request.ContentLength is not <= LargestAtAnyTime;
        // Held until Answer returns, and so through reading, working and sending the reply.
        using var place = isLong ? await _longPlaces.Take(http) : null;
        if (await Hear(http, isLong) is not { } body)
        {
            http.Abort();
            return;
        }
        // The clock starts only now, so that the time spent on receiving the text doesn't shorten
        // the time for waiting.
        using var waiting = CancellationTokenSource.CreateLinkedTokenSource(http.RequestAborted);
        waiting.CancelAfter(patience);
        try
        {
            var answer = isLong
                ? AnswerInTurn(http, name, body, waiting.Token)
                : AnswerOpened(http, name, body, isLong, waiting.Token);
            if (await answer is { } reply)
                await Tell(http, reply);
            else
                await Refuse(http);
        }
        catch (OperationCanceledException)
            when (!http.RequestAborted.IsCancellationRequested && !http.Response.HasStarted)
        {
            // Patience ran out before any of the reply was sent. When the player has gone or the
            // reply has started, the filter lets the exception pass, as no status could be
            // delivered.
            http.Response.StatusCode = StatusCodes.Status504GatewayTimeout;
        }
    }

    private async Task<bool> IsSigned(HttpContext http)
    {
        var body = http.Request.BodyReader;
        var start = (await body.ReadAtLeastAsync(WireCipher.SignedLength, http.RequestAborted)).Buffer;
        string signed = Encoding.ASCII.GetString(
            start.Slice(0, Math.Min(start.Length, WireCipher.SignedLength))
        );
        // Marks nothing as consumed or examined, so that HasArrived and Hear find the body from
        // its first byte. The buffer is invalid after this call, which is why the signed text is
        // decoded before it.
        body.AdvanceTo(start.Start);
        var headers = http.Request.Headers;
        return long.TryParse(headers[WireCipher.TimeHeader], out long seconds)
            && cipher.Sign(seconds, signed) == headers[WireCipher.SignatureHeader];
    }

    private static Task Refuse(HttpContext http)
    {
        http.Response.StatusCode = StatusCodes.Status400BadRequest;
        return http.Response.WriteAsync(
            $"Game and server have different keys: see {WireKeys.FileName}",
            http.RequestAborted
        );
    }

    /// <summary>Reads the request's text; null when it arrives too slowly.</summary>
    private async Task<string?> Hear(HttpContext http, bool isLong)
    {
        using var reader = new StreamReader(http.Request.Body, Encoding.ASCII);
        // A text that is already here in full can't arrive slowly, so it takes no slow place and
        // needs no clock.
        if (!isLong && HasArrived(http))
            return await reader.ReadToEndAsync(http.RequestAborted);
        using var place = isLong ? null : await _slowPlaces.Take(http);
        http.Features.Get<IHttpRequestTimeoutFeature>()?.DisableTimeout(); // how long a text may take depends on its length
        using var waiting = CancellationTokenSource.CreateLinkedTokenSource(http.RequestAborted);
        var since = Stopwatch.StartNew();
        var text = new StringBuilder();
        // A declared length of 300 gives an array of 301 characters; 1,000,000 or an unknown
        // length gives 65,536.
        char[] piece = new char[Math.Min(Piece, http.Request.ContentLength + 1 ?? Piece)];
        int count;
        do
        {
            // Restarts the timer before each read, so that it limits a single pause and not the
            // whole text.
            waiting.CancelAfter(SlowText.LongestSilence);
            try
            {
                count = await reader.ReadAsync(piece, waiting.Token);
            }
            catch (OperationCanceledException) when (!http.RequestAborted.IsCancellationRequested)
            {
                return null;
            }
            text.Append(piece, 0, count);
            if (!SlowText.IsStillHeard(text.Length, since.Elapsed, HasRoom))
                return null;
        } while (count > 0);
        return text.ToString();

        bool HasRoom() => (isLong ? _longPlaces : _slowPlaces).AreHalfFree(http);
    }

    /// <summary>
    /// Looks only at what is buffered, without waiting, and leaves it there for the reader.
    /// </summary>
    private static bool HasArrived(HttpContext http)
    {
        var body = http.Request.BodyReader;
        if (!body.TryRead(out var read))
            return false;
        long length = read.Buffer.Length;
        body.AdvanceTo(read.Buffer.Start);
        return length == http.Request.ContentLength;
    }

    private async Task<string?> AnswerInTurn(
        HttpContext http,
        string name,
        string body,
        CancellationToken waiting
    )
    {
        // Stands before the try: a wait that is cancelled has taken no slot, so it mustn't release
        // one. AnswerLong does the same with its turn.
        await _longOnes.WaitAsync(waiting);
        try
        {
            // The await keeps the slot until the answer is ready; returning the bare task would
            // release it at once.
            return await AnswerOpened(http, name, body, isLong: true, waiting);
        }
        finally
        {
            _longOnes.Release();
        }
    }

    /// <summary>Null when the sender doesn't have the keys, or names a login that this server can't have given.</summary>
    private async Task<string?> AnswerOpened(
        HttpContext http,
        string name,
        string body,
        bool isLong,
        CancellationToken waiting
    )
    {
        // A text that can't be opened takes no turn, and the null makes Answer refuse with status
        // 400.
        if (Open(WireCipher.KeyOf(http.Request.Headers[WireCipher.KeyHeader]), body) is not { } fields)
            return null;
        string token = fields.GetValueOrDefault("token", "");
        if (token.Length > Secret.Length)
            return null; // no token of this server, and it would stay in memory for a while
        using var turn = await _turns.AcquireAsync(token, cancellationToken: waiting);
        return await (isLong ? AnswerLong(http, name, fields, waiting) : AnswerNow(http, name, fields));
    }

    /// <summary>
    /// "%" is escaped before "+". The other way round, "+" would become "%2B" and then "%252B", and
    /// the game would read "%2B".
    /// </summary>
    private async Task Tell(HttpContext http, string reply)
    {
        // The key's number travels in the header behind KeyAt fillers. If KeyAt were 3 and the
        // length 8, key 12 would be sent as "xxx12xxx".
        int key = Random.Shared.Next(WireKeys.Count);
        http.Response.Headers[WireCipher.KeyHeader] = $"{"".PadRight(WireCipher.KeyAt, 'x')}{key}".PadRight(
            WireCipher.KeyHeaderLength,
            'x'
        );
        // Sending needs its own limit, because AnswerNow has switched off the one of the request.
        using var hearing = CancellationTokenSource.CreateLinkedTokenSource(http.RequestAborted);
        hearing.CancelAfter(patience);
        // The game unescapes the text after deciphering it, so "%" and "+" are escaped here
        await http.Response.WriteAsync(
            cipher.ToBody(reply.Replace("%", "%25").Replace("+", "%2B"), key),
            hearing.Token
        );
    }

    private async Task<string> AnswerLong(
        HttpContext http,
        string name,
        Dictionary<string, string> fields,
        CancellationToken waiting
    )
    {
        await _longTurn.WaitAsync(waiting);
        try
        {
            return await AnswerNow(http, name, fields);
        }
        finally
        {
            _longTurn.Release();
        }
    }

    /// <summary>Answers without a time limit: a request that was carried out mustn't be reported as failed.</summary>
    private Task<string> AnswerNow(HttpContext http, string name, Dictionary<string, string> fields)
    {
        // From here on neither patience nor the request's timeout stops the work, as no token is
        // passed on.
        http.Features.Get<IHttpRequestTimeoutFeature>()?.DisableTimeout();
        return answers.To(name, fields);
    }

    /// <summary>
    /// Turns a negative key and a text that doesn't decipher into null; other exceptions go up to
    /// the caller.
    /// </summary>
    private Dictionary<string, string>? Open(int key, string body)
    {
        if (key < 0)
            return null;
        try
        {
            return WireForm.Split(cipher.FromBody(body, key));
        }
        catch (Exception error)
            when (error is FormatException or System.Security.Cryptography.CryptographicException)
        {
            return null;
        }
    }
}
