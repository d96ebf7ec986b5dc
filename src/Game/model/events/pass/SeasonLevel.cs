namespace EmberWilds;

/// <summary>How far a player has come in the season.</summary>
/// <param name="Exp">Inside the level. A large gain can leave more than a level needs; the next gain turns it into one.</param>
public readonly record struct SeasonLevel(int Level, int Exp)
{
    public const int Last = 80,
        ExpOfLevel = 100;
    private const int ExpOfPack = 400,
        LevelsOfPack = 4;

    public bool IsLast => Level >= Last;

    /// <summary>What the level bar shows.</summary>
    public float ShareOfLevel => Exp % ExpOfLevel / (float)ExpOfLevel;

    /// <summary>One gain raises one level, except for the pack that is worth four. Less than nothing takes levels away.</summary>
    /// <param name="tellsEveryone">The last level is reached, and all players hear of it. Several levels at once tell it only when they would lead beyond the last.</param>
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

    /// <summary>Levels that come with a pass. What lies beyond the last one is lost.</summary>
    /// <param name="tellsEveryone">As for <see cref="Gain"/>.</param>
    public SeasonLevel Rise(int levels, out bool tellsEveryone)
    {
        tellsEveryone = !IsLast && Level + levels > Last;
        return tellsEveryone ? new(Last, Exp: 0) : this with { Level = Math.Min(Level + levels, Last) };
    }

    /// <summary>Gold for as many levels; the experience in this one counts, and may be worth more than the first.</summary>
    public int PriceOf(int levels) => Math.Max(0, levels * ExpOfLevel - Exp);

    private SeasonLevel Lose(int exp)
    {
        int level = Level - exp / ExpOfLevel,
            rest = Exp - exp % ExpOfLevel;
        return Exp >= exp ? new(Math.Max(1, level), rest) : new(Math.Max(1, level - 1), rest + ExpOfLevel);
    }
}
