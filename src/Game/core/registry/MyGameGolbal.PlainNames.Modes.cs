namespace EmberWilds;

// Plain names for the mode that is played
public static partial class MyGameGolbal
{
    /// <inheritdoc cref="isInLivePlaying"/>
    public static ref bool IsInSurvival => ref isInLivePlaying;

    /// <inheritdoc cref="isInJiXian"/>
    public static ref bool IsInLimitChallenge => ref isInJiXian;

    /// <inheritdoc cref="isInYingJiu"/>
    public static ref bool IsInRescue => ref isInYingJiu;

    /// <inheritdoc cref="isInSpeedBattle"/>
    public static ref bool IsInArchery => ref isInSpeedBattle;

    /// <inheritdoc cref="isInJiJiaBattle"/>
    public static ref bool IsInMechBattle => ref isInJiJiaBattle;

    /// <summary>In any of its three arenas.</summary>
    public static ref bool IsInHuntingContest => ref isInArenaBattleIng;

    /// <inheritdoc cref="isInKuangDong"/>
    public static ref bool IsInMine => ref isInKuangDong;

    /// <inheritdoc cref="isInForst"/>
    public static ref bool IsInForest => ref isInForst;

    /// <inheritdoc cref="isInMiGong"/>
    public static ref bool IsInSecondMaze => ref isInMiGong;

    /// <inheritdoc cref="isInCaiHong"/>
    public static ref bool IsInRainbow => ref isInCaiHong;

    /// <inheritdoc cref="isInMuDi"/>
    public static ref bool IsInGraveyard => ref isInMuDi;

    /// <inheritdoc cref="isInDeepHole1000"/>
    public static ref bool IsInAbyss => ref isInDeepHole1000;

    /// <summary>The player is in one of the twenty stages of an event.</summary>
    public static ref bool IsInStageChallenge => ref isInActiveChapter;

    /// <summary>The server has the Christmas decoration shown.</summary>
    public static ref bool IsChristmas => ref is_open_sheng_dan_show;

    /// <summary>The player is in either secret realm.</summary>
    public static ref bool IsInSecretRealm => ref isInMiJing;

    /// <summary>The player is in the realm where a meeting is broken up.</summary>
    public static ref bool IsBreakingUpMeeting => ref isInMiJingA;

    /// <summary>The player is in the other realm, the headquarters.</summary>
    public static ref bool IsInHeadquarters => ref isInMiJingB;

    /// <inheritdoc cref="isInChapter"/>
    public static ref bool IsInChapter => ref isInChapter;

    /// <summary>The player is at the guild's ore vein.</summary>
    public static ref bool IsInGuildMine => ref isInGuildMineFight;

    /// <inheritdoc cref="isInWorldBoss"/>
    public static ref bool IsInWorldBossFight => ref isInWorldBoss;

    /// <inheritdoc cref="isInGuildBoss"/>
    public static ref bool IsInGuildBossFight => ref isInGuildBoss;

    /// <inheritdoc cref="isInGuildChapter"/>
    public static ref bool IsInGuildChapter => ref isInGuildChapter;

    /// <inheritdoc cref="isInGameRoom"/>
    public static ref bool IsInGameRoom => ref isInGameRoom;

    /// <summary>The player fights the mutant of the day.</summary>
    public static ref bool IsInMutantFight => ref isInCoreBattle;

    /// <inheritdoc cref="isInArenaBattle_1"/>
    public static ref bool IsInHuntArena => ref isInArenaBattle_1;

    /// <inheritdoc cref="isInArenaBattle_2"/>
    public static ref bool IsInMeleeArena => ref isInArenaBattle_2;

    /// <inheritdoc cref="isInArenaBattle_3"/>
    public static ref bool IsInGunArena => ref isInArenaBattle_3;
}
