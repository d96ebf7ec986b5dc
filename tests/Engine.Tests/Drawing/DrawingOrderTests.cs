/*
 * Draws the world's drawables into a view from -4 to 4 and watches which Draw overrides are
 * reached. Card and House only record the call, so a null batch will do. The tests cover the order
 * of drawing, the edge of the view, and whether destroyed drawables are let go of.
 */
using System.Runtime.CompilerServices;

namespace Engine.Tests;

public class DrawingOrderTests
{
    private sealed class Card : Drawable
    {
        /// <summary>
        /// One list is shared by all cards of the order test, so it shows the order across objects.
        /// </summary>
        public List<string> drawn = [];

        public override void Draw(QuadBatch batch, Pass pass)
        {
            if (Object.Name == "broken")
                throw new InvalidOperationException("broken on purpose");
            drawn.Add(Object.Name);
        }
    }

    [Fact]
    public void Drawables_in_sight_are_drawn_by_layer_then_order_then_age()
    {
        using var test = new TestWorld();
        test.World.SortingLayers.Names = ["hidden", "floor", "live"];
        test.World.SortingLayers.Hidden = new HashSet<string> { "hidden" };
        var drawn = new List<string>();
        foreach (
            var (name, layer, order, x) in new[]
            {
                ("hero", "live", 5, 0),
                ("fox", "live", -3, 0),
                ("rug", "floor", 900, 0),
                ("spare gun", "hidden", 0, 0),
                ("far", "live", 0, 50),
                ("twin", "live", 5, 0),
                ("broken", "live", 0, 0),
            }
        )
            test.Make(name, x)
                .Add(
                    new Card
                    {
                        Layer = layer,
                        Order = order,
                        drawn = drawn,
                    }
                );
        // The second round shows that the exception from "broken", which sorts before "hero" and
        // "twin", neither stops those two nor changes the order.
        for (int i = 0; i < 2; i++)
            Draw(test);
        Assert.Equal(["rug", "fox", "hero", "twin", "rug", "fox", "hero", "twin"], drawn);
        test.ExpectError("drawing Card on \"broken\"");
    }

    private sealed class House : Sprite
    {
        public bool IsDrawn { get; private set; }

        public override void Draw(QuadBatch batch, Pass pass) => IsDrawn = true;
    }

    [Theory]
    [InlineData(8, true)] // the picture begins at 3, and the view ends at 4
    [InlineData(14, false)]
    public void A_large_picture_is_drawn_as_long_as_any_of_it_is_in_sight(float x, bool isDrawn)
    {
        using var test = new TestWorld();
        var house = test.Make("house", x).Add(new House { Art = "missing" }); // a missing picture is drawn as a placeholder, which has a size
        // At x = 14 the same width puts the left edge at 9, past the view's end at 4.
        house.Width = 10;
        Draw(test);
        Assert.Equal(isDrawn, house.IsDrawn);
    }

    [Fact]
    public void Destroyed_drawables_are_not_kept_in_memory()
    {
        using var test = new TestWorld();
        test.Make("stays").Add<Card>();
        var ended = DrawOnce(test);
        // A frame and another drawing pass before the collection, so that the world and its
        // drawing list get their turn to drop the destroyed card. The card "stays" keeps that list
        // from being empty.
        test.Frame();
        Draw(test);
        GC.Collect();
        Assert.False(ended.TryGetTarget(out _));
    }

    /// <summary>A separate method, because variables of the test would keep the card in memory.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference<Card> DrawOnce(TestWorld test)
    {
        var card = test.Make("ends").Add<Card>();
        Draw(test);
        card.Object.Destroy();
        // A weak reference does not keep the card alive itself, so a target found later means that
        // something else still holds it.
        return new(card);
    }

    private static void Draw(TestWorld test) =>
        test.World.Drawables.Draw(Pass.Standing, batch: null!, low: new(-4), high: new(4));
}
