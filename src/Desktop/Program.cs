using System.Runtime.ExceptionServices;
using EmberWilds;
using EmberWilds.Desktop;
using EmberWilds.Rehearsal;
using EmberWilds.Wire;
using Engine;

var log = new LogFile();
LastingConsole.Use(log.Add);
AppDomain.CurrentDomain.UnhandledException += (_, crash) => log.Add($"{crash.ExceptionObject}");
if (args is ["--help" or "-h"])
{
    Console.WriteLine(Options.Help);
    return 0;
}

Options options;
try
{
    options = Options.Parse(args);
}
catch (FormatException error)
{
    Console.Error.WriteLine($"{error.Message}\n{Options.Help}");
    return 2;
}

if (options.Map != null)
{
    using var album = new MapAlbum(options);
    return album.Run();
}
if (Rehearsing.IsAskedFor(options))
    return new Rehearsing(options).Run();

// A trial keeps nothing of what is played
bool isTrial = options.Headless || options.ShotPath != null || options.Until != null;
if (!isTrial || options.SaveFolder != null)
    log.Open(options.SaveFolder ?? Folders.Save);
bool runsAlready = false; // another game has the save open
using var game = options.Scene == null && options.Window == null ? new WholeGame(options, isTrial) : null;
try
{
    Play();
}
catch (Exception error)
{
    Log.Error("the game can't go on", error);
    if (!isTrial)
        Obstacle.Show(error, options.WindowSetup.Title, log.Place);
    return 1;
}
return runsAlready || game is { HasFailed: true } ? 1 : 0;

void Play()
{
    if (options.DiaryFile != null)
    {
        using var player = new BusyPlayer(
            Begin(),
            options.DiaryFile,
            TimeSpan.FromSeconds(options.AfterSeconds),
            options.SeedOfWorld
        );
        player.Play();
    }
    else if (options.Headless)
    {
        var world = Begin();
        while (!world.IsOver && (options.Until != null || world.Clock.RealNow < options.AfterSeconds))
            world.Frame(Clock.StepSeconds);
    }
    else
    {
        Window.Run(
            Begin,
            options.WindowSetup with
            {
                ShotFile = options.ShotPath,
                ShotAfterSeconds = options.AfterSeconds,
                FirstFrame = options.Until == Moment.FirstFrame ? End : null,
            }
        );
        WholeGame.SendProgress(World.Current);
    }
    World.Current.Preferences.Dispose(); // the last try for what a full disk has refused
    if (World.Current.Failure is { } failure)
        ExceptionDispatchInfo.Throw(failure);
}

World Begin()
{
    World world;
    try
    {
        world = game?.Begin() ?? BeginScene();
    }
    catch (StoreInUseException error)
    {
        Console.Error.WriteLine(error.Message);
        runsAlready = true;
        world = BeginSecond();
    }
    world.Frame(realSeconds: 0);
    return world;
}

// The save belongs to the game that runs already: this one keeps nothing, and ends when the player has read why
World BeginSecond()
{
    var world = GameWorld.Make(new WorldSetup(Folders.Content));
    if (options.Headless || options.Until != null)
        world.IsOver = true;
    else
        world.Scenes.Load(SecondGame.Scene);
    return world;
}

// A scene or a window alone, as it is being built
World BeginScene()
{
    var world = GameWorld.Make(
        new WorldSetup(Folders.Content, options.SeedOfWorld)
        {
            SaveFolder = isTrial ? null : options.SaveFolder ?? Folders.Save,
        }
    );
    if (options.Scene != null)
        world.Scenes.Load(options.Scene);
    foreach (string window in options.Windows)
        world.Interface.Open(window);
    if (options.Window != null && world.Interface.Layouts.Missing is { Count: > 0 } missing)
        Log.Note($"without a place in a layout: {string.Join(", ", missing)}");
    world.Camera.Position = options.CameraAt;
    world.Delays.Plan(
        seconds: 0.1f,
        () =>
        {
            foreach (var key in options.HeldKeys)
                world.Input.Press(key);
        }
    ); // the keys' owners are awake by then
    return world;
}

static void End()
{
    Console.WriteLine("first frame");
    World.Current.IsOver = true;
}
