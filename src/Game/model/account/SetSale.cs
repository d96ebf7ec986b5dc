namespace EmberWilds;

/// <summary>A sale of whole sets of gear at one of two prices.</summary>
public sealed record SetSale(int Yuan, int Rarity, int Gold, string Suffix)
{
    public const int OnOffer = 0,
        Bought = 1,
        FirstTaken = 2,
        SecondTaken = 3;

    private static readonly SetSale[] Tiers =
    [
        new(Yuan: 30, EmberWilds.Rarity.Orange, Gold: 300, "·套装"),
        new(Yuan: 328, EmberWilds.Rarity.Red, Gold: 3280, "·红套装"),
    ];

    private static readonly string[] Pieces = ["hat", "clothes", "pants", "shose", "armor"];

    /// <summary>
    /// Whether an order for a set is still open. Orders for sets have the same <see cref="PurchaseKind"/> as orders
    /// for first-purchase packs: only the price tells them apart.
    /// </summary>
    public static bool IsOrdered =>
        Array.Exists(
            Tiers,
            tier => SaveUtil.FindOrder(tier.Yuan, PurchaseKind.FirstChargeOrSet, detail: "") != null
        );

    public static SetSale Tier(int number) => Tiers[number - 1];

    public List<CollectObj> Contents(int set)
    {
        var record = GdeRootUtil.getRootData<GDEEqGroupRootData>("eq_group_" + set);
        List<CollectObj> contents =
        [
            .. Pieces.Select(piece => new CollectObj(GradedKey.OfPlayersLevel(piece, Rarity), 1)
            {
                GearSet = set,
                GearSetRecord = record,
            }),
        ];
        contents.Add(new CollectObj(ItemKey.Gold, Gold));
        return contents;
    }
}
