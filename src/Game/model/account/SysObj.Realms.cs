namespace EmberWilds;

// Modes with a level of their own: the limit challenge and the two secret realms. In the first realm the hero breaks up
// a meeting, the second is the monsters' headquarters
public partial class SysObj
{
    public const int HeadquartersFloorsPassedAtFirst = 4;

    /// <summary>
    /// The player's level at breaking up meetings, and its experience; how many floors of the headquarters he has
    /// passed; how often he may still break up a meeting today; and how many floors of the headquarters he has ever
    /// begun.
    /// </summary>
    public int curMiJingALevel,
        curMiJingAExp,
        curMiJingBFloorLevel,
        curMiJingACount,
        curMiJingBFightCount;

    /// <summary>
    /// The player's level at breaking up meetings, from 1.
    /// It opens the headquarters, and also the sweep of meetings, which brings their rewards without playing.
    /// </summary>
    public ref int MeetingProficiency => ref curMiJingALevel;

    /// <summary>All experience that the player has gained at breaking up meetings. A new level takes nothing away.</summary>
    public ref int MeetingProficiencyExperience => ref curMiJingAExp;

    /// <summary>
    /// How many floors of the headquarters the player has passed. A new account begins with <see cref="HeadquartersFloorsPassedAtFirst"/>,
    /// not with 0.
    /// </summary>
    public ref int HeadquartersFloorsPassed => ref curMiJingBFloorLevel;

    /// <summary>How many floors of the headquarters the player has ever begun or swept, won or not.</summary>
    public ref int TotalHeadquartersFights => ref curMiJingBFightCount;

    /// <summary>How often the player may still break up a meeting today.</summary>
    public ref int MeetingRealmTriesLeft => ref curMiJingACount;

    /// <summary>The floor of the headquarters that is being fought.</summary>
    public int curMiJingBFightLevelTmp;

    /// <inheritdoc cref="curMiJingBFightLevelTmp"/>
    public ref int HeadquartersFloorInFight => ref curMiJingBFightLevelTmp;

    /// <inheritdoc cref="MeetingRealmRecord"/>
    public GDEMiJingRootData? curMiJingARoot;

    /// <summary>The record of the player's <see cref="MeetingProficiency"/>.</summary>
    public ref GDEMiJingRootData? MeetingRealmRecord => ref curMiJingARoot;

    /// <summary>
    /// For the limit challenge: the player's level, its experience, the tries left today, the next milestone to claim,
    /// and the shortest run in seconds.
    /// </summary>
    public int curJiXianLevel,
        curJiXianExp,
        curJiXianLastCount,
        curJiXianRewardGetLevel,
        curJiXianMinTimeSec;

    /// <summary>The player's level in the limit challenge, from 1.</summary>
    public ref int LimitChallengeProficiency => ref curJiXianLevel;

    /// <summary>All experience that the player has gained in the limit challenge.</summary>
    public ref int LimitChallengeExperience => ref curJiXianExp;

    /// <summary>The level of the limit challenge whose reward is next to claim. New accounts have 0, which also means level 1.</summary>
    public ref int NextLimitChallengeMilestone => ref curJiXianRewardGetLevel;

    /// <summary>The shortest run of the limit challenge, in seconds.</summary>
    public ref int BestLimitChallengeSeconds => ref curJiXianMinTimeSec;

    /// <summary>Tries in the limit challenge that are left today.</summary>
    public ref int LimitChallengeTriesLeft => ref curJiXianLastCount;

    /// <inheritdoc cref="LimitChallengeRecord"/>
    public GDEJiXianRootData? curJiXianRoot;

    /// <summary>The record of the player's <see cref="LimitChallengeProficiency"/>.</summary>
    public ref GDEJiXianRootData? LimitChallengeRecord => ref curJiXianRoot;

    /// <summary>Buffs of the limit challenge, only for scripts: the game itself doesn't use them.</summary>
    public List<GDEJiXianBuffRootData> jiXianBuffRootAll = [];

    /// <summary>Loads the secret realms: meetings and headquarters.</summary>
    public void initMiJing()
    {
        var saved = new SavedRecord("secret realms", SaveUtil.LoadMiJingInfo());
        MeetingProficiency = saved.Amount(0, otherwise: 1);
        MeetingProficiencyExperience = saved.Amount(1);
        HeadquartersFloorsPassed = saved.Amount(2, HeadquartersFloorsPassedAtFirst);
        MeetingRealmTriesLeft = saved.Amount(3);
        TotalHeadquartersFights = saved.Amount(4);
        MeetingRealmRecord = MiJingRow();
    }

    /// <summary>Loads the limit challenge.</summary>
    public void initJiXian()
    {
        var saved = new SavedRecord("limit challenge", SaveUtil.loadJiXianAbout());
        LimitChallengeProficiency = saved.Amount(0, otherwise: 1);
        LimitChallengeExperience = saved.Amount(1);
        LimitChallengeTriesLeft = saved.Amount(2);
        NextLimitChallengeMilestone = saved.Amount(3);
        BestLimitChallengeSeconds = saved.Amount(4);
        LimitChallengeRecord = JiXianRow();
        jiXianBuffRootAll = BuffRows("buff_choose_", count: 28);
    }

    private static List<GDEJiXianBuffRootData> BuffRows(string family, int count) =>
        [
            .. Enumerable
                .Range(1, count)
                .Select(n => GdeRootUtil.getRootData<GDEJiXianBuffRootData>(family + n)!),
        ];

    private GDEMiJingRootData? MiJingRow() =>
        GdeRootUtil.getRootData<GDEMiJingRootData>("mi_jing_A_level_" + MeetingProficiency);

    private GDEJiXianRootData? JiXianRow() =>
        GdeRootUtil.getRootData<GDEJiXianRootData>("ji_xian_level_" + LimitChallengeProficiency);

    /// <summary>Adds experience at breaking up meetings, which may raise the player's proficiency.</summary>
    public void GainMeetingExperience(int gained) => getMiJingAExp(gained);

    public void getMiJingAExp(int gained)
    {
        var gain = ModeExperience.Gain(
            ref MeetingProficiency,
            ref MeetingProficiencyExperience,
            gained,
            MeetingRealmRecord?.next_exp ?? int.MaxValue
        );
        if (gain == ModeGain.AtTop)
            return;
        if (gain == ModeGain.LevelUp)
        {
            MeetingRealmRecord = MiJingRow();
            ShowModeLevel(ResultBanner.RealmLevel, MeetingProficiency);
        }
        SaveUtil.SaveRealms();
    }

    /// <summary>Adds experience of the limit challenge, which may raise the player's proficiency.</summary>
    public void GainLimitChallengeExperience(int gained) => getJiXianExp(gained);

    public void getJiXianExp(int gained)
    {
        var gain = ModeExperience.Gain(
            ref LimitChallengeProficiency,
            ref LimitChallengeExperience,
            gained,
            LimitChallengeRecord?.next_exp ?? int.MaxValue
        );
        if (gain == ModeGain.AtTop)
            return;
        if (gain == ModeGain.LevelUp)
        {
            LimitChallengeRecord = JiXianRow();
            ShowModeLevel(ResultBanner.LimitChallengeLevel, LimitChallengeProficiency);
        }
        SaveUtil.SaveLimitChallenge();
    }

    private static void ShowModeLevel(int kind, int level)
    {
        string text = level.ToString();
        Announce.To(() => Registry.Hud?.ShowResult(kind, text));
    }
}
