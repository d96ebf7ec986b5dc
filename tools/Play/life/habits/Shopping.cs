using EmberWilds;
using Engine;

namespace Play;

/// <summary>For the coins and the gold that he has earned he buys what makes him grow: food and stones for his pets, gear and tools.</summary>
internal sealed class Shopping(Hands hands, FeatureList features) : Habit(hands)
{
    private const int BodosShop = 301,
        Shop = 310,
        CoinsInReserve = 8000,
        GoldInReserve = 50;

    private static readonly HashSet<string> Wanted =
    [
        ItemKey.PetFood,
        ItemKey.PetAdvance,
        ItemKey.PetBreak,
        ItemKey.GearAdvance,
        ItemKey.GearBreak,
        ItemKey.BodyToolFood,
    ];

    public override void SeeToIt()
    {
        if (features.GoTo(Shop))
            foreach (var row in Hands.Shown<ShopRow>())
                Buy(row, row.shopItemObj, row.buy_btn.Get<Component>());
        if (features.GoTo(BodosShop))
            foreach (var row in Hands.Shown<GiftShopRow>())
                Buy(row, row.shopItemObj, row.buyBtn);
        Hands.ComeToRest();
    }

    private void Buy(Component row, ShopItemObj offer, Component key)
    {
        int reserve = offer.priceType == Currency.Gold ? GoldInReserve : CoinsInReserve;
        if (
            Wanted.Contains(offer.collectObj.data_key)
            && !offer.hasBuy
            && offer.price > 0
            && Purse.Held(offer.priceType) - offer.price > reserve
        )
            Hands.TapKeyOf(row, key);
    }
}
