/*
 * Joins a mech part's item to its record key and its Equip record.
 */
namespace EmberWilds;

public partial class JiJiaObj(string recordKey, CollectObj itemObj)
{
    public GDEEquipRootData baseData = itemObj.EquipRecord!;
    public string data_key = recordKey;
    public CollectObj itemObj = itemObj;

    public ref CollectObj Item => ref itemObj;
}
