using System.Globalization;
using System.Text.Json.Nodes;

namespace EmberWilds;

/// <summary>An order for a payment with real money, as the payment platform gets it.</summary>
/// <param name="Kind">A <see cref="PurchaseKind"/>.</param>
/// <param name="Detail">Which of several things of that kind is bought; "" for a kind with only one thing.</param>
public readonly record struct PaymentOrder(string Id, GDEChargeRootData Row, int Kind, string Detail)
{
    public int Yuan => YuanOf(Row);

    /// <summary>Returns the price in yuan. The table writes a price of six yuan as "c6".</summary>
    public static int YuanOf(GDEChargeRootData row) =>
        int.Parse(row.price_rmb.AsSpan(1), CultureInfo.InvariantCulture);

    /// <summary>Returns an id that no other order has, even when the clock was set back.</summary>
    public static string NewId()
    {
        long second = SaveUtil.NextOrderSecond(long.Parse(Util.getTimeStamp(), CultureInfo.InvariantCulture));
        return Util.CreateMD5($"{Registry.DeviceType}_{Registry.UserId}_{second}_{Registry.ZoneId}");
    }

    private string ProductId => Registry.DeviceType == Device_Type.ios ? Row.ios_id : Row.android_id;

    public string Written()
    {
        bool isNamed = !PlayerName.IsMissing(Registry.Player.playerName);
        string product = $"{Yuan}元礼包";
        return new JsonObject
        {
            ["productId"] = ProductId,
            ["productName"] = product,
            ["productDesc"] = product,
            ["price"] = Yuan,
            ["buyNum"] = 1,
            ["coinNum"] = Registry.Player.Bag.goldCount,
            ["serverID"] = Registry.ZoneId,
            ["serverName"] = Registry.ZoneId,
            ["roleID"] = Registry.UserId,
            ["roleName"] = isNamed ? Registry.Player.playerName : "尚未起名",
            ["roleLevel"] = isNamed ? $"{Registry.Player.curLevel}" : "1",
            ["vip"] = "0",
            ["payNotifyUrl"] = $"{Build_Set.ServerInPlay}game.paid?channel={Build_Set.channel}",
            ["cpOrderId"] = Id,
            ["extension"] = Extension(),
        }.ToJsonString();
    }

    /// <summary>Returns a text that the platform sends back with the payment.</summary>
    private string Extension()
    {
        (string Name, string Value)[] all =
        [
            ("price", $"{Yuan}"),
            ("userId", Registry.PlatformAccountId),
            ("roleId", Registry.UserId),
            ("orderNo", Id),
            ("amount", $"{Yuan}"),
            ("productId", ProductId),
            ("channelNo", Registry.ChannelNumber),
            ("func", $"{Kind}"),
            ("sub_func", Detail),
        ];
        return "{" + string.Join(',', all.Select(member => $"\"{member.Name}\":\"{member.Value}\"")) + "}";
    }
}
