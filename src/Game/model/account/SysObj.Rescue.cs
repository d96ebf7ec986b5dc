/*
 * Keeps the account's progress in the rescue and the state of its ranking reward. initYingJiu
 * restores the numbers from one saved record and then looks up the row for the level.
 * getYingJiuExp measures new experience against that row's next_exp, replaces the row after a
 * level-up and saves.
 */
namespace EmberWilds;

public partial class SysObj
{
    public int curYingJiuLevel,
        curYingJiuExp,
        curYingJiuLastCount,
        curYingJiuRewardGetLevel,
        curYingJiuMinTimeSec;

    public ref int RescueLevel => ref curYingJiuLevel;

    public ref int RescueExperience => ref curYingJiuExp;

    public ref int ClaimedRescueMilestone => ref curYingJiuRewardGetLevel;

    public ref int BestRescueSeconds => ref curYingJiuMinTimeSec;

    public ref int RescueTriesLeft => ref curYingJiuLastCount;

    public int curYingJiuLastRank,
        hasGetTodayYingJiuReward;

    /// <summary>The player's place when the rescue's ranking was last settled; 0 = none.</summary>
    public ref int LastRescueRankingPlace => ref curYingJiuLastRank;

    public ref int RescueRankingRewardTaken => ref hasGetTodayYingJiuReward;

    public GDEJiXianRootData? curYingJiuRoot;

    public ref GDEJiXianRootData? RescueRecord => ref curYingJiuRoot;

    public void initYingJiu()
    {
        var saved = new SavedRecord("rescue", SaveUtil.loadYingJiuAbout());
        RescueLevel = saved.Amount(0, otherwise: 1);
        RescueExperience = saved.Amount(1);
        RescueTriesLeft = saved.Amount(2);
        ClaimedRescueMilestone = saved.Amount(3);
        BestRescueSeconds = saved.Amount(4);
        LastRescueRankingPlace = saved.Amount(5);
        RescueRankingRewardTaken = saved.Amount(6);
        // Comes after RescueLevel because the key contains it: a save without a level gives 1 and
        // so ying_jiu_level_1.
        RescueRecord = YingJiuRow();
    }

    private GDEJiXianRootData? YingJiuRow() =>
        GdeRootUtil.getRootData<GDEJiXianRootData>("ying_jiu_level_" + RescueLevel);

    public void GainRescueExperience(int gained) => getYingJiuExp(gained);

    public void getYingJiuExp(int gained)
    {
        var gain = ModeExperience.Gain(
            ref RescueLevel,
            ref RescueExperience,
            gained,
            RescueRecord?.next_exp ?? int.MaxValue
        );
        if (gain == ModeGain.AtTop)
            return;
        // The next gain needs the new level's next_exp, so the row is replaced at once. Unlike the
        // secret realm and the limit challenge, the rescue shows no banner for a new level.
        if (gain == ModeGain.LevelUp)
            RescueRecord = YingJiuRow();
        SaveUtil.SaveRescue();
    }
}
