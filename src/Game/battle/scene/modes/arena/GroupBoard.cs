/*
 * Turns the rows of a hunting group into the ranking text and the bars behind it. The caller sorts
 * its list in place first and then hands it to both Text and Lines, which rely on that order and
 * do not check it. Both stop after the same number of rows, and the bars begin with an empty entry
 * for the title line, so bar and text line stay level.
 */
using System.Text;

namespace EmberWilds;

/// <summary>The ranking of the player's hunting group, as the HUD shows it in an arena.</summary>
public static class GroupBoard
{
    private const int RowsShown = 7;
    private const string OthersColour = "[51F1FF]";

    public const string OwnColour = "[44FF45]";

    /// <summary>
    /// Puts the highest score first. Equal scores are ordered by userid, since List.Sort is not
    /// stable and tied rows could otherwise change places from one refresh to the next.
    /// </summary>
    public static void Sort(List<RankDataForOnePlayer> rows) =>
        rows.Sort(
            static (a, b) =>
                a.rankValue == b.rankValue
                    ? string.CompareOrdinal(a.userid, b.userid)
                    : b.rankValue.CompareTo(a.rankValue)
        );

    public static string Text(IEnumerable<RankDataForOnePlayer> sorted, string ownId)
    {
        var text = new StringBuilder($"{OthersColour}{LangUtil.getStr("小组排名:")}[-]\n");
        foreach (var (i, row) in sorted.Take(RowsShown).Index())
        {
            string colour = row.userid == ownId ? OwnColour : OthersColour;
            string name = PlayerName.IsMissing(row.displayName) ? LangUtil.getStr("未起名") : row.displayName;
            text.Append($"{colour}{i + 1}. {name}   [i]{row.rankValue}{LangUtil.getStr("分")}[i]\n[-]");
        }
        return text.ToString();
    }

    /// <summary>The bars behind the text.</summary>
    public static IReadOnlyList<BoardLine> Lines(IEnumerable<RankDataForOnePlayer> sorted, string ownId) =>
        [
            default,
            .. sorted.Take(RowsShown).Select(row => new BoardLine(row.rankValue, IsOwn: row.userid == ownId)),
        ];
}
