/*
 * Keeps the account's progress in the secret realms and in the limit challenge. initMiJing and
 * initJiXian read the saved numbers first and then look up the table row for the level just read.
 * That row's next_exp is the threshold that getMiJingAExp and getJiXianExp hand to
 * ModeExperience.Gain, so level and row must change together. After a level-up these methods
 * replace the row and announce the level, and then they save.
 */
namespace EmberWilds;

// In the first secret realm the hero breaks up a meeting. The second is the monsters' headquarters
public partial class SysObj
{
    public const int HeadquartersFloorsPassedAtFirst = 4;

    public int curMiJingALevel,
        curMiJingAExp,
        curMiJingBFloorLevel,
        curMiJingACount,
        curMiJingBFightCount;

    /// <summary>
    /// Shares its storage with curMiJingALevel, so a write through either name changes both, and
    /// getMiJingAExp can pass it on by ref.
    /// </summary>
    public ref int MeetingProficiency => ref curMiJingALevel;

    /// <summary>All experience so far. A new level doesn't use it up.</summary>
    public ref int MeetingProficiencyExperience => ref curMiJingAExp;

    /// <summary>A new account begins with <see cref="HeadquartersFloorsPassedAtFirst"/>, not with 0.</summary>
    public ref int HeadquartersFloorsPassed => ref curMiJingBFloorLevel;

    public ref int TotalHeadquartersFights => ref curMiJingBFightCount;

    public ref int MeetingRealmTriesLeft => ref curMiJingACount;

    /// <summary>
    /// initMiJing doesn't read this from the save, so it is 0 in a new SysObj.
    /// </summary>
    public int curMiJingBFightLevelTmp;

    public ref int HeadquartersFloorInFight => ref curMiJingBFightLevelTmp;

    public GDEMiJingRootData? curMiJingARoot;

    public ref GDEMiJingRootData? MeetingRealmRecord => ref curMiJingARoot;

    public int curJiXianLevel,
        curJiXianExp,
        curJiXianLastCount,
        curJiXianRewardGetLevel,
        curJiXianMinTimeSec;

    public ref int LimitChallengeProficiency => ref curJiXianLevel;

    public ref int LimitChallengeExperience => ref curJiXianExp;

    /// <summary>
    /// The level whose reward the player claims next. In a new account it is 0, which means level 1, too.
    /// </summary>
    public ref int NextLimitChallengeMilestone => ref curJiXianRewardGetLevel;

    public ref int BestLimitChallengeSeconds => ref curJiXianMinTimeSec;

    public ref int LimitChallengeTriesLeft => ref curJiXianLastCount;

    public GDEJiXianRootData? curJiXianRoot;

    public ref GDEJiXianRootData? LimitChallengeRecord => ref curJiXianRoot;

    public List<GDEJiXianBuffRootData> jiXianBuffRootAll = [];

    public void initMiJing()
    {
        // The positions are the layout of the saved text. Moving one would make existing saves
        // load into the wrong fields.
        var saved = new SavedRecord("secret realms", SaveUtil.LoadMiJingInfo());
        MeetingProficiency = saved.Amount(0, otherwise: 1);
        MeetingProficiencyExperience = saved.Amount(1);
        HeadquartersFloorsPassed = saved.Amount(2, HeadquartersFloorsPassedAtFirst);
        MeetingRealmTriesLeft = saved.Amount(3);
        TotalHeadquartersFights = saved.Amount(4);
        // Must follow the reading of the level, which is part of the row's key: proficiency 3
        // looks up mi_jing_A_level_3.
        MeetingRealmRecord = MiJingRow();
    }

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

    /// <summary>
    /// The numbers start at 1, so a count of 28 asks for buff_choose_1 to buff_choose_28. The ! has
    /// no effect at run time: a null row would stay in the list as null.
    /// </summary>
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

    public void GainMeetingExperience(int gained) => getMiJingAExp(gained);

    public void getMiJingAExp(int gained)
    {
        // Gain gets level and experience by ref, and its result tells what is left to do here.
        // Without a row the threshold is int.MaxValue, so a missing row doesn't make the next
        // level cheap.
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
            // The level has already risen, so this finds the new level's row. With the old row,
            // the next gain would be measured against the old threshold.
            MeetingRealmRecord = MiJingRow();
            ShowModeLevel(ResultBanner.RealmLevel, MeetingProficiency);
        }
        SaveUtil.SaveRealms();
    }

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

    /// <summary>
    /// The Hud is looked up when the announcement runs, not when it is made. If there is none then,
    /// nothing is shown and the level still counts.
    /// </summary>
    private static void ShowModeLevel(int kind, int level)
    {
        string text = level.ToString();
        Announce.To(() => Registry.Hud?.ShowResult(kind, text));
    }
}
