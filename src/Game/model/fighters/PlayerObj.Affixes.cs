namespace EmberWilds;

// What affixes a new piece can roll
public partial class PlayerObj
{
    public List<GDEEquipEpicRootData> epicRateForNear = [], epicRateForGun = [], epicRateFor11 = [], epicRateFor12 = [], epicRateFor13 = [],
        epicRateFor14 = [], epicRateFor15 = [], epicRateForPet = [], epicRateForBodyTool = [];
    public List<GDEEquipEpicRootData> s_epicRateForNear = [], s_epicRateForGun = [], s_epicRateFor11 = [], s_epicRateFor12 = [], s_epicRateFor13 = [],
        s_epicRateFor14 = [], s_epicRateFor15 = [], s_epicRateForPet = [], s_epicRateForBodyTool = [];

    public void initEpicRateAbout() => NotBuilt.Yet();
    public void initOneEpicBase(GDEEquipEpicRootData epicData) => NotBuilt.Yet();
}
