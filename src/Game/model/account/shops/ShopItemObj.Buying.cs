/*
 * Sells this offer to the player. The path runs from payment through the bag, to handing over the
 * item, to refreshing the money shown in the shop's window. A failed payment ends it before
 * anything on the offer changes, so false means that no item was handed over.
 */
namespace EmberWilds;

public partial class ShopItemObj
{
    public bool buyThisItem(int shop)
    {
        if (IsSold)
            return false;
        string comeFrom = ShopNames.Purchase(shop, Registry.IsVisiting);
        var bag = Registry.Player.Bag;
        if (
            !bag.useMoney(
                price,
                priceType,
                priceType == Currency.Gold ? GoldRecord(comeFrom) : comeFrom,
                offersCharge: true
            )
        )
            return false;

        IsSold = true;
        Announce.Toast("购买成功", seconds: 1);
        bag.Gain(Item, comeFrom);
        // Must come before Item is replaced below, because the news is about the piece just sold.
        // Paid items, and free ones up to blue, aren't announced.
        if (price == 0 && Item.Record.rarity > Rarity.Blue)
            MyHttpUtil.TellEveryone(Item, NoticeKind.ItemGained, FreeFind());
        ShowMoney(shop);
        if (shop == ShopNames.Shelter)
            CountShelterPurchase();
        Item = NewPiece(); // the sold piece belongs to the player and may change, so the offer gets a new one
        return true;
    }

    /// <summary>
    /// At level 12, three pieces from the shelter's shop give a text that begins with "12级商店购买获得"
    /// and ends with "x3".
    /// </summary>
    private string GoldRecord(string sourceInServerLog) =>
        $"{Registry.Player.curLevel}级{sourceInServerLog}获得{Util.ColourName(Item.Record.rarity)}{Item.Record.name}{Item.Key}x{Item.count}";

    private string FreeFind()
    {
        string money = priceType == Currency.Coins ? "硬币" : "金币";
        return Registry.IsVisiting
            ? $"在【{Registry.HostsName}】的商店以0{money}（外观特性）购得"
            : $"在商店以0{money}购得";
    }

    /// <summary>
    /// The travelling merchant has no branch of its own, so its number goes to the shelter's
    /// windows too.
    /// </summary>
    private static void ShowMoney(int shop)
    {
        var hud = Registry.Hud;
        if (shop == ShopNames.Guild)
            Announce.To(() => hud?.GuildShopWindow?.updateShopMoneyCount());
        else if (shop == ShopNames.Bodo)
            Announce.To(() => hud?.BodoShopWindow?.updateShopMoneyCount());
        else
            Announce.To(() => Registry.ShelterWindows?.updateShopMoneyCount(shop));
    }

    private static void CountShelterPurchase()
    {
        Registry.Player.NewServerEvent?.CountDeed(EventQuestKind.BuyInShop);
        Registry.Player.ThemeDays?.CountDeed(EventQuestKind.BuyInShop);
    }
}
