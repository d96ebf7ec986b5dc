/*
 * Checks how the four shops of an account make, price, sell, renew and save their offers. Some
 * tests build an offer by hand with Offer and put it in a shop's list, others let genNewShopList
 * or getResultItem draw it. An offer is sold in one of two ways: buyThisItem takes coins or gold
 * from the bag, while an offer with the price ComesWithPurchase is marked as sold by checkDoCharge
 * once the payment is reported. Draws by chance are repeated until a broken rule would almost
 * surely show.
 */
namespace EmberWilds.Tests;

public class ShopTests : AccountGame
{
    /// <summary>The price of an offer that comes with a purchase for real money.</summary>
    private const int ComesWithPurchase = -1;

    /// <summary>
    /// A renewed shop is expected to hold this many offers, beside those it keeps because they were
    /// paid for.
    /// </summary>
    private const int OffersOfBodo = 7,
        OffersOfGuild = 6,
        OffersOfMerchant = 8;

    /// <summary>
    /// Each offer made here is for two pieces, which is why a purchase below adds two to the bag.
    /// </summary>
    private static ShopItemObj Offer(int price, int priceType, string key = ItemKey.Bandage) =>
        new(key, count: 2, price, priceType, setNumber: 1);

    private int Held(string key) => Player.Bag.getItemCount(key);

    private void Give(string key, int count)
    {
        Player.Bag.Gain(new CollectObj(key, count), sourceInServerLog: "test", isTold: false);
        Player.Bag.CountCells();
    }

    [Theory]
    [InlineData(250, Currency.Gold, 0.65f, 162)] // 162.5 is rounded to the even number
    [InlineData(250, Currency.Gold, 0.67f, 168)]
    [InlineData(101, Currency.Gold, 1f, 101)]
    [InlineData(20001, Currency.Coins, 0.73f, 14601)]
    public void An_offer_with_a_discount_costs_its_share_of_the_price(
        int price,
        int priceType,
        float factor,
        int expected
    )
    {
        var offer = Offer(price, priceType);
        // Apply draws one of the factors, but for coins never one of the first four
        Discount.Apply(offer, [.. Enumerable.Repeat(factor, 10)]);
        // The pool holds the same factor ten times, so the drawn one is certain. 250 * 0.67 is
        // 167.5 and goes up to the even 168, and 20001 * 0.73 is 14600.73 and becomes 14601.
        Assert.Equal((expected, factor), (offer.price, offer.ShareOfPriceLeft));
    }

    /// <summary>
    /// These are the highest prices without a discount: 101 gold and 20001 coins do get one in the
    /// test above.
    /// </summary>
    [Theory]
    [InlineData(100, Currency.Gold)]
    [InlineData(20000, Currency.Coins)]
    public void Cheap_offers_keep_their_price(int price, int priceType)
    {
        var offer = Offer(price, priceType);
        Discount.Apply(offer, [0.5f, 0.5f, 0.5f, 0.5f, 0.5f]);
        // A share of 0 marks an offer that has no discount; it doesn't mean that the offer is
        // free.
        Assert.Equal((price, 0f), (offer.price, offer.ShareOfPriceLeft));
    }

    [Fact]
    public void Offers_for_coins_never_cost_less_than_77_per_cent_of_their_price()
    {
        // The shop's real factors are used, so their order matters: those below 0.77 have to stay
        // among the first four, which a draw for coins passes over.
        float[] factors = Account.ShelterShop.rate_pool;
        for (int i = 0; i < 200; i++)
        {
            var offer = Offer(100000, Currency.Coins);
            Discount.Apply(offer, factors);
            Assert.True(offer.ShareOfPriceLeft >= 0.77f);
        }
    }

