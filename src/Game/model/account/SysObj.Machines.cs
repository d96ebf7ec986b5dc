namespace EmberWilds;

// Machines of the shelter: drill, lumber machine and electronics machine; and the bed
public partial class SysObj
{
    /// <summary>The levels of the drill and of the lumber machine.</summary>
    public int curZuanJingJiLevel,
        curFaMuJiLevel;

    /// <summary>The level of the drill.</summary>
    public ref int DrillLevel => ref curZuanJingJiLevel;

    /// <summary>The level of the lumber machine.</summary>
    public ref int LumberMachineLevel => ref curFaMuJiLevel;

    /// <summary>The records of the drill's and the lumber machine's levels.</summary>
    public GDEMakeItemRootData? zuanJingJiRoot,
        faMuJiRoot;

    /// <summary>The record of the drill's level, with what it digs in a day.</summary>
    public ref GDEMakeItemRootData? DrillRecord => ref zuanJingJiRoot;

    /// <summary>The record of the lumber machine's level, with what it fells in a day.</summary>
    public ref GDEMakeItemRootData? LumberMachineRecord => ref faMuJiRoot;

    /// <summary>How often the player may still sleep in the bed today.</summary>
    public int curSleepCount;

    /// <inheritdoc cref="curSleepCount"/>
    public ref int SleepsLeft => ref curSleepCount;

    /// <summary>The player's day from which on the electronics machine has parts to take.</summary>
    public int curM12GetDay;

    /// <inheritdoc cref="curM12GetDay"/>
    public ref int ElectronicsWaitFromDay => ref curM12GetDay;

    public void updateZuanJingJiBase() =>
        DrillRecord = GdeRootUtil.getRootData<GDEMakeItemRootData>("make_sys_zuan_" + DrillLevel);

    public void updateFaMuJiBase() =>
        LumberMachineRecord = GdeRootUtil.getRootData<GDEMakeItemRootData>(
            "make_sys_famu_" + LumberMachineLevel
        );

    /// <summary>Raises the drill of the mine by a level.</summary>
    public void RaiseDrill() => zuanJingJiLevelLevelUp();

    public void zuanJingJiLevelLevelUp()
    {
        DrillLevel++;
        Registry.Player.GrowthQuests?.CountDeed(GoldQuestKind.LevelDrill);
        SaveUtil.SaveMine();
        updateZuanJingJiBase();
        Registry.Player.NewServerEvent?.NoteBest(EventQuestKind.DrillReaches, DrillLevel);
    }

    /// <summary>Raises the lumber machine by a level.</summary>
    public void RaiseLumberMachine() => faMuJiLevelLevelUp();

    public void faMuJiLevelLevelUp()
    {
        LumberMachineLevel++;
        SaveUtil.SaveLumberCamp();
        updateFaMuJiBase();
        Registry.Player.NewServerEvent?.NoteBest(EventQuestKind.LumberMachineReaches, LumberMachineLevel);
    }

    public void initSleepCount() => SleepsLeft = SaveUtil.loadSleepHealCount();

    public void initM12GetDay()
    {
        ElectronicsWaitFromDay = SaveUtil.loadM12GetDay();
        bool isNew = ElectronicsWaitFromDay == 0;
        if (isNew)
            ElectronicsWaitFromDay = Registry.PlayerDay;
        // The next parts come tomorrow at the latest. A later day was saved while the clock was wrong
        if (SavedWaits.CutToLatest(ref ElectronicsWaitFromDay, latest: Registry.PlayerDay + 1) || isNew)
            SaveUtil.saveM12GetDay();
    }
}
