namespace EmberWilds;

// What is left of each day's tries. Code says these for counters that count down and whose given names sound as if they counted up
public partial class SysObj
{
    public ref int ForestFightsLeft => ref curForstFightCount;
    public ref int WorldBossFightsLeft => ref curWorldBossCount;
    public ref int RainbowTriesLeft => ref curCaiHongCount;
    public ref int MechBattlesLeft => ref curJiJiaBattleLastCount;
    public ref int CoreBattlesLeft => ref coreBattleCount;
    public ref int ArcheryTriesLeft => ref curSpeedBattleLastCount;
    public ref int GraveyardTriesLeft => ref curMuDiCount;
    public ref int GuildChaptersLeft => ref curGuildChapterCount;
    public ref int RealmATriesLeft => ref curMiJingACount;
    public ref int LimitTriesLeft => ref curJiXianLastCount;
    public ref int RescueTriesLeft => ref curYingJiuLastCount;

    /// <summary>By their place in the list of two.</summary>
    public ref int[] SpecialQuestsLeft => ref activeQuestCountArr;

    public ref int ChapterSweepsLeft => ref curMotorRushCount;
    public ref int MineSweepsLeft => ref curHasRushKuangDongCount;
    public ref int NightmareMineSweepsLeft => ref curHasRushKuangDongCount2;
    public ref int AbyssSweepsLeft => ref curHasRushDeepHoleCount;
    public ref int NightmareAbyssSweepsLeft => ref curHasRushDeepHoleCount_2;

    public ref int BuildingAdvertsLeft => ref baseCityAdCount;
    public ref int ResearchAdvertsLeft => ref scienceAdCount;
    public ref int ChapterAdvertsLeft => ref chapterRushAdCount;
    public ref int TelevisionAdvertsLeft => ref tvAdCount;
    public ref int VisitorAdvertsLeft => ref otherBaseCityTvAdCount;

    public ref int SleepsLeft => ref curSleepCount;
    public ref int DiceGamesLeft => ref cur998NpcRewardCount;
    public ref int MapSuppliesLeft => ref curBigMapRewardCount;
}
