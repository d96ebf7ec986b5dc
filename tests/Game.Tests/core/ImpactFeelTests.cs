/*
 * Plays an explosion effect at a chosen distance from the camera and checks that ImpactFeel shakes
 * the view only for the big one close by, and that both the shake and the colour over the world
 * are gone about three seconds later.
 */
using System.Numerics;

namespace EmberWilds.Tests;

public sealed class ImpactFeelTests
{
    [Theory]
    [InlineData("boom_big", 0, true)]
    [InlineData("boom_big", 30, false)]
    [InlineData("boom_small", 0, false)]
    public void Heavy_explosions_on_the_screen_shake_and_tint_it_for_a_while(
        string effect,
        float distance,
        bool isFelt
    )
    {
        using var game = new TestGame();
        var camera = game.World.Camera;
        game.World.Scenes.Make("feel").Add<ImpactFeel>();
        game.World.Effects.Play(effect, camera.Position + new Vector2(distance, 0));

        game.Run(0.1f);
        Assert.Equal(isFelt, camera.RumbleOffset != Vector2.Zero);
        game.Run(3);
        Assert.Equal((Vector2.Zero, 0f), (camera.RumbleOffset, game.World.Atmosphere.ColourOverWorld.A));
    }
}
