/*
 * Finds and sums the stones in what the player wears, by type. The lists cover the weapon in hand
 * and the usual gear, while the sum also takes in mech parts and wings, so it can exceed the total
 * of a list.
 */
namespace EmberWilds;

// In the survival mode accessories have no effect
public partial class PlayerObj
{
    public GDEStoneRootData? getStoneInEquipListByType(int stoneType) =>
        getStoneArrInEquipListByType(stoneType).FirstOrDefault();

    public List<GDEStoneRootData> getStoneArrInEquipListByType(int stoneType)
    {
        List<GDEStoneRootData> found = [];
        if (Registry.IsInSurvival)
            return found;
        // The weapon in hand goes first, so getStoneInEquipListByType prefers its stone to those
        // in the gear.
        WornStones.Collect(UsualWeapons.InHand?.Item, stoneType, found);
        foreach (var equip in UsualGear.Slots)
            WornStones.Collect(equip?.Item, stoneType, found);
        return found;
    }

    public float getAllStoneValFromEquipListByType(int stoneType)
    {
        if (Registry.IsInSurvival)
            return 0;
        float sum = WornStones.Sum(UsualWeapons.InHand?.Item, stoneType);
        foreach (var equip in UsualGear.Slots)
            sum += WornStones.Sum(equip?.Item, stoneType);
        foreach (var part in Mech.Parts)
            sum += WornStones.Sum(part?.Item, stoneType);
        foreach (var wing in Wings.WingArr)
            sum += WornStones.Sum(wing, stoneType);
        return sum;
    }
}
