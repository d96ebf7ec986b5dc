/*
 * Ties a worn item to its equipment record, which is looked up once, on creation.
 */
namespace EmberWilds;

public partial class EquipObj(string recordKey, CollectObj itemObj)
{
    public GDEEquipRootData baseData = itemObj.EquipRecord!;

    public ref GDEEquipRootData Record => ref baseData;
    public string data_key = recordKey;
    public CollectObj itemObj = itemObj;

    public ref CollectObj Item => ref itemObj;
}
