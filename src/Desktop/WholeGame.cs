using System.Data.Common;
using System.Diagnostics;
using System.Text.Json;
using EmberWilds.Server;
using EmberWilds.Server.Store;
using EmberWilds.Wire;
using Engine;

namespace EmberWilds.Desktop;

/// <summary>The game as a player starts it, from the first scene on, with the game's own server or with another one.</summary>
internal sealed class WholeGame : IDisposable
{
    private const string FirstScene = "0_BootScene";

    /// <summary>
    /// The player's number on the game's own server. It must never change: saves are kept under this number, and even a
    /// server with a new database has to find them.
    /// </summary>
    private const long FirstPlayerAlone = 100_001;

    private readonly Options _options;
    private readonly string _folder;
    private readonly bool _isTrial;

    private string? _strangeFile;
    private GameServer? _server;
    private StartWatch? _watch;

    public bool HasFailed => _watch is { HasFailed: true };

    /// <summary>A trial without <c>--save</c> gets an empty folder, which is deleted afterwards.</summary>
    public WholeGame(Options options, bool isTrial)
    {
        (_options, _isTrial) = (options, isTrial);
        _folder =
            options.SaveFolder
            ?? (isTrial ? Directory.CreateTempSubdirectory("emberwilds-").FullName : Folders.Save);
    }

    /// <exception cref="StoreInUseException"/>
    /// <exception cref="DamagedContentException">
    /// Files of the game are damaged. The save hasn't been read, because without these files its items would be unknown.
    /// </exception>
    public World Begin()
    {
        CheckContent();
        _strangeFile = StrangeFiles.Find(_folder);
        Deployment.ServerFault = $"存档无法写入，请检查磁盘空间和文件夹的权限后重启游戏：\n{_folder}";
        if (_strangeFile == null && _options.Server == null)
            LookAtClock();
        var world = MakeWorld();
        // Only now may the server open its database. A second copy of the game, which has failed above, would take a
        // database that the first is just making for a damaged one
        var server = Task.Run(FindServer);
        world.Scenes.Load(FirstScene); // the server starts meanwhile: nothing asks for it before the first frame
        Deployment.GeneralServer = world.Setup.SaveFolder != null ? server.GetAwaiter().GetResult() : "";
        Deployment.HasOwnServer = _server != null;
        RecognisePlayer(world);
        Deployment.ReadPageAddresses(Folders.Content);
        GreetServer();
        if (_options.Until is { } moment and not Moment.FirstFrame)
            _watch = world.Scenes.Make("watch").Add(new StartWatch(moment));
        if (!_isTrial)
            world.Scenes.Make("pictures").Add(new PictureWatch());
        return world;
    }

    /// <summary>
    /// Refuses to start when files are missing or damaged. Tables are read completely, since the player would lose the items of
    /// a row that is gone.
    /// </summary>
    private static void CheckContent()
    {
        var damaged = ContentList.FindDamaged(
            Folders.Content,
            isRead: path => path.StartsWith($"{MasterData.FolderName}/", StringComparison.Ordinal)
        );
        if (damaged.Count > 0)
            throw new DamagedContentException(Folders.Content, damaged);
    }

    /// <summary>
    /// When the machine's clock has leapt ahead, keeps a copy of the save from before the leap. The clock may be wrong,
    /// and offers or events that the wrong date has ended would never come back.
    /// </summary>
    private void LookAtClock()
    {
        if (DateTime.UtcNow < GameClock.GameBegan)
            return; // the clock shows a date before the game existed, so nobody has set it right yet
        try
        {
            SaveBeforeLeap.Offered = SaveBeforeLeap.Look(
                _folder,
                DateTime.UtcNow,
                () => GameClock.LastTold(Path.Combine(_folder, "server", "server.db"))
            );
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error("the save can't be kept as it was before the clock leapt", error);
        }
    }

    /// <summary>When the save can't be opened, the world has no save and no server.</summary>
    private World MakeWorld()
    {
        var setup = new WorldSetup(Folders.Content, _options.SeedOfWorld)
        {
            SaveFolder = _strangeFile == null ? _folder : null,
            WaitsForReplies = _options.Headless || _options.ShotPath != null,
        };
        try
        {
            return GameWorld.Make(setup);
        }
        catch (Exception error)
            when (error
                    is not StoreInUseException
                        and (DbException or IOException or UnauthorizedAccessException)
            )
        {
            Log.Error($"the save in {_folder} can't be opened", error);
            return GameWorld.Make(setup with { SaveFolder = null });
        }
    }

