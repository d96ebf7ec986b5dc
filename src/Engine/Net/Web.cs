/*
 * Runs web requests on pool threads and hands their replies back to whichever thread calls Frame.
 * Get, Post and PostForm each give Send a function that makes the request; Send counts it and
 * starts a task, in which Ask turns success and failure alike into a WebReply. The task then
 * queues a call to Pass, which Frame takes out and runs. The counter and the last task are changed
 * without a lock, so sending and Frame belong on the same thread.
 */
using System.Collections.Concurrent;
using System.Net.Http.Headers;
using System.Security.Cryptography.X509Certificates;

namespace Engine;

/// <summary>Sends requests to web servers. The replies are passed on at the start of a frame, on the main thread and in the order in which they arrive.</summary>
public sealed class Web : IDisposable
{
    public static readonly TimeSpan ReplyTimeout = TimeSpan.FromSeconds(8);

    /// <summary>The longest reply that is accepted, in bytes.</summary>
    private const long LargestReply = 1L << 26;

    private static readonly HttpRequestOptionsKey<TimeSpan> PatienceKey = new("patience");

    /// <summary>
    /// When true, requests run one after another, have no time limit here, and Frame blocks until
    /// the awaited replies are in.
    /// </summary>
    private readonly bool _holdsClock;
    private readonly BlockingCollection<Action> _arrived = [];
    private readonly CancellationTokenSource _end = new();
    private readonly Lazy<HttpClient> _client;
    /// <summary>
    /// Rises in Send and falls in Frame, so a reply that has arrived but hasn't been passed on
    /// still counts.
    /// </summary>
    private int _onTheWay;
    /// <summary>
    /// The task of the newest request. With a held clock each task awaits the one before it, so
    /// waiting for this one waits for them all.
    /// </summary>
    private Task _last = Task.CompletedTask;

    public bool AwaitsReply => _onTheWay > 0;

    /// <summary>
    /// Called with each reply, the address that was asked, and the function that passes the reply on. The function may be
    /// called now, later or never.
    /// </summary>
    public Action<string, WebReply, Action<WebReply>>? Intercept { get; set; }

    /// <summary>With <paramref name="holdsClock"/>, a frame begins only when all replies are there.</summary>
    public Web(bool holdsClock)
    {
        _holdsClock = holdsClock;
        _client = new(() =>
            new HttpClient(
                new SocketsHttpHandler
                {
                    ConnectTimeout = holdsClock ? Timeout.InfiniteTimeSpan : ReplyTimeout,
                    UseProxy = false,
                }
            )
            {
                // The client's own limit is off because Ask sets one for each request, which may
                // be longer than the default.
                Timeout = Timeout.InfiniteTimeSpan,
                MaxResponseContentBufferSize = LargestReply,
            }
        );
    }

    public void Get(string address, Action<WebReply> replied) =>
        Send(address, () => new HttpRequestMessage(HttpMethod.Get, address), replied);

    /// <summary>Another thread calls <paramref name="write"/>.</summary>
    public void Post(string address, Func<WebLetter> write, Action<WebReply> replied) =>
        Send(
            address,
            () =>
            {
                // This runs inside the try block of Ask, so an exception in the writer or in
                // parsing a header becomes a lost reply and doesn't reach the caller of Post.
                var letter = write();
                var request = new HttpRequestMessage(HttpMethod.Post, address)
                {
                    Content = new StringContent(letter.Body),
                };
                // Travels with the request to Ask, which reads it only when the clock isn't held.
                request.Options.Set(PatienceKey, letter.Patience);
                foreach (var (name, value) in letter.Headers)
                {
                    // HttpClient keeps Content-Type with the content and refuses it among the
                    // request headers. Setting it here also replaces the text/plain that
                    // StringContent chooses.
                    if (name == "Content-Type")
                        request.Content.Headers.ContentType = MediaTypeHeaderValue.Parse(value);
                    else
                        request.Headers.TryAddWithoutValidation(name, value);
                }
                return request;
            },
            replied
        );

