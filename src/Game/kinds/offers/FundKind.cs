/*
 * Numbers the growth funds from 1 to 13 without a gap, which fits the detail of a
 * PurchaseKind.GrowthFund purchase: a fund's number, counted from 1.
 */
namespace EmberWilds;

/// <summary>The growth funds, by what they ask for.</summary>
public static class FundKind
{
    public const int Levels = 1;
    public const int Chapters = 2;
    public const int Abyss = 3;
    public const int LaterChapters = 4;
    public const int LaterAbyss = 5;
    public const int Mine = 6;
    public const int LaterLevels = 7;
    public const int LastAbyss = 8;
    public const int LaterMine = 9;
    public const int NightmareMine = 10;
    public const int LaterNightmareMine = 11;
    public const int NightmareAbyss = 12;
    public const int LaterNightmareAbyss = 13;
}
