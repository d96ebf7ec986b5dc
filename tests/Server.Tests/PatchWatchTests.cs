/*
 * Checks when a patch is offered to games: the server has to find an archive with a matching
 * signature, the version of the settings and a file list that agrees with the contents. A small
 * web server on this computer hands out whatever bytes a test has put into _files, so replacing an
 * entry changes what is published. The publisher's key signs the archives through PatchSeal, and
 * its public half lies in a temporary file that each Patch is given. The tests then let a server
 * or a bare PatchWatch run and wait for its message or for IsOffered to change.
 */
using System.IO.Compression;
using System.Net;
using System.Security.Cryptography;
using System.Text;
using EmberWilds.Wire;

namespace EmberWilds.Server.Tests;

public sealed class PatchWatchTests : IDisposable
{
    private readonly ECDsa _publisher = ECDsa.Create(ECCurve.NamedCurves.nistP256);
    private readonly string _key = Path.GetTempFileName();
    /// <summary>
    /// Keys are URL paths with their leading slash, such as /patch.zip. Serve looks a path up anew
    /// for each request, so a test can swap the bytes while a watch is running.
    /// </summary>
    private readonly Dictionary<string, byte[]> _files = [];
    private readonly HttpListener _pages = new();
    private readonly string _place;

    public PatchWatchTests()
    {
        File.WriteAllText(_key, _publisher.ExportSubjectPublicKeyInfoPem());
        // Process 12345 begins at port 22345 and counts upwards until the listener starts, so test
        // runs in separate processes usually begin at different ports.
        for (int port = 20_000 + Environment.ProcessId % 10_000; ; port++)
            try
            {
                _pages.Prefixes.Add(_place = $"http://127.0.0.1:{port}/");
                _pages.Start();
                break;
            }
            catch (HttpListenerException)
            {
                _pages.Prefixes.Clear(); // another program has that port
            }
        // Nobody awaits this task: it has to answer while the tests wait, and it runs until
        // Dispose closes the listener.
        Task.Run(Serve);
    }

    private async Task Serve()
    {
        while (_pages.IsListening)
        {
            var asked = await _pages.GetContextAsync();
            if (_files.TryGetValue(asked.Request.Url!.AbsolutePath, out byte[]? file))
            {
                // The tag is a hash of the bytes, so a changed archive gets a new tag even if its
                // length stays the same.
                asked.Response.Headers["ETag"] = $"\"{Convert.ToHexString(MD5.HashData(file))}\"";
                asked.Response.Close(file, willBlock: true);
            }
            else
            {
                asked.Response.StatusCode = 404;
                asked.Response.Close();
            }
        }
    }

    public void Dispose()
    {
        _pages.Close();
        _publisher.Dispose();
        File.Delete(_key);
    }

    /// <summary>
    /// Version.txt holds version, but the list gives it the MD5 of listed. Equal arguments make an
    /// archive that agrees with its list; "1.2" with "1.1" makes one that contradicts it.
    /// </summary>
    private static byte[] Archive(string version, string listed)
    {
        var zip = new MemoryStream();
        using (var archive = new ZipArchive(zip, ZipArchiveMode.Create, leaveOpen: true))
            foreach (
                var (name, text) in new[]
                {
                    ("Version.txt", version),
                    (
                        "UpdateFilesList.txt",
                        $"Version.txt@{Convert.ToHexString(MD5.HashData(Encoding.ASCII.GetBytes(listed)))}\n"
                    ),
                }
            )
                using (var entry = new StreamWriter(archive.CreateEntry(name).Open()))
                    entry.Write(text);
        // The zip's directory is written when the archive is disposed, so the bytes may be taken
        // only after the using block.
        return zip.ToArray();
    }

