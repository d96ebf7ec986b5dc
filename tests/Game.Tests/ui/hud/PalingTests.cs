/*
 * Checks that a button on the screen fades while something the player must see is behind it, and
 * that a vehicle counts as such only when it is heading for the hero. The tests turn off the
 * enemy's own behaviour and place things by hand, using BehindKey to turn the button's place on
 * the screen into a point in the world.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class PalingTests
{
    private static Widget Key => Registry.Hud.BladeKey.Get<Widget>();

    [Fact]
    public void A_button_is_pale_while_an_enemy_is_behind_it()
    {
        using var session = new Session(Account.Camp);
        var enemy = new Arena(session).Release("fat", default);
        enemy.ActsByItself = false; // the enemy sleeps, but the player must see it
        enemy.disableAi();
        // Shifts by the distance between the two middles, as Position need not be the middle: from
        // (2, 3) to (5, 7) adds (3, 4).
        enemy.Position += BehindKey(session) - enemy.Middle.Position;
        var sign = session.World.Templates.Make("talk/talk", enemy.Object.Parent!)!;
        sign.Position = enemy.Middle.Position;
        var picture = sign.AllBelow<Sprite>().First();
        session.Run(1);
        Assert.InRange(picture.Tint.A, 0.1f, 0.5f);
        Assert.Equal(Translucence.Faint, Key.Alpha);
        // The sign is a sibling of the enemy, so it outlives it and its tint can still be read.
        enemy.Object.Destroy();
        session.Run(1);
        Assert.Equal((1, 1), (picture.Tint.A, Key.Alpha));
    }

    [Fact]
    public void A_vehicle_counts_as_an_enemy_only_while_it_drives_towards_the_hero()
    {
        using var session = new Session(Account.Camp);
        var mower = session.World.Templates.Make("road/traffic/mower_1", Registry.Hero.Object.Parent!)!;
        var vehicle = mower.Get<RunsOver>();
        var feet = Registry.Hero.getFootPos();
        Assert.True(ComesFor(feet + new Vector2(-5, 0), step: 0.05f));
        Assert.False(ComesFor(feet + new Vector2(-5, 0), step: -0.05f));
        Assert.False(ComesFor(feet + new Vector2(-5, 2), step: 0.05f));
        Assert.False(ComesFor(feet + new Vector2(-5, 0), step: 0));

        // Movement shows only between frames, so three are needed: with a step of 0.05 the mower
        // stands 5, 4.95 and 4.9 to the left of the feet.
        bool ComesFor(Vector2 from, float step)
        {
            for (int i = 0; i < 3; i++)
            {
                mower.Position = from + new Vector2(i * step, 0);
                session.Frame();
            }
            return vehicle.ComesForHero;
        }
    }

    [Fact]
    public void A_button_turns_pale_before_a_running_enemy_is_behind_it()
    {
        const float speed = 5;
        using var session = new Session(Account.Camp);
        var enemy = new Arena(session).Release("fat", default);
        enemy.disableAi();
        enemy.Position = enemy.Position with { X = BehindKey(session).X };
        session.Run(1);
        Assert.Equal(1, Key.Alpha);
        float middle = BehindKey(session).Y;
        // The enemy must start above the button, or the loop does not run. No time passes after
        // it, so the fade must be over on arrival.
        while (enemy.Middle.Position.Y > middle)
        {
            enemy.Position -= new Vector2(0, speed * session.World.Clock.Delta);
            session.Frame();
        }
        Assert.Equal(Translucence.Faint, Key.Alpha);
    }

    private static Vector2 BehindKey(Session session) =>
        session.World.Camera.ToWorld(session.World.Interface.PixelsOf(Key).Middle);
}
