namespace EmberWilds;

// Attack, defence, health and rates from all sources
public partial class PlayerObj
{
    /// <summary>Computes every derived value anew. Whoever changes a source calls it.</summary>
    public void updateAllCur() => NotBuilt.Yet();

    /// <summary>Back to the values of the level alone.</summary>
    public void reset() => NotBuilt.Yet();
    public void updateEquipEffect() => NotBuilt.Yet();
    public void updatePetEffect() => NotBuilt.Yet();
    public void addOneEquipEffect(CollectObj eq, int idx) => NotBuilt.Yet();
    public void addEpicEffect(GDEEquipEpicRootData? epicBase, GDEEquipRootData? eqBase, bool isNotEquip) => NotBuilt.Yet();
    public void updateEqGroupBuff() => NotBuilt.Yet();
    public void clacPowerNow() => NotBuilt.Yet();
}
