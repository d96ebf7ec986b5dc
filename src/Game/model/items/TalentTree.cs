namespace EmberWilds;

/// <summary>Which cells of the talent tree are open. A cell holds one talent, or a pair of which one is chosen.</summary>
public static class TalentTree
{
    private const int Full = 5;
    private const int PointsOfFirstRow = 5,
        PointsOfRowAbove = 10;

    /// <summary>The numbers are those that the talent window tells cells by.</summary>
    public enum Cell
    {
        Open = 1,
        NeedsTalentAbove = 2,
        NeedsFirstRow = 3,
        NeedsRowAbove = 4,
        FirstIsChosen = 7,
        SecondIsChosen = 8,
    }

    /// <param name="column">From 1.</param>
    /// <param name="row">From 1.</param>
    public static Cell Of(TalentListObj talents, int column, int row)
    {
        List<TalentObj> Talents(int c, int r) =>
            (
                c == 1 ? talents.col_1_arr
                : c == 2 ? talents.col_2_arr
                : talents.col_3_arr
            )["row_" + (r - 1)];

        if (row == 1)
            return Cell.Open;
        if (row == 2 && column == 3)
            return Talents(1, 1)[0].curLevel + Talents(2, 1)[0].curLevel >= PointsOfFirstRow
                ? Cell.Open
                : Cell.NeedsFirstRow;
        if (!Talents(column, row - 1).Exists(t => t.curLevel >= Full))
            return Cell.NeedsTalentAbove;
        if (row == 2)
            return Cell.Open;
        if (Enumerable.Range(1, 3).Sum(c => Talents(c, row - 1).Sum(t => t.curLevel)) < PointsOfRowAbove)
            return Cell.NeedsRowAbove;
        return Talents(column, row) switch
        {
            [{ curLevel: > 0 }, _] => Cell.FirstIsChosen,
            [_, { curLevel: > 0 }] => Cell.SecondIsChosen,
            _ => Cell.Open,
        };
    }
}
