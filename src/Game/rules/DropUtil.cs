/*
 * Gives the signatures for opening boxes, dropping gear and merging. Each body hands only its
 * return type to NotBuilt.Yet, so no argument is read, nothing is rolled, and neither the save nor
 * the bag is touched here. What a caller receives depends wholly on that one generic call.
 */
namespace EmberWilds;

/// <summary>Which piece of gear drops, what a box holds, and what a merge of stones or cores makes.</summary>
public static partial class DropUtil
{
    public static CollectObj openBox(int sub_type) => NotBuilt.Yet<CollectObj>();
    public static string openBoxKey(int sub_type) => NotBuilt.Yet<string>();
    public static string shopCheckKey(string item_key) => NotBuilt.Yet<string>();

    public static string dropOneEquip(int rarity, bool isChapter) => NotBuilt.Yet<string>();
    public static string dropOneWeapon(int rarity, bool isChapter) => NotBuilt.Yet<string>();
    public static string dropOneEqAllWp(int rarity, bool isChapter) => NotBuilt.Yet<string>();
    public static string dropOneWeaponGuangJian(int rarity) => NotBuilt.Yet<string>();
    public static string dropOneWeaponRRR(int rarity) => NotBuilt.Yet<string>();

    public static string levelUpOneCore(List<CollectObj>? m_list, int tarRarity) => NotBuilt.Yet<string>();
    public static string levelUpOneStone(int tarRarity, bool isInit) => NotBuilt.Yet<string>();
}
