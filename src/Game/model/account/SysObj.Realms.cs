namespace EmberWilds;

// Modes with a level of their own: secret realms, limit challenge and rescue
public partial class SysObj
{
    public const int FirstFloorOfRealmB = 4;

    // Realm A has levels and so many tries a day, realm B floors and fights that were ever fought
    public int curMiJingALevel,
        curMiJingAExp,
        curMiJingBFloorLevel,
        curMiJingACount,
        curMiJingBFightCount;

    /// <summary>The floor of realm B that is being fought.</summary>
    public int curMiJingBFightLevelTmp;
    public GDEMiJingRootData? curMiJingARoot;

    /// <summary>The limit challenge: mastery, tries left today, the next milestone to claim, and the shortest run.</summary>
    public int curJiXianLevel,
        curJiXianExp,
        curJiXianLastCount,
        curJiXianRewardGetLevel,
        curJiXianMinTimeSec;
    public GDEJiXianRootData? curJiXianRoot;
    public List<GDEJiXianBuffRootData> jiXianBuffRootAll = [];

    /// <summary>The rescue: difficulty, tries left today, the last milestone that was claimed, and the shortest run.</summary>
    public int curYingJiuLevel,
        curYingJiuExp,
        curYingJiuLastCount,
        curYingJiuRewardGetLevel,
        curYingJiuMinTimeSec;

    /// <summary>The last place in its ranking, and 1 once the day's reward was taken.</summary>
    public int curYingJiuLastRank,
        hasGetTodayYingJiuReward;
    public GDEJiXianRootData? curYingJiuRoot;

    public void initMiJing()
    {
        var saved = new SavedRecord("secret realms", SaveUtil.LoadMiJingInfo());
        curMiJingALevel = saved.Amount(0, otherwise: 1);
        curMiJingAExp = saved.Amount(1);
        curMiJingBFloorLevel = saved.Amount(2, FirstFloorOfRealmB);
        curMiJingACount = saved.Amount(3);
        curMiJingBFightCount = saved.Amount(4);
        curMiJingARoot = MiJingRow();
    }

    public void initJiXian()
    {
        var saved = new SavedRecord("limit challenge", SaveUtil.loadJiXianAbout());
        curJiXianLevel = saved.Amount(0, otherwise: 1);
        curJiXianExp = saved.Amount(1);
        curJiXianLastCount = saved.Amount(2);
        curJiXianRewardGetLevel = saved.Amount(3);
        curJiXianMinTimeSec = saved.Amount(4);
        curJiXianRoot = JiXianRow();
        jiXianBuffRootAll = BuffRows("buff_choose_", count: 28);
    }

    public void initYingJiu()
    {
        var saved = new SavedRecord("rescue", SaveUtil.loadYingJiuAbout());
        curYingJiuLevel = saved.Amount(0, otherwise: 1);
        curYingJiuExp = saved.Amount(1);
        curYingJiuLastCount = saved.Amount(2);
        curYingJiuRewardGetLevel = saved.Amount(3);
        curYingJiuMinTimeSec = saved.Amount(4);
        curYingJiuLastRank = saved.Amount(5);
        hasGetTodayYingJiuReward = saved.Amount(6);
        curYingJiuRoot = YingJiuRow();
    }

    private static List<GDEJiXianBuffRootData> BuffRows(string family, int count) =>
        [.. Enumerable.Range(1, count).Select(n => GdeRootUtil.getRootData<GDEJiXianBuffRootData>(family + n)!)];

    private GDEMiJingRootData? MiJingRow() =>
        GdeRootUtil.getRootData<GDEMiJingRootData>("mi_jing_A_level_" + curMiJingALevel);

    private GDEJiXianRootData? JiXianRow() =>
        GdeRootUtil.getRootData<GDEJiXianRootData>("ji_xian_level_" + curJiXianLevel);

    private GDEJiXianRootData? YingJiuRow() =>
        GdeRootUtil.getRootData<GDEJiXianRootData>("ying_jiu_level_" + curYingJiuLevel);

    public void getMiJingAExp(int gained)
    {
        var gain = ModeExperience.Gain(
            ref curMiJingALevel,
            ref curMiJingAExp,
            gained,
            curMiJingARoot?.next_exp ?? int.MaxValue
        );
        if (gain == ModeGain.AtTop)
            return;
        if (gain == ModeGain.LevelUp)
        {
            curMiJingARoot = MiJingRow();
            ShowModeLevel(ResultBanner.Hunter, curMiJingALevel);
        }
        SaveUtil.saveMiJingInfo();
    }

    public void getJiXianExp(int gained)
    {
        var gain = ModeExperience.Gain(
            ref curJiXianLevel,
            ref curJiXianExp,
            gained,
            curJiXianRoot?.next_exp ?? int.MaxValue
        );
        if (gain == ModeGain.AtTop)
            return;
        if (gain == ModeGain.LevelUp)
        {
            curJiXianRoot = JiXianRow();
            ShowModeLevel(ResultBanner.LimitLevel, curJiXianLevel);
        }
        SaveUtil.saveJiXianAbout();
    }

    public void getYingJiuExp(int gained)
    {
        var gain = ModeExperience.Gain(
            ref curYingJiuLevel,
            ref curYingJiuExp,
            gained,
            curYingJiuRoot?.next_exp ?? int.MaxValue
        );
        if (gain == ModeGain.AtTop)
            return;
        if (gain == ModeGain.LevelUp)
            curYingJiuRoot = YingJiuRow();
        SaveUtil.saveYingJiuAbout();
    }

    private static void ShowModeLevel(int kind, int level)
    {
        string text = level.ToString();
        Announce.To(() => Registry.vGameingUIRoot?.showNormalLevelUp(kind, text, text));
    }
}
