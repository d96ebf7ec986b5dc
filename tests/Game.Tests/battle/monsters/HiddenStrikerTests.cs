/*
 * Checks which help the player gets, by difficulty, to notice a monster that is about to strike.
 * One test buries the monster under sparks or another monster and reads the passes of
 * StrikersInFront, and the other looks for a glint over the mark of an elite's swing. In both, the
 * help is there in Purgatory and not in Merciless, and it has to go once the blow is over or the
 * elite is dead.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class HiddenStrikerTests
{
    [Theory]
    [InlineData(Difficulty.Merciless, true, false)]
    [InlineData(Difficulty.Merciless, false, false)]
    [InlineData(Difficulty.Purgatory, true, true)]
    [InlineData(Difficulty.Purgatory, false, true)]
    public void In_later_fights_a_monster_is_seen_before_sparks_and_other_monsters_until_its_blow(
        int difficulty,
        bool areSparks,
        bool isSeen
    )
    {
        const float largeSpark = 60_000,
            fadeSeconds = 0.2f;
        using var session = new Session(Account.Mid);
        var arena = new Arena(session);
        var monster = arena.Release("peopleA", new(0.5f, 0));
        var other = areSparks ? null : arena.Release("peopleA", new(0.5f, -0.1f));
        other?.disableAi();
        session.Player.setCurDifficult(difficulty);
        var strikers = Registry.Hero.Object.AllBelow<StrikersInFront>().Single();
        // The cover is renewed before each frame, because the monster moves. The other monster is
        // held 0.05 below it, or ten sparks are added at its middle.
        session.BeforeFrame += () =>
        {
            if (other != null)
                other.Position = monster.Position - new Vector2(0, 0.05f);
            for (int i = 0; i < 10 && areSparks; i++)
                session.World.Clutter.Add(monster.Middle.Position, largeSpark);
            session.World.Clutter.Settle();
        };
        session.RunUntil(() => monster.WindsUp);
        session.Run(fadeSeconds);
        Assert.Equal(isSeen ? Pass.Over : Pass.None, strikers.Passes);

        // The pass has to go when the wind-up ends, even though the handler above still covers the
        // monster.
        session.RunUntil(() => !monster.WindsUp);
        session.Run(fadeSeconds);
        Assert.Equal(Pass.None, strikers.Passes);
    }

    [Theory]
    [InlineData(Difficulty.Merciless, false)]
    [InlineData(Difficulty.Purgatory, true)]
    public void In_later_fights_an_elite_glints_over_the_mark_of_its_swing_until_it_is_stopped(
        int difficulty,
        bool glints
    )
    {
        using var session = new Session(Account.Mid);
        var elite = new Arena(session).ReleaseBoss("little_boss_firemen_1", new(0.5f, 0));
        session.Player.setCurDifficult(difficulty);
        session.RunUntil(() => IsShown("danger_swing"));
        // The mark of the swing shows on both difficulties, so waiting for it works in both cases,
        // and only the glint differs.
        Assert.Equal(glints, IsShown("blow_glint"));

        elite.deadNow();
        session.Run(0.1f);
        Assert.False(IsShown("danger_swing") || IsShown("blow_glint"));

        bool IsShown(string effect) => session.World.Effects.Shown.Any(shown => shown.Name == effect);
    }
}
