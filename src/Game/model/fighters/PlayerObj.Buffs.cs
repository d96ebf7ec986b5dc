namespace EmberWilds;

// Buffs, rage and used items
public partial class PlayerObj
{
    /// <summary><paramref name="isMustCast"/> skips the chance to land; resistance still counts.</summary>
    public void addBuff(BuffObj buff, bool isMustCast) => NotBuilt.Yet();
    public void delBuff(BuffObj buff) => NotBuilt.Yet();
    public void updateBuffEffect() => NotBuilt.Yet();
    public void addOneBuffEffect(BuffObj buffObj) => NotBuilt.Yet();
    public void updatePowerEffect() => NotBuilt.Yet();

    /// <summary>Applies an item's two effects; its count has been lowered already.</summary>
    public void useItemForBag(CollectObj collectObj, bool isSaveNow) => NotBuilt.Yet();
    public void castBaseAndEffect(int effectType, float effectValue, bool isFix) => NotBuilt.Yet();
}
