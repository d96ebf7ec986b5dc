namespace EmberWilds;

/// <summary>How far a place for gear or pets has been broken through.</summary>
/// <remarks>Experience fills the sub-levels of a level, then a break opens the next.</remarks>
public abstract class BreakRecord
{
    private const int ExperienceOfSubLevel = 10;
    public const int LastLevel = 20;

    /// <summary>How many breaks it has had.</summary>
    public int curLevel;

    /// <summary>That of the present level.</summary>
    public int curExp;

    /// <summary>Experience that fills the level.</summary>
    public int maxExp;

    /// <summary>The level is full: only a break leads on.</summary>
    public bool isMustBreak;

    /// <summary>Only a break leads on.</summary>
    public ref bool NeedsBreak => ref isMustBreak;
    public bool isMaxLevel;

    /// <summary>Sub-levels reached on all levels.</summary>
    public int curSubLevel;

    /// <inheritdoc cref="curSubLevel"/>
    public ref int SubLevelsInAll => ref curSubLevel;

    protected BreakRecord(int level, int experience)
    {
        (curLevel, curExp) = (level, experience);
        updateNow();
    }

    /// <summary>The number of sub-levels by level.</summary>
    protected abstract int[] SubLevels { get; }

    protected abstract void Save();

    /// <summary>Works out anew what follows from level and experience.</summary>
    public void updateNow()
    {
        maxExp = SubLevels[Math.Clamp(curLevel, 0, LastLevel)] * ExperienceOfSubLevel;
        NeedsBreak = curExp == maxExp;
        isMaxLevel = curLevel == LastLevel;
        SubLevelsInAll = SubLevelsBelow(curLevel) + curExp / ExperienceOfSubLevel;
    }

    /// <summary>Those of all lower levels together.</summary>
    protected int SubLevelsBelow(int level)
    {
        int sum = 0;
        for (int i = 0; i < Math.Min(level, SubLevels.Length); i++)
            sum += SubLevels[i];
        return sum;
    }

    /// <summary>Callers add what ends on the full level; nothing stops it here.</summary>
    public void getExp(int exp)
    {
        curExp += exp;
        Changed();
    }

    /// <summary>The next level begins, without any progress.</summary>
    public void breakNow()
    {
        curLevel++;
        curExp = 0;
        Changed();
    }

    private void Changed()
    {
        updateNow();
        Registry.Player?.ComputeBonusesAndStats();
        Save();
    }

    /// <summary>The rarity whose colour stands for the level.</summary>
    protected int RarityOfLevel => Util.RarityOfStep(curLevel);

    /// <summary>All places' levels and experience from their saved text.</summary>
    public static IEnumerable<(int Level, int Experience)> Read(string saved, int places)
    {
        var records = new SavedRecord("breaks", saved, separator: '#');
        return Enumerable
            .Range(0, places)
            .Select(place => records.Group(place))
            .Select(record => (Math.Min(LastLevel, record.Amount(0)), record.Amount(1)));
    }
}
