/*
 * Renders small scenes on a real graphics device and reads back either a saved image or single
 * texels. Each test hands its scene to Stage as a callback, which Update runs in full during
 * RunOneFrame. The callback steps the world and draws by itself, so all frames of a fade pass
 * within that one call. Results go into captured variables, files or lists, and are asserted after
 * RunOneFrame has returned. Fades are checked by the order of their values and by wide ranges, not
 * by exact values for each frame.
 */
using Microsoft.Xna.Framework.Graphics;
using Xna = Microsoft.Xna.Framework;

namespace Engine.Tests;

/// <summary>Skipped where there is no screen.</summary>
public sealed class ScreenFactAttribute : FactAttribute
{
    /// <summary>
    /// On Linux, an unset DISPLAY variable is taken to mean that there is no screen. Other systems
    /// are not checked, so the tests run there.
    /// </summary>
    public ScreenFactAttribute()
    {
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DISPLAY") == null)
            Skip = "no screen";
    }
}

public class ScreenTests
{
    private sealed class Stage : Xna.Game
    {
        private readonly Action<GraphicsDevice> _work;

        public Stage(Action<GraphicsDevice> work)
        {
            _work = work;
            // The manager registers itself with the game when constructed, so the reference can be
            // discarded, but without it Update would have no GraphicsDevice.
            _ = new Xna.GraphicsDeviceManager(this) { GraphicsProfile = GraphicsProfile.HiDef };
            IsFixedTimeStep = false; // otherwise the window would draw several times after a slow start, to catch up
        }

        protected override void Update(Xna.GameTime time) => _work(GraphicsDevice);
    }

    [ScreenFact]
    public void A_snapshot_holds_just_its_part_of_the_screen()
    {
        // The process id keeps test runs at the same time from writing to one file.
        string path = Path.Combine(Path.GetTempPath(), $"snapshot-{Environment.ProcessId}.png");
        var heard = new List<bool>();
        using var stage = new Stage(device =>
        {
            using var test = new TestWorld();
            using var renderer = new Renderer(test.World, device);
            test.World.Camera.Screen = new(1024, 600);
            test.Frame();
            var card = new SceneObject(test.World, "card", test.World.Interface.Root)
            {
                LocalPosition = new(100, 50),
            };
            var image = card.Add(new Image { Size = new(60, 20), PlainColour = new Colour(1, 0, 0) });
            test.World.Snapshots.Take(test.World.Interface.PixelsOf(image), path, heard.Add);
            // This area lies outside the screen, so its callback gets false.
            test.World.Snapshots.Take(new(new(-20), new(-10)), path + ".none", heard.Add);
            test.Frame();
            renderer.Draw(1024, 600);
            test.Frame();
        });
        stage.RunOneFrame();
        Assert.Equal([true, false], heard);
        var saved = StbImageSharp.ImageResult.FromMemory(
            File.ReadAllBytes(path),
            StbImageSharp.ColorComponents.RedGreenBlueAlpha
        );
        Assert.Equal((60, 20), (saved.Width, saved.Height));
        // The area is as large as the image, so a snapshot shifted by a single texel would bring
        // in background and fail.
        Assert.All(saved.Data.Chunk(4), texel => Assert.Equal([255, 0, 0, 255], texel));
        File.Delete(path);
    }

    [ScreenFact]
    public void The_ground_is_as_bright_as_the_light_on_it()
    {
        string path = Path.Combine(Path.GetTempPath(), $"ground-{Environment.ProcessId}.png");
        using var stage = new Stage(device =>
        {
            using var test = new TestWorld();
            var world = test.World;
            using var renderer = new Renderer(world, device);
            (world.Atmosphere.SparkCount, world.Atmosphere.Mist, world.Atmosphere.CornerShade) = (
                0,
                Colour.Clear,
                Colour.Clear
            );
            // Different strengths for each colour part show that the light is applied part by
            // part. The sun is off, like the sparks, mist and corner shade above, so nothing else
            // changes the result.
            world.Lights.AmbientLight = new(
                Ground: new Colour(1, 0.5f, 0.25f),
                Actors: Colour.White,
                Sun: Colour.Black,
                SunStrength: 0
            );
            test.Make("ground")
                .Add(
                    new Sprite
                    {
                        Art = "missing",
                        Pass = Pass.Ground,
                        Stretch = new(20),
                    }
                );
            test.Frame();
            world.Camera.Position = default;
            renderer.Draw(1280, 720);
            renderer.Save(path);
        });
        stage.RunOneFrame();
        using var file = File.OpenRead(path);
        var saved = StbImageSharp.ImageResult.FromStream(file, StbImageSharp.ColorComponents.RedGreenBlue);
        int at = (400 * saved.Width + 680) * 3; // a pink square of the placeholder for missing pictures
        // The placeholder's pink of 255, 79 and 195 times the ground light of 1, 0.5 and 0.25
        // gives 255, 39 and 48 in whole numbers.
        int[] expected = [255, 79 / 2, 195 / 4];
        for (int part = 0; part < expected.Length; part++)
            Assert.InRange(saved.Data[at + part], expected[part] - 2, expected[part] + 2); // graphics cards round differently
        File.Delete(path);
    }

