using EmberWilds;
using EmberWilds.KorruEngine;
using Engine;

namespace Play;

/// <summary>Plays the adventure blindly: duzu, its hero, runs to the right and jumps by chance. A level that is won so needs no skill.</summary>
internal static class BlindRunner
{
    /// <summary>He gives up after so many steps without coming further. Before a boss he tries for a minute after each blow that it got.</summary>
    private const int StillSteps = 500,
        FightSteps = 3000;
    private const int MostSteps = 9000,
        FreeLevels = 10;
    private const float LeastHold = 0.05f,
        MostHold = 0.4f,
        Sight = 20;

    /// <summary>Writes how often he wins each level; true when he never does after the tenth.</summary>
    public static bool Try(string[] which, int tries, TextWriter results)
    {
        int[] levels = which.Length > 0 ? [.. which.Select(int.Parse)] : [.. LevelSource.All];
        bool needsSkill = true;
        foreach (int level in levels)
        foreach (var difficulty in Proof.Difficulties)
        {
            int won = Enumerable.Range(1, tries).Count(seed => Wins(level, difficulty, new Chance(seed)));
            if (won > 0)
                results.WriteLine($"{level:00} {difficulty, -10} {won} of {tries}");
            needsSkill &= won == 0 || level <= FreeLevels;
        }
        return needsSkill;
    }

    private static bool Wins(int level, Game_Adventure_Type difficulty, Chance chance)
    {
        using var stage = new LevelStage(level, difficulty);
        var exits = stage.AllOf<SceneLoader>().ToArray();
        var input = stage.World.Input;
        input.Press(Key.D);
        var bosses = stage.Bosses.ToArray();
        bool jumps = false;
        float furthest = 0;
        int healthOfBosses = int.MaxValue;
        for (int step = 0, change = 0, still = 0; step < MostSteps && still < Patience(); step++, still++)
        {
            if (step == change)
            {
                jumps = !jumps;
                if (jumps)
                    input.Press(Key.Space);
                else
                    input.Release(Key.Space);
                change += (int)(chance.Range(LeastHold, MostHold) / Clock.StepSeconds) + 1;
            }
            stage.Frame();
            if (exits.Any(static exit => exit.hasTriggeredLoad))
                return true;
            if (stage.Duzu.isDead)
                return false;
            if (stage.Duzu.Position.X > furthest + 1)
                (furthest, still) = (stage.Duzu.Position.X, 0);
            int health = bosses.Sum(static boss => boss.hp!.current);
            if (health < healthOfBosses)
                (healthOfBosses, still) = (health, 0);
        }
        return false;

        int Patience() =>
            Array.Exists(
                bosses,
                boss => !boss.isDead && (boss.Position - stage.Duzu.Position).Length() < Sight
            )
                ? FightSteps
                : StillSteps;
    }
}
