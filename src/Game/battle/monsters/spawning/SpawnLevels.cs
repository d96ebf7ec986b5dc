/*
 * Works out the level of monsters by mode. OfMode tests the modes in order and the first that
 * holds decides, from a table of floor stretches or from the player's level. For drawn monsters
 * spawnOneMonster takes the result, keeps the point's own level on null and then caps it at
 * Consts.TopMonsterLevel. The tables must be sorted by rising LastFloor, since At takes the first
 * stretch that reaches the floor.
 */
namespace EmberWilds;

/// <summary>The levels of monsters, by the mode that is played.</summary>
public static class SpawnLevels
{
    /// <summary>
    /// The monsters' level on the floors up to <paramref name="LastFloor"/>: the floor times a factor, plus a shift.
    /// </summary>
    private readonly record struct Stretch(int LastFloor, int Factor, int Shift);

    /// <summary>
    /// As the last LastFloor it leaves a table open upwards, so At finds a stretch for every floor
    /// and doesn't return null.
    /// </summary>
    private const int Endless = int.MaxValue;

    // csharpier-ignore-start
    private static readonly Stretch[]
        Headquarters = [new(LastFloor: 30, Factor: 2, Shift: 5), new(LastFloor: 50, Factor: 4, Shift: -50), new(LastFloor: 60, Factor: 6, Shift: -150), new(LastFloor: 70, Factor: 8, Shift: -290), new(LastFloor: 80, Factor: 10, Shift: -430), new(LastFloor: 90, Factor: 12, Shift: -590), new(LastFloor: 150, Factor: 17, Shift: -1040), new(LastFloor: 200, Factor: 10, Shift: 0)],
        Abyss = [new(LastFloor: 130, Factor: 5, Shift: 0), new(LastFloor: 200, Factor: 12, Shift: -910), new(Endless, Factor: 5, Shift: 500)],
        NightmareAbyss = [new(LastFloor: 100, Factor: 5, Shift: 400), new(LastFloor: 200, Factor: 6, Shift: 300), new(Endless, Factor: 5, Shift: 500)],
        Mine = [new(LastFloor: 100, Factor: 5, Shift: 20), new(LastFloor: 200, Factor: 10, Shift: -500), new(Endless, Factor: 5, Shift: 500)],
        NightmareMine = [new(LastFloor: 100, Factor: 5, Shift: 395), new(LastFloor: 200, Factor: 9, Shift: 0), new(Endless, Factor: 4, Shift: 1000)],
        Archery =
        [
            new(LastFloor: 50, Factor: 1, Shift: 4), new(LastFloor: 60, Factor: 2, Shift: -50), new(LastFloor: 70, Factor: 3, Shift: -110), new(LastFloor: 80, Factor: 4, Shift: -180), new(LastFloor: 90, Factor: 5, Shift: -260), new(LastFloor: 100, Factor: 6, Shift: -350),
            new(LastFloor: 110, Factor: 7, Shift: -450), new(LastFloor: 120, Factor: 8, Shift: -560), new(LastFloor: 130, Factor: 9, Shift: -680), new(LastFloor: 140, Factor: 10, Shift: -810), new(LastFloor: 150, Factor: 11, Shift: -950),
            new(LastFloor: 160, Factor: 12, Shift: -1100), new(LastFloor: 170, Factor: 13, Shift: -1250), new(LastFloor: 180, Factor: 14, Shift: -1410), new(LastFloor: 190, Factor: 15, Shift: -1580), new(LastFloor: 200, Factor: 16, Shift: -1760),
            new(LastFloor: 210, Factor: 17, Shift: -1950), new(LastFloor: 220, Factor: 18, Shift: -2120), new(LastFloor: 230, Factor: 19, Shift: -2330), new(LastFloor: 240, Factor: 20, Shift: -2550), new(LastFloor: 290, Factor: 20, Shift: -2540),
            new(LastFloor: 300, Factor: 24, Shift: -3700),
        ];
    // csharpier-ignore-end

    private static readonly int[] SurvivalByIsland = [3, 3, 3, 45, 45, 85, 85, 125, 125, 165, 175];

