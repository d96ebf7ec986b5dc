/*
 * Numbers the chapter difficulties from 1 to 15 without a gap; they are plain int constants, so 0,
 * the default of an int, matches none of them.
 */
namespace EmberWilds;

/// <summary>The difficulties of the chapters.</summary>
public static class Difficulty
{
    public const int Normal = 1;
    public const int Hard = 2;
    public const int Nightmare = 3;
    public const int Cruel = 4;
    public const int Hell = 5;
    public const int Merciless = 6;
    public const int Purgatory = 7;
    public const int Legend = 8;
    public const int Peak = 9;
    public const int Torment = 10;
    public const int Devil = 11;
    public const int Annihilation = 12;
    public const int Fading = 13;
    public const int Silence = 14;

    public const int Ruin = 15;
}
