namespace EmberWilds;

// Plain names for the tries that are left today
public partial class SysObj
{
    /// <inheritdoc cref="curForstFightCount"/>
    public ref int ForestFightsLeft => ref curForstFightCount;

    /// <inheritdoc cref="curWorldBossCount"/>
    public ref int WorldBossFightsLeft => ref curWorldBossCount;

    /// <inheritdoc cref="curCaiHongCount"/>
    public ref int RainbowTriesLeft => ref curCaiHongCount;

    /// <inheritdoc cref="curJiJiaBattleLastCount"/>
    public ref int MechBattlesLeft => ref curJiJiaBattleLastCount;

    /// <inheritdoc cref="coreBattleCount"/>
    public ref int CoreBattlesLeft => ref coreBattleCount;

    /// <inheritdoc cref="curSpeedBattleLastCount"/>
    public ref int ArcheryTriesLeft => ref curSpeedBattleLastCount;

    /// <inheritdoc cref="curMuDiCount"/>
    public ref int GraveyardTriesLeft => ref curMuDiCount;

    /// <summary>Fights in the guild's chapters that are left today.</summary>
    public ref int GuildChaptersLeft => ref curGuildChapterCount;

    /// <summary>How often he may still break up a meeting today.</summary>
    public ref int MeetingRealmTriesLeft => ref curMiJingACount;

    /// <inheritdoc cref="curJiXianLastCount"/>
    public ref int LimitChallengeTriesLeft => ref curJiXianLastCount;

    /// <inheritdoc cref="curYingJiuLastCount"/>
    public ref int RescueTriesLeft => ref curYingJiuLastCount;

    /// <summary>Today's, for each of the two that are open, by its place in the list.</summary>
    public ref int[] SpecialQuestTriesLeft => ref activeQuestCountArr;

    /// <inheritdoc cref="curMotorRushCount"/>
    public ref int ChapterSweepsLeft => ref curMotorRushCount;

    /// <summary>How often he may still sweep it today.</summary>
    public ref int MineSweepsLeft => ref curHasRushKuangDongCount;

    /// <inheritdoc cref="MineSweepsLeft"/>
    public ref int NightmareMineSweepsLeft => ref curHasRushKuangDongCount2;

    /// <inheritdoc cref="MineSweepsLeft"/>
    public ref int AbyssSweepsLeft => ref curHasRushDeepHoleCount;

    /// <inheritdoc cref="MineSweepsLeft"/>
    public ref int NightmareAbyssSweepsLeft => ref curHasRushDeepHoleCount_2;

    /// <summary>Adverts left today, as in the four below: this one shortens the building of the shelter.</summary>
    public ref int ShelterAdvertsLeft => ref baseCityAdCount;

    /// <inheritdoc cref="scienceAdCount"/>
    public ref int ResearchAdvertsLeft => ref scienceAdCount;

    /// <inheritdoc cref="chapterRushAdCount"/>
    public ref int ChapterSweepAdvertsLeft => ref chapterRushAdCount;

    /// <inheritdoc cref="tvAdCount"/>
    public ref int TelevisionAdvertsLeft => ref tvAdCount;

    /// <summary>At the television of a shelter that he visits.</summary>
    public ref int VisitedTelevisionAdvertsLeft => ref otherBaseCityTvAdCount;

    /// <inheritdoc cref="curSleepCount"/>
    public ref int SleepsLeft => ref curSleepCount;

    /// <inheritdoc cref="cur998NpcRewardCount"/>
    public ref int DiceGamesLeft => ref cur998NpcRewardCount;

    /// <summary>How often he may still fetch supplies from the world map today.</summary>
    public ref int MapSuppliesLeft => ref curBigMapRewardCount;
}
