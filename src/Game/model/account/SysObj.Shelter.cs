namespace EmberWilds;

// The shelter, its machines, and the power quests
public partial class SysObj
{
    public int curBaseCityLevel, curBaseCityRewardGetLevel, curBaseCitySurvivorCount, curFreeSurvivorCount;

    /// <summary>A copy whose needs are already reduced by research.</summary>
    public GDEBaseCityRootData? baseCity;

    public int curZuanJingJiLevel, curFaMuJiLevel;
    public GDEMakeItemRootData? zuanJingJiRoot, faMuJiRoot;
    public int curSleepCount, curM12GetDay;

    public List<PowerQuestObj> powerQuestsList1 = [], powerQuestsList2 = [];
    public int curDayPowerQuestFreeHasGet1, curDayPowerQuestFreeHasGet2;

    public void addOneSurvivor() => NotBuilt.Yet();
}
