using System.Text.Json;

namespace EmberWilds;

// Purchases: the server tells when one is paid
public static partial class MyHttpUtil
{
    /// <summary>Which of the saved orders is asked about next.</summary>
    public static int chargeCheckOrderIdx;

    /// <summary><paramref name="status"/>: "0" begun, "2" the goods are handed out.</summary>
    public static void saveChargeOrder(string order_id, string status, GDEChargeRootData chargeRoot, int func_, string sub_func_) => NotBuilt.Yet();

    /// <summary>Asks about one saved order; the callback also gets its five fields.</summary>
    public static void getChargeOver(Action<JsonElement, string[]> resultCallback) => NotBuilt.Yet();
    public static void getAllChargeOrder(Action<JsonElement> resultCallback) => NotBuilt.Yet();
    public static void GetChargeAmount(Action<JsonElement> resultCallback) => NotBuilt.Yet();
}
