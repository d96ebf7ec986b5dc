namespace EmberWilds;

/// <summary>
/// The rules of the bag: which items have a cell, on which tab an item stands, and what its cell shows.
/// </summary>
public static class BagRules
{
    public const int CellLimit = 280,
        StoreCellLimit = 150,
        SurvivalCellLimit = 100;

    /// <summary>The bag shows how full it is once this many cells are used.</summary>
    public const int TellsFrom = 150;

    public const int AllTab = 1;

    private const int MedicineTab = 2,
        FoodTab = 3,
        GearTab = 4,
        OtherTab = 5;
    private const int LevelOfOrangeDismantling = 50;

    public static bool HasCell(CollectObj item) =>
        item.Record.type != ItemKind.Pet
        && !item.isInStoreRoom
        && !item.IsInUse
        && item.CountOutsideSockets > 0;

    public static bool MayBeStored(CollectObj item) =>
        item.Record.type is ItemKind.Weapon or ItemKind.Equipment or ItemKind.BodyTool
        && HasCell(item)
        && !item.IsUnidentified
        && item.HasOwnValues;

    /// <param name="kind">An <see cref="ItemKind"/>.</param>
    public static bool IsOnTab(int tab, int kind) =>
        tab switch
        {
            MedicineTab => kind is ItemKind.Healing,
            FoodTab => kind is ItemKind.Food or ItemKind.Water,
            GearTab => kind
                is ItemKind.Weapon
                    or ItemKind.Bullets
                    or ItemKind.Equipment
                    or ItemKind.Stone
                    or ItemKind.BodyTool
                    or ItemKind.Kit,
            OtherTab => kind is ItemKind.Material or ItemKind.Box or ItemKind.Spendable or ItemKind.Gem,
            _ => true,
        };

    public static bool ShowsLevel(CollectObj item) =>
        item.Record.type is ItemKind.Kit or ItemKind.MechPart or ItemKind.Wing || ItemTitles.LevelOf(item) > 0;

    /// <summary>Shortens large numbers, since a cell has room for five digits only.</summary>
    public static string Count(int count) =>
        count switch
        {
            >= 100_000_000 => $"x{count / 100_000_000}亿",
            >= 100_000 => $"x{count / 10_000}万",
            _ => ItemSlot.Times(count),
        };

    /// <summary>Returns the rarity that gives the ring round the item's picture its colour.</summary>
    public static int BreakRingRarity(CollectObj item) =>
        item.Record.type switch
        {
            ItemKind.BodyTool or ItemKind.Kit => item.OwnBreakStep + 1,
            ItemKind.MechPart => Util.RarityOfStep(item.MechPartStep),
            ItemKind.Wing => Util.RarityOfStep(item.wing_step),
            _ => Rarity.White,
        };

    public static string Filling(int count, int cells) =>
        LangUtil.getStr("容量:{0}/{1}", count < cells ? $"{count}" : $"[FB6060]{count}[-]", $"{cells}");

    /// <summary>
    /// A tap on a switch changes the highest rarity that is dismantled. Returns the rarity that follows the given one.
    /// </summary>
    public static int NextRarity(int rarity, int playerLevel)
    {
        int highest = playerLevel >= LevelOfOrangeDismantling ? Rarity.Orange : Rarity.Gold;
        return rarity >= highest ? Rarity.White : rarity + 1;
    }

    /// <summary>
    /// Returns the rarity's names: the short one for the switch, and the long one for the text beside it.
    /// </summary>
    public static (string Short, string Long) RarityWords(int rarity) =>
        rarity switch
        {
            Rarity.White => ("白", "白色品质"),
            Rarity.Green => ("绿", "绿色及以下品质"),
            Rarity.Blue => ("蓝", "蓝色及以下品质"),
            Rarity.Purple => ("紫", "紫色及以下品质"),
            Rarity.Gold => ("金", "金色及以下品质"),
            _ => ("橙", "橙色及以下品质"),
        };
}
