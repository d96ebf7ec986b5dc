/*
 * Keeps the levels of the drill and the lumber machine along with the table row for each level,
 * and also the sleeps left and the day from which the wait for electronics counts. A row is looked
 * up by level and then kept, so each change of a level must be followed by the matching update
 * method, as both level-up methods do.
 */
namespace EmberWilds;

public partial class SysObj
{
    public int curZuanJingJiLevel,
        curFaMuJiLevel;

    public ref int DrillLevel => ref curZuanJingJiLevel;

    public ref int LumberMachineLevel => ref curFaMuJiLevel;

    public GDEMakeItemRootData? zuanJingJiRoot,
        faMuJiRoot;

    public ref GDEMakeItemRootData? DrillRecord => ref zuanJingJiRoot;

    public ref GDEMakeItemRootData? LumberMachineRecord => ref faMuJiRoot;

    public int curSleepCount;

    public ref int SleepsLeft => ref curSleepCount;

    public int curM12GetDay;

    public ref int ElectronicsWaitFromDay => ref curM12GetDay;

    /// <summary>
    /// The level is part of the key: level 3 reads "make_sys_zuan_3".
    /// </summary>
    public void updateZuanJingJiBase() =>
        DrillRecord = GdeRootUtil.getRootData<GDEMakeItemRootData>("make_sys_zuan_" + DrillLevel);

    public void updateFaMuJiBase() =>
        LumberMachineRecord = GdeRootUtil.getRootData<GDEMakeItemRootData>(
            "make_sys_famu_" + LumberMachineLevel
        );

    public void RaiseDrill() => zuanJingJiLevelLevelUp();

    public void zuanJingJiLevelLevelUp()
    {
        // The level goes up first, because the save, the new row and the event below all rely on
        // it.
        DrillLevel++;
        Registry.Player.GrowthQuests?.CountDeed(GoldQuestKind.LevelDrill);
        SaveUtil.SaveMine();
        updateZuanJingJiBase();
        Registry.Player.NewServerEvent?.NoteBest(EventQuestKind.DrillReaches, DrillLevel);
    }

    public void RaiseLumberMachine() => faMuJiLevelLevelUp();

    /// <summary>
    /// Follows the same order as the drill but counts no growth quest.
    /// </summary>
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
        // Noted before the 0 is overwritten. Today's day passes the limit below unchanged, so only
        // this flag gets a new account's day saved.
        bool isNew = ElectronicsWaitFromDay == 0;
        if (isNew)
            ElectronicsWaitFromDay = Registry.PlayerDay;
        // The next parts come tomorrow at the latest. A later day can only come from a wrong clock
        if (SavedWaits.CutToLatest(ref ElectronicsWaitFromDay, latest: Registry.PlayerDay + 1) || isNew)
            SaveUtil.saveM12GetDay();
    }
}
