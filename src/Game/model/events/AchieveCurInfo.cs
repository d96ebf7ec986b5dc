using System.Globalization;

namespace EmberWilds;

/// <summary>How far the player is in one kind of achievement, and which rewards have been taken.</summary>
public partial class AchieveCurInfo
{
    /// <summary>What has become of a level's reward: <see cref="getRewardType"/> tells it.</summary>
    public const int NotReached = 1,
        Claimable = 2,
        Claimed = 3;

    /// <summary>An <see cref="AchieveKind"/>.</summary>
    public int type;

    /// <summary>The level that is worked on; all below are reached.</summary>
    public int curLevel;

    /// <summary>A level has been reached since the window was last open.</summary>
    public bool isNew;

    /// <summary>Levels whose reward was taken.</summary>
    public List<int> hasGetRewardList = [];

    /// <summary>A copy of the current level's row, its texts filled in.</summary>
    public GDEAchieveRootData baseData;

    /// <inheritdoc cref="baseData"/>
    public ref GDEAchieveRootData Record => ref baseData;

    /// <param name="claimedLevels">Levels whose rewards have been taken, joined by "*".</param>
    public AchieveCurInfo(int achieveKind, int level, GDEAchieveRootData row, string claimedLevels)
    {
        (this.type, curLevel, Record) = (achieveKind, level, row.DeepClone());
        initColString();
        hasGetRewardList = new SavedRecord("claimed achievements", claimedLevels, separator: '*')
            .Amounts()
            .FindAll(claimed => claimed > 0);
    }

    /// <summary>Every level is reached.</summary>
    public bool IsComplete => curLevel > Record.max_level;

    /// <summary>The achievement works on the next level, which is news.</summary>
    public void updateCurInfo(int level, GDEAchieveRootData row)
    {
        (curLevel, Record, isNew) = (level, row.DeepClone(), true);
        initColString();
    }

    public void initColString() => AchieveObj.FillTexts(Record);

    /// <summary>The reward of this level was taken.</summary>
    public void getOneReward(int level) => hasGetRewardList.Add(level);

    /// <summary>Its entry in the save.</summary>
    public string printSaveKey()
    {
        string claimed = string.Concat(
            hasGetRewardList.Select(level => "*" + level.ToString(CultureInfo.InvariantCulture))
        );
        return $"ach_{type},{curLevel},0{claimed}"; // the list of levels begins with a 0, which is none
    }

    /// <summary><see cref="NotReached"/>, <see cref="Claimable"/> or <see cref="Claimed"/>.</summary>
    public int getRewardType(GDEAchieveRootData row) =>
        row.level >= curLevel ? NotReached
        : hasGetRewardList.Contains(row.level) ? Claimed
        : Claimable;
}
