namespace EmberWilds;

/// <summary>How far a slot for gear or for a pet has grown.</summary>
/// <remarks>Experience fills the sub-levels of a level, then a breakthrough opens the next.</remarks>
public abstract class BreakRecord
{
    private const int ExperienceOfSubLevel = 10;
    public const int LastLevel = 20;

    /// <summary>How many breakthroughs the slot has had.</summary>
    public int curLevel;

    /// <summary>The experience in the present level.</summary>
    public int curExp;

    /// <summary>How much experience the present level needs.</summary>
    public int maxExp;

    /// <summary>Whether the level is full, so that only a breakthrough opens the next.</summary>
    public bool isMustBreak;

    /// <inheritdoc cref="isMustBreak"/>
    public ref bool NeedsBreak => ref isMustBreak;
    public bool isMaxLevel;

    /// <summary>How many sub-levels the slot has reached, counted over all levels.</summary>
    public int curSubLevel;

    /// <inheritdoc cref="curSubLevel"/>
    public ref int SubLevelsInAll => ref curSubLevel;

    protected BreakRecord(int level, int experience)
    {
        (curLevel, curExp) = (level, experience);
        updateNow();
    }

    /// <summary>How many sub-levels each level has.</summary>
    protected abstract int[] SubLevels { get; }

    protected abstract void Save();

    /// <summary>Computes what follows from the level and the experience.</summary>
    public void updateNow()
    {
        maxExp = SubLevels[Math.Clamp(curLevel, 0, LastLevel)] * ExperienceOfSubLevel;
        NeedsBreak = curExp == maxExp;
        isMaxLevel = curLevel == LastLevel;
        SubLevelsInAll = SubLevelsBelow(curLevel) + curExp / ExperienceOfSubLevel;
    }

    /// <summary>Returns how many sub-levels all lower levels have together.</summary>
    protected int SubLevelsBelow(int level)
    {
        int sum = 0;
        for (int i = 0; i < Math.Min(level, SubLevels.Length); i++)
            sum += SubLevels[i];
        return sum;
    }

    /// <summary>Adds experience. Callers never add more than the level needs; there is no limit here.</summary>
    public void getExp(int exp)
    {
        curExp += exp;
        Changed();
    }

    /// <summary>Begins the next level, without any experience.</summary>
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

    /// <summary>Reads the level and the experience of all slots from the saved text.</summary>
    public static IEnumerable<(int Level, int Experience)> Read(string saved, int places)
    {
        var records = new SavedRecord("breaks", saved, separator: '#');
        return Enumerable
            .Range(0, places)
            .Select(place => records.Group(place))
            .Select(record => (Math.Min(LastLevel, record.Amount(0)), record.Amount(1)));
    }
}
