namespace EmberWilds;

// Stones in what the player wears
public partial class PlayerObj
{
    public GDEStoneRootData? getStoneInEquipListByType(int stoneType) => NotBuilt.Yet<GDEStoneRootData?>();
    public List<GDEStoneRootData> getStoneArrInEquipListByType(int stoneType) => NotBuilt.Yet<List<GDEStoneRootData>>();
    public float getAllStoneValFromEquipListByType(int stoneType) => NotBuilt.Yet<float>();
}
