using System.Globalization;
using System.Text.Json;

namespace EmberWilds;

/// <summary>A purchase that is paid: what was bought, and how it was paid.</summary>
/// <param name="Kind">A <see cref="PurchaseKind"/>; <paramref name="Detail"/> says which thing of that kind.</param>
public sealed record Purchase(int Kind, string Detail, string OrderId, int Yuan, bool IsByVoucher)
{
    public GDEChargeRootData Row { get; } = RowOf(Yuan);

    /// <summary>What the player was shown when he tapped the price; null when that is no longer known.</summary>
    public ShownOffer? Shown { get; init; }

    public string PaidWith => IsByVoucher ? "（代币支付）" : "";

    public static Purchase Read(JsonElement record, bool isByVoucher) =>
        new(
            (int)record.Number("func"),
            record.Text("sub_func"),
            record.Text("orderNo"),
            (int)record.Number("price"),
            isByVoucher
        )
        {
            Shown = ShownOffer.Read(record.Text("shown")),
        };

    public static GDEChargeRootData RowOf(int yuan) =>
        GdeRootUtil.getRootData<GDEChargeRootData>(
            string.Create(CultureInfo.InvariantCulture, $"charge_{yuan}")
        )!;
}
