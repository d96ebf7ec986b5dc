/*
 * Buys from up to three shops, passing over a shop that can't be reached. SeeToIt opens them in
 * turn and collects the rows on show; the shops differ in where a row keeps its key, but all rows
 * end in Buy. Buy taps the key when the item is wanted, unsold, has a price above zero and leaves
 * the reserve untouched.
 */
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Buys things that make the player stronger, for the coins and the gold that he has earned.</summary>
internal sealed class Shopping(Hands hands, FeatureList features) : Habit(hands)
{
    /// <summary>
    /// What is left must be more than the reserve, not equal to it: an offer for 500 coins needs at
    /// least 8501.
    /// </summary>
    private const int CoinsInReserve = 8000,
        GoldInReserve = 50;

    private static readonly HashSet<int> Kinds =
    [
        ItemKind.Box,
        ItemKind.Pet,
        ItemKind.Stone,
        ItemKind.Gem,
        ItemKind.Core,
        ItemKind.Kit,
        ItemKind.BodyToolMaterial,
        ItemKind.KitMaterial,
        ItemKind.MechMaterial,
        ItemKind.WingMaterial,
    ];

    private static readonly HashSet<string> Wanted =
    [
        ItemKey.PetFood,
        ItemKey.PetAdvance,
        ItemKey.PetBreak,
        ItemKey.GearAdvance,
        ItemKey.GearBreak,
        ItemKey.PetTicket,
        ItemKey.StoneTicket,
        ItemKey.CoreTicket,
    ];

    private static V_Bodo_Shop_UI Bodo => Hud.BodoShopWindow;

    public override void SeeToIt()
    {
        if (features.GoTo(FeatureKind.Shop))
            BuyFromRows();
        if (features.GoTo(FeatureKind.Merchant) && Hands.Visit(System_Name_All.trip_shop))
            BuyFromRows();
        // The rows are gone through once before the first refresh, then again after each refresh
        // that could be tapped.
        if (features.GoTo(FeatureKind.BodoShop))
            do foreach (var row in Hands.Shown<GiftShopRow>())
                Buy(row, row.shopItemObj, row.buyBtn);
            while (Bodo.curRefreshCount > 0 && Hands.Tap(Bodo.uiRefreshBtn));
        Hands.CloseEverything();
        Hands.GoHome();
    }

    private void BuyFromRows()
    {
        foreach (var row in Hands.Shown<ShopRow>())
            Buy(row, row.shopItemObj, row.buy_btn.Get<Component>());
    }

    private void Buy(Component row, ShopItemObj offer, Component key)
    {
        // A currency other than gold is held to the coin reserve.
        int reserve = offer.priceType == Currency.Gold ? GoldInReserve : CoinsInReserve;
        if (
            IsWanted(offer.Item)
            && !offer.IsSold
            && offer.price > 0
            && Purse.Held(offer.priceType) - offer.price > reserve
        )
            Hands.TapKeyOf(row, key);
    }

    /// <summary>
    /// The level and worth checks bind only to weapons and equipment; a listed kind or key is
    /// enough alone.
    /// </summary>
    private bool IsWanted(CollectObj item) =>
        Kinds.Contains(item.Record.type)
        || Wanted.Contains(item.Key)
        || item is { Record: { type: ItemKind.Weapon or ItemKind.Equipment, rarity: >= Rarity.Orange } }
            && item.EquipRecord!.level <= Player.curLevel
            && GearWorth.IsBetter(item);
}
