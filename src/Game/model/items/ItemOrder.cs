namespace EmberWilds;

/// <summary>The order in which the sort buttons arrange items: group by group, and within a group the rarest first.</summary>
public static class ItemOrder
{
    /// <summary>
    /// The groups of the bag. An item belongs to the first group that takes it; items without a group come last.
    /// </summary>
    public static readonly Predicate<CollectObj>[] Bag =
    [
        Either(ItemKind.SeasonTicket, 9003, 9056, 9004, 9054, 1007), // coins, season tickets, vouchers for purchases, the family medicine chest
        Images(9052, 9053, 9055), // tickets for draws
        Images(11002, 17001, 9017), // talent points, double experience, hot meals
        i => i.Record.type == ItemKind.SeasonToken || Either(ItemKind.MusicRecord, 9031, 9032, 9033, 9034)(i), // season tokens and music records
        Kind(ItemKind.Box),
        Kind(ItemKind.MechPart),
        Kind(ItemKind.Weapon),
        Kind(ItemKind.Equipment),
        i => i.Record.type == ItemKind.Stone && !i.isInStoreRoom,
        Kind(ItemKind.Gem),
        Kind(ItemKind.Core),
        Kind(ItemKind.Kit),
        Kind(ItemKind.BodyTool),
        Images(9048, 9049, 9050), // materials for pets
        Images(31001, 32001, 9045, 9046), // materials for body tools, kits and gear
        Images(9047, 30001, 30002), // materials for wings
        Either(ItemKind.MechMaterial, 9041, 28005, 9042, 9043), // materials for mechs
        i => i.Record is { type: ItemKind.Spendable, subType: 20 }, // candy, tickets and points of events
        Images(5028, 5027, 5026, 5025, 5024, 5023), // glass, rubber and the finer weapon parts
        Kind(ItemKind.Bullets),
        Kind(ItemKind.Healing),
        Kind(ItemKind.Food),
        Kind(ItemKind.Water),
        Kind(ItemKind.Material),
    ];

    public static readonly Predicate<CollectObj>[] SurvivalBag =
    [
        Kind(ItemKind.Weapon),
        Kind(ItemKind.Equipment),
        Kind(ItemKind.Bullets),
        Kind(ItemKind.Healing),
    ];

    public static List<CollectObj> Sort(List<CollectObj> items, Predicate<CollectObj>[] groups)
    {
        var members = new List<CollectObj>[groups.Length + 1];
        for (int i = 0; i < members.Length; i++)
            members[i] = [];
        foreach (var item in items)
        {
            int group = Array.FindIndex(groups, g => g(item));
            members[group < 0 ? groups.Length : group].Add(item);
        }
        return [.. members.SelectMany(RarestFirst)];
    }

    public static IEnumerable<CollectObj> RarestFirst(List<CollectObj> group) =>
        group.OrderByDescending(i => i.Record.rarity).ThenByDescending(i => i.Record.imgId);

    private static Predicate<CollectObj> Kind(int kind) => i => i.Record.type == kind;

    private static Predicate<CollectObj> Images(params int[] images) => i => images.Contains(i.Record.imgId);

    private static Predicate<CollectObj> Either(int kind, params int[] images) =>
        i => i.Record.type == kind || images.Contains(i.Record.imgId);
}
