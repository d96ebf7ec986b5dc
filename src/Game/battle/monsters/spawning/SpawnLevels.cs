namespace EmberWilds;

/// <summary>The level of the monsters that a mode draws.</summary>
public static class SpawnLevels
{
    /// <summary>Up to a floor, the level is the floor times a factor plus a shift.</summary>
    private readonly record struct Stretch(int LastFloor, int Factor, int Shift);

    private const int Endless = int.MaxValue;

    // csharpier-ignore-start
    private static readonly Stretch[]
        Headquarters = [new(30, 2, 5), new(50, 4, -50), new(60, 6, -150), new(70, 8, -290), new(80, 10, -430), new(90, 12, -590), new(150, 17, -1040), new(200, 10, 0)],
        Abyss = [new(130, 5, 0), new(200, 12, -910), new(Endless, 5, 500)],
        NightmareAbyss = [new(100, 5, 400), new(200, 6, 300), new(Endless, 5, 500)],
        Mine = [new(100, 5, 20), new(200, 10, -500), new(Endless, 5, 500)],
        NightmareMine = [new(100, 5, 395), new(200, 9, 0), new(Endless, 4, 1000)],
        Archery =
        [
            new(50, 1, 4), new(60, 2, -50), new(70, 3, -110), new(80, 4, -180), new(90, 5, -260), new(100, 6, -350),
            new(110, 7, -450), new(120, 8, -560), new(130, 9, -680), new(140, 10, -810), new(150, 11, -950),
            new(160, 12, -1100), new(170, 13, -1250), new(180, 14, -1410), new(190, 15, -1580), new(200, 16, -1760),
            new(210, 17, -1950), new(220, 18, -2120), new(230, 19, -2330), new(240, 20, -2550), new(290, 20, -2540),
            new(300, 24, -3700),
        ];
    // csharpier-ignore-end

    private static readonly int[] SurvivalByIsland = [3, 3, 3, 45, 45, 85, 85, 125, 125, 165, 175];

    /// <summary>Null where the mode has no rule, and the point's own level holds.</summary>
    public static int? OfMode()
    {
        var player = Registry.Player;
        var account = Registry.Account;
        int level = player.curLevel;
        if (Registry.IsInHeadquarters)
            return At(Headquarters, account.HeadquartersFloorInFight);
        if (Registry.IsInAbyss)
            return Registry.AbyssDifficulty == Difficulty.Normal
                ? InAbyss(player.NextAbyssFloor, isNightmare: false)
                : InAbyss(player.NextNightmareAbyssFloor, isNightmare: true);
        if (Registry.IsVisiting || Registry.IsInRainbow || Registry.IsInStageChallenge)
            return level;
        // Five more for each ten levels that the player has above 20
        if (Registry.IsInLimitChallenge)
            return level + Consts.const_JiXian_floor_level[Registry.LimitChallengeStreet - 1] + (level - 20) / 10 * 5;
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
        if (Registry.IsInGuildChapter)
            return level + 4 * (Registry.GuildWindows?.Membership.chapter ?? 0);
        if (Registry.IsInGuildMine)
            return Up(1.1m * level);
        if (Registry.IsInMechBattle)
            return Up(
                Rising(Registry.MechBattleChapter, last: 6, by: 0.1m)
                    * Rising(Registry.MechBattleDifficulty, last: 3, by: 0.4m)
                    * level
            );
        return Registry.IsInSurvival ? OnIsland(Registry.SurvivalIsland) : null;
    }

    public static int? InAbyss(int floor, bool isNightmare) => At(isNightmare ? NightmareAbyss : Abyss, floor);

    public static int? InMine(int floor, bool isNightmare) => At(isNightmare ? NightmareMine : Mine, floor);

    /// <param name="island">Of the survival season, from 1.</param>
    public static int OnIsland(int island) => SurvivalByIsland[Math.Min(island, SurvivalByIsland.Length - 1)];

    private static int? At(Stretch[] stretches, int floor) =>
        stretches.Where(s => floor <= s.LastFloor).Select(s => (int?)(s.Factor * floor + s.Shift)).FirstOrDefault();

    /// <summary>1 at the first step, and at any that doesn't exist.</summary>
    private static decimal Rising(int step, int last, decimal by) =>
        step >= 1 && step <= last ? 1 + (step - 1) * by : 1;

    private static int Up(decimal level) => (int)Math.Ceiling(level);
}
