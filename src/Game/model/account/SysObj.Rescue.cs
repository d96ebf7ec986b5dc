namespace EmberWilds;

// The rescue, one of the game's modes: its difficulty, and what the player has reached in it
public partial class SysObj
{
    /// <summary>
    /// For the rescue: its difficulty, the experience, the tries left today, the last milestone that was claimed, and
    /// the shortest run in seconds.
    /// </summary>
    public int curYingJiuLevel,
        curYingJiuExp,
        curYingJiuLastCount,
        curYingJiuRewardGetLevel,
        curYingJiuMinTimeSec;

    /// <summary>
    /// The difficulty of the rescue that the player has reached, from 1. Experience from its runs raises it.
    /// </summary>
    public ref int RescueLevel => ref curYingJiuLevel;

    /// <summary>All experience that the player has gained in the rescue.</summary>
    public ref int RescueExperience => ref curYingJiuExp;

    /// <summary>The level of the rescue whose reward was taken last; 0 = none.</summary>
    public ref int ClaimedRescueMilestone => ref curYingJiuRewardGetLevel;

    /// <summary>The shortest run of the rescue, in seconds.</summary>
    public ref int BestRescueSeconds => ref curYingJiuMinTimeSec;

    /// <summary>Tries in the rescue that are left today.</summary>
    public ref int RescueTriesLeft => ref curYingJiuLastCount;

    /// <summary>
    /// The rescue's ranking: the player's place when it was last settled (0 = none), and 1 once the day's reward for that place was taken.
    /// </summary>
    public int curYingJiuLastRank,
        hasGetTodayYingJiuReward;

    /// <summary>The player's place when the rescue's ranking was last settled; 0 = none.</summary>
    public ref int LastRescueRankingPlace => ref curYingJiuLastRank;

    /// <summary>1 once today's reward for the place in the rescue's ranking was taken.</summary>
    public ref int RescueRankingRewardTaken => ref hasGetTodayYingJiuReward;

    /// <inheritdoc cref="RescueRecord"/>
    public GDEJiXianRootData? curYingJiuRoot;

    /// <summary>The record of the player's <see cref="RescueLevel"/>.</summary>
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

    /// <summary>Adds experience of the rescue, which may raise its difficulty.</summary>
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
