/*
 * Finds the stones of one kind in the weapon in hand and in the worn gear, as a list or as the sum
 * of their values.
 */
namespace EmberWilds;

public abstract partial class Companion
{
    public GDEStoneRootData? getStoneInEquipListByType(int stoneType) =>
        getStoneArrInEquipListByType(stoneType).FirstOrDefault();

    public List<GDEStoneRootData> getStoneArrInEquipListByType(int stoneType)
    {
        List<GDEStoneRootData> found = [];
        // The weapon is searched before the gear, which decides which stone
        // getStoneInEquipListByType returns.
        WornStones.Collect(InHand?.Item, stoneType, found);
        foreach (var equip in Gear.Slots)
            WornStones.Collect(equip?.Item, stoneType, found);
        return found;
    }

    public float getAllStoneValFromEquipListByType(int stoneType)
    {
        float sum = WornStones.Sum(InHand?.Item, stoneType);
        foreach (var equip in Gear.Slots)
            sum += WornStones.Sum(equip?.Item, stoneType);
        return sum;
    }
}
