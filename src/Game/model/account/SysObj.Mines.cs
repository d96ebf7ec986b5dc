namespace EmberWilds;

// Places in the wild where the player digs and fells: mine, abyss, lumber camp and forest
public partial class SysObj
{
    private const int ForestRewardDay = 7;

    /// <summary>
    /// The mine: the next floor to fight, the last floor whose reward was taken, and the sweeps left today, which bring a floor's rewards without a fight.
    /// </summary>
    public int curKuangDongFloorLevel,
        curKuangDongRewardGetLevel,
        curHasRushKuangDongCount;

    /// <summary>The next mine floor to fight: 1 more than the player has won.</summary>
    public ref int NextMineFloor => ref curKuangDongFloorLevel;

    /// <summary>How many mine floors the player has won.</summary>
    public int MineFloorsPassed => NextMineFloor - 1;

    /// <summary>The mine floor whose reward was taken last; 0 = none.</summary>
    public ref int ClaimedMineMilestone => ref curKuangDongRewardGetLevel;

    /// <summary>How often the player may still sweep the mine today.</summary>
    public ref int MineSweepsLeft => ref curHasRushKuangDongCount;

    /// <summary>The nightmare of the mine: the next floor to fight, the last floor whose reward was taken, and the sweeps left today.</summary>
    public int curKuangDongFloorLevel2 = 1,
        curKuangDongRewardGetLevel2,
        curHasRushKuangDongCount2 = DailyTries.SweepsOfMine;

    /// <summary>The next floor to fight in the nightmare of the mine: 1 more than the player has won.</summary>
    public ref int NextNightmareMineFloor => ref curKuangDongFloorLevel2;

    /// <summary>How many floors of the mine's nightmare the player has won.</summary>
    public int NightmareMineFloorsPassed => NextNightmareMineFloor - 1;

    /// <summary>The floor in the nightmare of the mine whose reward was taken last; 0 = none.</summary>
    public ref int ClaimedNightmareMineMilestone => ref curKuangDongRewardGetLevel2;

    /// <summary>How often the player may still sweep the nightmare of the mine today.</summary>
    public ref int NightmareMineSweepsLeft => ref curHasRushKuangDongCount2;

    /// <summary>The abyss: the sweeps left today, and the last floor whose reward was taken.</summary>
    public int curHasRushDeepHoleCount,
        curDeepHoleRewardGetLevel;

    /// <summary>The abyss floor whose reward was taken last; 0 = none.</summary>
    public ref int ClaimedAbyssMilestone => ref curDeepHoleRewardGetLevel;

    /// <summary>How often the player may still sweep the abyss today.</summary>
    public ref int AbyssSweepsLeft => ref curHasRushDeepHoleCount;

    /// <summary>The nightmare of the abyss: the sweeps left today, and the last floor whose reward was taken.</summary>
    public int curHasRushDeepHoleCount_2,
        curDeepHoleRewardGetLevel_2;

    /// <summary>The floor in the nightmare of the abyss whose reward was taken last; 0 = none.</summary>
    public ref int ClaimedNightmareAbyssMilestone => ref curDeepHoleRewardGetLevel_2;

    /// <summary>How often the player may still sweep the nightmare of the abyss today.</summary>
    public ref int NightmareAbyssSweepsLeft => ref curHasRushDeepHoleCount_2;

    /// <summary>How many bosses the player has ever beaten in the forest.</summary>
    public int curFaMuKillBossCount;

    /// <inheritdoc cref="curFaMuKillBossCount"/>
    public ref int ForestBossesBeaten => ref curFaMuKillBossCount;

    /// <summary>
    /// The forest: the day of its cycle of seven, and the fights left today. Each day opens a further part, and the seventh gives a piece
    /// of gear.
    /// </summary>
    public int curForstOpenDay,
        curForstFightCount;

    /// <summary>Fights in the forest that are left today.</summary>
    public ref int ForestFightsLeft => ref curForstFightCount;

