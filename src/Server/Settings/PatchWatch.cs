/*
 * Looks at the patch on its web server again and again, and sets patch.IsOffered by what it finds.
 * Run repeats Look with a pause between; Look turns the answer or the exception of FindFault into
 * a fault, a doubt or neither, and tells only what has changed. FindFault downloads the archive
 * only when its signature or headers differ from the last sound ones, or when the last full
 * reading is too old. The remembered state has no lock, so one Run at a time may use it.
 */
using System.Diagnostics;
using System.Globalization;
using System.IO.Compression;
using System.Net.Sockets;
using System.Security.Cryptography;
using EmberWilds.Wire;

namespace EmberWilds.Server;

/// <summary>Checks regularly whether games can use the patch that the settings name.</summary>
internal sealed class PatchWatch(Patch patch, Action<string> tell)
{
    private const string VersionFile = "Version.txt",
        ListFile = "UpdateFilesList.txt";

    private const int LongestKey = 1 << 14;

    /// <summary>
    /// Equal headers don't prove an equal archive, so it is read in full at least this often. With
    /// a pause of ten minutes, that is about one look in 144.
    /// </summary>
    private static readonly TimeSpan LongestTrust = TimeSpan.FromDays(1);

    public TimeSpan Pause { get; init; } = TimeSpan.FromMinutes(10);

    /// <summary>
    /// Can be set only at creation, because HttpClient refuses another timeout after its first
    /// request.
    /// </summary>
    public TimeSpan Patience
    {
        get => _web.Timeout;
        init => _web.Timeout = value;
    }

    private readonly HttpClient _web = new() { Timeout = TimeSpan.FromMinutes(2) };
    private string? _told;

    /// <summary>
    /// The patch that was last found sound: its signature, and what its web server said about the archive. Null when the
    /// archive has to be read again.
    /// </summary>
    private string? _sound;
    private readonly Stopwatch _sinceRead = new();

    public async Task Run(CancellationToken end)
    {
        // The client is disposed when the loop ends, so Run works only once for each instance.
        using var web = _web;
        try
        {
            while (true)
            {
                await Look(end);
                await Task.Delay(Pause, end);
            }
        }
        catch (OperationCanceledException) when (end.IsCancellationRequested) { }
    }

    /// <summary>
    /// Only a fault withdraws the patch; a doubt leaves it offered. When the server is stopping,
    /// neither filter matches, so the cancellation passes on to Run and IsOffered stays as it was.
    /// </summary>
    private async Task Look(CancellationToken end)
    {
        string? fault = null,
            doubt = null;
        try
        {
            fault = await FindFault(end);
        }
        catch (Exception error) when (!end.IsCancellationRequested && IsOutOfReach(error))
        {
            doubt =
                $"this server can't reach {patch.Url}, so see yourself whether players can ({error.Message})";
        }
        catch (Exception error) when (!end.IsCancellationRequested) // whatever the error is, a game would fail in the same way
        {
            fault = error.Message;
        }
        patch.IsOffered = fault == null;
        string? news = fault != null ? $"{fault}. Players come in without it" : doubt;
        // A patch that is sound at the first look is not announced, since both texts are null. The
        // results sound, fault, same fault, sound are told twice: at the first fault and at the
        // recovery.
        if (news != _told && (news ?? _told) != null)
            tell($"patch: {news ?? "it is sound now, and offered"}");
        _told = news;
    }

    /// <summary>A server behind a home router often can't reach its own public address, though players can.</summary>
    private bool IsOutOfReach(Exception error) =>
        error is OperationCanceledException
        || (
            error is HttpRequestException failure
            && failure.HttpRequestError != HttpRequestError.ConfigurationLimitExceeded
            && !new Uri(patch.Url).IsLoopback
            && failure.InnerException is not SocketException { SocketErrorCode: SocketError.HostNotFound }
        );

