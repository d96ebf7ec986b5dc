using System.Globalization;

namespace EmberWilds;

// Tries and progress of the battles that one enters from the world map
public partial class SysObj
{
    private const int SweepRefillHours = 8;

    /// <summary>How many sweeps of chapters are left. A sweep brings a chapter's rewards without playing it.</summary>
    public int curMotorRushCount;

    /// <inheritdoc cref="curMotorRushCount"/>
    public ref int ChapterSweepsLeft => ref curMotorRushCount;

    /// <summary>When the next chapter sweep is added.</summary>
    public DateTime nextCanAddMotorCountTime;

    /// <inheritdoc cref="nextCanAddMotorCountTime"/>
    public ref DateTime NextChapterSweep => ref nextCanAddMotorCountTime;

    /// <summary>The day of archery's cycle of seven gifts. Midnight brings the next one if today's gift was taken.</summary>
    public int battleSpeedRewardCurGetDay;

    /// <inheritdoc cref="battleSpeedRewardCurGetDay"/>
    public ref int ArcheryDay => ref battleSpeedRewardCurGetDay;

    /// <summary>Archery: whether today's gift was taken, whether its floor was reached, and whether midnight brings the next day of the cycle.</summary>
    public bool battleSpeedRewardTodayHasGet,
        battleSpeedRewardTodayHas15Floor,
        battleSpeedRewardCanAddDay;

    /// <summary>Whether today's gift for archery was taken.</summary>
    public ref bool IsArcheryRewardTaken => ref battleSpeedRewardTodayHasGet;

    /// <summary>Whether the floor for today's archery gift was reached. A sweep counts, and so does skipping more than ten floors.</summary>
    public ref bool IsArcheryRewardEarned => ref battleSpeedRewardTodayHas15Floor;

    /// <summary>Whether midnight brings the next day of archery's cycle of gifts.</summary>
    public ref bool IsNextArcheryDayDue => ref battleSpeedRewardCanAddDay;

    /// <summary>Archery: the tries left today, the highest floor reached, and the number of courses that are open.</summary>
    public int curSpeedBattleLastCount,
        curSpeedBattleMaxFloor,
        curBattleSpeedChapterPro;

    /// <summary>Tries in archery that are left today.</summary>
    public ref int ArcheryTriesLeft => ref curSpeedBattleLastCount;

    /// <summary>How many archery courses the player can choose from.</summary>
    public ref int OpenArcheryCourses => ref curBattleSpeedChapterPro;

    /// <summary>The highest floor that the player has reached in archery.</summary>
    public ref int BestArcheryFloor => ref curSpeedBattleMaxFloor;

    /// <summary>A list that nothing uses. The game saves it again as it was read.</summary>
    public List<int> curBattleSpeedRewardChapter = [];

    /// <summary>The damage that the player has done to the world boss today, in ten thousands. The boss's ranking counts it.</summary>
    public float curWorldBossDamage;

    /// <inheritdoc cref="curWorldBossDamage"/>
    public ref float WorldBossDamageInTenThousands => ref curWorldBossDamage;

    /// <summary>
    /// The world boss: the tries left today, the player's place when the ranking was last settled (0 = none), and 1 once the day's reward
    /// for that place was taken.
    /// </summary>
    public int curWorldBossCount,
        worldBossLastRank,
        hasGetTodayBossReward;

    /// <summary>The player's place when the world boss's ranking was last settled; 0 = none.</summary>
    public ref int LastWorldBossRankingPlace => ref worldBossLastRank;

    /// <summary>1 once today's reward for the place in the world boss's ranking was taken.</summary>
    public ref int WorldBossRankingRewardTaken => ref hasGetTodayBossReward;

    /// <summary>Fights against the world boss that are left today.</summary>
    public ref int WorldBossFightsLeft => ref curWorldBossCount;

    /// <summary>Tries left today in the rainbow, a meadow with unicorns.</summary>
    public int curCaiHongCount;

    /// <inheritdoc cref="curCaiHongCount"/>
    public ref int RainbowTriesLeft => ref curCaiHongCount;

    /// <summary>Tries left today in the mech battle.</summary>
    public int curJiJiaBattleLastCount;

    /// <inheritdoc cref="curJiJiaBattleLastCount"/>
    public ref int MechBattlesLeft => ref curJiJiaBattleLastCount;

    /// <summary>The graveyard: the tries left today, the visits made today, and the adverts watched today for more tries.</summary>
    public int curMuDiCount,
        curMuDiIdx,
        curMuDiViewAd;

    /// <summary>Tries in the graveyard that are left today.</summary>
    public ref int GraveyardTriesLeft => ref curMuDiCount;

    /// <summary>How often the player has entered the graveyard today.</summary>
    public ref int GraveyardVisitsToday => ref curMuDiIdx;

