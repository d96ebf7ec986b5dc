namespace EmberWilds;

// The milestones of the shelter's quest giver
public partial class SysObj
{
    /// <summary>The next milestone to claim in archery, the forest, the monster headquarters and the mine; -1 until they are loaded.</summary>
    public int curBattleSpeedGetRewardIdx = -1,
        curFaMuKillBossGetRewardIdx = -1,
        curMiJingBFightGetRewardIdx = -1,
        curKuangDongFloorGetRewardIdx = -1;

    /// <summary>The next archery milestone to claim.</summary>
    public ref int NextArcheryMilestone => ref curBattleSpeedGetRewardIdx;

    /// <summary>The next mine milestone to claim from the shelter's quest giver.</summary>
    public ref int NextMineGiverMilestone => ref curKuangDongFloorGetRewardIdx;

    /// <summary>The next forest milestone to claim.</summary>
    public ref int NextForestMilestone => ref curFaMuKillBossGetRewardIdx;

    /// <summary>The next headquarters milestone to claim.</summary>
    public ref int NextHeadquartersMilestone => ref curMiJingBFightGetRewardIdx;

    public void initNpcQuestAbout()
    {
        var saved = new SavedRecord("milestones", SaveUtil.loadNpcQuestRewardAbout());
        NextArcheryMilestone = saved.Amount(0, otherwise: 1);
        NextForestMilestone = saved.Amount(1, otherwise: 1);
        NextHeadquartersMilestone = saved.Amount(2, otherwise: 1);
        NextMineGiverMilestone = saved.Amount(3, otherwise: 1);
    }
}
