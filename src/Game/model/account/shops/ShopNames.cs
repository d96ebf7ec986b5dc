namespace EmberWilds;

/// <summary>The numbers of the four shops, and how the server's log names purchases there.</summary>
public static class ShopNames
{
    public const int Shelter = 1,
        Travelling = 2,
        Bodo = 3,
        Guild = 4;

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
