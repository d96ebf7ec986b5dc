namespace EmberWilds;

// The rescue: its level and its experience
public partial class SysObj
{
    /// <summary>The rescue: difficulty and its experience, tries left today, the last milestone that was claimed, and the shortest run.</summary>
    public int curYingJiuLevel,
        curYingJiuExp,
        curYingJiuLastCount,
        curYingJiuRewardGetLevel,
        curYingJiuMinTimeSec;

    /// <summary>The difficulty that he has reached, from 1; his runs bring it experience.</summary>
    public ref int RescueLevel => ref curYingJiuLevel;

    /// <inheritdoc cref="curYingJiuExp"/>
    public ref int RescueExperience => ref curYingJiuExp;

    /// <summary>The level of the last reward that was taken; 0 = none.</summary>
    public ref int ClaimedRescueMilestone => ref curYingJiuRewardGetLevel;

    /// <inheritdoc cref="curYingJiuMinTimeSec"/>
    public ref int BestRescueSeconds => ref curYingJiuMinTimeSec;

    /// <inheritdoc cref="curYingJiuLastCount"/>
    public ref int RescueTriesLeft => ref curYingJiuLastCount;

    /// <summary>His own place when the rescue's ranking was last settled, 0 = none; and 1 once the day's reward for it was taken.</summary>
    public int curYingJiuLastRank,
        hasGetTodayYingJiuReward;

    /// <summary>His place when the ranking was last settled; 0 = none.</summary>
    public ref int LastRescueRankingPlace => ref curYingJiuLastRank;

    /// <summary>1 once today's for that place was.</summary>
    public ref int RescueRankingRewardTaken => ref hasGetTodayYingJiuReward;

    /// <inheritdoc cref="RescueRecord"/>
    public GDEJiXianRootData? curYingJiuRoot;

    /// <summary>The record of his <see cref="RescueLevel"/>.</summary>
    public ref GDEJiXianRootData? RescueRecord => ref curYingJiuRoot;

    /// <summary>Loads the rescue.</summary>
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
        RescueRecord = YingJiuRow();
    }

    private GDEJiXianRootData? YingJiuRow() =>
        GdeRootUtil.getRootData<GDEJiXianRootData>("ying_jiu_level_" + RescueLevel);

    /// <summary>Adds rescue experience, which may raise its level.</summary>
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
        if (gain == ModeGain.LevelUp)
            RescueRecord = YingJiuRow();
        SaveUtil.SaveRescue();
    }
}