    [ScreenFact]
    public void A_bar_of_plain_colour_is_as_long_as_its_value()
    {
        var reds = new List<int>();
        using var stage = new Stage(device =>
        {
            using var test = new TestWorld();
            using var renderer = new Renderer(test.World, device);
            test.World.Camera.Screen = new(1024, 600);
            var bar = new SceneObject(test.World, "bar", test.World.Interface.Root);
            var image = bar.Add(new Image { Size = new(60, 20), PlainColour = new Colour(1, 0, 0) });
            // The texel that is read lies at half the bar's length, so a bar filled to 0.6 covers
            // it and one filled to 0.4 does not.
            foreach (float filled in (float[])[0.6f, 0.4f])
            {
                image.Filled = filled;
                test.Frame();
                reds.Add(RedInTheMiddle(renderer));
            }
        });
        stage.RunOneFrame();
        Assert.Equal(255, reds[0]);
        Assert.InRange(reds[1], 0, 50);
    }

    [ScreenFact]
    public void A_closed_window_fades_out_with_its_content_even_if_it_is_emptied_at_once()
    {
        var reds = new List<int>();
        using var stage = new Stage(device =>
        {
            using var test = new TestWorld();
            using var renderer = new Renderer(test.World, device);
            test.World.Camera.Screen = new(1024, 600);
            var window = new SceneObject(test.World, "window", test.World.Interface.Root);
            window.Add(new Panel { Pops = true });
            var row = new SceneObject(test.World, "row", window);
            row.Add(new Image { Size = new(60, 20), PlainColour = new Colour(1, 0, 0) });
            test.Frame();
            // The row is switched off and moved aside in the same step as the window, with no
            // frame between, yet the fading window must still show it in the middle.
            window.Active = row.Active = false;
            row.LocalPosition = new(300, 0);
            for (int frame = 0; frame < 6; frame++)
            {
                test.Frame();
                reds.Add(RedInTheMiddle(renderer));
            }
        });
        stage.RunOneFrame();
        Assert.InRange(reds[0], 150, 250);
        // The distinct values must come in falling order, so the fade never rises to a brightness
        // that it has not shown before.
        Assert.Equal(reds.Distinct().OrderDescending(), reds.Distinct());
        Assert.InRange(reds[^1], 0, 50);
    }

    [ScreenFact]
    public void A_fading_line_comes_and_goes_softly_and_stays_if_hidden_for_less_than_a_frame()
    {
        var (coming, going) = (new List<int>(), new List<int>());
        int staying = 0;
        using var stage = new Stage(device =>
        {
            using var test = new TestWorld();
            using var renderer = new Renderer(test.World, device);
            test.World.Camera.Screen = new(1024, 600);
            // The line starts inactive, so that switching it on later begins the fade that is
            // filmed.
            var line = new SceneObject(test.World, "line", test.World.Interface.Root) { Active = false };
            line.Add(new Image { Size = new(60, 20), PlainColour = new Colour(1, 0, 0) });
            line.Add(new Fades());
            void Film(List<int> reds)
            {
                for (int frame = 0; frame < 8; frame++)
                {
                    test.Frame();
                    reds.Add(RedInTheMiddle(renderer));
                }
            }

            line.Active = true;
            Film(coming);
            // No frame passes between off and on, so the line must stay at its full 255 and not
            // start to fade in again.
            line.Active = false;
            line.Active = true;
            test.Frame();
            staying = RedInTheMiddle(renderer);
            line.Active = false;
            Film(going);
        });
        stage.RunOneFrame();
        // The first frame must be below full red, or the line would have appeared at once.
        Assert.InRange(coming[0], 0, 200);
        Assert.Equal(coming.Order(), coming);
        Assert.Equal((255, 255), (coming[^1], staying));
        Assert.InRange(going[0], 100, 250);
        Assert.Equal(going.OrderDescending(), going);
        Assert.InRange(going[^1], 0, 50);
    }

