namespace EmberWilds;

/// <summary>The facilities of the shelter that have skins, numbered like the tabs of the workshop.</summary>
public static class SkinGroup
{
    public const int Science = 1;
    public const int Motorcycle = 2;
    public const int Craftsman = 3;
    public const int Shop = 4;
    public const int Shelter = 5;
    public const int Ranking = 6;

    /// <summary>The bench where accessories are merged.</summary>
    public const int StoneBench = 7;
    public const int Bed = 8;
    public const int PiggyBank = 9;
    public const int LetterBox = 10;

    /// <summary>The bench where gems are merged.</summary>
    public const int GemBench = 11;
}
