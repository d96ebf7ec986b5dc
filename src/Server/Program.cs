/*
 * Starts the game server from the command line and runs it until the process gets SIGINT or
 * SIGTERM. Options begin with defaults, mostly under the home folder, and arguments replace them.
 * TryStart then loads settings and keys and starts the server, after which the main part prints
 * what the operator should know and waits for "end". The exit code is 2 for wrong arguments, 1 for
 * a failed start and 0 after a signal.
 */
using System.Data.Common;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text.Json;
using EmberWilds.Server;
using EmberWilds.Server.Store;
using EmberWilds.Wire;

// dotnet run --project src/Server -- [--urls http://127.0.0.1:5080] [--database FILE | "Host=…;Database=…"] [--settings FILE] [--keys FILE]
LastingConsole.Use();
string home = Path.Combine(
    // DoNotVerify: otherwise the path would be empty for a service without a home folder
    Environment.GetFolderPath(
        Environment.SpecialFolder.LocalApplicationData,
        Environment.SpecialFolderOption.DoNotVerify
    ),
    "EmberWilds"
);
// The keys of this dictionary are also the list of allowed options, so a new option needs an entry
// here.
var options = new Dictionary<string, string>
{
    ["--urls"] = "http://127.0.0.1:5080",
    ["--database"] = Path.Combine(home, "server", "server.db"),
    ["--settings"] = "",
    ["--keys"] = Path.Combine(home, WireKeys.FileName),
};
// Arguments are read in pairs. An unknown name, or a last name without a value, ends the program;
// if an option is repeated, its last value counts.
for (int i = 0; i < args.Length; i += 2)
{
    if (!options.ContainsKey(args[i]) || i + 1 == args.Length)
    {
        Console.Error.WriteLine($"{args[i]}: expected {string.Join(", ", options.Keys)}, each with a value");
        return 2;
    }
    options[args[i]] = args[i + 1];
}

// The handlers are in place before the server starts, so a signal during the start isn't lost:
// "end" is then already complete when it is awaited.
var end = new TaskCompletionSource();
using PosixSignalRegistration onInterrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End),
    onTerminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
// This has to be asked before TryStart loads the keys, or a file made during the start would pass
// for an old one.
bool hasNewKeys = !File.Exists(options["--keys"]);
await using var server = await TryStart();
if (server == null)
    return 1;
Console.WriteLine($"The game server listens on {server.Address}");
if (server.Certificate is { } certificate)
    Console.WriteLine(certificate);
Console.WriteLine(
    $"It knows {await server.CountAccounts()} accounts. Players need a copy of {options["--keys"]}"
);
if (hasNewKeys)
    Console.WriteLine("These keys are new: whoever has others can't play");
foreach (var (zone, players) in await server.FindLostZones())
    Console.WriteLine($"Zone {zone} isn't in the settings: its {players} players can't go on there");
await end.Task;
return 0;

async Task<GameServer?> TryStart()
{
    try
    {
        // An empty option becomes null, which leaves the search for the settings to Find.
        var settings = ServerSettings.Find(home, options["--settings"] is { Length: > 0 } file ? file : null);
        foreach (string doubt in settings.Doubts)
            Console.WriteLine($"Settings: {doubt}");
        var keys = WireKeys.LoadShared(options["--keys"]);
        return await GameServer.Start(
            new ServerSetup(keys, options["--database"], options["--urls"]) { Settings = settings }
        );
    }
    catch (Exception error)
        when (error
                is JsonException
                    or IOException
                    or UnauthorizedAccessException
                    or InvalidDataException
                    or DbException
                    or ArgumentException
                    or InvalidOperationException
                    or NotSupportedException // a certificate without its key
                    or CryptographicException
        )
    {
        // Only the first line of the message is used, to keep the report on one line. The hints
        // below wrap it in brackets instead of replacing it.
        string reason = error.Message.Split('\n')[0];
        if (error is CryptographicException or NotSupportedException)
            reason = $"look at the paths of the certificate and of its key ({reason})";
        if (Database.IsForbidden(error))
            reason = $"its user can't write {options["--database"]}, or the folder of that file ({reason})";
        Console.Error.WriteLine($"The game server can't start: {reason}");
        return null;
    }
}

void End(PosixSignalContext signal)
{
    // Cancel stops the default end of the process, so that the main part can go on and dispose the
    // server. TrySetResult, unlike SetResult, doesn't throw at a second signal.
    signal.Cancel = true;
    end.TrySetResult();
}
