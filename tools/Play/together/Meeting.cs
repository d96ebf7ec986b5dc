/*
 * Lets two processes play together through one server and signal each other by files in a shared
 * folder. The host's constructor starts the server, writes its address into the folder, and then
 * starts the guest, who gets the folder's path and reads the address there. Numbered empty files
 * mark finished steps, and one failure file carries the reason if a game fails. The host owns both
 * processes and the folder, and Dispose ends them.
 */
using System.Diagnostics;
using EmberWilds.Rehearsal;
using EmberWilds.Wire;

namespace Play;

/// <summary>The place where two games meet: a server, and a folder in which each game notes its progress.</summary>
internal sealed class Meeting : IDisposable
{
    private const string AddressFile = "address",
        FailureFile = "failure";
    private const int ServerSeconds = 30,
        GuestSeconds = 60;

    /// <summary>
    /// Both stay null in the guest's process, and AwaitGuest and Dispose go by that.
    /// </summary>
    private readonly Process? _server,
        _guest;
    private readonly string _folder;

    /// <summary>Joins a meeting that another process has opened.</summary>
    public Meeting(string folder) => _folder = folder;

    /// <summary>Also starts the other player's game.</summary>
    public Meeting(PlayOptions options)
    {
        _folder = Directory.CreateTempSubdirectory("together-").FullName;
        WireKeys.Load(KeysFile); // the server and both games read these keys
        // Port 0 lets the system choose a free one, so the real address is known only from what
        // the server prints.
        _server = Start(
            "EmberWilds.Server",
            "--urls",
            "http://127.0.0.1:0",
            "--database",
            Path.Combine(_folder, "server.db"),
            "--keys",
            KeysFile
        );
        // If the server doesn't come up, the caller gets no object to dispose of, so the process
        // and the folder are cleared away here.
        try
        {
            File.WriteAllText(Path.Combine(_folder, AddressFile), AddressOf(_server));
        }
        catch
        {
            Dispose();
            throw;
        }
        // Started after the address file is written, because the guest reads it without waiting.
        // The seed is one higher, so the two games don't draw the same chances.
        _guest = Start(
            "Play",
            [
                "together",
                "--joins",
                _folder,
                "--seed",
                $"{options.Seed + 1}",
                .. options.Shots is { } shots ? (string[])["--shots", shots] : [],
            ]
        );
        // The output has to be read all the time: a full pipe would stop the guest. The text also
        // explains a failure in AwaitGuest.
        _guest.OutputDataReceived += (_, line) => GuestSaid += line.Data + "\n";
        _guest.BeginOutputReadLine();
    }

    private string KeysFile => Path.Combine(_folder, WireKeys.FileName);
    public RunningServer Server => new(File.ReadAllText(Path.Combine(_folder, AddressFile)), KeysFile);

    public string GuestSaid { get; private set; } = "";

    /// <summary>Null if neither player has failed.</summary>
    public string? Failure =>
        File.Exists(Path.Combine(_folder, FailureFile))
            ? File.ReadAllText(Path.Combine(_folder, FailureFile))
            : null;

    public bool IsDone(int number) => File.Exists(Path.Combine(_folder, $"{number}"));

    public void Done(int number) => File.WriteAllText(Path.Combine(_folder, $"{number}"), "");

    public void Fail(string why) => File.WriteAllText(Path.Combine(_folder, FailureFile), why);

    /// <summary>Fails if the other player's game has failed.</summary>
    public void AwaitGuest()
    {
        // Returns at once in the guest. The host waits up to 60 seconds, and an exit code other
        // than 0 counts as a failure too.
        if (
            _guest != null
            && !(_guest.WaitForExit(TimeSpan.FromSeconds(GuestSeconds)) && _guest.ExitCode == 0)
        )
            throw new RehearsalException($"the other game didn't end well:\n{GuestSaid}");
    }

    private static Process Start(string program, params string[] words)
    {
        var start = new ProcessStartInfo("dotnet") { RedirectStandardOutput = true };
        start.ArgumentList.Add(Path.Combine(AppContext.BaseDirectory, program + ".dll"));
        foreach (string word in words)
            start.ArgumentList.Add(word);
        return Process.Start(start)!;
    }

    private static string AddressOf(Process server)
    {
        var line = server.StandardOutput.ReadLineAsync();
        // Takes the last word of the first line, if it begins with "http". A line that doesn't
        // come in 30 seconds, an output that ends at once, or another last word means that the
        // server hasn't started.
        if (
            !line.Wait(TimeSpan.FromSeconds(ServerSeconds))
            || line.Result?.Split(' ')[^1] is not ['h', 't', 't', 'p', ..] address
        )
            throw new RehearsalException($"the server doesn't start: {(line.IsCompleted ? line.Result : "")}");
        return address;
    }

    public void Dispose()
    {
        // The guest goes first, as he still uses the server. Waiting for the exit lets go of the
        // files, such as the database, before the folder is deleted.
        foreach (var process in (Process?[])[_guest, _server])
        {
            if (process == null)
                continue;
            if (!process.HasExited)
                process.Kill(entireProcessTree: true);
            process.WaitForExit();
            process.Dispose();
        }
        // The guest didn't make the folder and must leave it to the host.
        if (_server != null)
            Directory.Delete(_folder, recursive: true);
    }
}
