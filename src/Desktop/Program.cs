using EmberWilds;
using EmberWilds.Desktop;
using EmberWilds.Showcase;
using Engine;

Options options;
try { options = Options.Parse(args); }
catch (FormatException error)
{
    Console.Error.WriteLine($"{error.Message}\n{Options.Help}");
    return 2;
}

if (options.Headless)
{
    var alone = Begin();
    while (alone.Clock.RealNow < options.After) alone.Frame(Clock.Step);
    return 0;
}
Window.Run(Begin, new WindowSetup("烬野 EmberWilds", options.Width, options.Height)
{
    Shot = options.Shot, ShotAfter = options.After, FirstFrame = options.UntilFirstFrame ? End : null,
});
return 0;

World Begin()
{
    bool trial = options.Headless || options.Shot != null || options.UntilFirstFrame;
    var world = GameWorld.Make(new WorldSetup(Folders.Content, options.Shot != null ? 1 : options.Seed) { SaveFolder = trial ? null : Folders.Save });
    if (options.Scene != null || options.Window == null)
    {
        world.Scenes.Load(options.Scene ?? "showcase");
        if (options.At == default) ShowcaseStart.Begin(world);
    }
    foreach (string window in options.Window?.Split(',') ?? []) WindowSamples.Open(window);
    if (options.Window != null && world.Interface.Layouts.Missing is { Count: > 0 } missing) Log.Note($"without a place in a layout: {string.Join(", ", missing)}");
    world.Camera.Position = options.At;
    world.Delays.Plan(0.1f, () => { foreach (var key in options.Hold) world.Input.Press(key); });      // the keys' owners are awake by then
    world.Frame(0);
    return world;
}

static void End()
{
    Console.WriteLine("first frame");
    World.Current.IsOver = true;
}
