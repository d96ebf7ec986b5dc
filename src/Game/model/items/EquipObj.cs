namespace EmberWilds;

/// <summary>One worn piece of equipment.</summary>
public partial class EquipObj(string key, CollectObj itemObj)
{
    public GDEEquipRootData baseData = itemObj.hasEquipBase!;
    public string data_key = key;
    public CollectObj itemObj = itemObj;
}