    /// <summary>
    /// Needs a patch with a Key. Returns null for a sound patch and a text for a failed check;
    /// failed reads and requests throw, and Look sorts them.
    /// </summary>
    private async Task<string?> FindFault(CancellationToken end)
    {
        using var keyFile = new StreamReader(SmallFile.Read(patch.Key!, LongestKey));
        string key = await keyFile.ReadToEndAsync(end);
        byte[] signature = await Fetch(PatchSeal.AddressOf(patch.Url), PatchSeal.LongestSignature, end);
        string looks = Convert.ToHexString(signature) + await LooksOfArchive(end);
        if (_sound == looks && _sinceRead.Elapsed < LongestTrust)
            return null;
        // Forgotten before the download, so that after a fault or an exception the next look reads
        // the whole archive again.
        _sound = null;
        byte[] archive = await Fetch(patch.Url, PatchSeal.LargestArchive, end);
        if (!PatchSeal.IsSigned(new MemoryStream(archive), signature, key))
            return $"{patch.Url} isn't signed with the key that belongs to {patch.Key}";
        using var zip = new ZipArchive(new MemoryStream(archive));
        using var text = new StreamReader(
            (zip.GetEntry(VersionFile) ?? throw new InvalidDataException($"it has no {VersionFile}")).Open()
        );
        string version = (await text.ReadToEndAsync(end)).Trim();
        // Both sides are compared as float: 1.1 as a double differs from the float read out of
        // "1.1", and without the cast a right version would be refused.
        if (
            !float.TryParse(version, CultureInfo.InvariantCulture, out float number)
            || number != (float)patch.Version
        )
            return string.Create(
                CultureInfo.InvariantCulture,
                $"its {VersionFile} says {version}, and the settings {patch.Version}"
            );
        if (FindFaultInList(zip) is { } fault)
            return fault;
        _sound = looks;
        _sinceRead.Restart();
        return null;
    }

    /// <summary>Games refuse the whole patch when one file differs from the patch's own list.</summary>
    private static string? FindFaultInList(ZipArchive zip)
    {
        // The list is optional, so an archive without one passes.
        if (zip.GetEntry(ListFile) is not { } list)
            return null;
        using var text = new StreamReader(list.Open());
        // A line is "path@sum", and further parts are ignored. Lines without "@" and paths that
        // the archive lacks are skipped; the first wrong sum ends the search.
        while (text.ReadLine() is { } line)
            if (
                line.Split('@') is [var path, var sum, ..]
                && zip.GetEntry(path.Trim()) is { } entry
                && !SumOf(entry).Equals(sum.Trim(), StringComparison.OrdinalIgnoreCase)
            )
                return $"its {path} isn't what its {ListFile} says";
        return null;
    }

    private static string SumOf(ZipArchiveEntry entry)
    {
        using var file = entry.Open();
        return Convert.ToHexString(MD5.HashData(file));
    }

    /// <summary>What changes when somebody uploads another archive, or damages this one.</summary>
    private async Task<string> LooksOfArchive(CancellationToken end)
    {
        // Ask returns once the headers are there, so this doesn't wait for the archive itself. A
        // header that the server leaves out gives an empty part.
        using var answer = await Ask(patch.Url, end);
        var told = answer.Content.Headers;
        return $"|{told.ContentLength}|{answer.Headers.ETag}|{told.LastModified:O}";
    }

    /// <summary>
    /// The limit applies while the body is loaded. A longer one throws ConfigurationLimitExceeded,
    /// which IsOutOfReach leaves out, so it counts as a fault and not as a doubt.
    /// </summary>
    private async Task<byte[]> Fetch(string address, long most, CancellationToken end)
    {
        using var answer = await Ask(address, end);
        await answer.Content.LoadIntoBufferAsync(most, end);
        return await answer.Content.ReadAsByteArrayAsync(end);
    }

    /// <summary>
    /// The caller disposes the answer. A status such as 404 throws InvalidDataException and not
    /// HttpRequestException, so that it counts as a fault: the web server was reached.
    /// </summary>
    private async Task<HttpResponseMessage> Ask(string address, CancellationToken end)
    {
        var answer = await _web.GetAsync(address, HttpCompletionOption.ResponseHeadersRead, end);
        return answer.IsSuccessStatusCode
            ? answer
            : throw new InvalidDataException($"{address} answers {(int)answer.StatusCode}");
    }
}
