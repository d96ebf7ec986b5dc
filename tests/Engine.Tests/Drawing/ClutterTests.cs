/*
 * Feeds large sparks into the world's clutter frame by frame and checks that the value at that
 * spot reaches 1, falls to 0 when clutter is not minded, and stays 0 with one decoration per
 * frame.
 */
namespace Engine.Tests;

public class ClutterTests
{
    private const float LargeSpark = 30_000;

    [Fact]
    public void A_place_is_cluttered_while_many_decorations_lie_there()
    {
        using var test = new TestWorld();
        var clutter = test.World.Clutter;
        Vector2 pile = new(1, 0.5f),
            elsewhere = new(-2, -1);
        Draw(decorations: 10, frames: 20);
        Assert.Equal(1, clutter.At(pile));
        Assert.Equal(0, clutter.At(elsewhere));

        clutter.IsMinded = static () => false;
        // A single frame follows the switch, so the value has to drop at once and not fade.
        Draw(decorations: 10, frames: 1);
        Assert.Equal(0, clutter.At(pile));

        clutter.IsMinded = static () => true;
        Draw(decorations: 1, frames: 60);
        Assert.Equal(0, clutter.At(pile));

        void Draw(int decorations, int frames)
        {
            for (; frames > 0; frames--)
            {
                for (int i = 0; i < decorations; i++)
                    clutter.Add(pile, LargeSpark);
                test.Frame();
                clutter.Settle();
            }
        }
    }
}
