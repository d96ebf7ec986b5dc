/*
 * Checks the looping components that move, tint, fade, turn and animate pictures, and the loader
 * that fetches single pictures by path. Each test adds a component to a fresh object, runs the
 * world for part of a cycle or for several, and compares the object's place, colour, angle or
 * picture name. Two of the tests stop the world's clock, because the loops differ there: the
 * movement halts while the colour goes on.
 */
using Engine;

namespace EmberWilds.Tests;

public sealed class DecorationTests : IDisposable
{
    /// <summary>
    /// Values of the components' type field that choose what is coloured: a Sprite in the world or
    /// an Image of the interface.
    /// </summary>
    private const int OfSprite = 2,
        OfImage = 3;
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_prop_swings_round_its_place_and_stands_still_in_a_pause()
    {
        var o = _game.World.Scenes.Make("lamp");
        o.Position = new(2, 3);
        o.Add(
            new TweenMoveLoop
            {
                skipTime = 1, // seconds from the beginning of one move to the beginning of the next
                moveTime = 1,
                moveTipY = 5,
                // With any value but 0 the object moves around the place where it stands
                initYOuter = 1,
            }
        );
        // Both extremes start at the resting height 3. Over 200 frames they must reach 5 below and
        // 5 above it, at -2 and 8, while X never leaves 2.
        float low = 3,
            high = 3;
        for (int i = 0; i < 200; i++)
        {
            _game.World.Frame(Clock.StepSeconds);
            (low, high) = (Math.Min(low, o.Position.Y), Math.Max(high, o.Position.Y));
        }
        Assert.Equal((3 - 5, 3 + 5, 2), (MathF.Round(low), MathF.Round(high), o.Position.X));

        // With the clock stopped the tween is held and not ended: the place stays the same, and
        // exactly one tween is still there after ten seconds.
        _game.World.Clock.Scale = 0;
        var stopped = o.Position;
        _game.Run(10);
        Assert.Equal((stopped, 1), (o.Position, _game.World.Tweens.Count));
    }

    [Fact]
    public void A_picture_in_the_world_goes_on_changing_its_colour_in_a_pause()
    {
        _game.World.Clock.Scale = 0;
        var lamp = _game.World.Scenes.Make("lamp").Add(new Sprite { Layer = "live_idx" });
        lamp.Object.Add(
            new TweenColorLoop
            {
                type = OfSprite,
                skipTime = 1,
                colorEnd = Colour.Black,
            }
        );
        // Half of the one-second change to black has passed, so red is near 0.5 although the clock
        // stands still.
        _game.Run(0.5f);
        Assert.InRange(lamp.Tint.R, 0.4f, 0.6f);
    }

    [Theory]
    [InlineData(OfSprite, true, 1)]
    [InlineData(OfSprite, false, 0.5f)]
    [InlineData(OfImage, true, 0.5f)]
    public void A_fade_keeps_the_tint_except_for_visible_pictures_in_the_world(
        int type,
        bool isShown,
        float red
    )
    {
        var o = _game.World.Scenes.Make("sign");
        ITinted look = type == OfSprite ? o.Add(new Sprite { Layer = "live_idx" }) : o.Add(new Image());
        // Red starts at one half so that a reset shows. A sprite that begins visible goes back to
        // full red, while a hidden sprite and an image keep their 0.5. The alpha, read in the
        // middle of the fade, proves that the loop is running.
        look.Tint = new(0.5f, 0, 0);
        o.Add(
            new TweenFadeLoop
            {
                type = type,
                skipTime = 1,
                isInitShow = isShown,
            }
        );
        _game.Run(0.5f);
        Assert.Equal(red, look.Tint.R);
        Assert.InRange(look.Tint.A, 0.1f, 0.9f);
    }

    [Fact]
    public void Resetting_a_swinging_object_does_not_stop_its_other_tweens()
    {
        var o = _game.World.Scenes.Make("sign");
        var swing = o.Add(new TweenRotateLoop { skipTime = 2, rotateTop = 40 });
        // This move shares the object with the swing, so a reset that ended all of the object's
        // tweens would leave X short of 3.
        _game.World.Tweens.MoveX(o, 3, seconds: 1);
        _game.Run(0.5f);
        // A quarter of the two-second cycle has passed, so the angle is 40 / 4 = 10, compared in
        // whole degrees.
        Assert.Equal(40 / 4, o.LocalAngle, 0);
        swing.resetOne();
        // One more second lets the move finish. The angle must still be 0, so the swing does not
        // start again by itself.
        _game.Run(1);
        Assert.Equal((0, 3), (o.LocalAngle, o.Position.X));
    }

    [Fact]
    public void Rare_items_have_a_shine_in_front_and_one_behind()
    {
        var cell = _game.World.Scenes.Make("shine");
        cell.Active = false;
        var front = Layer(cell);
        var behind = Layer(new SceneObject(_game.World, "down", cell));
        // Only the front layer is told to shine, yet the child named "down" must play along with
        // it.
        front.showShine(Rarity.Gold);
        var shown = new List<(string, string)>();
        for (int i = 0; i < 100; i++)
        {
            _game.World.Frame(Clock.StepSeconds);
            shown.Add((front.mySprite!.Art, behind.mySprite!.Art));
        }
        // Repeated and empty pairs are dropped, and what remains must be the pairs 1 to 18 in
        // order. If the layers were out of step, say picture 3 in front and 2 behind, an extra
        // pair would appear and the comparison would fail.
        Assert.Equal(
            Enumerable
                .Range(1, 18)
                .Select(n =>
                    (
                        $"Res_Texture/ui/#break_rarity/{Rarity.Gold}/up/b_r_{n}",
                        $"Res_Texture/ui/#break_rarity/{Rarity.Gold}/down/b_r_{n}"
                    )
                ),
            shown.Distinct().Where(s => s != ("", ""))
        );

        static UI_Loop_Anim Layer(SceneObject o) =>
            o.Add(new UI_Loop_Anim { mySprite = o.Add(new Image()), isLoadRes = true });
    }

    [Fact]
    public void Scripts_get_single_pictures_of_a_drawing()
    {
        var picture = AtlasesLoader.LoadAtlasSprite("Res_Texture/item/item_1001");
        Assert.Equal("Res_Texture/item/item_1001", picture?.Name);
        // Both failures give null but log different errors: a name without a folder has no atlas
        // to look in, while a path to an unknown atlas fails on loading.
        Assert.Null(AtlasesLoader.LoadAtlasSprite("item_1001"));
        Assert.Null(AtlasesLoader.LoadAtlasSprite("no/such"));
        _game.ExpectError("图集不存在:item_1001");
        _game.ExpectError("图集加载失败:no/such");
    }
}
