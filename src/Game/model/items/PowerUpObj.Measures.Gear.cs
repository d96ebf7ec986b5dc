/*
 * Measures the gear in use for the growth guide: its rarity, breakthroughs, stones and gems. Each
 * pair of methods hands one sequence to Lowest and to CountFrom. Empty slots stay in the sequences
 * as null.
 */
namespace EmberWilds;

public partial class PowerUpObj
{
    private static IEnumerable<CollectObj?> Equipment => Registry.Player.UsualGear.Slots.Select(e => e?.Item);
    private static IEnumerable<CollectObj?> Gear =>
        Registry.Player.UsualWeapons.Slots.Select(w => w?.Item).Concat(Equipment);

    public int getEqMinRarity() => Lowest(RaritiesOf(Gear), whenNone: Rarity.Red, whenEmpty: Rarity.White);

    public int getEqLowRarityCount(int leastRarity) => CountFrom(RaritiesOf(Gear), leastRarity);

    /// <summary>All weapons share one record of breakthroughs, so the weapon in hand stands for all.</summary>
    public int getEqMinBreakRarity() => Lowest(GearBreaks, TopBreak, whenEmpty: 0);

    public int getEqLowBreakRarityCount(int leastStep) => CountFrom(GearBreaks, leastStep);

    /// <summary>
    /// Gives one value for the weapons and one for each equipment slot. It is null if the slot is
    /// empty or the item has no record.
    /// </summary>
    private static IEnumerable<int?> GearBreaks =>
        Equipment
            .Prepend(Registry.Player.UsualWeapons.InHand?.Item)
            .Select(item => item == null ? null : Registry.Player.GearBreaks.getEqBreakByItem(item)?.curLevel);

    public int getStoneMinRarity() => Lowest(Stones, whenNone: Rarity.Pink, whenEmpty: Rarity.White);

    public int getStoneLowRarityCount(int leastRarity) => CountFrom(Stones, leastRarity);

    /// <summary>
    /// An empty slot and an item without a stone both give null.
    /// </summary>
    private static IEnumerable<int?> Stones => Gear.Select(item => item?.FirstStone?.Record.rarity);

    public int getRockMinRarity() => Lowest(Gems, whenNone: Rarity.Pink, whenEmpty: Rarity.White);

    public int getRockLowRarityCount(int leastRarity) => CountFrom(Gems, leastRarity);

    /// <summary>
    /// An empty slot adds a single null; with an empty list it would vanish from the sequence.
    /// </summary>
    private static IEnumerable<int?> Gems =>
        Gear.SelectMany(item => item == null ? [null] : RaritiesOf(item.Gems));
}
