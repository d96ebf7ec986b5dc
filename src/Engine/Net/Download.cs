namespace Engine;

/// <summary>Fetches one large file in the background; whoever wants it looks after it every frame.</summary>
public sealed class Download : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    private readonly CancellationTokenSource _end = new();
    private readonly Task<byte[]> _task;
    private readonly long _most;
    private readonly bool _holdsClock = World.Current.Setup.WaitsForReplies;
    private long _length,
        _here;

    /// <param name="address">http or https, or a file.</param>
    /// <param name="most">More bytes than this are refused.</param>
    public Download(string address, long most = 1L << 30)
    {
        _most = most;
        _task = Task.Run(() => Fetch(address));
    }

    /// <summary>A game that waits for replies waits here, too.</summary>
    public bool IsDone => _task.IsCompleted || (_holdsClock && Task.WaitAny(_task) == 0);

    /// <summary>Bytes of the whole file; 0 until the server has told it.</summary>
    public long Length => Volatile.Read(ref _length);

    /// <summary>0 to 1.</summary>
    public float Progress =>
        IsDone ? 1
        : Length is > 0 and var length ? (float)Volatile.Read(ref _here) / length
        : 0;

    /// <summary>What went wrong; "" while nothing has.</summary>
    public string Error => _task.Exception?.GetBaseException().Message ?? (_task.IsCanceled ? "it took too long" : "");

    public byte[] Bytes => _task.Result;

    private async Task<byte[]> Fetch(string address)
    {
        var uri = new Uri(address);
        if (uri.IsFile)
            return await File.ReadAllBytesAsync(uri.LocalPath, _end.Token);
        using var client = new HttpClient { Timeout = Timeout.InfiniteTimeSpan };
        _end.CancelAfter(Patience);
        using var response = await client.GetAsync(uri, HttpCompletionOption.ResponseHeadersRead, _end.Token);
        response.EnsureSuccessStatusCode();
        _length = response.Content.Headers.ContentLength ?? 0;
        using var from = await response.Content.ReadAsStreamAsync(_end.Token);
        var all = new MemoryStream();
        byte[] piece = new byte[1 << 16];
        while (await from.ReadAsync(piece, _end.Token) is > 0 and var count)
        {
            _end.CancelAfter(Patience); // a slow line is all right, a silent one isn't
            all.Write(piece, 0, count);
            _here = all.Length;
            if (_here > _most)
                throw new IOException($"{address} is larger than {_most} bytes");
        }
        return all.ToArray();
    }

    public void Dispose() => _end.Cancel();
}
