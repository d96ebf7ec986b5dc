namespace EmberWilds;

/// <summary>Which piece of gear drops, and what a box holds.</summary>
public static partial class DropUtil
{
    public static string dropOneEquip(int rarity, bool isChapter) => NotBuilt.Yet<string>();
    public static string dropOneWeapon(int rarity, bool isChapter) => NotBuilt.Yet<string>();
    public static string dropOneEqAllWp(int rarity, bool isChapter) => NotBuilt.Yet<string>();
}
