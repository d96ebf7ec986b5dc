namespace EmberWilds;

/// <summary>How many monsters a wave brings and how they are chosen, by the mode that is played.</summary>
/// <param name="IsAtOnce">Whether all monsters come together, whatever the area says.</param>
public readonly record struct SpawnBatch(
    int Count,
    bool IsElite,
    SpawnBatch.Source Kinds,
    bool IsAtOnce = false
)
{
    public enum Source
    {
        /// <summary>Each point brings its own kind.</summary>
        Points,

        /// <summary>A few of the map's kinds, drawn by lot.</summary>
        Drawn,

        /// <summary>One kind of the map's elites, drawn by lot.</summary>
        OneElite,
        AllElites,
    }

    /// <param name="planned">How many monsters the map plans; a number below 0 stands for elites.</param>
    public static SpawnBatch OfWave(int planned, bool isAtOnce)
    {
        bool isElite = planned < 0;
        int? count = isAtOnce ? ModeTraits.WaveSize(planned) : null;
        return count == null
            ? new(Math.Max(0, planned), IsElite: false, Source.Points)
            : new(count.Value, isElite, Source.Drawn);
    }

    /// <summary>The monsters of a fight with a single wave.</summary>
    public static SpawnBatch OfArea(int planned, string name, bool isInRoom)
    {
        bool isElite = name.Contains("little_boss");
        SpawnBatch Drawn(int ordinary, int elites) => new(isElite ? elites : ordinary, isElite, Source.Drawn);

        if (Registry.IsInSecretRealm)
            return Drawn(planned, planned + (Registry.IsInHeadquarters ? 1 : 0));
        if (Registry.IsInAbyss)
            return Drawn(InAbyss().Ordinary, InAbyss().LittleBosses);
        if (Registry.IsInChapter)
        {
            int difficulty = Registry.Player.getCurDifficult();
            if (difficulty < Difficulty.Hard || name.Contains("no_much") || Registry.PlayersRoom != null)
                return new(planned, IsElite: false, Source.Points);
            var (ordinary, littleBosses) = InChapter(planned, difficulty, isInRoom);
            return Drawn(ordinary, littleBosses) with { IsAtOnce = true };
        }
        if (Registry.IsVisiting)
            return new(planned, IsElite: true, Source.OneElite);
        if (Registry.IsInLimitChallenge)
            return Drawn(ordinary: 20, elites: 2);
        if (Registry.IsInRescue)
            return Drawn(ordinary: 18, planned);
        if (Registry.IsInMutantFight)
            return new(planned, IsElite: false, Source.AllElites);
        if (Registry.IsInGuildMine || Registry.IsInStageChallenge)
            return Drawn(ordinary: 12, elites: 2);
        if (Registry.IsInMechBattle)
            return Drawn(
                ordinary: 12,
                elites: Registry.MechBattleChapter switch
                {
                    6 => 1,
                    5 => 3,
                    _ => 2,
                }
            );
        return Registry.IsInArchery || Registry.IsInSurvival
            ? Drawn(planned, planned)
            : new(planned, IsElite: false, Source.Points);
    }

    /// <summary>How many monsters a fight of a chapter has from the second difficulty on.</summary>
    public static (int Ordinary, int LittleBosses) InChapter(int planned, int difficulty, bool isInRoom)
    {
        int ordinary = planned + Math.Min(difficulty / 2, 4),
            littleBosses = Math.Min((difficulty + 1) / 2, 4);
        return isInRoom ? (Math.Min(ordinary, 9), Math.Min(littleBosses, 3)) : (ordinary, littleBosses);
    }

    private static (int Ordinary, int LittleBosses) InAbyss()
    {
        bool isNightmare = Registry.AbyssDifficulty != Difficulty.Normal;
        int floor = isNightmare ? Registry.Player.NextNightmareAbyssFloor : Registry.Player.NextAbyssFloor;
        return (
            Math.Min(floor / 10 + (isNightmare ? 10 : 6), 16),
            Math.Clamp(floor / 20 + 1, isNightmare ? 2 : 1, 4)
        );
    }
}
