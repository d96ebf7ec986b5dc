namespace EmberWilds;

/// <summary>The facilities of the shelter that have looks, numbered like the tabs of the workshop.</summary>
public static class SkinGroup
{
    public const int Science = 1,
        Motorcycle = 2,
        Craftsman = 3,
        Shop = 4,
        Shelter = 5,
        Ranking = 6,
        StoneBench = 7,
        Bed = 8,
        PiggyBank = 9,
        LetterBox = 10,
        GemBench = 11;
}
