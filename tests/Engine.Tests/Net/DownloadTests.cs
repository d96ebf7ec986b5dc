/*
 * Checks that Download gives up on a server that trickles and on data that never ends. Serve
 * starts a loopback server on a background task and returns its address; a Download reads from
 * there while ErrorOf waits for it to finish and hands back its error text. The task accepts one
 * connection, so each test makes one Download.
 */
using System.Net;
using System.Net.Sockets;

namespace Engine.Tests;

public sealed class DownloadTests : IDisposable
{
    private readonly TestWorld _test = new();
    private readonly TcpListener _server = new(IPAddress.Loopback, 0);

    public void Dispose()
    {
        _server.Dispose();
        _test.Dispose();
    }

    private string Serve(int pieceBytes, TimeSpan pause)
    {
        _server.Start();
        Task.Run(async () =>
        {
            using var line = (await _server.AcceptTcpClientAsync()).GetStream();
            // One byte of the request is enough to begin the answer; what it asks for plays no
            // part.
            await line.ReadAtLeastAsync(new byte[4096], 1);
            await line.WriteAsync("HTTP/1.1 200 OK\r\n\r\n"u8.ToArray());
            // No length is announced and the loop has no end, so the download can't complete by
            // itself.
            for (byte[] piece = new byte[pieceBytes]; ; await Task.Delay(pause))
                await line.WriteAsync(piece);
        });
        // The listener was made with port 0, so the real port is known only after Start.
        return $"http://{_server.LocalEndpoint}/patch.zip";
    }

    private static string ErrorOf(Download download)
    {
        Assert.True(SpinWait.SpinUntil(() => download.IsDone, TimeSpan.FromSeconds(30)));
        return download.Error;
    }

    [Fact]
    public void A_download_that_is_far_too_slow_is_given_up()
    {
        using var download = new Download(
            Serve(pieceBytes: 1, TimeSpan.FromMilliseconds(20)),
            patienceWithPiece: TimeSpan.FromMilliseconds(500)
        );
        Assert.Equal("it took too long", ErrorOf(download));
    }

    [Theory]
    [InlineData("http")]
    [InlineData("file:///dev/zero")]
    public void An_endless_download_is_stopped_before_it_fills_the_memory(string address)
    {
        if (address == "http")
            address = Serve(pieceBytes: 1 << 16, TimeSpan.Zero);
        const int megabyte = 1 << 20;
        using var download = new Download(address, most: megabyte);
        Assert.Contains($"is larger than {megabyte} bytes", ErrorOf(download));
    }
}
