namespace EmberWilds;

// What the player and the weapon maker can craft
public partial class PlayerObj
{
    public List<GDEMakeItemRootData> makeRuleList = [], npcMakerRuleList = [];

    public void initMakeList() => NotBuilt.Yet();
    public void initNpcMakerList() => NotBuilt.Yet();
    public bool createOneLevelMakeRule(int level) => NotBuilt.Yet<bool>();
    public void createOneLevelNpcMakerRule(int level) => NotBuilt.Yet();
    public void createEquipGroupMakeRule(int level, GDEMakeItemRootData makeItemRootData, bool isNew) => NotBuilt.Yet();
    public void createWeaponGroupMakeRule(int level, GDEMakeItemRootData makeItemRootData, bool isNew) => NotBuilt.Yet();
}