    /// <summary>At most two offers of the camp's shop cost gold by chance, and three of the merchant's.</summary>
    [Fact]
    public void Few_offers_cost_gold_by_chance_and_some_always_do()
    {
        // The terms "2*99*8*1750" mean: two pieces, with a chance of 99 % for 8 gold, otherwise for 1750 coins
        var row = new GDEShopRootData { charge_key = "no_free" };
        ShopItemObj Camp(int goldChance, int goldOffers) =>
            Account.ShelterShop.getResultItem(row, ItemKey.Bandage, $"2*{goldChance}*8*1750", goldOffers);
        // A chance of 100 % gives gold even after five gold offers, so the limit applies only to
        // offers that are left to chance.
        Assert.Equal(
            (Currency.Gold, 8),
            (Camp(goldChance: 100, goldOffers: 5).priceType, Camp(goldChance: 100, goldOffers: 5).price)
        );
        // With two gold offers already there, a chance of 99 % must still end in coins each time.
        // One missing check of the limit would show at once in 400 draws.
        Assert.All(
            Enumerable.Range(0, 200),
            _ =>
                Assert.Equal(
                    (Currency.Coins, 1750),
                    (Camp(goldChance: 99, goldOffers: 2).priceType, Camp(goldChance: 99, goldOffers: 2).price)
                )
        );
        // The merchant's limit is one higher, so after two gold offers a third is still possible,
        // and at 99 % it is practically sure to appear among 50 draws.
        Assert.Contains(
            Enumerable.Range(0, 50),
            _ =>
                Account
                    .MerchantShop.getResultItem(ItemKey.Bandage, "2*99*8*1750", goldOffersSoFar: 2)
                    .priceType == Currency.Gold
        );
        Assert.DoesNotContain(
            Enumerable.Range(0, 50),
            _ =>
                Account
                    .MerchantShop.getResultItem(ItemKey.Bandage, "2*99*8*1750", goldOffersSoFar: 3)
                    .priceType == Currency.Gold
        );
    }

    /// <summary>
    /// With some skins, things below 70000 coins (effect 2) or 400 gold (effects 3 and 4) are free, unless the table says
    /// "no_free". The terms "2*100*399*1" mean: two pieces, with a chance of 100 % for 399 gold, otherwise for 1 coin.
    /// </summary>
    [Theory]
    [InlineData(3, "2*100*399*1", "0", 0)]
    [InlineData(4, "2*100*399*1", "0", 0)]
    [InlineData(3, "2*100*400*1", "0", 400)]
    [InlineData(3, "2*100*399*1", "no_free", 399)]
    [InlineData(2, "2*100*399*1", "0", 399)]
    [InlineData(2, "2*0*1*69999", "0", 0)]
    [InlineData(2, "2*0*1*70000", "0", 70000)]
    public void Cheap_offers_are_free_for_a_player_with_a_certain_skin(
        int effect,
        string terms,
        string charge,
        int price
    )
    {
        // The cases lie on both sides of each limit: 399 gold is free and 400 is not, 69999 coins
        // are free and 70000 are not. Effect 2 leaves a price in gold alone, and a chance of 0
        // forces the price in coins.
        WearSkin(group: SkinGroup.Shop, effect, value: 1.01f);
        Assert.Equal(
            price,
            Account
                .ShelterShop.getResultItem(
                    new GDEShopRootData { charge_key = charge },
                    ItemKey.Bandage,
                    terms,
                    goldOffersSoFar: 0
                )
                .price
        );
    }

    [Fact]
    public void The_camp_shop_saves_the_players_own_offers_but_not_those_of_a_visited_shop()
    {
        WearSkin(group: SkinGroup.Shop, effect: 4, value: 0);
        Account.ShelterShop.genNewShopList(isOwn: true);
        Account.ShelterShop.genNewShopList(isOwn: false);
        // ToList takes the keys and prices now, so that nothing done to the offers later can
        // change what is compared.
        var offers = Account.ShelterShop.curShopList.Select(o => (o.ItemKeyOnOffer, o.price)).ToList();
        const int most = Consts.const_shop_item_count + 2;
        Assert.Equal((most, most), (offers.Count, Account.ShelterShop.curOtherPlayerShopList.Count));
        Restart();
        Assert.Equal(offers, Account.ShelterShop.curShopList.Select(o => (o.ItemKeyOnOffer, o.price)));
        // The offers of a visited shop live only in memory, so they are gone after a restart.
        Assert.Empty(Account.ShelterShop.curOtherPlayerShopList);
    }

    [Fact]
    public void An_offer_is_paid_for_and_handed_over_once()
    {
        Give(ItemKey.Coins, 1000);
        // The bag may hold some of these items already, so the test compares differences and not
        // fixed counts.
        int coins = Held(ItemKey.Coins),
            bandages = Held(ItemKey.Bandage);
        var offer = Offer(300, Currency.Coins);
        Assert.True(offer.buyThisItem(ShopNames.Shelter));
        // The offer is marked as sold by the first purchase, and the second takes no coins and
        // hands over nothing.
        Assert.False(offer.buyThisItem(ShopNames.Shelter));
        Assert.Equal((coins - 300, bandages + 2), (Held(ItemKey.Coins), Held(ItemKey.Bandage)));

        // This costs as much as the player had before he spent 300, so he is 300 coins short. A
        // refused purchase must leave the offer unsold and the bag unchanged.
        var dear = Offer(coins, Currency.Coins);
        Assert.False(dear.buyThisItem(ShopNames.Shelter));
        Assert.Equal((false, bandages + 2), (dear.IsSold, Held(ItemKey.Bandage)));
    }

