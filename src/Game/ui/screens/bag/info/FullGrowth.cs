/*
 * Puts each kind of item to the rules of that kind; a kind without an arm counts as not full.
 */
namespace EmberWilds;

/// <summary>Tells whether an item has its last level or all its stars.</summary>
public static class FullGrowth
{
    /// <summary>
    /// A pet's level is looked up among the player's pets, not read from the item.
    /// </summary>
    public static bool HasLastLevel(CollectObj item) =>
        item.Record.type switch
        {
            ItemKind.MechPart => MechPartRules.Rules.Judge(item) == FeedVerdict.AtTop,
            ItemKind.Wing => WingRules.Rules.Judge(item) == FeedVerdict.AtTop,
            ItemKind.Kit => Kits.Rules.IsAtTop(item),
            ItemKind.BodyTool => BodyTools.Rules.IsAtTop(item),
            ItemKind.Pet => Registry.Player.Pets.getPetLvByItem(item) >= PetRules.LastLevel,
            _ => false,
        };

    /// <summary>
    /// A null item gives a null kind, which falls to the last arm and answers false.
    /// </summary>
    public static bool HasAllStars(CollectObj? item) =>
        item?.Record.type switch
        {
            ItemKind.Pet => item.PetStars >= StarSheet.Most,
            ItemKind.Stone => item.StarsOfAccessory >= StarSheet.Most,
            ItemKind.Core => item.StarsOfCore >= StarSheet.Most,
            _ => false,
        };
}
