namespace EmberWilds;

// Stones in what the player wears. The survival mode knows none.
public partial class PlayerObj
{
    public GDEStoneRootData? getStoneInEquipListByType(int stoneType) =>
        getStoneArrInEquipListByType(stoneType).FirstOrDefault();

    /// <summary>In the weapon in hand and the equipment.</summary>
    public List<GDEStoneRootData> getStoneArrInEquipListByType(int stoneType)
    {
        List<GDEStoneRootData> found = [];
        if (Registry.IsInSurvival)
            return found;
        WornStones.Collect(UsualWeapons.curWeaponObj?.itemObj, stoneType, found);
        foreach (var equip in UsualGear.equipArr)
            WornStones.Collect(equip?.itemObj, stoneType, found);
        return found;
    }

    /// <summary>The same with the parts of the mech and its wings.</summary>
    public float getAllStoneValFromEquipListByType(int stoneType)
    {
        if (Registry.IsInSurvival)
            return 0;
        float sum = WornStones.Sum(UsualWeapons.curWeaponObj?.itemObj, stoneType);
        foreach (var equip in UsualGear.equipArr)
            sum += WornStones.Sum(equip?.itemObj, stoneType);
        foreach (var part in Mech.Parts)
            sum += WornStones.Sum(part?.itemObj, stoneType);
        foreach (var wing in Wings.WingArr)
            sum += WornStones.Sum(wing, stoneType);
        return sum;
    }
}