    [Fact]
    public void An_offer_that_comes_with_a_purchase_waits_until_the_payment_arrives()
    {
        var shop = Account.BodoShop;
        // An offer that comes with a purchase is found by the purchase's price in yuan
        var (first, second, other) = (
            Offer(ComesWithPurchase, ShopItemObj.ForCharge),
            Offer(ComesWithPurchase, ShopItemObj.ForCharge),
            Offer(50, Currency.Gold)
        );
        // The offer for gold gets the same price in yuan as the other two, so that only its
        // currency can keep the payment from marking it as sold.
        foreach (var offer in (ShopItemObj[])[first, second, other])
            offer.SetPurchaseAndEnd(yuan: "30", end: Registry.LastServerTime);
        shop.curBodoShopList = [first, second, other];
        // An offer of this kind can't be bought from the bag; only the payment reported below
        // sells it.
        Assert.False(first.buyThisItem(ShopNames.Bodo));

        shop.checkDoCharge(yuan: "30");
        // All three offers ended long before this time. The unpaid one is removed, while the two
        // paid ones have to outlast both their end and the restart.
        shop.checkTimeOver(Registry.LastServerTime.AddDays(300));
        Restart();
        Assert.Equal(
            [(true, "30"), (true, "30")],
            Account.BodoShop.curBodoShopList.Select(o => (o.IsSold, o.YuanOfPurchase))
        );
    }

    [Fact]
    public void Renewing_the_guild_shop_keeps_offers_that_were_paid_for()
    {
        var shop = Account.GuildShop;
        var paid = Offer(ComesWithPurchase, ShopItemObj.ForCharge);
        paid.SetPurchaseAndEnd(yuan: "60", end: Registry.LastServerTime);
        shop.curGuildShopList = [Offer(50, Currency.Gold), paid];
        shop.checkDoCharge(yuan: "60");
        shop.genNewShopList();
        // The paid offer comes on top of the six new ones and moves from second place to the
        // first.
        Assert.Equal((OffersOfGuild + 1, paid), (shop.curGuildShopList.Count, shop.curGuildShopList[0]));
    }

    [Fact]
    public void Few_offers_come_with_purchases_and_never_two_with_the_same()
    {
        for (int roll = 0; roll < 50; roll++)
        {
            // A new object for each roll starts without any purchase taken, since the rule against
            // taking one twice holds within a single object.
            var shop = new ChargeRoll();
            // The thirty charges repeat "0", "30" and "60" ten times each, so a shop that forgot
            // what it took would soon take one again. "0" means no purchase and must not be taken.
            var charges = Enumerable
                .Range(0, 30)
                .Select(i =>
                    i % 3 == 0 ? "0"
                    : i % 3 == 1 ? "30"
                    : "60"
                )
                .Where(shop.Takes)
                .ToList();
            Assert.True(
                charges.Count <= 2 && charges.Distinct().Count() == charges.Count && !charges.Contains("0")
            );
        }
    }

    /// <summary>
    /// Deriving from ShopWithCharges gives the test access to RollChargeOffer without filling a
    /// whole shop.
    /// </summary>
    private sealed class ChargeRoll : ShopWithCharges
    {
        public bool Takes(string charge) => RollChargeOffer(charge);
    }

    [Fact]
    public void Offers_that_end_while_the_player_looks_at_them_stay_a_few_minutes_but_not_past_midnight()
    {
        var shop = Account.BodoShop;
        var ended = Offer(50, Currency.Gold);
        ended.SetPurchaseAndEnd(yuan: Noted.None, end: new DateTime(2026, 3, 2, 20, 0, 0));
        shop.curBodoShopList = [ended];
        var now = new DateTime(2026, 3, 2, 22, 30, 0);
        shop.KeepEndedALittleLonger(now);
        // The new end counts from the given time, not from the old end at 20:00, and may fall
        // anywhere between three and five minutes later.
        Assert.InRange(ended.EndsAt, now.AddMinutes(3), now.AddMinutes(5));
        shop.KeepEndedALittleLonger(new DateTime(2026, 3, 2, 23, 59, 0));
        // The end from the first call has passed again by 23:59. Three more minutes would reach
        // 00:02, so the end is cut to the last second of the day.
        Assert.Equal(new DateTime(2026, 3, 2, 23, 59, 59), ended.EndsAt);
    }

