namespace EmberWilds;

/// <summary>
/// What the player was shown when he tapped a price. His order keeps it, because the payment may be confirmed much
/// later.
/// </summary>
/// <param name="Occasion">The day or the event that the offer belongs to; "" where that makes no difference.</param>
/// <param name="Goods">The things that the player pays for.</param>
/// <param name="Gifts">The <see cref="ChargeGifts"/> that come along.</param>
public sealed record ShownOffer(string Occasion, string[] Goods, string[] Gifts)
{
    private const char BetweenFields = '|',
        BetweenThings = ',';

    /// <param name="kind">A <see cref="PurchaseKind"/>.</param>
    public static ShownOffer Now(int yuan, int kind, string detail) =>
        new(
            OccasionOf(kind),
            [.. GoodsOf(yuan, kind, detail).Select(thing => $"{thing.Key}*{thing.count}")],
            ChargeGifts.WaitingFor($"{yuan}")
        );

    /// <summary>Reads what an order has kept; null for an order of an older game, which kept nothing.</summary>
    public static ShownOffer? Read(string text) =>
        text.Split(BetweenFields) is [var occasion, var goods, var gifts, ..]
            ? new(occasion, List(goods), List(gifts))
            : null;

    public override string ToString() =>
        string.Join(
            BetweenFields,
            Occasion,
            string.Join(BetweenThings, Goods),
            string.Join(BetweenThings, Gifts)
        );

    /// <param name="kind">A <see cref="PurchaseKind"/>.</param>
    public bool IsStillOn(int kind) => Occasion == OccasionOf(kind);

    private static string[] List(string text) =>
        text.Split(BetweenThings, StringSplitOptions.RemoveEmptyEntries);

    private static string OccasionOf(int kind) =>
        kind switch
        {
            PurchaseKind.DailyDeal => $"{Registry.Account.DailyDealsDay}",
            PurchaseKind.ThemedDay => $"{Registry.Player.ThemeDays?.ThemeDay}",
            PurchaseKind.NewYear => $"{Registry.PlayerDay}",
            PurchaseKind.Holiday => Registry.HolidayEvent?.Board ?? "",
            PurchaseKind.VendingMachine => Registry.VendingMachineEvent?.Board ?? "",
            _ => "",
        };

    private static IEnumerable<CollectObj> GoodsOf(int yuan, int kind, string detail) =>
        kind switch
        {
            PurchaseKind.DailyDeal => Array.Find(DailyDeal.All, deal => deal.Yuan == yuan)?.Contents,
            PurchaseKind.SevenDays => Registry.Player.NewServerEvent?.getChargeObjByKey(detail)?.Content,
            PurchaseKind.ThemedDay => Registry.Player.ThemeDays?.getChargeObjByKey(detail)?.Content,
            PurchaseKind.NewYear => Registry.Player.NewYearEvent?.getChargeObjByKey(detail)?.Content,
            PurchaseKind.Holiday => Registry.HolidayEvent?.GoodsFor($"{yuan}"),
            PurchaseKind.VendingMachine => Registry.VendingMachineEvent?.GoodsFor($"{yuan}"),
            _ => null,
        } ?? [];
}
