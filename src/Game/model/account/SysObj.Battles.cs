/*
 * Keeps the player's progress and remaining tries in the battle modes, from chapter sweeps and
 * archery to the world boss and the graveyard. Each init method reads one saved text by position
 * into the fields, and the two methods that begin a day reset their mode's values and save them.
 * The ref properties are second names for the public fields, so a write through either name
 * changes the same value. The sweeps are measured against Registry.LastServerTime, which has to be
 * set before they are loaded.
 */
using System.Globalization;

namespace EmberWilds;

public partial class SysObj
{
    private const int SweepRefillHours = 8;

    public int curMotorRushCount;

    public ref int ChapterSweepsLeft => ref curMotorRushCount;

    public DateTime nextCanAddMotorCountTime;

    public ref DateTime NextChapterSweep => ref nextCanAddMotorCountTime;

    public int battleSpeedRewardCurGetDay;

    public ref int ArcheryDay => ref battleSpeedRewardCurGetDay;

    /// <summary>
    /// Whether today's archery reward is taken, whether it is earned, and whether the next new day
    /// moves ArcheryDay on.
    /// </summary>
    public bool battleSpeedRewardTodayHasGet,
        battleSpeedRewardTodayHas15Floor,
        battleSpeedRewardCanAddDay;

    public ref bool IsArcheryRewardTaken => ref battleSpeedRewardTodayHasGet;

    public ref bool IsArcheryRewardEarned => ref battleSpeedRewardTodayHas15Floor;

    public ref bool IsNextArcheryDayDue => ref battleSpeedRewardCanAddDay;

    public int curSpeedBattleLastCount,
        curSpeedBattleMaxFloor,
        curBattleSpeedChapterPro;

    public ref int ArcheryTriesLeft => ref curSpeedBattleLastCount;

    public ref int OpenArcheryCourses => ref curBattleSpeedChapterPro;

    public ref int BestArcheryFloor => ref curSpeedBattleMaxFloor;

    /// <summary>The save keeps this list; nothing else uses it.</summary>
    public List<int> curBattleSpeedRewardChapter = [];

    public float curWorldBossDamage;

    public ref float WorldBossDamageInTenThousands => ref curWorldBossDamage;

    public int curWorldBossCount,
        worldBossLastRank,
        hasGetTodayBossReward;

    /// <summary>The player's place when the world boss's ranking was last settled; 0 = none.</summary>
    public ref int LastWorldBossRankingPlace => ref worldBossLastRank;

    public ref int WorldBossRankingRewardTaken => ref hasGetTodayBossReward;

    public ref int WorldBossFightsLeft => ref curWorldBossCount;

    public int curCaiHongCount;

    public ref int RainbowTriesLeft => ref curCaiHongCount;

    public int curJiJiaBattleLastCount;

    public ref int MechBattlesLeft => ref curJiJiaBattleLastCount;

    public int curMuDiCount,
        curMuDiIdx,
        curMuDiViewAd;

    public ref int GraveyardTriesLeft => ref curMuDiCount;

    public ref int GraveyardVisitsToday => ref curMuDiIdx;

    public ref int GraveyardAdvertsToday => ref curMuDiViewAd;

    public bool curMuDiOpen = true;

    public ref bool IsGraveyardEnabled => ref curMuDiOpen;

    public void initMotorRushCount()
    {
        string text = SaveUtil.getMotorRushAbout();
        var saved = new SavedRecord("chapter sweeps", text);
        ChapterSweepsLeft = saved.Amount(0, otherwise: 1);
        // Serves both as the time for a player without a save and as the latest time that a saved
        // one may have.
        var oneRefillOn = Registry.LastServerTime.AddHours(SweepRefillHours);
        NextChapterSweep = saved.Time(1, oneRefillOn);
        // A wait is never longer than one refill, so a saved time further ahead is cut back. The
        // record is also written when there was none: otherwise each start of the game would begin
        // the eight hours anew.
        if (SavedWaits.CutToLatest(ref NextChapterSweep, latest: oneRefillOn) || text.Length == 0)
            SaveUtil.SaveChapterSweeps();
    }

