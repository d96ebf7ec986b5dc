namespace EmberWilds;

/// <summary>A fitted part of the mech.</summary>
public partial class JiJiaObj(string recordKey, CollectObj itemObj)
{
    public GDEEquipRootData baseData = itemObj.EquipRecord!;
    public string data_key = recordKey;
    public CollectObj itemObj = itemObj;

    public ref CollectObj Item => ref itemObj;
}
