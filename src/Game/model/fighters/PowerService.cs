namespace EmberWilds;

/// <summary>Computes the power rating: what the player has grown, without anything that passes.</summary>
public partial class PowerService(PlayerObj playerObj_) : FighterStats
{
    public int maxHp, curAtk, curDef;
    public PlayerObj playerObj = playerObj_;

    public int clacPower() => NotBuilt.Yet<int>();
    public void updateAllPower(GDEPlayerRootData baseData) => NotBuilt.Yet();
    public void reset(GDEPlayerRootData baseData) => NotBuilt.Yet();
}