    /// <summary>Tells the game's own server which player may log in.</summary>
    private void RecognisePlayer(World world)
    {
        if (_server == null || world.Setup.SaveFolder == null)
            return;
        var account = DesktopAccount.Load(_folder, world.Preferences);
        long[] players = [.. SaveSlots.PlayersIn(world.Preferences), FirstPlayerAlone];
        try
        {
            _server.Recognise(players, account.NameOnServer, account.Secret).GetAwaiter().GetResult();
        }
        catch (DbException error)
        {
            Log.Error("the game server can't write to the disk", error);
            Deployment.GeneralServer = ""; // the title tells that there is no room
        }
    }

    /// <summary>The first request takes longest, so it is sent while the window opens.</summary>
    private static void GreetServer()
    {
        Build_Set.ServerInPlay = Deployment.GeneralServer;
        ServerService.request("game.getServerTime");
    }

    /// <summary>Returns "" when the game has no server to use: the game still starts, and says so.</summary>
    private async Task<string> FindServer()
    {
        if (_strangeFile != null)
        {
            Log.Error($"{Path.Combine(_folder, _strangeFile)} is no file of the game");
            Deployment.ServerFault = StrangeFiles.Notice(_folder, _strangeFile);
            return "";
        }
        try
        {
            var keys = FindKeys();
            if (_options.Server != null)
                return _options.Server;
            var settings = ServerSettings.Find(_folder, _options.SettingsFile);
            foreach (string doubt in settings.Doubts)
                Log.Warn($"server settings: {doubt}");
            _server = await StartServer(keys, Path.Combine(_folder, "server"), settings);
            VornSdkDesktop.ConfirmPayment = _server.MarkPaid;
            return _server.Address;
        }
        catch (NewerDatabaseException error)
        {
            Log.Error($"the game server can't start: {error.Message}");
            Deployment.NeedsNewerGame = true;
            return "";
        }
        catch (StrangeDatabaseException error)
        {
            Log.Error($"the game server can't start: {error.Message}");
            Deployment.ServerFault = StrangeFiles.Notice(_folder, "server/server.db");
            return "";
        }
        catch (JsonException error)
        {
            Log.Error($"the game server can't start: {error.Message}");
            Deployment.ServerFault =
                $"服务器设置文件有误，请更正或删除后重启游戏：\n{_options.SettingsFile ?? _folder}";
            return "";
        }
        catch (Exception error)
        {
            Log.Error("the game server can't start", error);
            return "";
        }
    }

    private static async Task<GameServer> StartServer(WireKeys keys, string folder, ServerSettings settings)
    {
        var server = await GameServer.Start(
            new ServerSetup(keys, Path.Combine(folder, "server.db"))
            {
                Settings = settings.ForOnePlayer() with { FirstPlayer = FirstPlayerAlone },
                CaresForDatabase = true,
            }
        );
        if (server.Repaired is { } fault)
            Log.Error(fault);
        return server;
    }

    /// <summary>
    /// A new save folder gets the keys of the usual one, so that all players of this machine have the same. Only a
    /// trial's own folder gets new ones.
    /// </summary>
    private WireKeys FindKeys()
    {
        bool isAlone = _isTrial && _options is { SaveFolder: null, Server: null };
        return WireKeys.Load(
            Path.Combine(_folder, WireKeys.FileName),
            isAlone ? null : WireKeys.Load(Path.Combine(Folders.Save, WireKeys.FileName))
        );
    }

    /// <summary>Uploads the save when the game ends, however the player has left it.</summary>
    public static void SendProgress(World world)
    {
        const float LongestWaitSeconds = 1.5f;
        if (Registry.Hud is not { Exists: true })
            return;
        bool isSent = false;
        MyHttpUtil.UploadSave(() => isSent = true);
        for (
            var wait = Stopwatch.StartNew();
            !isSent && wait.Elapsed.TotalSeconds < LongestWaitSeconds;
            Thread.Sleep(millisecondsTimeout: 5)
        )
            world.Frame(realSeconds: 0); // the server's reply is noticed only when a frame runs
    }

    public void Dispose()
    {
        _server?.DisposeAsync().AsTask().Wait();
        SaveBeforeLeap.Offered?.End();
        if (_isTrial && _options.SaveFolder == null)
            Directory.Delete(_folder, recursive: true);
    }
}
