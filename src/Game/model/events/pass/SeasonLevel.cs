namespace EmberWilds;

/// <summary>The player's level in the season, and the experience inside that level.</summary>
/// <param name="Exp">The experience inside the level.</param>
public readonly record struct SeasonLevel(int Level, int Exp)
{
    public const int Last = 80,
        ExpOfLevel = 100;
    private const int ExpOfPack = 400,
        LevelsOfPack = 4;

    public bool IsLast => Level >= Last;

    public float ShareOfLevel => Exp % ExpOfLevel / (float)ExpOfLevel;

    /// <summary>
    /// Adds experience. One gain raises the level by one at most; only the pack with 400 experience raises it by four.
    /// </summary>
    /// <param name="tellsEveryone">Whether all players are told that the last level is reached.</param>
    public SeasonLevel Gain(int exp, out bool tellsEveryone)
    {
        tellsEveryone = false;
        if (IsLast)
            return this;
        if (exp < 0)
            return Lose(-exp);
        if (exp == ExpOfPack)
        {
            tellsEveryone = Level + LevelsOfPack > Last;
            return this with { Level = Math.Min(Level + LevelsOfPack, Last) };
        }
        if (exp < ExpOfLevel - Exp)
            return this with { Exp = Exp + exp };
        tellsEveryone = Level + 1 == Last;
        return new(Level + 1, Exp: tellsEveryone ? 0 : Exp + exp - ExpOfLevel);
    }

    /// <summary>Adds levels.</summary>
    public SeasonLevel Rise(int levels, out bool tellsEveryone)
    {
        tellsEveryone = !IsLast && Level + levels > Last;
        return tellsEveryone ? new(Last, Exp: 0) : this with { Level = Math.Min(Level + levels, Last) };
    }

    /// <summary>Returns the price of some levels in gold.</summary>
    public int PriceOf(int levels) => Math.Max(0, levels * ExpOfLevel - Exp);

    private SeasonLevel Lose(int exp)
    {
        int level = Level - exp / ExpOfLevel,
            rest = Exp - exp % ExpOfLevel;
        return Exp >= exp ? new(Math.Max(1, level), rest) : new(Math.Max(1, level - 1), rest + ExpOfLevel);
    }
}