    public void initBattleSpeedReward()
    {
        var saved = new SavedRecord("archery rewards", SaveUtil.LoadBattleSpeedRewardInfo());
        ArcheryDay = saved.Amount(0, otherwise: 1);
        // Anything but "0" counts as yes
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
        // The fourth place holds a list of its own, with commas between its numbers.
        curBattleSpeedRewardChapter = saved.Group(3, separator: ',').Amounts();
    }

    /// <summary>Old saves hold very large damage as "1.2E+10": that counts as 0.</summary>
    public void initWorldBoss()
    {
        var saved = new SavedRecord("world boss", SaveUtil.LoadWorldBossInfo());
        string damage = saved.Text(0);
        // The invariant culture reads "1.5" alike in every language setting. NumberStyles.Float
        // would accept an exponent too, so it is the search for 'E' that turns "1.2E+10" into 0.
        bool isNumber =
            float.TryParse(damage, NumberStyles.Float, CultureInfo.InvariantCulture, out float value)
            && !damage.Contains('E');
        WorldBossDamageInTenThousands = isNumber ? value : 0;
        WorldBossFightsLeft = saved.Amount(1);
        WorldBossRankingRewardTaken = saved.Amount(2);
        // The place isn't read from this record, so it counts as none after each load until
        // something sets it.
        LastWorldBossRankingPlace = 0;
    }

    public void initCaiHong() =>
        RainbowTriesLeft = new SavedRecord("rainbow", SaveUtil.LoadCaiHongInfo()).Amount(0);

    public void initJiJiaBattle()
    {
        MechBattlesLeft = new SavedRecord("mech battle", SaveUtil.loadJiJiaBattleAbout()).Amount(0);
        // The opening time has a save of its own and is kept in Registry, not in this object.
        Registry.MechBattleFirstOpenedOn = SaveUtil.loadJiJiaBattleStartTimeAbout();
    }

    public void initMuDi()
    {
        var saved = new SavedRecord("graveyard", SaveUtil.LoadMuDiInfo());
        GraveyardTriesLeft = saved.Amount(0);
        GraveyardVisitsToday = saved.Amount(1);
        GraveyardAdvertsToday = saved.Amount(2);
    }

    private void BeginBattleSpeedDay()
    {
        // Both flags are cleared whether or not an earned reward was taken.
        IsArcheryRewardEarned = IsArcheryRewardTaken = false;
        // ArcheryDay doesn't follow the calendar: it moves just when the flag was set, and
        // clearing the flag limits that to one step. A player without the flag stays on the same
        // day.
        if (IsNextArcheryDayDue)
        {
            IsNextArcheryDayDue = false;
            // Day 2 becomes 3, and after the last day the row starts again at 1. A saved number
            // beyond the last day goes back to 1 as well.
            ArcheryDay = ArcheryDay >= DaysOfWeek ? 1 : ArcheryDay + 1;
        }
        SaveUtil.saveBattleSpeedRewardInfo();
    }

    private void BeginWorldBossDay()
    {
        // The player gets one fight a day, and yesterday's damage, place and claimed reward are
        // dropped together with yesterday's count.
        WorldBossFightsLeft = 1;
        WorldBossDamageInTenThousands = 0;
        LastWorldBossRankingPlace = WorldBossRankingRewardTaken = 0;
        // Otherwise the next answer about the boss's damage might end the fight
        MyHttpUtil.LastBossDamageAnswer = DateTime.MinValue;
        SaveUtil.saveWorldBossInfo();
        // The boss's drops have a record of their own, so they are reset beside the boss's other
        // values.
        SaveUtil.WriteRecord(Util.BossDropsKey, "0");
    }
}