    /// <summary>The day of the forest's cycle of seven: each day opens a further part.</summary>
    public ref int ForestDay => ref curForstOpenDay;

    /// <summary>The share of health that the boss of each of the forest's seven days has left.</summary>
    public float[] curForstHpArr = new float[7];

    /// <inheritdoc cref="curForstHpArr"/>
    public ref float[] ForestBossHealth => ref curForstHpArr;

    /// <summary>Whether the piece of gear of the seventh day was taken. The next day the forest begins anew.</summary>
    public bool curForstRewardHasGet;

    /// <inheritdoc cref="curForstRewardHasGet"/>
    public ref bool IsForestRewardTaken => ref curForstRewardHasGet;

    /// <inheritdoc cref="ForestRewardGear"/>
    public string curForstRewardKey = "";

    /// <summary>The key of the piece of gear that the forest's seventh day gives.</summary>
    public ref string ForestRewardGear => ref curForstRewardKey;

    /// <summary>Whether the player has won enough mine floors for the next level of the drill. False at the drill's last level.</summary>
    public bool IsNextDrillOpen =>
        GdeRootUtil.getRootData<GDEMakeItemRootData>("make_sys_zuan_" + (DrillLevel + 1)) is { } next
        && MineFloorsPassed >= next.open_level;

    /// <summary>Loads the mine and its drill.</summary>
    public void initKuangDong()
    {
        var saved = new SavedRecord("mine", SaveUtil.getKuanDongInfo());
        DrillLevel = saved.Amount(0, otherwise: 1);
        NextMineFloor = saved.Amount(1, otherwise: 1);
        MineSweepsLeft = saved.Amount(2);
        ClaimedMineMilestone = saved.Amount(3);
        NextNightmareMineFloor = Math.Max(1, saved.Amount(4, NextNightmareMineFloor));
        NightmareMineSweepsLeft = saved.Amount(5, NightmareMineSweepsLeft);
        ClaimedNightmareMineMilestone = saved.Amount(6);
        updateZuanJingJiBase();
    }

    /// <summary>Loads the abyss.</summary>
    public void initDeepHole()
    {
        var saved = new SavedRecord("abyss", SaveUtil.getDeepHoleInfo());
        AbyssSweepsLeft = saved.Amount(0);
        ClaimedAbyssMilestone = saved.Amount(1);
        NightmareAbyssSweepsLeft = saved.Amount(2);
        ClaimedNightmareAbyssMilestone = saved.Amount(3);
    }

    /// <summary>Loads the lumber camp.</summary>
    public void initFaMuChang()
    {
        var saved = new SavedRecord("lumber camp", SaveUtil.getFaMuChangInfo());
        LumberMachineLevel = saved.Amount(0, otherwise: 1);
        ForestBossesBeaten = saved.Amount(1);
        updateFaMuJiBase();
    }

    /// <summary>Loads the forest.</summary>
    public void initForst()
    {
        var saved = new SavedRecord("forest", SaveUtil.getForstInfo());
        ForestDay = saved.Amount(0);
        var health = saved.Group(1, separator: ',');
        for (int i = 0; i < ForestBossHealth.Length; i++)
            ForestBossHealth[i] = health.Float(i, otherwise: 1);
        ForestFightsLeft = saved.Amount(2);
        IsForestRewardTaken = saved.Flag(3);
        ForestRewardGear = saved.Key(4);
    }

    private void BeginForestDay()
    {
        if (Registry.Player.curLevel < Consts.LumberCampOpensAt)
            return;
        ForestDay++;
        ForestFightsLeft = DailyTries.Forest;
        if (ForestDay == ForestRewardDay)
            ForestRewardGear = DropUtil.dropOneEquip(Rarity.Red);
        SaveUtil.SaveForest();
    }

    private void RestartFinishedForest()
    {
        if (!IsForestRewardTaken)
            return;
        SaveUtil.clearForstInfo();
        initForst();
    }
}
