/*
 * Measures two costs of putting pictures on the screen, each against the bare graphics library.
 * SubmitBench fills a world with sprites and times its draw calls inside a device callback, in
 * turn with a plain sprite batch. StartBench works with whole processes instead: it starts the
 * published game, waits for a line of its output, and compares that time with a second process
 * that opens an empty window. That second process is this same assembly, started with an argument
 * that leads to BareWindow.
 */
using Engine;
using Microsoft.Xna.Framework.Graphics;
using Xna = Microsoft.Xna.Framework;

namespace Bench;

/// <summary>Measures the main thread's time for drawing many sprites, against a plain sprite batch with as many sprites.</summary>
public static class SubmitBench
{
    private const double MostRatio = 1.3;

    public static Result Run(BenchOptions options)
    {
        int count = options.Get("entities", otherwise: 1000);
        // Declared outside the callback, which returns nothing, so that the medians are still at
        // hand when the Result is built.
        double own = 0,
            bare = 0;
        Stage.Run(device =>
        {
            using var world = EmberWilds.GameWorld.Make(new WorldSetup(EmberWilds.Folders.Content));
            world.Pictures.Attach(device);
            using var batch = new QuadBatch(device, world.Pictures);
            // The fixed seed gives the same places and angles in each run, so results can be
            // compared between runs.
            var random = new Random(2);
            for (int i = 0; i < count; i++)
            {
                var o = world.Scenes.Make("sprite");
                (o.LocalPosition, o.LocalAngle) = (
                    new(random.NextSingle() * 8 - 4, random.NextSingle() * 4 - 2),
                    random.NextSingle() * 360
                );
                o.Add(
                    new Sprite
                    {
                        Art = "props#crate",
                        Layer = "live_idx",
                        Order = i,
                    }
                );
            }
            // Runs before the measurement, so the cost of this first frame is not in the times.
            // The camera is set after it, so that nothing in the frame can move it again.
            world.Frame(Clock.StepSeconds);
            world.Camera.Position = default;
            using var texture = new Texture2D(device, 64, 64);
            using var plain = new SpriteBatch(device);
            var sprites = world.Drawables;
            // Worked out in advance and stored as an array, so that the timed loop pays for
            // drawing and not for random numbers or a lazy query.
            var places = Enumerable
                .Range(0, count)
                .Select(_ =>
                    (
                        new Xna.Vector2(random.NextSingle() * 1280, random.NextSingle() * 720),
                        random.NextSingle() * 6
                    )
                )
                .ToArray();
            // fill only one pixel, since filling takes equally long in both measurements
            device.ScissorRectangle = new(0, 0, 1, 1);
            using var scissor = new RasterizerState { ScissorTestEnable = true, CullMode = CullMode.None };
            (own, bare) = Measure.InTurn(
                () =>
                {
                    batch.Begin(1280, 720, gain: 2);
                    batch.Raster = scissor;
                    batch.View = world.Camera.View;
                    sprites.Draw(Pass.Standing, batch, low: new(-9), high: new(9));
                    // Must stay inside the timed work, just as End does for the plain batch, so
                    // that both sides include handing their sprites to the device.
                    batch.Flush();
                },
                () =>
                {
                    // Deferred mode collects the sprites and submits them at End. All of them
                    // share one texture, so no texture change splits them up, which makes this a
                    // cheap reference.
                    plain.Begin(
                        SpriteSortMode.Deferred,
                        BlendState.AlphaBlend,
                        SamplerState.LinearClamp,
                        depthStencilState: null,
                        scissor
                    );
                    foreach (var (at, turn) in places)
                        plain.Draw(
                            texture,
                            at,
                            sourceRectangle: null,
                            Xna.Color.White,
                            turn,
                            origin: new(32, 32),
                            scale: 1,
                            SpriteEffects.None,
                            layerDepth: 0
                        );
                    plain.End();
                },
                rounds: 1500,
                warmUp: 1500
            );
        });
        return new Result("submit", own, bare, MostRatio);
    }
}

/// <summary>The time from the start of the published program until the player could enter the game, compared with the start of a bare window.</summary>
public static class StartBench
{
    private const double MostRatio = 5;

    public static Result Run(BenchOptions options)
    {
        string save = Directory.CreateTempSubdirectory("start-").FullName;
        // The first start on either side is a warm-up and is dropped. The rounds share one save
        // folder, which is deleted after the last game has been stopped.
        var (own, bare) = Measure.Medians(
            () =>
            {
                using var game = RunningProgram.Published(options, "--until", "title", "--save", save);
                // Returns the time since the process was started, as nothing was awaited before.
                // Leaving the block then kills the game.
                return game.Await("title");
            },
            BareStart,
            rounds: options.Get("rounds", otherwise: 7),
            warmUp: 1
        );
        Directory.Delete(save, recursive: true);
        return new Result("start", own, bare, MostRatio);
    }

    public static double BareStart()
    {
        // The argument must match the one that Program checks for, and the awaited text must match
        // the line that BareGame prints; otherwise the wait ends in an exception when the process
        // ends.
        using var bare = new RunningProgram("dotnet", typeof(StartBench).Assembly.Location, "bare-window");
        return bare.Await("first frame");
    }

    public static void BareWindow()
    {
        using var game = new BareGame();
        game.Run();
    }

    private sealed class BareGame : Xna.Game
    {
        /// <summary>
        /// The manager registers itself with the game it is given, so no reference needs to be
        /// kept. It has to exist before Run, which creates the device through it.
        /// </summary>
        public BareGame() =>
            _ = new Xna.GraphicsDeviceManager(this)
            {
                PreferredBackBufferWidth = 1280,
                PreferredBackBufferHeight = 720,
            };

        protected override void Draw(Xna.GameTime time)
        {
            GraphicsDevice.Clear(Xna.Color.Black);
            Console.WriteLine("first frame");
            Exit();
        }
    }
}
