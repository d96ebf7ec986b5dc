namespace EmberWilds;

// Machines of the shelter: drill, lumber machine and electronics machine; and the bed
public partial class SysObj
{
    /// <summary>Of the drill and of the lumber machine.</summary>
    public int curZuanJingJiLevel,
        curFaMuJiLevel;
    public GDEMakeItemRootData? zuanJingJiRoot,
        faMuJiRoot;

    /// <summary>Sleeps left today.</summary>
    public int curSleepCount;

    /// <summary>Day since registration from which the electronics machine's output waits.</summary>
    public int curM12GetDay;

    public void updateZuanJingJiBase() =>
        zuanJingJiRoot = GdeRootUtil.getRootData<GDEMakeItemRootData>("make_sys_zuan_" + curZuanJingJiLevel);

    public void updateFaMuJiBase() =>
        faMuJiRoot = GdeRootUtil.getRootData<GDEMakeItemRootData>("make_sys_famu_" + curFaMuJiLevel);

    public void zuanJingJiLevelLevelUp()
    {
        curZuanJingJiLevel++;
        Player.goldQuestListObj?.check_one_quest_pro(GoldQuestKind.LevelDrill);
        SaveUtil.saveKuanDongInfo();
        updateZuanJingJiBase();
        Player.day7QuestListObj?.check_one_quest_progress_for_day7(EventQuestKind.DrillReaches, curZuanJingJiLevel);
    }

    public void faMuJiLevelLevelUp()
    {
        curFaMuJiLevel++;
        SaveUtil.saveFaMuChangInfo();
        updateFaMuJiBase();
        Player.day7QuestListObj?.check_one_quest_progress_for_day7(EventQuestKind.LumberMachineReaches, curFaMuJiLevel);
    }

    public void initSleepCount() => curSleepCount = SaveUtil.loadSleepHealCount();

    public void initM12GetDay()
    {
        curM12GetDay = SaveUtil.loadM12GetDay();
        bool isNew = curM12GetDay == 0;
        if (isNew)
            curM12GetDay = Registry.PlayerDay;
        if (SavedWaits.BringBack(ref curM12GetDay, Registry.PlayerDay + 1) || isNew)
            SaveUtil.saveM12GetDay();
    }
}
