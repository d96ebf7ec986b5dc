namespace EmberWilds;

/// <summary>One of the three parcels that are sold each day for real money.</summary>
/// <param name="Size">1 to 3.</param>
public sealed record DailyDeal(int Size, int Yuan)
{
    /// <summary>
    /// A parcel is prepaid when the player has bought the pack for a whole week, and hasn't taken today's parcel yet.
    /// </summary>
    public const string ForSale = "0",
        Taken = "1",
        Prepaid = "-1";

    private const int Stamina = 10,
        Gold = 50,
        DrawnGoods = 2;

    public static readonly DailyDeal[] All =
    [
        new(Size: 1, Yuan: 1),
        new(Size: 2, Yuan: 3),
        new(Size: 3, Yuan: 6),
    ];

    /// <summary>The parcel's state: <see cref="ForSale"/>, <see cref="Taken"/> or <see cref="Prepaid"/>.</summary>
    public ref string State
    {
        get
        {
            if (Size == 1)
                return ref Registry.Account.SmallDealState;
            if (Size == 2)
                return ref Registry.Account.MiddleDealState;
            return ref Registry.Account.LargeDealState;
        }
    }

    /// <summary>The goods drawn for today: two for each parcel.</summary>
    public IEnumerable<CollectObj> Drawn =>
        Registry
            .Account.DailyDealGoods.Skip((Size - 1) * DrawnGoods)
            .Take(DrawnGoods)
            .Select(goods =>
                Some(
                    Registry.Account.day_charge_item_key_arr[goods],
                    Registry.Account.day_charge_item_key_count[goods]
                )
            );

    public List<CollectObj> Contents => [Some(ItemKey.Stamina, Stamina), .. Drawn, Some(ItemKey.Gold, Gold)];

    private CollectObj Some(string key, int count) => new(key, count * Size);
}
