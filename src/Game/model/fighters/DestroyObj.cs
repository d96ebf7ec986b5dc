namespace EmberWilds;

/// <summary>A prop that can be broken: its health, and what lies inside.</summary>
public partial class DestroyObj
{
    public GDEDestroyRootData baseData;
    public string data_key = "";
    public GDEBuffRootData? hasBuffBase;

    /// <summary>Chance in percent that a monster comes out.</summary>
    public int spawnMonsterRate;
    public SceneObject? myPb;
    public DropSerObj? dropSerObj;

    /// <summary>-1 until the first hit.</summary>
    public long curHp = -1, maxHp = -1;
    public string dropKey = "", speicalDropKey = "";

    public DestroyObj(string key, string dropKey, string speicalDropKey) => NotBuilt.Yet();

    public void setHpNow() => NotBuilt.Yet();
    public void genDropObj() => NotBuilt.Yet();
}
