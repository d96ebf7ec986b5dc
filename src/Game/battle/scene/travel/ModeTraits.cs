namespace EmberWilds;

/// <summary>
/// What the mode that is played has or lacks. For a new mode, go through all members of this class.
/// </summary>
public static class ModeTraits
{
    public static bool HasCountdown =>
        Registry.IsInHeadquarters
        || Registry.IsInArchery
        || Registry.IsInHuntingContest
        || Registry.IsInMine
        || Registry.IsInWorldBossFight
        || Registry.IsInForest
        || Registry.IsInGuildBossFight;

    public static bool HasCombos =>
        !Registry.IsInSurvival
        && (
            Registry.IsInChapter
            || Registry.IsInSecretRealm
            || Registry.IsInLimitChallenge
            || Registry.IsInAbyss
            || Registry.IsInMine
            || Registry.IsInRescue
            || Registry.IsInMechBattle
            || Registry.IsInHuntingContest
        );

    public static bool PaysExperience =>
        !(Registry.IsInSurvival || Registry.IsInArchery || Registry.IsInSecondMaze || Registry.IsInMechBattle);

    public static bool LeavesBuffs =>
        Registry.IsInArchery
        || Registry.IsInLimitChallenge
        || Registry.IsInMine
        || Registry.IsInHuntingContest
        || Registry.IsInAbyss
        || Registry.IsInSecretRealm
        || (Registry.IsInChapter && Registry.Player.getCurDifficult() >= Difficulty.Hard);

    public static bool HasPartner => Registry.IsInMine || Registry.IsInForest || Registry.IsInMechBattle;

    /// <summary>Whether the mode is so short that nobody grows hungry or thirsty.</summary>
    public static bool IsShort => Registry.IsInSurvival || Registry.IsInArchery || Registry.IsInLimitChallenge;

    public static bool HidesPlaceName =>
        Registry.IsInLimitChallenge || Registry.IsInSecretRealm || Registry.IsInMine || Registry.IsInForest;

    /// <summary>Whether monsters come in such crowds that not each of them is heard.</summary>
    public static bool IsCrowded =>
        Registry.IsInArchery || Registry.IsInLimitChallenge || Registry.IsInSecretRealm || Registry.IsInMine;

    public static bool ShakesLess =>
        Registry.IsInSecretRealm
        || Registry.IsInHuntingContest
        || Registry.IsInArchery
        || Registry.IsInLimitChallenge;

    public static bool EndsWithDeath =>
        Registry.IsInMine
        || Registry.IsInForest
        || Registry.IsInWorldBossFight
        || Registry.IsInRescue
        || Registry.IsInHuntingContest;

    public static bool IsEnteredFromShelter =>
        Registry.IsInWorldBossFight
        || Registry.IsInRainbow
        || Registry.IsInMutantFight
        || Registry.IsInGuildChapter
        || Registry.IsInGuildBossFight
        || Registry.IsInGraveyard
        || Registry.IsInStageChallenge
        || Registry.IsInMechBattle
        || Registry.IsInGuildMine
        || Registry.IsInHuntingContest;

    /// <summary>How many kinds of ordinary monsters a wave has, and how many of these kinds may be shooters.</summary>
    public static (int Kinds, int MostShooters) Wave =>
        Registry.IsInAbyss || Registry.IsInMine ? (3, 1)
        : Registry.IsInRainbow ? (2, 1)
        : Registry.IsInGuildChapter ? (2, 3)
        : Registry.IsInSurvival ? (3, 3)
        : Registry.IsInChapter || Registry.IsInLimitChallenge || Registry.IsInArchery ? (3, 2)
        : Registry.IsInRescue || Registry.IsInGuildMine ? (3, 2)
        : Registry.IsInMechBattle || Registry.IsInStageChallenge ? (3, 2)
        : (4, 1);

    /// <summary>How many shooters a wave can have.</summary>
    public static int MostShooters(bool isElite) =>
        Registry.IsInSecretRealm || Registry.IsInMechBattle || Registry.IsInStageChallenge ? 6
        : Registry.IsInAbyss ? 5
        : Registry.IsInLimitChallenge || Registry.IsInArchery ? 7
        : Registry.IsInMine ? (isElite ? 1 : 4)
        : Registry.IsInRescue || Registry.IsInGuildMine ? 4
        : Registry.IsInChapter && !isElite ? 3
        : int.MaxValue;

    /// <summary>How many monsters a wave has; null in modes whose spawn points bring their own monsters.</summary>
    /// <param name="planned">The number that the map asks for; below 0 for elites.</param>
    public static int? WaveSize(int planned) =>
        Registry.IsInSecretRealm ? Math.Abs(planned) + (planned < 0 && Registry.IsInHeadquarters ? 1 : 0)
        : Registry.IsInMine ? (planned < 0 ? Registry.Account.NextMineFloor / 50 + 2 : planned)
        : Registry.IsInRainbow ? Math.Abs(planned)
        : Registry.IsInGuildChapter ? (planned < 0 ? 2 : 15)
        : null;

    public static bool EndsAtPrizeBox =>
        Registry.IsInForest || Registry.IsInRainbow || Registry.IsInMutantFight;
}
