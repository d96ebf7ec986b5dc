using System.Globalization;

namespace EmberWilds;

/// <summary>How far the player is in one kind of achievement, and which rewards were claimed.</summary>
public partial class AchieveCurInfo
{
    public const int NotReached = 1,
        Claimable = 2,
        Claimed = 3;

    public int type;

    /// <summary>The level that the player works on; all below it are reached.</summary>
    public int curLevel;

    public bool isNew;

    public List<int> hasGetRewardList = [];

    /// <summary>A copy of the current level's record, with its texts filled in.</summary>
    public GDEAchieveRootData baseData;

    /// <inheritdoc cref="baseData"/>
    public ref GDEAchieveRootData Record => ref baseData;

    /// <param name="claimedLevels">The levels whose rewards were claimed, joined by "*".</param>
    public AchieveCurInfo(int achieveKind, int level, GDEAchieveRootData row, string claimedLevels)
    {
        (this.type, curLevel, Record) = (achieveKind, level, row.DeepClone());
        initColString();
        hasGetRewardList = new SavedRecord("claimed achievements", claimedLevels, separator: '*')
            .Amounts()
            .FindAll(claimed => claimed > 0);
    }

    public bool IsComplete => curLevel > Record.max_level;

    public void updateCurInfo(int level, GDEAchieveRootData row)
    {
        (curLevel, Record, isNew) = (level, row.DeepClone(), true);
        initColString();
    }

    public void initColString() => AchieveObj.FillTexts(Record);

    public void getOneReward(int level) => hasGetRewardList.Add(level);

    public string printSaveKey()
    {
        string claimed = string.Concat(
            hasGetRewardList.Select(level => "*" + level.ToString(CultureInfo.InvariantCulture))
        );
        return $"ach_{type},{curLevel},0{claimed}"; // the 0 is no level: it only begins the list
    }

    public int getRewardType(GDEAchieveRootData row) =>
        row.level >= curLevel ? NotReached
        : hasGetRewardList.Contains(row.level) ? Claimed
        : Claimable;
}
