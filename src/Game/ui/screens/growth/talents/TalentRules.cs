namespace EmberWilds;

/// <summary>Why a talent can't be raised.</summary>
public enum TalentLock
{
    None,

    /// <summary>The talent above isn't high enough.</summary>
    Above,

    /// <summary>Too few points were spent in the first row.</summary>
    FirstRow,

    /// <summary>Too few points were spent in the row above, all columns together.</summary>
    RowTotal,

    /// <summary>The other talent of the pair was chosen.</summary>
    Rival,
}

/// <summary>The rules by which the cells in the tree of talents open.</summary>
public static class TalentRules
{
    public const int PlayerLevelToOpen = 5,
        Columns = 3,
        Rows = Consts.TalentRows;
    private const int LevelsToOpenNext = 5,
        PointsOfRowAbove = 10;

    /// <summary>Returns the cells of a column, each with one talent or a pair.</summary>
    public static Dictionary<string, List<TalentObj>> Column(TalentListObj tree, int column) =>
        column switch
        {
            1 => tree.FirstColumn,
            2 => tree.SecondColumn,
            _ => tree.ThirdColumn,
        };

    /// <summary>Columns and rows count from 1.</summary>
    public static List<TalentObj> Cell(TalentListObj tree, int column, int row) =>
        Column(tree, column)[$"row_{row - 1}"];

    /// <summary>Whether the tree has no cell here: the third column begins one row lower.</summary>
    public static bool IsHidden(int column, int row) => column == Columns && row == 1;

    public static TalentLock LockOf(TalentListObj tree, TalentObj talent)
    {
        var (column, above) = (talent.col, talent.row - 1);
        if (above == 0)
            return TalentLock.None;
        if (IsHidden(column, above))
            return Points(ofColumn: 1, above) + Points(ofColumn: 2, above) >= LevelsToOpenNext
                ? TalentLock.None
                : TalentLock.FirstRow;
        if (!Cell(tree, column, above).Exists(other => other.curLevel >= LevelsToOpenNext))
            return TalentLock.Above;
        if (above > 1 && Enumerable.Range(1, Columns).Sum(each => Points(each, above)) < PointsOfRowAbove)
            return TalentLock.RowTotal;
        bool hasRival = Cell(tree, column, talent.row).Exists(other => other != talent && other.curLevel > 0);
        return hasRival && talent.curLevel == 0 ? TalentLock.Rival : TalentLock.None;

        int Points(int ofColumn, int row) => Cell(tree, ofColumn, row).Sum(each => each.curLevel);
    }

    public static bool CanLearn(TalentListObj tree) =>
        tree.FreePoints > 0
        && Enumerable
            .Range(1, Columns)
            .SelectMany(column => Column(tree, column).Values)
            .SelectMany(cell => cell)
            .Any(talent => MayRise(tree, talent));

    public static bool IsAtTop(TalentObj talent) => talent.curLevel >= talent.Record.max_level;

    /// <summary>Whether the talent is open and below its top level.</summary>
    public static bool MayRise(TalentListObj tree, TalentObj talent) =>
        !IsAtTop(talent) && LockOf(tree, talent) == TalentLock.None;
}
