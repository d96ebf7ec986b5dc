namespace EmberWilds;

/// <summary>The four shops by number, and what the player's purchases there are called.</summary>
public static class ShopNames
{
    public const int Shelter = 1,
        Travelling = 2,
        Bodo = 3,
        Guild = 4;

    /// <summary>What the server's log calls a purchase there.</summary>
    public static string Purchase(int shop, bool isVisiting)
    {
        if (isVisiting)
            return "他人商店购买";
        return shop switch
        {
            Guild => "联盟商店购买",
            Bodo => "Bodo商店购买",
            Travelling => "游荡商人购买",
            _ => "商店购买",
        };
    }
}