    /// <summary>
    /// The fields are encoded on another thread, so the caller must leave the list unchanged after
    /// the call.
    /// </summary>
    public void PostForm(
        string address,
        IReadOnlyList<KeyValuePair<string, string>> fields,
        Action<WebReply> replied
    ) =>
        Send(
            address,
            () =>
                new HttpRequestMessage(HttpMethod.Post, address)
                {
                    Content = new FormUrlEncodedContent(fields),
                },
            replied
        );

    private void Send(string address, Func<HttpRequestMessage> make, Action<WebReply> replied)
    {
        _onTheWay++;
        // Read before _last is replaced, so that the new task waits for its predecessor and not
        // for itself.
        var before = _holdsClock ? _last : Task.CompletedTask;
        _last = Task.Run(async () =>
        {
            await before;
            var reply = await Ask(make);
            // After Dispose the cancelled requests still end with a reply, which is dropped here,
            // so nothing more is queued for a frame.
            if (!_end.IsCancellationRequested)
                _arrived.Add(() => Pass(address, reply, replied));
        });
    }

    /// <summary>
    /// Runs within Frame, so the Intercept that counts is the one set when the reply is passed on,
    /// not when the request was sent.
    /// </summary>
    private void Pass(string address, WebReply reply, Action<WebReply> replied)
    {
        if (Intercept is { } intercept)
            intercept(address, reply, replied);
        else
            replied(reply);
    }

    /// <summary>Only for a game whose clock waits for replies.</summary>
    public void AwaitReplies() => _last.Wait();

    private async Task<WebReply> Ask(Func<HttpRequestMessage> make)
    {
        // Cancelled either by the time limit of this request or by Dispose, whichever comes first.
        using var waiting = CancellationTokenSource.CreateLinkedTokenSource(_end.Token);
        try
        {
            using var request = make();
            if (!_holdsClock)
                waiting.CancelAfter(
                    request.Options.TryGetValue(PatienceKey, out var patience) ? patience : ReplyTimeout
                );
            // SendAsync reads the whole content before it returns, so the time limit covers the
            // body too, and a reply above 64 MiB (1 << 26 bytes) throws and ends as a lost one.
            using var response = await _client.Value.SendAsync(request, waiting.Token);
            byte[] content = await response.Content.ReadAsByteArrayAsync(waiting.Token);
            // Keeps only the first value of a repeated header. Names are looked up without regard
            // to case.
            var headers = response.Headers.ToDictionary(
                h => h.Key,
                h => h.Value.First(),
                StringComparer.OrdinalIgnoreCase
            );
            return new WebReply((int)response.StatusCode, content, name => headers.GetValueOrDefault(name));
        }
        catch (OperationCanceledException) when (waiting.IsCancellationRequested)
        {
            return WebReply.Lost("no reply in time");
        }
        catch (Exception error)
        {
            // The innermost exception holds the certificate's chain status in its text, which is
            // where the name NotTimeValid is looked for.
            string problem = error.GetBaseException().Message;
            return WebReply.Lost(problem) with
            {
                IsDistrusted =
                    error is HttpRequestException { HttpRequestError: HttpRequestError.SecureConnectionError },
                IsOutOfDate = problem.Contains(nameof(X509ChainStatusFlags.NotTimeValid)),
            };
        }
    }

    internal void Frame()
    {
        // Passes on at most as many replies as were awaited when the frame began.
        for (int due = _onTheWay; due > 0; due--)
        {
            Action? hear;
            if (_holdsClock)
                hear = _arrived.Take();
            else if (!_arrived.TryTake(out hear))
                return;
            // Counted down before the call, so that a callback that throws can't leave the reply
            // counted. If 2 replies are due and the first callback sends a new request, the loop
            // still ends after 2 and the count is then 1.
            _onTheWay--;
            try
            {
                hear();
            }
            catch (Exception error)
            {
                Log.Error("hearing a reply has failed", error);
            }
        }
    }

    public void Dispose()
    {
        // Cancelling comes first, so that running requests stop waiting; a client that was never
        // needed isn't created just to be disposed of.
        _end.Cancel();
        if (_client.IsValueCreated)
            _client.Value.Dispose();
    }
}
