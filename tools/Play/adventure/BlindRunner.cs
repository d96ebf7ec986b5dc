/*
 * Finds out which levels can be won without skill. Try plays each level on each difficulty with a
 * series of seeds, and Wins plays one such try in a stage of its own. In each time step, Wins
 * changes the jump key if it's time, steers, advances the stage and then looks for victory, death
 * or progress.
 */
using EmberWilds;
using EmberWilds.KorruEngine;
using Engine;

namespace Play;

/// <summary>Plays the adventure blindly: duzu, its hero, runs to the right and jumps at random.</summary>
internal static class BlindRunner
{
    /// <summary>A try ends after <c>StillSteps</c> time steps without progress, near a boss after <c>FightSteps</c>.</summary>
    private const int StillSteps = 500,
        FightSteps = 3000;
    private const int MostSteps = 9000,
        FreeLevels = 10;
    private const float LeastHold = 0.05f,
        MostHold = 0.4f,
        Sight = 20,
        FightDistance = 11;

    private enum AtBoss
    {
        RunsOn,
        StandsStill,
        Follows,
    }

    private static readonly int WaysAtBoss = Enum.GetValues<AtBoss>().Length;

    /// <summary>Tries to win each level blindly. Returns true if no level after the tenth was won.</summary>
    public static bool Try(string[] which, int tries, TextWriter results)
    {
        int[] levels = which.Length > 0 ? [.. which.Select(int.Parse)] : [.. LevelSource.All];
        bool needsSkill = true;
        foreach (int level in levels)
        foreach (var difficulty in Proof.Difficulties)
        {
            // The seed also chooses the behaviour near a boss, so three tries in a row cover all
            // of them: seed 1 stands still, 2 follows, 3 runs on.
            int won = Enumerable
                .Range(1, tries)
                .Count(seed => Wins(level, difficulty, new Chance(seed), (AtBoss)(seed % WaysAtBoss)));
            if (won > 0)
                results.WriteLine($"{level:00} {difficulty, -10} {won} of {tries}");
            needsSkill &= won == 0 || level <= FreeLevels;
        }
        return needsSkill;
    }

    private static bool Wins(int level, Game_Adventure_Type difficulty, Chance chance, AtBoss way)
    {
        using var stage = new LevelStage(level, difficulty);
        // Exits and bosses are collected once, so those that become active later don't count.
        var exits = stage.AllOf<SceneLoader>().ToArray();
        var input = stage.World.Input;
        var bosses = stage.Bosses.ToArray();
        bool jumps = false;
        float furthest = 0;
        int healthOfBosses = int.MaxValue;
        // Patience is asked again in each step: if duzu leaves a boss's sight after 600 steps
        // without progress, the try ends at once.
        for (int step = 0, change = 0, still = 0; step < MostSteps && still < Patience(); step++, still++)
        {
            if (step == change)
            {
                jumps = !jumps;
                if (jumps)
                    input.Press(Key.Space);
                else
                    input.Release(Key.Space);
                // The added 1 keeps the next change ahead of the present step even if the quotient
                // is cut to 0; otherwise the key would never change again.
                change += (int)(chance.Range(LeastHold, MostHold) / Clock.StepSeconds) + 1;
            }
            Steer();
            stage.Frame();
            if (exits.Any(static exit => exit.hasTriggeredLoad))
                return true;
            if (stage.Duzu.isDead)
                return false;
            // Only more than a whole cell counts as progress: from 12, a place at 12.8 changes
            // nothing, but 13.1 starts the count again.
            if (stage.Duzu.Position.X > furthest + 1)
                (furthest, still) = (stage.Duzu.Position.X, 0);
            int health = bosses.Sum(static boss => boss.hp!.current);
            // Without bosses the sum is 0 as well, so their number has to be checked too.
            if (health == 0 && bosses.Length > 0)
                return true; // this counts as a win: only the exit is left
            // A hit is progress, and the mark moves to where duzu is now, even if that is further
            // left. The first step always comes here and sets the mark to the start.
            if (health < healthOfBosses)
                (healthOfBosses, furthest, still) = (health, stage.Duzu.Position.X, 0);
        }
        return false;

        int Patience() => BossWithin(Sight) == null ? StillSteps : FightSteps;

        Enemy? BossWithin(float distance) =>
            Array.Find(
                bosses,
                boss => !boss.isDead && (boss.Position - stage.Duzu.Position).Length() < distance
            );

        void Steer()
        {
            float side = (way, BossWithin(FightDistance)) switch
            {
                (AtBoss.RunsOn, _) or (_, null) => 1,
                (AtBoss.Follows, { } boss) => boss.Position.X - stage.Duzu.Position.X,
                _ => 0,
            };
            Hold(Key.D, side > 0);
            Hold(Key.A, side < 0);
        }

        void Hold(Key key, bool isHeld)
        {
            if (isHeld)
                input.Press(key);
            else
                input.Release(key);
        }
    }
}
