namespace EmberWilds;

/// <summary>The sales channel of this copy: <see cref="Registry.ChannelNumber"/>.</summary>
public static class ShopChannel
{
    public const string Own = "1000";
    public const string NineYou = "110003",
        Xiaomi = "110006",
        Oppo = "130002",
        Huawei = "130005",
        Vivo = "130008",
        Site4399 = "130009";
}
