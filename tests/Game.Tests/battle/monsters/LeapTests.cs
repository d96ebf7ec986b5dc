/*
 * Checks that a leap is fair: it can be outrun, it starts only on the screen, it isn't aimed at a
 * slowed hero, and a crowd takes turns at it. Most tests release a walker at WithinLeap and watch
 * for the effect "leap_ready", which announces the leap. The test of the turns skips the leaps
 * themselves and asks TakesTurnToLeap directly before each frame.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

/// <summary>The leap of a walker, under a player's fingers.</summary>
public sealed class LeapTests
{
    /// <summary>Too far for a blow, and no farther than it leaps.</summary>
    private static readonly Vector2 WithinLeap = new(2.3f, 0.2f);

    [Theory]
    [InlineData("fat", Key.W)]
    [InlineData("fat", Key.A)]
    [InlineData("mouse", Key.D)]
    public void Who_runs_when_it_crouches_gets_away(string kind, Key way)
    {
        const float reactionSeconds = 0.4f,
            untilItHasLanded = 0.7f;
        using var session = new Session(Account.Camp);
        new Arena(session).Release(kind, WithinLeap);
        session.RunUntil(() => session.World.Effects.Shown.Any(effect => effect.Name == "leap_ready"));
        // The player does nothing for 0.4 seconds, as a person would need to react, and then runs
        // for 0.7. Health is read only after the wait, so the check covers the run alone, and a
        // gain of health doesn't fail it.
        session.Run(reactionSeconds);
        long health = session.Player.Health;
        session.Press(way, untilItHasLanded);
        Assert.True(session.Player.Health >= health);
    }

    [Fact]
    public void Nobody_leaps_from_off_the_screen()
    {
        using var session = new Session(Account.Camp);
        var leaper = new Arena(session).Release("fat", new(0, -2.8f)); // within a leap, but below the lower edge
        session.RunUntil(() => session.World.Effects.Shown.Any(effect => effect.Name == "leap_ready"));
        var camera = session.World.Camera;
        Assert.InRange(leaper.Middle.Position.Y - camera.Position.Y, -camera.HalfHeight, camera.HalfHeight);
    }

    /// <summary>He keeps his distance, so they never stop.</summary>
    [Fact]
    public void They_leap_in_twos_with_a_rest_between()
    {
        using var session = new Session(Account.Camp);
        var arena = new Arena(session);
        session.Player.setCurMapId(MapId.MinePit); // in the chapters before it they leap one by one
        V_Monster[] leapers =
        [
            arena.Release("fat", WithinLeap),
            arena.Release("fat", WithinLeap),
            arena.Release("fat", WithinLeap),
        ];
        foreach (var leaper in leapers)
            leaper.Object.Active = false; // it stays there, and only its turns count
        Registry.Monsters.AddRange(leapers);
        var turns = new List<float>();
        session.BeforeFrame += () =>
        {
            // Only the leaper who is next in line asks, once a frame, until it gets its turn.
            // After the third turn the remainder is 0 again, so the first leaper asks once more.
            if (leapers[turns.Count % leapers.Length].TakesTurnToLeap(Registry.Hero.Position))
                turns.Add(session.World.Clock.Now);
        };
        session.RunUntil(() => turns.Count == 6);
        // Six turns give five rests. Turns at 0, 0.3, 1.8, 2.1, 3.6 and 3.9 seconds would give
        // 0.3, 1.5, 0.3, 1.5 and 0.3: a short gap within a pair and a long one between pairs.
        // Rounding to a tenth absorbs the length of a frame.
        float[] rests = [.. turns.Zip(turns.Skip(1), (one, next) => MathF.Round(next - one, 1))];
        Assert.Equal([0.3f, 1.5f, 0.3f, 1.5f, 0.3f], rests);
    }

    [Fact]
    public void Nobody_leaps_at_who_cannot_run_away()
    {
        const float untilOneWouldHaveLeapt = 3;
        using var session = new Session(Account.Camp);
        new Arena(session).Release("fat", WithinLeap);
        bool hasLeapt = false;
        session.BeforeFrame += () =>
        {
            // The slowness is set again before each frame, so that it holds for the whole run. The
            // effect may vanish before the end, so one sighting is remembered.
            Registry.IsSlowed = true;
            hasLeapt |= session.World.Effects.Shown.Any(effect => effect.Name == "leap_ready");
        };
        session.Run(untilOneWouldHaveLeapt);
        Assert.False(hasLeapt);
    }
}
