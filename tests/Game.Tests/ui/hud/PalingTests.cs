using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

/// <summary>In a fight the display hides no fighter.</summary>
public sealed class PalingTests
{
    [Fact]
    public void Keys_and_the_sign_of_a_talk_pale_over_an_enemy_until_he_has_fallen()
    {
        using var session = new Session(Account.Camp);
        var enemy = new Arena(session).Release("fat", new(0, -2.6f));
        enemy.ActsByItself = false; // the enemy sleeps. The player has to see him all the same, so as not to wake him
        enemy.disableAi();
        var sign = session.World.Templates.Make("talk/talk", enemy.Object.Parent!)!;
        sign.Position = enemy.Middle.Position;
        var picture = sign.AllBelow<Sprite>().First();
        session.Run(1);
        Assert.InRange(picture.Tint.A, 0.1f, 0.5f);
        Assert.InRange(Registry.Hud.keyRow.Alpha, 0.1f, 0.5f);
        enemy.Object.Destroy();
        session.Run(1);
        Assert.Equal((1, 1), (picture.Tint.A, Registry.Hud.keyRow.Alpha));
    }

    [Fact]
    public void Keys_pale_over_what_runs_him_over()
    {
        using var session = new Session(Account.Camp);
        var mower = session.World.Templates.Make("road/traffic/mower_1", Registry.Hero.Object.Parent!)!;
        mower.Position = session.World.Camera.ToWorld(
            session.World.Interface.PixelsOf(Registry.Hud.keyRow).Middle
        );
        session.Run(0.3f);
        Assert.InRange(Registry.Hud.keyRow.Alpha, 0.1f, 0.6f);
        mower.Destroy();
        session.Run(0.5f);
        Assert.Equal(1, Registry.Hud.keyRow.Alpha);
    }

    [Fact]
    public void A_key_has_paled_when_an_enemy_runs_in_behind_it()
    {
        const float speed = 5;
        using var session = new Session(Account.Camp);
        var enemy = new Arena(session).Release("fat", default);
        enemy.disableAi();
        session.Run(1);
        Assert.Equal(1, Registry.Hud.keyRow.Alpha);
        var row = session.World.Interface.PixelsOf(Registry.Hud.keyRow);
        do
        {
            enemy.Position -= new Vector2(0, speed * session.World.Clock.Delta);
            session.Frame();
        } while (!IsBehind(row));
        Assert.InRange(Registry.Hud.keyRow.Alpha, 0.1f, 0.6f);

        bool IsBehind(Box keys)
        {
            var (low, high) = enemy.Figure.Bounds;
            float one = session.World.Camera.ToScreen(low).Y,
                other = session.World.Camera.ToScreen(high).Y;
            return Math.Min(one, other) < keys.High.Y && Math.Max(one, other) > keys.Low.Y;
        }
    }
}
