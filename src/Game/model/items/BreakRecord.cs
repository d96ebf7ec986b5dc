/*
 * Keeps the level and experience of one slot and derives from them the limit, the flags and the
 * count of sub-levels. Subclasses supply the table of sub-levels, the count below a level and the
 * saving. Experience and breakthroughs both end in Changed, which refreshes the derived fields,
 * then the player's stats, then the saved record.
 */
namespace EmberWilds;

/// <summary>How far a slot for gear or for a pet has grown.</summary>
public abstract class BreakRecord
{
    private const int ExperienceOfSubLevel = 10;
    public const int LastLevel = 20;

    /// <summary>How many breakthroughs the slot has had.</summary>
    public int curLevel;

    public int curExp;

    public int maxExp;

    public bool isMustBreak;

    public ref bool NeedsBreak => ref isMustBreak;
    public bool isMaxLevel;

    public int curSubLevel;

    public ref int SubLevelsInAll => ref curSubLevel;

    protected BreakRecord(int level, int experience)
    {
        (curLevel, curExp) = (level, experience);
        // Runs the subclass's SubLevels and SubLevelsBelow before the subclass's constructor body,
        // so they mustn't depend on anything set there.
        updateNow();
    }

    protected abstract int[] SubLevels { get; }

    protected abstract void Save();

    public void updateNow()
    {
        maxExp = SubLevels[Math.Clamp(curLevel, 0, LastLevel)] * ExperienceOfSubLevel;
        // Tests for equality, so experience beyond the limit would not ask for a breakthrough.
        NeedsBreak = curExp == maxExp;
        isMaxLevel = curLevel == LastLevel;
        // Only full tens count: 37 experience adds 3 sub-levels to those of the levels below.
        SubLevelsInAll = SubLevelsBelow(curLevel) + curExp / ExperienceOfSubLevel;
    }

    protected abstract int SubLevelsBelow(int level);

    protected int CountSubLevels(int level)
    {
        int sum = 0;
        // Level 3 adds up entries 0, 1 and 2; the sub-levels of the current level are left out.
        for (int i = 0; i < Math.Min(level, SubLevels.Length); i++)
            sum += SubLevels[i];
        return sum;
    }

    /// <summary>Callers never add more than the level needs; there is no limit here.</summary>
    public void getExp(int exp)
    {
        curExp += exp;
        Changed();
    }

    public void breakNow()
    {
        // Neither NeedsBreak nor isMaxLevel is tested here; that is up to the caller.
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

    protected int RarityOfLevel => Util.RarityOfStep(curLevel);

    public static IEnumerable<(int Level, int Experience)> Read(string saved, int places)
    {
        var records = new SavedRecord("breaks", saved, separator: '#');
        return Enumerable
            .Range(0, places)
            .Select(place => records.Group(place))
            .Select(record => (Math.Min(LastLevel, record.Amount(0)), record.Amount(1)));
    }
}
