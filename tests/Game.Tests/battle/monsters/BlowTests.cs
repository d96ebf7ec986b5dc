/*
 * Follows a monster's blow or charge at close range up to the moment it hurts. Each test releases
 * one monster beside the hero and calls RunUntilHurt, then measures where the monster stands,
 * faces or is drawn.
 */
using System.Numerics;
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class BlowTests
{
    private static Vector2 Feet => Registry.Hero.getFootPos();

    [Theory]
    [InlineData(0, 0.6f)]
    [InlineData(0.1f, -0.6f)]
    [InlineData(-0.5f, 0.3f)]
    public void A_striking_monster_draws_back_and_throws_itself_at_its_target(float x, float y)
    {
        using var session = new Session(Account.Camp);
        var walker = new Arena(session).Release("normal", new(x, y));
        float furthestBack = 0;
        // Keeps the lowest value of all frames, which is how far the figure drew back before the
        // blow.
        session.BeforeFrame += () => furthestBack = Math.Min(furthestBack, WayGone());
        RunUntilHurt(session);
        Assert.InRange(furthestBack, -0.15f, -0.02f);
        Assert.InRange(WayGone(), 0.08f, 0.45f);

        // Projects the figure's shift onto the direction to the hero: positive is towards him,
        // negative away from him.
        float WayGone() => Vector2.Dot(walker.Figure.DrawnAside, Vector2.Normalize(Feet - walker.Position));
    }

    [Fact]
    public void A_striking_monster_turns_with_a_hero_who_runs_past_it()
    {
        using var session = new Session(Account.Camp);
        var walker = new Arena(session).Release("normal", new(0.5f, 0));
        session.RunUntil(() => walker.isAttacking);
        // This puts the hero to the right of the monster after its blow has begun.
        Registry.Hero.Position += new Vector2(1, 0);
        RunUntilHurt(session);
        Assert.Equal(V_Monster.Right, walker.FacingSide);
    }

    [Fact]
    public void A_charge_hits_as_it_arrives_and_not_when_it_has_passed()
    {
        using var session = new Session(Account.Camp);
        var shield = new Arena(session).Release("shield_monster", new(0.7f, 0));
        RunUntilHurt(session);
        // Below 0 the monster would already have passed the hero.
        Assert.InRange(shield.Position.X - Feet.X, 0, 0.5f);
    }

    private static void RunUntilHurt(Session session)
    {
        long health = session.Player.Health;
        session.RunUntil(() => session.Player.Health < health);
    }
}
