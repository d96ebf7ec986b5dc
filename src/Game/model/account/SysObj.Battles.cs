using System.Globalization;

namespace EmberWilds;

// Tries and progress of the battles that one enters from the world map
public partial class SysObj
{
    private const int SweepRefillHours = 8;

    /// <summary>Chapter sweeps that are left.</summary>
    public int curMotorRushCount;

    /// <inheritdoc cref="curMotorRushCount"/>
    public ref int ChapterSweepsLeft => ref curMotorRushCount;

    /// <summary>When the next one is added.</summary>
    public DateTime nextCanAddMotorCountTime;

    /// <summary>When the next one is added.</summary>
    public ref DateTime NextChapterSweep => ref nextCanAddMotorCountTime;

    /// <summary>Day of a cycle of seven; the next one comes at midnight, once today's reward was taken.</summary>
    public int battleSpeedRewardCurGetDay;

    /// <summary>Of a cycle of seven; midnight brings the next one once today's gift was taken.</summary>
    public ref int ArcheryDay => ref battleSpeedRewardCurGetDay;

    /// <summary>Today's reward was taken, its floor was reached, and midnight brings the next day.</summary>
    public bool battleSpeedRewardTodayHasGet,
        battleSpeedRewardTodayHas15Floor,
        battleSpeedRewardCanAddDay;

    /// <inheritdoc cref="battleSpeedRewardTodayHasGet"/>
    public ref bool IsArcheryRewardTaken => ref battleSpeedRewardTodayHasGet;

    /// <summary>The floor for today's gift was reached. A sweep, or skipping more than ten floors, counts as having been there.</summary>
    public ref bool IsArcheryRewardEarned => ref battleSpeedRewardTodayHas15Floor;

    /// <summary>Midnight brings the next day of the cycle.</summary>
    public ref bool IsNextArcheryDayDue => ref battleSpeedRewardCanAddDay;

    /// <summary>Archery: tries left today, the highest floor reached, and the courses that are open.</summary>
    public int curSpeedBattleLastCount,
        curSpeedBattleMaxFloor,
        curBattleSpeedChapterPro;

    /// <inheritdoc cref="curSpeedBattleLastCount"/>
    public ref int ArcheryTriesLeft => ref curSpeedBattleLastCount;

    /// <summary>So many of them can be chosen.</summary>
    public ref int OpenArcheryCourses => ref curBattleSpeedChapterPro;

    /// <inheritdoc cref="curSpeedBattleMaxFloor"/>
    public ref int BestArcheryFloor => ref curSpeedBattleMaxFloor;

    /// <summary>Nothing uses it; it is saved again as it was read.</summary>
    public List<int> curBattleSpeedRewardChapter = [];

    /// <summary>The damage that he has done to the world boss today, in ten thousands: what its ranking counts.</summary>
    public float curWorldBossDamage;

    /// <summary>The damage that he has done to the world boss today, in ten thousands.</summary>
    public ref float WorldBossDamageInTenThousands => ref curWorldBossDamage;

    /// <summary>The world boss: tries left today, his own place when its ranking was last settled (0 = none), and 1 once the day's reward for it was taken.</summary>
    public int curWorldBossCount,
        worldBossLastRank,
        hasGetTodayBossReward;

    /// <summary>His place when the ranking was last settled; 0 = none.</summary>
    public ref int LastWorldBossRankingPlace => ref worldBossLastRank;

    /// <summary>1 once today's for that place was.</summary>
    public ref int WorldBossRankingRewardTaken => ref hasGetTodayBossReward;

    /// <inheritdoc cref="curWorldBossCount"/>
    public ref int WorldBossFightsLeft => ref curWorldBossCount;

    /// <summary>Tries left today under the rainbow.</summary>
    public int curCaiHongCount;

    /// <inheritdoc cref="curCaiHongCount"/>
    public ref int RainbowTriesLeft => ref curCaiHongCount;

    /// <summary>Tries left today in the mech battle.</summary>
    public int curJiJiaBattleLastCount;

    /// <inheritdoc cref="curJiJiaBattleLastCount"/>
    public ref int MechBattlesLeft => ref curJiJiaBattleLastCount;

    /// <summary>The graveyard: tries left today, how many were made, and the adverts that were watched for more.</summary>
    public int curMuDiCount,
        curMuDiIdx,
        curMuDiViewAd;

    /// <inheritdoc cref="curMuDiCount"/>
    public ref int GraveyardTriesLeft => ref curMuDiCount;

    /// <inheritdoc cref="curMuDiIdx"/>
    public ref int GraveyardVisitsToday => ref curMuDiIdx;

    /// <inheritdoc cref="curMuDiViewAd"/>
    public ref int GraveyardAdvertsToday => ref curMuDiViewAd;

    /// <summary>The graveyard is open, unless a script closes it; its level is asked for besides.</summary>
    public bool curMuDiOpen = true;

    /// <summary>Always so, unless a script closes the graveyard. The level that it asks for is <see cref="Consts.GraveyardOpensAt"/>.</summary>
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
        // a new game's record says no to all three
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

    /// <summary>Damage beyond what one field holds has been saved in forms that no number has: such a day begins from 0.</summary>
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

    /// <summary>Loads the tries under the rainbow.</summary>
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
        // The next answer to an upload of the world boss's damage is no change of day
        MyHttpUtil.LastBossDamageAnswer = DateTime.MinValue;
        SaveUtil.saveWorldBossInfo();
        SaveUtil.WriteRecord(Util.BossDropsKey, "0");
    }
}
