namespace EmberWilds;

/// <summary>One fitted part of the mech.</summary>
public partial class JiJiaObj(string key, CollectObj itemObj)
{
    public GDEEquipRootData baseData = itemObj.hasEquipBase!;
    public string data_key = key;
    public CollectObj itemObj = itemObj;
}
