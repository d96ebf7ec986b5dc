namespace EmberWilds;

/// <summary>What the skins of the shelter's shop do: the <c>effect_type</c> of their records.</summary>
public static class ShopLook
{
    public const int FasterRestock = 1;

    // Looks that sometimes make an offer free
    public const int FreeForCoins = 2;

    public const int FreeForGold = 3;

    public const int FreeForGoldAndRoomy = 4;
}