    [ScreenFact]
    public void The_world_stays_dark_while_one_window_replaces_another()
    {
        int before = 0;
        List<int> meanwhile = [],
            greens = [];
        using var stage = new Stage(device =>
        {
            using var test = new TestWorld();
            using var renderer = new Renderer(test.World, device);
            test.World.Camera.Screen = new(1024, 600);
            var root = test.World.Interface.Root;
            new SceneObject(test.World, "world", root).Add(
                new Image { Size = new(900, 500), PlainColour = new(1, 0, 0) }
            );
            var first = new SceneObject(test.World, "first", root);
            var second = new SceneObject(test.World, "second", root) { Active = false };
            first.Add(new Panel { Depth = 300, VeilDarkness = 0.6f });
            second.Add(new Panel { Depth = 600, VeilDarkness = 0.6f });
            var card = new SceneObject(test.World, "card", first) { LocalPosition = new(200, 0) };
            card.Add(new Image { Size = new(60, 20), PlainColour = new(0, 1, 0) });
            // Lets the first window finish opening, so that the brightness measured next is a
            // steady one.
            test.Run(0.3f);
            before = RedInTheMiddle(renderer);
            // The swap is planned and not done here, so it happens while the world runs a frame.
            test.World.Delays.Plan(0, () => (first.Active, second.Active) = (false, true));
            for (int frame = 0; frame < 8; frame++)
            {
                test.Frame();
                meanwhile.Add(RedInTheMiddle(renderer));
                // Column 712 is 200 to the right of the middle, where the card is, and + 1 picks
                // the green byte.
                greens.Add(renderer.ReadPixels().Rgba[(300 * 1024 + 712) * 4 + 1]);
            }
        });
        stage.RunOneFrame();
        // A veil of 0.6 leaves 255 * 0.4 = 102 of the red.
        Assert.InRange(before, 80, 130);
        // Two full veils would leave about 41 and none would leave 255, so the narrow range
        // catches both a doubled veil and a gap between the windows.
        Assert.All(meanwhile, red => Assert.InRange(red, before - 4, before + 4));
        Assert.InRange(greens[1], 100, 240);
        Assert.Equal(greens.OrderDescending(), greens);
        Assert.InRange(greens[^1], 0, 50);
    }

    [ScreenFact]
    public void A_replaced_picture_fades_out_over_the_new_one()
    {
        string folder = Directory.CreateTempSubdirectory("pictures-").FullName;
        PicturePack.Write(
            Path.Combine(folder, PicturePack.FileName),
            [
                (new Picture("red", 8, 8, new(4)), Plain(0xFF0000FF)),
                (new Picture("black", 8, 8, new(4)), Plain(0xFF000000)),
            ]
        );
        var reds = new List<int>();
        using var stage = new Stage(device =>
        {
            using var test = new TestWorld(content: folder);
            using var renderer = new Renderer(test.World, device);
            test.World.Camera.Screen = new(1024, 600);
            var shown = new SceneObject(test.World, "picture", test.World.Interface.Root);
            var image = shown.Add(new Image { Size = new(60, 60), Art = "red" });
            for (int frame = 0; frame < 10; frame++)
            {
                test.Frame();
                if (frame == 1)
                {
                    // This has to come before the new Art is set, while the old picture is still
                    // the one shown.
                    test.World.Interface.BlendChanges();
                    image.Art = "black";
                }
                reds.Add(RedInTheMiddle(renderer));
            }
        });
        stage.RunOneFrame();
        Directory.Delete(folder, recursive: true);
        Assert.Equal((255, 0), (reds[0], reds[^1]));
        // This value is drawn right after the change with no further frame between, and the old
        // picture must already be less than fully red.
        Assert.InRange(reds[1], 100, 250);
        Assert.Equal(reds.OrderDescending(), reds);

        static byte[] Plain(uint colour) =>
            new Pixels(8, 8, new(4), [.. Enumerable.Repeat(colour, 64)]).Pack().Bytes;
    }

    [ScreenFact]
    public void A_window_opens_before_its_large_picture_is_read()
    {
        const int Side = 600;
        string folder = Directory.CreateTempSubdirectory("pictures-").FullName;
        var red = new Pixels(Side, Side, new(Side / 2f), [.. Enumerable.Repeat(0xFF0000FF, Side * Side)]);
        PicturePack.Write(
            Path.Combine(folder, PicturePack.FileName),
            [(new Picture("red", Side, Side, red.Pivot), red.Pack().Bytes)]
        );
        (byte Red, byte Green) first = default,
            last = default;
        using var stage = new Stage(device =>
        {
            using var test = new TestWorld(content: folder);
            using var renderer = new Renderer(test.World, device);
            test.World.Camera.Screen = new(1024, 600);
            var window = new SceneObject(test.World, "window", test.World.Interface.Root);
            var ground = window.Add(new Image { Size = new(60), PlainColour = new Colour(0, 1, 0) });
            new SceneObject(test.World, "view", window).Add(new Image { Size = new(60), Art = "red" });
            // Half of the ground's green, about 127, is what the first drawing should show, with
            // no red because the large picture is not read yet.
            test.World.Interface.Motions.Open(ground, fromAlpha: 0.5f);
            first = Middle(renderer);
            for (int frame = 0; frame < 20; frame++)
                test.Frame();
            // By now the red picture lies over the ground of the same size and hides its green.
            last = Middle(renderer);
        });
        stage.RunOneFrame();
        Directory.Delete(folder, recursive: true);
        Assert.Equal(0, first.Red);
        Assert.InRange(first.Green, 100, 150);
        Assert.Equal((255, 0), last);
    }

    private static int RedInTheMiddle(Renderer renderer) => Middle(renderer).Red;

    private static (byte Red, byte Green) Middle(Renderer renderer)
    {
        const int At = (300 * 1024 + 512) * 4;
        renderer.Draw(1024, 600);
        var shown = renderer.ReadPixels().Rgba;
        return (shown[At], shown[At + 1]);
    }
}
