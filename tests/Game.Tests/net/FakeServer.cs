/*
 * Listens on a free loopback port as the game's server, so that a test can choose the replies and
 * inspect the requests. The constructor points Build_Set.ServerInPlay at it and starts Serve,
 * which decrypts a request, adds it to Calls and encrypts what Reply returns. A test sets Reply
 * and Status first, triggers a request, then runs frames with Answer before it reads the calls.
 * Dispose resets static state that later tests would otherwise inherit.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using EmberWilds.Wire;

namespace EmberWilds.Tests;

/// <summary>Answers the game's requests with replies that the test chooses, and keeps the requests.</summary>
public sealed class FakeServer : IDisposable
{
    private readonly HttpListener _http;
    private readonly TestGame _game;

    public Func<string, string> Reply { get; set; } = _ => Ok();
    public int Status { get; set; } = 200;
    public List<(string Name, Dictionary<string, string> Fields)> Calls { get; } = [];

    public FakeServer(TestGame game)
    {
        _game = game;
        _http = Listen();
        _ = Serve(AESEncryption.Cipher);
        Build_Set.ServerInPlay = _http.Prefixes.Single();
    }

    /// <summary>
    /// Port 0 makes the system pick a free port. Another program may take that port once the probe
    /// lets it go; Start then throws, and the loop tries again with a new one.
    /// </summary>
    private static HttpListener Listen()
    {
        while (true)
        {
            using var probe = new TcpListener(IPAddress.Loopback, 0);
            probe.Start();
            int port = ((IPEndPoint)probe.LocalEndpoint).Port;
            probe.Stop();
            var http = new HttpListener { Prefixes = { $"http://127.0.0.1:{port}/" } };
            try
            {
                http.Start();
                return http;
            }
            catch (HttpListenerException) { }
        }
    }

    /// <summary>A reply without a fault. Its time is usually noon on 2 March 2026.</summary>
    public static string Ok(string members = "", long time = 1_772_424_000) =>
        "{\"code\":\"0\",\"data\":{\"time\":" + time + (members.Length > 0 ? "," + members : "") + "}}";

    public static string Refuse(string code, string text = "") =>
        $$"""{"code":"{{code}}","data":{},"msg":"{{text}}"}""";

    public void Answer(int frames = 1)
    {
        for (int i = 0; i < frames; i++)
            _game.World.Frame(realSeconds: 0);
    }

    /// <summary>
    /// FindLast gives a default tuple when no call has this name, so Fields is null and the result
    /// is "nothing". Values appear decrypted and unescaped, for example a=1&amp;b=2.
    /// </summary>
    public string Sent(string name) =>
        string.Join(
            '&',
            Calls.FindLast(call => call.Name == name).Fields?.Select(f => $"{f.Key}={f.Value}") ?? ["nothing"]
        );

    public int Count(string name) => Calls.Count(call => call.Name == name);

    public List<(string Kind, string Text)> Log()
    {
        Answer();
        return
        [
            .. Calls
                .Where(call => call.Name == "user.operationlog")
                .Select(call => (call.Fields["key"], call.Fields["value"])),
        ];
    }

    /// <summary>
    /// Takes one call at a time, so Calls keeps the order of arrival. Closing the listener makes
    /// GetContextAsync throw, which ends the loop.
    /// </summary>
    private async Task Serve(WireCipher cipher)
    {
        while (_http.IsListening)
        {
            HttpListenerContext call;
            try
            {
                call = await _http.GetContextAsync();
            }
            catch (Exception over) when (over is HttpListenerException or ObjectDisposedException)
            {
                return;
            }
            string name = call.Request.Url!.AbsolutePath[1..];
            using var reader = new StreamReader(call.Request.InputStream);
            string form = cipher.FromBody(
                await reader.ReadToEndAsync(),
                WireCipher.KeyOf(call.Request.Headers["vornt5"])
            );
            // The call is kept before Status is applied, so tries that end in an error status are
            // counted too.
            Calls.Add((name, WireForm.Split(form)));
            call.Response.StatusCode = Status;
            // One character of this header says which key was used to encrypt the reply
            call.Response.Headers["vornt5"] = "xxxxxxxxxxxxx4xxxxxx";
            // The key number has to agree with the 4 in the header, or the game would decrypt with
            // another key.
            await call.Response.OutputStream.WriteAsync(
                Encoding.ASCII.GetBytes(cipher.ToBody(Uri.EscapeDataString(Reply(name)), key: 4))
            );
            call.Response.Close();
        }
    }

    public void Dispose()
    {
        _http.Close();
        Build_Set.ServerInPlay = "";
        Request.AccessToken = null;
        MyHttpUtil.goldUpdateErrLog.Clear();
    }
}
