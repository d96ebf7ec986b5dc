using System.Text.Json;

namespace EmberWilds;

public static partial class MyHttpUtil
{
    private const int FewestOrderFields = 5;

    public static int chargeCheckOrderIdx;

    /// <param name="status">An <see cref="OrderStatus"/>.</param>
    /// <param name="kind">A <see cref="PurchaseKind"/>.</param>
    /// <param name="detail">What exactly was bought.</param>
    public static void saveChargeOrder(
        string orderId,
        string status,
        GDEChargeRootData chargeRoot,
        int kind,
        string detail
    ) =>
        Ask(
            "user.pay",
            Fields([
                ("orderNo", orderId),
                (
                    "productId",
                    Registry.DeviceType == Device_Type.ios ? chargeRoot.ios_id : chargeRoot.android_id
                ),
                ("amount", Text(PaymentOrder.YuanOf(chargeRoot))),
                ("status", status),
                ("gold", Text(chargeRoot.reward_count_1)),
                ("channel", Build_Set.channel),
                ("platform", Registry.DeviceType.ToString()),
                ("root_key", chargeRoot.Key),
                .. Device,
                ("func", Text(kind)),
                ("sub_func", detail),
                ("androidId", Registry.androidId),
                .. AddressesOfDevice,
            ])
        );

    /// <summary>Asks whether the next saved order is paid.</summary>
    public static void getChargeOver(Action<JsonElement, string[]> resultCallback)
    {
        string saved = SaveUtil.getAllChargeOrderId();
        if (saved.Length == 0)
            return;
        string[] entries = saved.Split('|');
        if (chargeCheckOrderIdx >= entries.Length)
            chargeCheckOrderIdx = 0;
        // An entry that can't be read is passed over; the others are still paid out.
        string[] order = SaveUtil.FieldsOfOrder(entries[chargeCheckOrderIdx]);
        if (order.Length >= FewestOrderFields)
            AskAboutOrder(
                order,
                (answer, fields) =>
                {
                    resultCallback(answer, fields);
                    if (!answer.IsOn("ok") && IsOld(fields))
                        SaveUtil.delChargeOrderId(fields[SaveUtil.IdInOrder]);
                }
            );
        chargeCheckOrderIdx++;
    }

    /// <summary>
    /// Whether an order is more than a day old, so that nobody will pay for it any more. It is still asked about once, since
    /// the player may have paid and come back days later.
    /// </summary>
    private static bool IsOld(string[] order) =>
        new SavedRecord("order", order).Time(SaveUtil.TimeInOrder, Registry.LastServerTime).AddDays(1)
        < Registry.LastServerTime;

    public static void AskAboutOrder(
        string[] order,
        Action<JsonElement, string[]> resultCallback,
        Action? failed = null
    ) =>
        ServerService
            .request("user.pullChargeResult", Fields(("orderNo", order[SaveUtil.IdInOrder])))
            .Then(
                data =>
                {
                    if (!Guard(FailurePrefix("user.pullChargeResult"), () => resultCallback(data, order)))
                        updateLog(LogKind.Notable, "出错订单:" + order[SaveUtil.IdInOrder]);
                },
                error =>
                {
                    ShowNetworkError(error);
                    updateLog(LogKind.Notable, "出错订单:" + order[SaveUtil.IdInOrder]);
                }
            )
            .WhenFailed(failed);

    public static void getAllChargeOrder(Action<JsonElement> resultCallback) =>
        AskWithSpinner(
            "user.getUnbilledOrderList",
            // Only scripts set this; the game's own server ignores it
            Fields(("timerange", SaveUtil.getReOrderByHandKey())),
            resultCallback,
            ShowNetworkError
        );

    public static void GetChargeAmount(Action<JsonElement> resultCallback) =>
        Ask("user.getChargeAmount", Fields(("token", Registry.PlatformToken)), resultCallback);
}