    /// <summary>
    /// The monsters' level in the present mode; null where each spawn point's own level is used.
    /// </summary>
    public static int? OfMode()
    {
        var player = Registry.Player;
        var account = Registry.Account;
        int level = player.curLevel;
        // Floor 40 falls in the second stretch: 4 * 40 - 50 = 110. Above floor 200 no stretch
        // fits, and the null is returned at once without trying the modes below.
        if (Registry.IsInHeadquarters)
            return At(Headquarters, account.HeadquartersFloorInFight);
        if (Registry.IsInAbyss)
            return Registry.AbyssDifficulty == Difficulty.Normal
                ? InAbyss(player.NextAbyssFloor, isNightmare: false)
                : InAbyss(player.NextNightmareAbyssFloor, isNightmare: true);
        if (Registry.IsVisiting || Registry.IsInRainbow || Registry.IsInStageChallenge)
            return level;
        // The integer division comes first, so the last term grows by 5 per full ten levels above
        // 20: level 47 gives 27 / 10 = 2, hence 10. Levels 11 to 19 give 0, as the division
        // truncates towards zero. Streets count from 1.
        if (Registry.IsInLimitChallenge)
            return level
                + Consts.const_JiXian_floor_level[Registry.LimitChallengeStreet - 1]
                + (level - 20) / 10 * 5;
        if (Registry.IsInArchery)
            return At(Archery, Registry.ArcheryFloor);
        if (Registry.IsInMine)
            return Registry.MineDifficulty == Difficulty.Normal
                ? InMine(account.NextMineFloor, isNightmare: false)
                : InMine(account.NextNightmareMineFloor, isNightmare: true);
        if (Registry.IsInWorldBossFight)
            return Up(1.2m * level);
        if (Registry.IsInRescue)
            return level + 2 * account.RescueLevel;
        if (Registry.IsInMutantFight)
            return level + 4 * account.MutantRarity;
        // Without guild windows the chapter counts as 0, which leaves the player's level.
        if (Registry.IsInGuildChapter)
            return level + 4 * (Registry.GuildWindows?.Membership.chapter ?? 0);
        if (Registry.IsInGuildMine)
            return Up(1.1m * level);
        // Both factors start at 1: chapter 3 gives 1.2 and difficulty 2 gives 1.4, so level 50
        // becomes 1.68 * 50 = 84. A step outside its range counts as factor 1, not as the nearest
        // end.
        if (Registry.IsInMechBattle)
            return Up(
                Rising(Registry.MechBattleChapter, last: 6, by: 0.1m)
                    * Rising(Registry.MechBattleDifficulty, last: 3, by: 0.4m)
                    * level
            );
        // Island 3 reads entry 3, level 45; islands past 10 keep the last entry, 175.
        return Registry.IsInSurvival ? OnIsland(Registry.SurvivalIsland) : null;
    }

    public static int? InAbyss(int floor, bool isNightmare) => At(isNightmare ? NightmareAbyss : Abyss, floor);

    public static int? InMine(int floor, bool isNightmare) => At(isNightmare ? NightmareMine : Mine, floor);

    /// <param name="island">The island of the survival season, counted from 1.</param>
    public static int OnIsland(int island) => SurvivalByIsland[Math.Min(island, SurvivalByIsland.Length - 1)];

    /// <summary>
    /// The cast to int? matters: without it FirstOrDefault would give 0, a number like any level,
    /// instead of null when the floor lies past the last stretch.
    /// </summary>
    private static int? At(Stretch[] stretches, int floor) =>
        stretches
            .Where(s => floor <= s.LastFloor)
            .Select(s => (int?)(s.Factor * floor + s.Shift))
            .FirstOrDefault();

    /// <summary>Returns 1 for the first step, and more for each further one.</summary>
    private static decimal Rising(int step, int last, decimal by) =>
        step >= 1 && step <= last ? 1 + (step - 1) * by : 1;

    /// <summary>
    /// Rounds up, so 56.4 becomes 57. The decimal type keeps the products exact: 1.1 * 50 is 55
    /// here, while in double it comes out slightly above and would be raised to 56.
    /// </summary>
    private static int Up(decimal level) => (int)Math.Ceiling(level);
}
