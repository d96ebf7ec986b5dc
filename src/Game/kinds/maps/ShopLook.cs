namespace EmberWilds;

/// <summary>What the looks of the shelter's shop do: the <c>effect_type</c> of a <see cref="SkinGroup.Shop"/>.</summary>
public static class ShopLook
{
    /// <summary>New goods come sooner.</summary>
    public const int FasterRestock = 1;

    // Now and then an offer costs nothing
    /// <summary>Now and then an offer for coins costs nothing.</summary>
    public const int FreeForCoins = 2;

    /// <summary>Now and then an offer for gold costs nothing.</summary>
    public const int FreeForGold = 3;

    /// <summary>Now and then an offer for gold costs nothing, and the shop has more offers.</summary>
    public const int FreeForGoldAndRoomy = 4;
}