    /// <summary>Adverts watched today for more tries in the graveyard.</summary>
    public ref int GraveyardAdvertsToday => ref curMuDiViewAd;

    /// <summary>
    /// Whether the graveyard is open. It always is, unless a script closes it. The level that it asks for is
    /// <see cref="Consts.GraveyardOpensAt"/>.
    /// </summary>
    public bool curMuDiOpen = true;

    /// <inheritdoc cref="curMuDiOpen"/>
    public ref bool IsGraveyardEnabled => ref curMuDiOpen;

    /// <summary>Loads the sweeps of chapters.</summary>
    public void initMotorRushCount()
    {
        string text = SaveUtil.getMotorRushAbout();
        var saved = new SavedRecord("chapter sweeps", text);
        ChapterSweepsLeft = saved.Amount(0, otherwise: 1);
        var oneRefillOn = Registry.LastServerTime.AddHours(SweepRefillHours);
        NextChapterSweep = saved.Time(1, oneRefillOn);
        if (SavedWaits.CutToLatest(ref NextChapterSweep, latest: oneRefillOn) || text.Length == 0)
            SaveUtil.SaveChapterSweeps();
    }

    public void initBattleSpeedReward()
    {
        var saved = new SavedRecord("archery rewards", SaveUtil.LoadBattleSpeedRewardInfo());
        ArcheryDay = saved.Amount(0, otherwise: 1);
        // only "0" means no, and a new game's record has it in all three places
        IsArcheryRewardTaken = saved.Text(1) != Noted.No;
        IsArcheryRewardEarned = saved.Text(2) != Noted.No;
        IsNextArcheryDayDue = saved.Text(3) != Noted.No;
    }

    public void initSpeedBattle()
    {
        var saved = new SavedRecord("archery", SaveUtil.loadSpeedBattleAbout());
        ArcheryTriesLeft = saved.Amount(0);
        BestArcheryFloor = saved.Amount(1);
        OpenArcheryCourses = saved.Amount(2, otherwise: 1);
        curBattleSpeedRewardChapter = saved.Group(3, separator: ',').Amounts();
    }

    /// <summary>
    /// Loads the world boss.
    /// Old saves hold very large damage in a form that isn't read as a number: then the day's damage begins from 0.
    /// </summary>
    public void initWorldBoss()
    {
        var saved = new SavedRecord("world boss", SaveUtil.LoadWorldBossInfo());
        string damage = saved.Text(0);
        bool isNumber =
            float.TryParse(damage, NumberStyles.Float, CultureInfo.InvariantCulture, out float value)
            && !damage.Contains('E');
        WorldBossDamageInTenThousands = isNumber ? value : 0;
        WorldBossFightsLeft = saved.Amount(1);
        WorldBossRankingRewardTaken = saved.Amount(2);
        LastWorldBossRankingPlace = 0;
    }

    /// <summary>Loads the tries left in the rainbow.</summary>
    public void initCaiHong() =>
        RainbowTriesLeft = new SavedRecord("rainbow", SaveUtil.LoadCaiHongInfo()).Amount(0);

    /// <summary>Loads the mech battle.</summary>
    public void initJiJiaBattle()
    {
        MechBattlesLeft = new SavedRecord("mech battle", SaveUtil.loadJiJiaBattleAbout()).Amount(0);
        Registry.MechBattleFirstOpenedOn = SaveUtil.loadJiJiaBattleStartTimeAbout();
    }

    /// <summary>Loads the graveyard.</summary>
    public void initMuDi()
    {
        var saved = new SavedRecord("graveyard", SaveUtil.LoadMuDiInfo());
        GraveyardTriesLeft = saved.Amount(0);
        GraveyardVisitsToday = saved.Amount(1);
        GraveyardAdvertsToday = saved.Amount(2);
    }

    private void BeginBattleSpeedDay()
    {
        IsArcheryRewardEarned = IsArcheryRewardTaken = false;
        if (IsNextArcheryDayDue)
        {
            IsNextArcheryDayDue = false;
            ArcheryDay = ArcheryDay >= DaysOfWeek ? 1 : ArcheryDay + 1;
        }
        SaveUtil.saveBattleSpeedRewardInfo();
    }

    private void BeginWorldBossDay()
    {
        WorldBossFightsLeft = 1;
        WorldBossDamageInTenThousands = 0;
        LastWorldBossRankingPlace = WorldBossRankingRewardTaken = 0;
        // Otherwise the next answer to an upload of the world boss's damage would look like a change of day, and the player would have to leave the fight
        MyHttpUtil.LastBossDamageAnswer = DateTime.MinValue;
        SaveUtil.saveWorldBossInfo();
        SaveUtil.WriteRecord(Util.BossDropsKey, "0");
    }
}
