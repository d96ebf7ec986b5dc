using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace EmberWilds;

// The purchases that the server hasn't confirmed yet, newest first, each enciphered
public static partial class SaveUtil
{
    private const string OrdersKey = "all_my_charger_order";
    private const string OrderSecondKey = "last_order_second";
    private const int MostOrders = 50;

    private const int CipherOfOrders = Consts.const_my_love_pet;

    /// <summary>Where a saved order's fields stand, as <see cref="orderToSetArr"/> returns them.</summary>
    public const int TimeInOrder = 0,
        IdInOrder = 1;
    private const int ShownInOrder = 5;

    /// <summary>The purchases whose goods are still to come.</summary>
    public static string getAllChargeOrderId() => Load(OrdersKey);

    public static long NextOrderSecond(long now)
    {
        long second = long.TryParse(Load(OrderSecondKey), out long last) ? Math.Max(now, last + 1) : now;
        Save(OrderSecondKey, second.ToString(CultureInfo.InvariantCulture));
        return second;
    }

    /// <summary>Stores a new order, and returns its entry.</summary>
    /// <param name="shown">A <see cref="ShownOffer"/>.</param>
    public static string addChargeOrderId(
        string orderId,
        string price,
        int kind,
        string detail,
        string shown = ""
    )
    {
        string plain = $"{ClacUtil.timeToStr(Registry.LastServerTime)}#{orderId}#{price}#{kind}#{detail}";
        string entry = Enciphered(shown.Length > 0 ? $"{plain}#{shown}" : plain);
        Save(OrdersKey, string.Join('|', Orders().Prepend(entry).Take(MostOrders)));
        return entry;
    }

    /// <summary>Enciphers a new entry. "+" becomes a blank, as in older saves.</summary>
    private static string Enciphered(string plain) =>
        Convert.ToBase64String(AESEncryption.AESEncrypt(plain, CipherOfOrders)).Replace('+', ' ');

    public static void StrikeGiftsFromOrders(string[] gifts)
    {
        string[] orders = Orders();
        for (int i = 0; i < orders.Length; i++)
        {
            string[] order = FieldsOfOrder(orders[i]);
            if (order.Length <= ShownInOrder || ShownOffer.Read(order[ShownInOrder]) is not { } shown)
                continue;
            if (!shown.Gifts.Intersect(gifts).Any())
                continue;
            order[ShownInOrder] = (shown with { Gifts = [.. shown.Gifts.Except(gifts)] }).ToString();
            orders[i] = Enciphered(string.Join('#', order));
        }
        Save(OrdersKey, string.Join('|', orders));
    }

    /// <summary>Adds orders of another save to those of the current one.</summary>
    public static void AddOrders(string saved)
    {
        var all = Orders().Concat(saved.Split('|', StringSplitOptions.RemoveEmptyEntries));
        Save(
            OrdersKey,
            string.Join('|', all.DistinctBy(order => string.Join('#', FieldsOfOrder(order))).Take(MostOrders))
        );
    }

    /// <summary>Removes an order; with <paramref name="dropsOldest"/> also the oldest one.</summary>
    public static void delChargeOrderId(string orderId, bool dropsOldest = false)
    {
        string[] orders = Orders();
        if (orders.Length == 0)
            return;
        if (dropsOldest)
            orders = orders[..^1];
        Save(
            OrdersKey,
            string.Join(
                '|',
                orders.Where(order => FieldsOfOrder(order).ElementAtOrDefault(IdInOrder) != orderId)
            )
        );
    }

    public static bool IsChargeOrderOpen(string orderId) =>
        Orders().Any(order => FieldsOfOrder(order).ElementAtOrDefault(IdInOrder) == orderId);

    /// <summary>Finds an open order for the same thing; null when there is none.</summary>
    public static string[]? FindOrder(int yuan, int kind, string detail) =>
        Orders()
            .Select(FieldsOfOrder)
            .FirstOrDefault(order =>
                order is [_, _, var price, var soldKind, var soldDetail, ..]
                && price == $"{yuan}"
                && soldKind == $"{kind}"
                && soldDetail == detail
            );

    private static string[] Orders() =>
        getAllChargeOrderId().Split('|', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>
    /// The fields of an order: its time, its id, its price, the feature in which something was bought, what was bought
    /// there, and what was shown with it. Empty when the entry is damaged.
    /// </summary>
    public static string[] FieldsOfOrder(string order) => orderToSetArr(order);

    public static string[] orderToSetArr(string order)
    {
        try
        {
            byte[] plain = AESEncryption.AESDecrypt(
                Convert.FromBase64String(order.Replace(' ', '+')),
                CipherOfOrders
            );
            string text = Encoding.UTF8.GetString(plain).TrimEnd('\0');
            return text.Contains('#') ? text.Split('#') : [];
        }
        catch (Exception damage) when (damage is FormatException or CryptographicException)
        {
            Log.Warn($"a stored order can't be read: {damage.Message}");
            return [];
        }
    }
}
