/*
 * Tells from which player level an item is useful. Of compares the player's level with the one
 * LevelOf finds by item type; for spendable items, which share one type, LevelOfMaterial decides
 * by key.
 */
namespace EmberWilds;

/// <summary>The levels from which items are of any use.</summary>
public static class ItemGate
{
    /// <summary>
    /// Returns the text that names the level from which the item is of use; null for a player who can use it.
    /// </summary>
    public static string? Of(GDEItemRootData item) =>
        LevelOf(item) is var level && Registry.Player.curLevel < level ? EntryKey.OpensAt(level) : null;

    /// <summary>
    /// A result of 0 means no gate. An item opening at level 20 is refused at 19 and usable at 20,
    /// because Of compares with a strict less-than. New item types are ungated until they get a
    /// line here.
    /// </summary>
    private static int LevelOf(GDEItemRootData item) =>
        item.type switch
        {
            ItemKind.Gem => Consts.GemsOpenAt,
            ItemKind.BodyTool or ItemKind.BodyToolMaterial => Consts.BodyToolsOpenAt,
            ItemKind.Kit or ItemKind.KitMaterial => Consts.KitsOpenAt,
            ItemKind.Core => Consts.CoresOpenAt,
            ItemKind.Box when item.subType is >= BoxKind.WhiteCore and <= BoxKind.LotteryOrangeCore =>
                Consts.CoresOpenAt,
            ItemKind.MechPart => Consts.MechOpensAt,
            ItemKind.MechMaterial => Consts.MechRaisingOpensAt,
            ItemKind.Wing or ItemKind.WingMaterial => Consts.WingsOpenAt,
            ItemKind.Spendable => LevelOfMaterial(item.Key),
            _ => 0,
        };

    /// <summary>
    /// Keys not listed here count as usable from the start.
    /// </summary>
    private static int LevelOfMaterial(string key) =>
        key switch
        {
            ItemKey.GearAdvance or ItemKey.GearBreak => Consts.GearBreaksOpenAt,
            ItemKey.PetAdvance or ItemKey.PetBreak => Consts.pet_break_open_level,
            ItemKey.FollowerAdvance or ItemKey.FollowerBreak => Consts.FollowerBreaksOpenAt,
            ItemKey.CoreTicket => Consts.CoresOpenAt,
            ItemKey.LowMechCraft or ItemKey.MiddleMechCraft or ItemKey.HighMechCraft or ItemKey.MechBreak =>
                Consts.MechOpensAt,
            ItemKey.WingCraft or ItemKey.WingBreak => Consts.WingsOpenAt,
            _ => 0,
        };
}
