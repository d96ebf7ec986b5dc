namespace EmberWilds;

/// <summary>What a change of rage has led to: the rage state has begun, nothing, or it has ended.</summary>
public enum PoewrType { hundred, other, zero }

// Health, food, water and rage
public partial class PlayerObj
{
    public void changeHp(long val, bool isByItem) => NotBuilt.Yet();
    public PoewrType changePower(float val) => NotBuilt.Yet<PoewrType>();
    public void changeFood(int val, bool isByItem) => NotBuilt.Yet();
    public void changeWater(int val, bool isByItem) => NotBuilt.Yet();

    /// <summary>Puts a player who has died back on their feet.</summary>
    public void playDead() => NotBuilt.Yet();
    public bool checkWeightCanPick(CollectObj item) => true;
    public bool checkUseBuffItem(GDEBuffRootData buffSetData) => buffListObj.checkUseBuffItem(buffSetData);

    /// <summary>Spends pieces of a stack of the bag.</summary>
    public void delItemAnyForBag(CollectObj collectObj, int count, bool isSaveNow) => NotBuilt.Yet();
}
