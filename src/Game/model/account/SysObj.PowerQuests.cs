/*
 * Loads the account's rewards for the two power rankings. For each ranking, initPowerQuest builds
 * a list of quests by matching saved claims, target places and gold by index, then reads whether
 * the free gift was taken. The ref properties are second names for the fields and have no storage
 * of their own.
 */
namespace EmberWilds;

// Fields whose names end with 1 are for the player's own zone, those with 2 for all zones
public partial class SysObj
{
    /// <summary>The rewards in the order of <c>Consts.power_quest_tar_arr_1</c> and <c>_2</c>.</summary>
    public List<PowerQuestObj> powerQuestsList1 = [],
        powerQuestsList2 = [];

    public ref List<PowerQuestObj> OwnZonePowerQuests => ref powerQuestsList1;

    public ref List<PowerQuestObj> AllZonesPowerQuests => ref powerQuestsList2;

    public int curDayPowerQuestFreeHasGet1,
        curDayPowerQuestFreeHasGet2;

    public ref int OwnZonePowerGiftTaken => ref curDayPowerQuestFreeHasGet1;

    public ref int AllZonesPowerGiftTaken => ref curDayPowerQuestFreeHasGet2;

    public void initPowerQuest()
    {
        OwnZonePowerQuests = PowerQuests(
            SaveUtil.loadPowerQuest1(),
            Consts.power_quest_tar_arr_1,
            Consts.power_quest_reward_arr_1
        );
        AllZonesPowerQuests = PowerQuests(
            SaveUtil.loadPowerQuest2(),
            Consts.power_quest_tar_arr_2,
            Consts.power_quest_reward_arr_2
        );
        var free = new SavedRecord("free ranking rewards", SaveUtil.LoadPowerQuestFreeInfo());
        OwnZonePowerGiftTaken = free.Amount(0);
        AllZonesPowerGiftTaken = free.Amount(1);
    }

    /// <summary>
    /// The arrays go together by index, and places sets the length of the list. gold needs at least
    /// as many entries, or this throws. Each quest starts as not reached.
    /// </summary>
    private static List<PowerQuestObj> PowerQuests(string[] claims, int[] places, int[] gold)
    {
        var claimed = new SavedRecord("ranking rewards", string.Join('|', claims));
        return
        [
            .. places.Select((place, i) => new PowerQuestObj(isReached: 0, claimed.Amount(i), place, gold[i])),
        ];
    }
}
