namespace Engine;

/// <summary>Fetches one large file in the background.</summary>
public sealed class Download : IDisposable
{
    /// <summary>How long each piece may take.</summary>
    private static readonly TimeSpan PatienceWithPiece = TimeSpan.FromSeconds(20);
    private const int Piece = 1 << 16;

    private readonly CancellationTokenSource _end = new();
    private readonly Task<byte[]> _task;
    private readonly long _most;
    private readonly TimeSpan _patience;
    private readonly bool _holdsClock = World.Current.Setup.WaitsForReplies;
    private long _length,
        _here;

    /// <param name="most">The greatest size in bytes; a larger file is refused.</param>
    /// <param name="patienceWithPiece">How long each 64 KB may take; null = 20 seconds.</param>
    public Download(string address, long most = 1L << 28, TimeSpan? patienceWithPiece = null)
    {
        (_most, _patience) = (most, patienceWithPiece ?? PatienceWithPiece);
        _task = Task.Run(() => Fetch(address));
    }

    /// <summary>
    /// Whether the download has ended, successfully or not. With <see cref="WorldSetup.WaitsForReplies"/>, this property
    /// waits for the end, and is always true.
    /// </summary>
    public bool IsDone
    {
        get
        {
            if (_holdsClock)
                Task.WaitAny(_task); // Wait would throw the download's error
            return _task.IsCompleted;
        }
    }

    /// <summary>In bytes; 0 until the server has told it.</summary>
    public long Length => Volatile.Read(ref _length);

    public float Progress =>
        IsDone ? 1
        : Length is > 0 and var length ? (float)Volatile.Read(ref _here) / length
        : 0;

    public string Error =>
        _task.Exception?.GetBaseException().Message ?? (_task.IsCanceled ? "it took too long" : "");

    public byte[] Bytes => _task.Result;

    private async Task<byte[]> Fetch(string address)
    {
        var uri = new Uri(address);
        _end.CancelAfter(_patience);
        if (uri.IsFile)
        {
            using var file = File.OpenRead(uri.LocalPath);
            return await Read(file, file.Length, address);
        }
        using var client = new HttpClient { Timeout = Timeout.InfiniteTimeSpan };
        using var response = await client.GetAsync(uri, HttpCompletionOption.ResponseHeadersRead, _end.Token);
        response.EnsureSuccessStatusCode();
        using var from = await response.Content.ReadAsStreamAsync(_end.Token);
        return await Read(from, response.Content.Headers.ContentLength ?? 0, address);
    }

    private async Task<byte[]> Read(Stream from, long length, string address)
    {
        _length = length;
        var all = new MemoryStream();
        byte[] piece = new byte[Piece];
        int count;
        do
        {
            _end.CancelAfter(_patience);
            count = await from.ReadAtLeastAsync(piece, Piece, throwOnEndOfStream: false, _end.Token);
            if (Math.Max(length, all.Length + count) > _most)
                throw new IOException($"{address} is larger than {_most} bytes");
            all.Write(piece, 0, count);
            _here = all.Length;
        } while (count == Piece);
        return all.ToArray();
    }

    public void Dispose() => _end.Cancel();
}
