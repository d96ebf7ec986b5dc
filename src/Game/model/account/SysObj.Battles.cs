using System.Globalization;

namespace EmberWilds;

// Tries and progress of the battles that one enters from the world map
public partial class SysObj
{
    private const int SweepRefillHours = 8;

    /// <summary>Chapter sweeps that are left.</summary>
    public int curMotorRushCount;

    /// <summary>When the next one is added.</summary>
    public DateTime nextCanAddMotorCountTime;

    /// <summary>Day of a cycle of seven; the next one comes at midnight, once today's reward was taken.</summary>
    public int battleSpeedRewardCurGetDay;

    /// <summary>Today's reward was taken, its floor was reached, and midnight brings the next day.</summary>
    public bool battleSpeedRewardTodayHasGet,
        battleSpeedRewardTodayHas15Floor,
        battleSpeedRewardCanAddDay;

    /// <summary>Archery: tries left today, the highest floor reached, and the courses that are open.</summary>
    public int curSpeedBattleLastCount,
        curSpeedBattleMaxFloor,
        curBattleSpeedChapterPro;

    /// <summary>Nothing uses it; it is saved again as it was read.</summary>
    public List<int> curBattleSpeedRewardChapter = [];

    /// <summary>The damage that he has done to the world boss today, in ten thousands: what its ranking counts.</summary>
    public float curWorldBossDamage;

    /// <summary>The world boss: tries left today, his own place when its ranking was last settled (0 = none), and 1 once the day's reward for it was taken.</summary>
    public int curWorldBossCount,
        worldBossLastRank,
        hasGetTodayBossReward;

    /// <summary>Tries left today under the rainbow.</summary>
    public int curCaiHongCount;

    /// <summary>Tries left today in the mech battle.</summary>
    public int curJiJiaBattleLastCount;

    /// <summary>The graveyard: tries left today, how many were made, and the adverts that were watched for more.</summary>
    public int curMuDiCount,
        curMuDiIdx,
        curMuDiViewAd;

    /// <summary>The graveyard is open, unless a script closes it; its level is asked for besides.</summary>
    public bool curMuDiOpen = true;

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
