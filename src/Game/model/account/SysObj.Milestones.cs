/*
 * Keeps the next milestone to claim for four quest givers, read from one saved record.
 */
namespace EmberWilds;

public partial class SysObj
{
    /// <summary>The next milestone to claim; -1 until the milestones are loaded.</summary>
    public int curBattleSpeedGetRewardIdx = -1,
        curFaMuKillBossGetRewardIdx = -1,
        curMiJingBFightGetRewardIdx = -1,
        curKuangDongFloorGetRewardIdx = -1;

    public ref int NextArcheryMilestone => ref curBattleSpeedGetRewardIdx;

    public ref int NextMineGiverMilestone => ref curKuangDongFloorGetRewardIdx;

    public ref int NextForestMilestone => ref curFaMuKillBossGetRewardIdx;

    public ref int NextHeadquartersMilestone => ref curMiJingBFightGetRewardIdx;

    public void initNpcQuestAbout()
    {
        var saved = new SavedRecord("milestones", SaveUtil.loadNpcQuestRewardAbout());
        // The record has its own order, archery, forest, headquarters, mine, which differs from
        // that of the fields above. A missing value becomes 1, the first milestone, so -1 no
        // longer appears after loading from an empty record.
        NextArcheryMilestone = saved.Amount(0, otherwise: 1);
        NextForestMilestone = saved.Amount(1, otherwise: 1);
        NextHeadquartersMilestone = saved.Amount(2, otherwise: 1);
        NextMineGiverMilestone = saved.Amount(3, otherwise: 1);
    }
}