    [Theory]
    [InlineData("patch.zip", "1.2", true, null)]
    [InlineData("patch.zip", "1.2", false, "isn't signed")]
    [InlineData("patch.zip", "1.3", true, "says 1.3, and the settings 1.2")]
    [InlineData("pach.zip", "1.2", true, "answers 404")]
    [InlineData("patch.zip", "1.2", true, "isn't what its UpdateFilesList.txt says", "1.1")]
    public async Task Only_a_patch_that_games_can_take_is_offered(
        string name,
        string version,
        bool isSigned,
        string? fault,
        string? listed = null
    )
    {
        byte[] archive = Archive(version, listed ?? version);
        _files["/patch.zip"] = archive;
        // In the unsigned case the signature is well formed but belongs to other content, the
        // single byte 1.
        _files["/patch.zip.sig"] = PatchSeal.Sign(
            isSigned ? archive : [1],
            _publisher.ExportPkcs8PrivateKeyPem()
        );
        var patch = new Patch(1.2, _place + name, _key);
        var told = new TaskCompletionSource<string>();
        await using var servers = new TestServers();
        var ann = new Player((await servers.Start(new() { Patch = patch }, tell: told.SetResult)).Address);
        // A fault has to be reported within a minute. Without one, the loop below looks up to 600
        // times, 100 ms apart, which is also a minute; if it runs out, the assertion on the game's
        // reply fails.
        if (fault != null)
            Assert.Contains(fault, await told.Task.WaitAsync(TimeSpan.FromMinutes(1)));
        for (int i = 0; i < 600 && fault == null && !patch.IsOffered; i++)
            await Task.Delay(100);
        Assert.Equal(
            fault == null ? "1" : "0",
            (await ann.Ask("game.getVersion", ("version", "1.1"), ("program", "1.1"))).Show("update")
        );
    }

    [Fact]
    public async Task A_patch_that_is_damaged_later_is_no_longer_offered()
    {
        byte[] archive = _files["/patch.zip"] = Archive("1.2", listed: "1.2");
        _files["/patch.zip.sig"] = PatchSeal.Sign(archive, _publisher.ExportPkcs8PrivateKeyPem());
        var patch = new Patch(1.2, _place + "patch.zip", _key);
        using var end = new CancellationTokenSource();
        var running = new PatchWatch(patch, _ => { }) { Pause = TimeSpan.FromMilliseconds(50) }.Run(end.Token);
        await Becomes(isOffered: true);
        // Flipping the lowest bit of the last byte keeps the length and surely changes the
        // content, while the signature stays that of the old archive.
        _files["/patch.zip"] = [.. archive[..^1], (byte)(archive[^1] ^ 1)];
        await Becomes(isOffered: false);
        await end.CancelAsync();
        // Awaiting the task also checks that Run ends without an exception when it is cancelled.
        await running;

        async Task Becomes(bool isOffered)
        {
            // Waits at most 600 times 50 ms, or 30 seconds, and leaves the verdict to the
            // assertion.
            for (int i = 0; i < 600 && patch.IsOffered != isOffered; i++)
                await Task.Delay(50);
            Assert.Equal(isOffered, patch.IsOffered);
        }
    }

    [Theory]
    [InlineData("http://127.0.0.1:9/patch.zip", false)]
    [InlineData("http://192.0.2.1:9/patch.zip", true)] // nobody answers at this address
    public async Task A_patch_that_the_server_can_t_reach_is_offered_if_players_might_reach_it(
        string url,
        bool isOffered
    )
    {
        var patch = new Patch(1.2, url, _key);
        var told = new TaskCompletionSource<string>();
        using var end = new CancellationTokenSource();
        // With the short Patience, the test needn't wait long for an address that stays silent.
        var watch = new PatchWatch(patch, told.SetResult) { Patience = TimeSpan.FromSeconds(1) };
        var running = watch.Run(end.Token);
        // IsOffered is read right after the message, so the watch has to settle it before it
        // tells. The loopback address would lead players to their own computers, so that patch
        // must not be offered.
        await told.Task.WaitAsync(TimeSpan.FromMinutes(1));
        Assert.Equal(isOffered, patch.IsOffered);
        await end.CancelAsync();
        await running;
    }
}
