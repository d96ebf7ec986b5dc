namespace EmberWilds;

/// <summary>What the mode that is played has or lacks. A new mode looks through these questions, and answers them here alone.</summary>
public static class ModeTraits
{
    /// <summary>It ends when its clock has run out.</summary>
    public static bool HasCountdown =>
        Registry.IsInHeadquarters
        || Registry.IsInArchery
        || Registry.IsInHuntingContest
        || Registry.IsInMine
        || Registry.IsInWorldBossFight
        || Registry.IsInForest
        || Registry.IsInGuildBossFight;

    /// <summary>Kills in a row count, and are paid.</summary>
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

    /// <summary>A kill brings the player experience.</summary>
    public static bool PaysExperience =>
        !(Registry.IsInSurvival || Registry.IsInArchery || Registry.IsInSecondMaze || Registry.IsInMechBattle);

    /// <summary>Corpses leave buffs for this run now and then.</summary>
    public static bool LeavesBuffs =>
        Registry.IsInArchery
        || Registry.IsInLimitChallenge
        || Registry.IsInMine
        || Registry.IsInHuntingContest
        || Registry.IsInAbyss
        || Registry.IsInSecretRealm
        || (Registry.IsInChapter && Registry.Player.getCurDifficult() >= Difficulty.Hard);

    /// <summary>Another survivor comes along.</summary>
    public static bool HasPartner => Registry.IsInMine || Registry.IsInForest || Registry.IsInMechBattle;

    /// <summary>Nobody grows hungry or thirsty there.</summary>
    public static bool IsShort => Registry.IsInSurvival || Registry.IsInArchery || Registry.IsInLimitChallenge;

    /// <summary>Its own signs say where one is.</summary>
    public static bool HidesPlaceName =>
        Registry.IsInLimitChallenge || Registry.IsInSecretRealm || Registry.IsInMine || Registry.IsInForest;

    /// <summary>Monsters come in such crowds that not each of them is heard.</summary>
    public static bool IsCrowded =>
        Registry.IsInArchery || Registry.IsInLimitChallenge || Registry.IsInSecretRealm || Registry.IsInMine;

    /// <summary>So much goes off that the camera shakes half as strongly.</summary>
    public static bool ShakesLess =>
        Registry.IsInSecretRealm
        || Registry.IsInHuntingContest
        || Registry.IsInArchery
        || Registry.IsInLimitChallenge;

    /// <summary>Who dies there isn't asked whether he wants to live on at the spot.</summary>
    public static bool EndsWithDeath =>
        Registry.IsInMine
        || Registry.IsInForest
        || Registry.IsInWorldBossFight
        || Registry.IsInRescue
        || Registry.IsInHuntingContest;

    /// <summary>It begins in the shelter, and there one wakes after a death.</summary>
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

    /// <summary>How many ordinary kinds a wave brings, and how many of them may shoot.</summary>
    public static (int Kinds, int MostShooters) Wave =>
        Registry.IsInAbyss || Registry.IsInMine ? (3, 1)
        : Registry.IsInRainbow ? (2, 1)
        : Registry.IsInGuildChapter ? (2, 3)
        : Registry.IsInSurvival ? (3, 3)
        : Registry.IsInChapter || Registry.IsInLimitChallenge || Registry.IsInArchery ? (3, 2)
        : Registry.IsInRescue || Registry.IsInGuildMine ? (3, 2)
        : Registry.IsInMechBattle || Registry.IsInStageChallenge ? (3, 2)
        : (4, 1);

    /// <summary>How many shooters a wave may bring. With more than three in a group of a chapter nobody could get out of the way of their shots.</summary>
    public static int MostShooters(bool isElite) =>
        Registry.IsInSecretRealm || Registry.IsInMechBattle || Registry.IsInStageChallenge ? 6
        : Registry.IsInAbyss ? 5
        : Registry.IsInLimitChallenge || Registry.IsInArchery ? 7
        : Registry.IsInMine ? (isElite ? 1 : 4)
        : Registry.IsInRescue || Registry.IsInGuildMine ? 4
        : Registry.IsInChapter && !isElite ? 3
        : int.MaxValue;

    /// <summary>How many monsters a wave draws from the map's kinds; null where the map's own points tell it.</summary>
    /// <param name="planned">What the map asks for; below 0 for elites.</param>
    public static int? WaveSize(int planned) =>
        Registry.IsInSecretRealm ? Math.Abs(planned) + (planned < 0 && Registry.IsInHeadquarters ? 1 : 0)
        : Registry.IsInMine ? (planned < 0 ? Registry.Account.NextMineFloor / 50 + 2 : planned)
        : Registry.IsInRainbow ? Math.Abs(planned)
        : Registry.IsInGuildChapter ? (planned < 0 ? 2 : 15)
        : null;

    /// <summary>The way out stays shut until the player has opened the prize box.</summary>
    public static bool EndsAtPrizeBox =>
        Registry.IsInForest || Registry.IsInRainbow || Registry.IsInMutantFight;
}
