/*
 * Keeps the player's progress in the mine, the abyss and the forest, and the level of the lumber
 * camp. Each init method splits one saved text and takes its values by position, so the order must
 * match what is saved. The mine also governs the drill: its level is loaded with the floors, and
 * IsNextDrillOpen compares the floors passed with the next level's demand. The forest runs in a
 * cycle that BeginForestDay moves on by a day and RestartFinishedForest starts over once the
 * reward was taken.
 */
namespace EmberWilds;

public partial class SysObj
{
    private const int ForestRewardDay = 7;

    public int curKuangDongFloorLevel,
        curKuangDongRewardGetLevel,
        curHasRushKuangDongCount;

    /// <summary>The next mine floor to fight: 1 more than the player has won.</summary>
    public ref int NextMineFloor => ref curKuangDongFloorLevel;

    /// <summary>
    /// A new player's next floor is 1, which gives 0 floors passed.
    /// </summary>
    public int MineFloorsPassed => NextMineFloor - 1;

    /// <summary>The mine floor whose reward was taken last; 0 = none.</summary>
    public ref int ClaimedMineMilestone => ref curKuangDongRewardGetLevel;

    public ref int MineSweepsLeft => ref curHasRushKuangDongCount;

    /// <summary>
    /// The starting values matter here: initKuangDong falls back on them when the record has no
    /// nightmare values.
    /// </summary>
    public int curKuangDongFloorLevel2 = 1,
        curKuangDongRewardGetLevel2,
        curHasRushKuangDongCount2 = DailyTries.SweepsOfMine;

    public ref int NextNightmareMineFloor => ref curKuangDongFloorLevel2;

    public int NightmareMineFloorsPassed => NextNightmareMineFloor - 1;

    public ref int ClaimedNightmareMineMilestone => ref curKuangDongRewardGetLevel2;

    public ref int NightmareMineSweepsLeft => ref curHasRushKuangDongCount2;

    public int curHasRushDeepHoleCount,
        curDeepHoleRewardGetLevel;

    public ref int ClaimedAbyssMilestone => ref curDeepHoleRewardGetLevel;

    public ref int AbyssSweepsLeft => ref curHasRushDeepHoleCount;

    public int curHasRushDeepHoleCount_2,
        curDeepHoleRewardGetLevel_2;

    public ref int ClaimedNightmareAbyssMilestone => ref curDeepHoleRewardGetLevel_2;

    public ref int NightmareAbyssSweepsLeft => ref curHasRushDeepHoleCount_2;

    public int curFaMuKillBossCount;

    public ref int ForestBossesBeaten => ref curFaMuKillBossCount;

    public int curForstOpenDay,
        curForstFightCount;

    public ref int ForestFightsLeft => ref curForstFightCount;

    /// <summary>The day of the forest's seven-day cycle: each day opens a further part.</summary>
    public ref int ForestDay => ref curForstOpenDay;

    public float[] curForstHpArr = new float[7];

    public ref float[] ForestBossHealth => ref curForstHpArr;

    /// <summary>Whether the forest's reward was taken.</summary>
    public bool curForstRewardHasGet;

    /// <inheritdoc cref="curForstRewardHasGet"/>
    public ref bool IsForestRewardTaken => ref curForstRewardHasGet;

    public string curForstRewardKey = "";

    public ref string ForestRewardGear => ref curForstRewardKey;

    /// <summary>Whether the player has passed enough floors of the mine for the drill's next level.</summary>
    public bool IsNextDrillOpen =>
        GdeRootUtil.getRootData<GDEMakeItemRootData>("make_sys_zuan_" + (DrillLevel + 1)) is { } next
        && MineFloorsPassed >= next.open_level;

    public void initKuangDong()
    {
        var saved = new SavedRecord("mine", SaveUtil.getKuanDongInfo());
        DrillLevel = saved.Amount(0, otherwise: 1);
        NextMineFloor = saved.Amount(1, otherwise: 1);
        MineSweepsLeft = saved.Amount(2);
        ClaimedMineMilestone = saved.Amount(3);
        // The fallback is the value in memory, and Math.Max also lifts a saved 0 to 1. Otherwise
        // NightmareMineFloorsPassed would be -1.
        NextNightmareMineFloor = Math.Max(1, saved.Amount(4, NextNightmareMineFloor));
        NightmareMineSweepsLeft = saved.Amount(5, NightmareMineSweepsLeft);
        ClaimedNightmareMineMilestone = saved.Amount(6);
        // Has to come after DrillLevel was read, since the row is looked up by that level.
        updateZuanJingJiBase();
    }

    public void initDeepHole()
    {
        var saved = new SavedRecord("abyss", SaveUtil.getDeepHoleInfo());
        AbyssSweepsLeft = saved.Amount(0);
        ClaimedAbyssMilestone = saved.Amount(1);
        NightmareAbyssSweepsLeft = saved.Amount(2);
        ClaimedNightmareAbyssMilestone = saved.Amount(3);
    }

    public void initFaMuChang()
    {
        var saved = new SavedRecord("lumber camp", SaveUtil.getFaMuChangInfo());
        LumberMachineLevel = saved.Amount(0, otherwise: 1);
        ForestBossesBeaten = saved.Amount(1);
        // Likewise needs the level that was just read.
        updateFaMuJiBase();
    }

    public void initForst()
    {
        var saved = new SavedRecord("forest", SaveUtil.getForstInfo());
        ForestDay = saved.Amount(0);
        var health = saved.Group(1, separator: ',');
        // Runs over the seven elements of the array rather than over the saved text, so a short or
        // empty list still sets each boss; a missing value becomes 1.
        for (int i = 0; i < ForestBossHealth.Length; i++)
            ForestBossHealth[i] = health.Float(i, otherwise: 1);
        ForestFightsLeft = saved.Amount(2);
        IsForestRewardTaken = saved.Flag(3);
        ForestRewardGear = saved.Key(4);
    }

    private void BeginForestDay()
    {
        // Below this level the day doesn't advance, so the cycle waits until the player reaches
        // it.
        if (Registry.Player.curLevel < Consts.LumberCampOpensAt)
            return;
        ForestDay++;
        ForestFightsLeft = DailyTries.Forest;
        // The test is for equality, so the red gear is drawn once in a cycle: going from day 6 to
        // 7 draws it, going from 7 to 8 keeps the same piece. The save below stores it with the
        // day.
        if (ForestDay == ForestRewardDay)
            ForestRewardGear = DropUtil.dropOneEquip(Rarity.Red);
        SaveUtil.SaveForest();
    }

    private void RestartFinishedForest()
    {
        // An unclaimed reward holds the cycle back, so the gear drawn for it isn't lost.
        if (!IsForestRewardTaken)
            return;
        // Clearing must come first, because initForst reads the saved text again. The other way
        // round, it would bring back the old day and the mark that the reward was taken.
        SaveUtil.clearForstInfo();
        initForst();
    }
}
