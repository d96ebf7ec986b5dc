namespace EmberWilds;

/// <summary>The buffs of one fighter; at most one of each kind.</summary>
public partial class BuffListObj(bool isByPlayer)
{
    /// <summary>The player's list, which the HUD mirrors.</summary>
    public bool isByPlayer = isByPlayer;
    public List<BuffObj> buffList = [];

    /// <summary>True when the buff itself has joined the list, false when an existing one took it in.</summary>
    public bool addBuff(BuffObj obj) => NotBuilt.Yet<bool>();
    public void delBuff(BuffObj buff) => NotBuilt.Yet();
    public void delBuffByType(int type) => NotBuilt.Yet();
    public void clearAllBuff() => NotBuilt.Yet();
    public BuffObj? getOneBuff(int type) => NotBuilt.Yet<BuffObj?>();
    public bool checkUseBuffItem(GDEBuffRootData buffSetData) => NotBuilt.Yet<bool>();
}
