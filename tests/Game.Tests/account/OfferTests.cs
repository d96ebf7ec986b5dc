/*
 * Checks when sales may start and how long they hold their place. Account keeps two sets on sale,
 * and two slots for special sales, whose second slot uses the fields ending in 2. A refused offer
 * returns false, so the tests call the same method again after moving the clock or restarting.
 */
namespace EmberWilds.Tests;

/// <summary>Each <c>Offer…</c> method tries to start a sale, and returns whether it has.</summary>
public class OfferTests : AccountGame
{
    [Fact]
    public void Sets_are_offered_two_at_a_time_from_a_certain_level_on()
    {
        Player.curLevel = 19;
        Assert.False(Account.OfferSet());
        Player.curLevel = 55;
        Assert.True(Account.OfferSet());
        Assert.Equal((1, 4), (Account.FirstSetOnSale, Account.SecondSetOnSale));
        Assert.False(Account.OfferSet());

        SetTime(Registry.LastServerTime.AddHours(13));
        Restart();
        // The level was never saved, so the restart has lost it and it must be set again before
        // the offer.
        Player.curLevel = 55;
        Assert.True(Account.OfferSet());
        Assert.Equal((2, 3), (Account.FirstSetOnSale, Account.SecondSetOnSale));
        SetTime(Registry.LastServerTime.AddHours(13));
        Assert.False(Account.OfferSet());
    }

    [Fact]
    public void Two_special_sales_can_run_at_once_if_they_are_of_different_kinds()
    {
        Assert.True(Account.OfferSale(SaleKind.PinkStone));
        Assert.False(Account.OfferSale(SaleKind.PinkStone));
        Assert.True(Account.OfferSale(SaleKind.GemsUnlocked));
        // Both slots are taken now, so even a third kind is refused.
        Assert.False(Account.OfferSale(SaleKind.RedPet));
        Assert.Equal((328, 60), (Account.spSellPrice, Account.spSellPrice2));
        Assert.Equal(
            [
                ItemKey.RedStoneBox,
                ItemKey.OrangeStoneBox,
                ItemKey.GoldStoneBox,
                ItemKey.GoldStoneBox,
                ItemKey.Gold,
            ],
            Account.spSellItemList.Select(i => i.Key)
        );
        Assert.Equal([2, 2, 2, 500], Account.spSellItemList2.Select(i => i.count));
    }

    [Fact]
    public void A_sale_that_was_paid_for_waits_until_the_player_takes_it()
    {
        Account.OfferSale(SaleKind.ShelterSkin);
        Account.spSellGetType = SpecialSale.Bought;
        // The paid state is set only in memory, so it must be saved before the restart reads the
        // sale back.
        SaveUtil.SaveSpecialSale();
        SetTime(Registry.LastServerTime.AddDays(3));
        Restart();
        Assert.Equal(
            (SaleKind.ShelterSkin, 198, 5),
            (Account.spSellType, Account.spSellPrice, Account.spSellItemList.Count)
        );
        // The paid sale still holds the first slot after three days, so no new one may replace it.
        Assert.False(Account.isGenNewSpSell1(SaleKind.RedPet));
    }
}