    /// <summary>The tables also name items that don't exist. The shops must not offer them.</summary>
    [Fact]
    public void Shops_have_something_for_every_level()
    {
        (
            Registry.IsKitUpdateOut,
            Registry.IsCoreUpdateOut,
            Registry.IsMechUpdateOut,
            Registry.IsWingUpdateOut
        ) = (true, true, true, true);
        for (int level = 1; level <= 240; level += 7)
        {
            Player.curLevel = level;
            // This list is emptied first, so that offers from the level before can't be counted
            // among the new ones.
            Account.BodoShop.curBodoShopList.Clear();
            Account.BodoShop.genNewShopList(Registry.LastServerTime);
            Account.GuildShop.genNewShopList();
            Account.MerchantShop.genNewShopList(isFirstVisit: false);
            var offers = Account
                .BodoShop.curBodoShopList.Concat(Account.GuildShop.curGuildShopList)
                .Concat(Account.MerchantShop.curTripShopList)
                .ToList();
            // Each shop has to reach its full number, 21 together, so an unknown item must be
            // replaced and not merely left out.
            Assert.Equal(OffersOfBodo + OffersOfGuild + OffersOfMerchant, offers.Count);
            // The price is compared with 0 and not required to be positive, because an offer that
            // comes with a purchase has -1. The item's key is the message when an offer fails.
            Assert.All(
                offers,
                o => Assert.True(o.IsOfKnownItem && o.price != 0 && o.count > 0, o.ItemKeyOnOffer)
            );
        }
    }

    [Fact]
    public void Saved_offers_come_back_and_unknown_ones_are_dropped()
    {
        // key, count, price, currency, bought, share of the price, number of the set
        Save(
            "cur_shop_item_list",
            $"{ItemKey.Bandage},20,5,1,False,0.65,3|gone_item,1,9,2,False,0,1|{ItemKey.FirstAidKit},5,0,2,True,0,2"
        );
        Restart();
        Game.ExpectError("gone_item");
        var offers = Account.ShelterShop.curShopList;
        Assert.Equal(2, offers.Count);
        Assert.Equivalent(
            new
            {
                ItemKeyOnOffer = ItemKey.Bandage,
                count = 20,
                price = 5,
                IsSold = false,
                ShareOfPriceLeft = 0.65f,
                eq_group_type = 3,
            },
            offers[0]
        );
        Assert.Equivalent(
            new
            {
                ItemKeyOnOffer = ItemKey.FirstAidKit,
                count = 5,
                price = 0,
                IsSold = true,
                ShareOfPriceLeft = 0f,
                eq_group_type = 2,
            },
            offers[1]
        );
        // Saving what was loaded must give the same text without the unknown offer, so reading and
        // writing agree on the order and form of all seven values.
        Account.ShelterShop.saveCurShopList();
        Assert.Equal(
            $"{ItemKey.Bandage},20,5,1,False,0.65,3|{ItemKey.FirstAidKit},5,0,2,True,0,2",
            Saved("cur_shop_item_list")
        );
    }

    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 0)]
    public void The_merchants_first_visit_begins_with_two_cheap_offers(bool isFirst, int offers)
    {
        var merchant = Account.MerchantShop;
        merchant.genNewShopList(isFirst);
        // TakeWhile stops at the first other offer, so only cheap ones at the head of the list
        // count.
        var cheap = merchant.curTripShopList.TakeWhile(o =>
            o
                is {
                    ItemKeyOnOffer: ItemKey.Fuel,
                    count: TripShopService.CheapFuelCount,
                    price: TripShopService.CheapFuelPrice,
                    priceType: Currency.Coins,
                    ShareOfPriceLeft: 0.65f
                }
        );
        // The total is the same on both kinds of visit: the two cheap offers take places of the
        // list and don't lengthen it.
        Assert.Equal((offers, merchant.tripShopItemCount), (cheap.Count(), merchant.curTripShopList.Count));
        // The two cheap offers share one item, so only the offers after them are compared with
        // each other.
        Assert.Distinct(merchant.curTripShopList.Skip(offers).Select(o => o.ItemKeyOnOffer));
    }
}
