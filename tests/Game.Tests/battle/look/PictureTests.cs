/*
 * Draws scenes and single pictures on a real graphics device and checks the texels that come out.
 * The tests do their drawing inside DrawingThread.Run, and what they make there is disposed there
 * too. Whole screens are saved to a file and checked on a shrunken copy from Small, while the
 * tests of the cover, the page and the batch read texels back directly. PictureFact leaves the
 * tests out where there is no screen.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace EmberWilds.Tests;

public sealed class PictureTests
{
    /// <summary>
    /// Blocks are square only while these agree with Columns and Rows: 640 / 16 and 360 / 9 both
    /// give 40. Small shrinks such a block to 8 by 8 texels.
    /// </summary>
    private const int Width = 640,
        Height = 360;

    /// <summary>Pictures are compared block by block.</summary>
    private const int Columns = 16,
        Rows = 9,
        Detail = 8;

    /// <summary>How much the colour of a block may differ, of 255.</summary>
    private const double MostDifference = 8;

    // Compares a picture of a fight with a stored one that somebody has approved. If this test fails after a wanted change
    // of the look, check the picture that its message names, and replace the stored one by it.
    [PictureFact]
    public void A_fight_looks_as_it_should()
    {
        // Both runs write this file, so the second picture replaces the first and is the one that
        // is compared.
        string now = Path.Combine(AppContext.BaseDirectory, "fight.png");
        DrawingThread.Run(() => ShootFight(now));
        DrawingThread.Run(() => ShootFight(now)); // a second time, because figures used to be missing in all but the first game of a process

        using SKBitmap liked = Small(Path.Combine(AppContext.BaseDirectory, "battle", "look", "liked.png")),
            seen = Small(now);
        var differences =
            from row in Enumerable.Range(0, Rows)
            from column in Enumerable.Range(0, Columns)
            select (column, row, difference: Difference(liked, seen, column, row));
        // Only the worst block decides. The message names its centre in screen pixels: column 3
        // and row 2 give 3.5 * 640 / 16 = 140 and 2.5 * 360 / 9 = 100.
        var (x, y, worst) = differences.MaxBy(block => block.difference);
        Assert.True(
            worst < MostDifference,
            $"{now} differs by {worst:0.0} around {(x + 0.5) * Width / Columns:0},{(y + 0.5) * Height / Rows:0}"
        );
    }

    /// <summary>
    /// The fight is the same length each time: ten seconds alone, then 1.4 seconds with two
    /// monsters. Other times or places change the picture and call for a new stored one. The
    /// session is disposed before the studio it draws with.
    /// </summary>
    private static void ShootFight(string file)
    {
        using var studio = new Studio();
        using var session = new Session(
            new SessionSetup
            {
                Account = Account.Camp,
                Studio = studio,
                Screen = new(Width, Height),
            }
        );
        var arena = new Arena(session);
        session.Run(10);
        arena.Release("worker", new(1.6f, 0.7f));
        arena.Release("fat", new(2.2f, -0.8f));
        session.Run(1.4f);
        session.TakePicture(file);
    }

    [PictureFact]
    public void A_map_that_is_opened_alone_has_its_ground_in_the_first_picture()
    {
        string file = Path.Combine(AppContext.BaseDirectory, "ground.png");
        DrawingThread.Run(() =>
        {
            using var studio = new Studio();
            using var world = GameWorld.Make(new WorldSetup(Folders.Content, Seed: 1));
            // The scene is loaded into a bare world without a session, and no frame is run before
            // the picture, so the ground must be there at the first drawing.
            world.Scenes.Load("chapter_5");
            world.Camera.Screen = new(Width, Height);
            world.Camera.Position = new(12, 26);
            studio.Draw(world).Save(file);
        });
        using var seen = Small(file);
        // A texel counts as missing ground if its three channels add up to less than 10 of 765:
        // (3, 3, 3) fails and (4, 3, 3) passes.
        Assert.DoesNotContain(seen.Pixels, static texel => texel.Red + texel.Green + texel.Blue < 10);
    }

    [PictureFact]
    public void After_a_jump_on_the_map_the_screen_stays_black_until_the_new_place_is_fully_drawn() =>
        DrawingThread.Run(() =>
        {
            using var studio = new Studio();
            using var session = new Session(
                new SessionSetup
                {
                    Account = Account.New,
                    Studio = studio,
                    Screen = new(Width / 4, Height / 4),
                }
            );
            var cover = Registry.Hero.TravelCover;
            session.Run(2);
            cover.Darken();
            // Twice the time the cover needs, so the picture taken next is fully black and can
            // serve as the measure for the later ones.
            session.Run(2 * cover.darkenSeconds);
            var black = Draw();
            // Hero, camera and cover change within one planned action, so no frame can be drawn
            // between the jump and the lightening.
            Timeline.Plan(
                0,
                () =>
                {
                    Registry.Hero.setPlayerPos(Registry.Hero.Position + new Vector2(25, 3), WhoComesAlong.All);
                    CameraRig.JumpToPlayer();
                    cover.Lighten();
                }
            );
            int dark = 0;
            // Draw also runs a frame, so the condition itself moves the game on. The limit lets 60
            // black frames pass and fails at the 61st, so a cover that never lifts can't hang the
            // test.
            for (; Draw().SequenceEqual(black); dark++)
                Assert.True(dark < 60);
            Assert.False(session.World.IsSceneOpening);
            Assert.True(
                dark > 1,
                "the new place was drawn at once, so this test can't tell whether the screen waits for it"
            );

            // Cuts out a part of the screen in which the head-up display shows nothing, since the display comes back at once
            uint[] Draw()
            {
                // The patch is 35 by 20 texels of a screen of 160 by 90. Its place holds only for
                // that size, so it has to be chosen anew if the screen changes.
                session.Frame();
                return studio.Draw(session.World).ReadPixels().Cut(30, 55, 35, 20).Texels;
            }
        });

    [PictureFact]
    public void A_tall_picture_on_a_page_has_no_remains_of_earlier_pictures_beside_it() =>
        DrawingThread.Run(() =>
        {
            const int Row = 608,
                Idle = 1,
                Shown = 9;
            using var studio = new Studio();
            // Only 608 lines of the page are left, too few for two rows of pictures 600 high. The
            // tall pictures must therefore share one row, and the last one has to take room from
            // idle ones.
            using var page = new PicturePage(studio.Device, firstLine: PicturePage.Size - Row);
            Add(3300, Row - 8, Shown);
            Add(616, Row - 8, Idle);
            // This one is not sent, so its texels are still waiting when the next picture is
            // placed.
            Add(300, 100, Shown, isSent: false);
            Add(300, 100, Idle);
            var tall = Add(300, Row - 8, Shown);

            int left = (int)(tall.U0 * PicturePage.Size);
            uint[] beside = new uint[tall.Height];
            // A strip one texel wide, directly to the left of the tall picture and as high as it
            // is. Fill writes white, so anything left over from an earlier picture shows up as a
            // value other than 0.
            var edge = new Microsoft.Xna.Framework.Rectangle(left - 1, PicturePage.Size - Row, 1, tall.Height);
            page.Texture.GetData(0, edge, beside, 0, beside.Length);
            Assert.DoesNotContain(beside, static texel => texel != 0);

            Picture Add(int width, int height, int drawn, bool isSent = true)
            {
                var picture = new Picture(name: "", width, height, pivot: default);
                Assert.True(page.Place(picture, clearsRowsIdleSince: Shown - 1));
                picture.LastDrawnFrame = drawn;
                // The row is marked as drawn in frame 9 even if the picture was last drawn in
                // frame 1, so an idle picture can lie in a row that is in use.
                picture.Row!.LastDrawnFrame = Shown;
                if (isSent)
                    page.Upload(Fill);
                return picture;
            }

            // Writes only the picture's own width in each line of the strip, so the texels beside
            // it stay as the page left them.
            static void Fill(Picture picture, uint[] strip, int start, int stride)
            {
                for (int y = 0; y < picture.Height; y++)
                    strip.AsSpan(start + y * stride, picture.Width).Fill(uint.MaxValue);
            }
        });

    [PictureFact]
    public void A_new_picture_is_complete_at_once_even_when_others_must_make_room_for_it() =>
        DrawingThread.Run(() =>
        {
            // The window that is compared covers texels 70 to 133 both ways, which lies inside any
            // picture chosen below, since those are over 200 wide and high.
            const int Side = 64,
                Inset = 70;
            // Counted in texels. The largest pictures allowed have 499 * 499 = 249001, so at least
            // 101 must be drawn before this is passed.
            const long MoreThanAllPagesHold = 25_000_000;
            using var studio = new Studio();
            using var pack = PicturePack.Open(Path.Combine(Folders.Content, PicturePack.FileName));
            using var pictures = new Pictures(new ContentFiles(Folders.Content));
            pictures.Attach(studio.Device);
            using var batch = new QuadBatch(studio.Device, pictures);
            using var target = new RenderTarget2D(studio.Device, Side, Side);
            uint[] seen = new uint[Side * Side];
            // Sorted by name, so that pictures push each other out in the same order on each run.
            // The query is lazy: a picture is looked up only when the loop reaches it.
            var all = pack
                .Names.Order()
                .Select(name => pictures[name])
                .Where(picture => picture is { Width: > 200 and < 500, Height: > 200 and < 500 });
            Picture? last = null;
            long texels = 0;
            foreach (var picture in all)
            {
                studio.Device.SetRenderTarget(target);
                studio.Device.Clear(Microsoft.Xna.Framework.Color.Transparent);
                batch.Begin(Side, Side);
                // Moves the picture so that its texel (70, 70) falls on the corner of the target.
                var place = Matrix3x2.CreateTranslation(picture.Pivot - new Vector2(Inset));
                if (last != null)
                    batch.Draw(last, place, colour: default); // invisible, but it waits to be drawn
                batch.Draw(picture, place, Colour.White);
                batch.Flush();
                studio.Device.SetRenderTarget(null);
                target.GetData(seen);
                var wanted = pack.Read(picture.Name).Cut(Inset, Inset, Side, Side).Texels;
                Assert.True(wanted.Zip(seen).All(IsNearlySame), picture.Name);
                last = picture;
                // Returning here is the success: enough was drawn to fill the pages and each
                // picture was right. A loop that runs out of pictures has proved nothing and
                // fails.
                if ((texels += picture.Width * picture.Height) > MoreThanAllPagesHold)
                    return;
            }
            Assert.Fail("the pages were never full");
        });

    /// <summary>
    /// Compares the four bytes of two packed colours one by one. A difference of 8 still passes and
    /// 9 does not.
    /// </summary>
    private static bool IsNearlySame((uint A, uint B) texels)
    {
        for (int shift = 0; shift < 32; shift += 8)
            if (Math.Abs((int)(texels.A >> shift & 255) - (int)(texels.B >> shift & 255)) > 8)
                return false;
        return true;
    }

    /// <summary>
    /// Gives a copy of 128 by 72 texels, whatever the size of the file, which the caller must
    /// dispose. The smoothing blends neighbouring texels, so tiny shifts count little.
    /// </summary>
    private static SKBitmap Small(string file)
    {
        using var whole = SKBitmap.Decode(file);
        return whole.Resize(
            new SKSizeI(Columns * Detail, Rows * Detail),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
        );
    }

    /// <summary>
    /// The mean difference per channel over the 64 texels of a block. If one channel is off by 24
    /// throughout, this gives 64 * 24 / 192 = 8, which is just too much for MostDifference.
    /// </summary>
    private static double Difference(SKBitmap a, SKBitmap b, int column, int row)
    {
        double sum = 0;
        for (int y = row * Detail; y < (row + 1) * Detail; y++)
        for (int x = column * Detail; x < (column + 1) * Detail; x++)
        {
            SKColor p = a.GetPixel(x, y),
                q = b.GetPixel(x, y);
            sum += Math.Abs(p.Red - q.Red) + Math.Abs(p.Green - q.Green) + Math.Abs(p.Blue - q.Blue);
        }
        return sum / (3 * Detail * Detail);
    }
}

/// <summary>
/// xUnit leaves out a test whose Skip is set. The check is made on Linux only; elsewhere a screen
/// is taken for granted.
/// </summary>
public sealed class PictureFactAttribute : FactAttribute
{
    public PictureFactAttribute()
    {
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DISPLAY") == null)
            Skip = "there is no screen";
    }
}
