using System.Globalization;
using System.Text.Json;

namespace EmberWilds;

/// <summary>A purchase that is paid: what it is for, and with what.</summary>
/// <param name="Kind">A <see cref="PurchaseKind"/>, with its detail.</param>
public sealed record Purchase(int Kind, string Detail, string OrderId, int Yuan, bool IsByVoucher)
{
    /// <summary>What the tables say about this price.</summary>
    public GDEChargeRootData Row { get; } = RowOf(Yuan);

    /// <summary>Null when nobody knows any more what was shown.</summary>
    public ShownOffer? Shown { get; init; }

    /// <summary>Ends the words by which the bag's log names the source.</summary>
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
