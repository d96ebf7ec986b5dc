/*
 * Saves buffs, talents, research and guild skills as levels or seconds in text, and builds the
 * objects again on loading. Talents have one record per column, whereas research and guild skills
 * put all columns into one record through the shared Columns and ReadColumns. Positions carry the
 * meaning, so the order of rows and columns must not change between saving and loading. Dictionary
 * keys count from 0, but the keys of game data count from 1.
 */
using System.Globalization;

namespace EmberWilds;

// Talents, research and guild skills are saved by column and row
public static partial class SaveUtil
{
    private const string BuffsKey = "p_c_buffList",
        ScienceKey = "science_data",
        GuildSkillsKey = "guild_skill_data";
    /// <summary>
    /// Six blank rows after the real ones, so that rows added to the game later read as level 0.
    /// </summary>
    private const string RoomForTalents = "0,0|0,0|0,0|0,0|0,0|0,0";

    /// <summary>
    /// Buffs not marked is_save_local are left out. The invariant culture writes 12.5 seconds with
    /// a point whatever the device's language.
    /// </summary>
    public static void SavePlayerBuffList(List<BuffObj> list) =>
        Save(
            BuffsKey,
            string.Join(
                '|',
                list.Where(buff => buff.Record.is_save_local)
                    .Select(buff =>
                        string.Create(CultureInfo.InvariantCulture, $"{buff.Key}*{buff.SecondsLeft}")
                    )
            )
        );

    public static List<BuffObj> LoadPlayerBuffList()
    {
        var buffs = new List<BuffObj>();
        // Dropping empty entries matters for an empty record: a plain split would give one "" and
        // a warning about an unknown buff.
        foreach (string text in Load(BuffsKey).Split('|', StringSplitOptions.RemoveEmptyEntries))
        {
            var saved = new SavedRecord("buff", text, separator: '*');
            // An unknown buff is skipped rather than stopping the load, and so it is gone from the
            // record once the returned list is saved.
            if (GdeRootUtil.getRootData<GDEBuffRootData>(saved.Text(0)) == null)
                Log.Warn($"the save holds a buff that isn't known: \"{text}\"");
            else
                buffs.Add(new BuffObj(key: saved.Text(0), seconds: saved.Float(1)));
        }
        return buffs;
    }

    public static void SavePlayerTalentList(Dictionary<string, List<TalentObj>> rowsOfColumn, int col)
    {
        // Rows are fetched by number because the text has no row names. The keys must run from
        // "row_0" without a gap; a missing one throws.
        var rows = Enumerable.Range(0, rowsOfColumn.Count).Select(row => rowsOfColumn["row_" + row]);
        // A row with a single talent gets 0 as its second level. Rows with levels 3 and 1, then 2
        // alone, give "3,1|2,0|" before the spare rows.
        Save(
            "talent_col_" + col,
            string.Concat(
                rows.Select(pair => $"{pair[0].curLevel},{(pair.Count > 1 ? pair[1].curLevel : 0)}|")
            ) + RoomForTalents
        );
    }

    public static Dictionary<string, List<TalentObj>> LoadPlayerTalentList(int col, int count)
    {
        var saved = new SavedRecord($"talents of column {col}", Load("talent_col_" + col));
        var rows = new Dictionary<string, List<TalentObj>>();
        for (int row = 0; row < count; row++)
        {
            var levels = saved.Group(row, separator: ',');
            string key = $"talent{col}_{row + 1}";
            // The new list is put into the dictionary and kept in talents, so the Add below
            // reaches the stored row as well. For column 2, row 0 the key is "talent2_1_a".
            var talents = rows["row_" + row] = [new(key + "_a", col, row + 1, level: levels.Amount(0))];
            // The second talent exists only where the game data has a "_b" entry; the saved 0 of a
            // single talent is then ignored.
            if (GdeRootUtil.getRootData<GDETalentRootData>(key + "_b") != null)
                talents.Add(new(key + "_b", col, row + 1, level: levels.Amount(1)));
        }
        return rows;
    }

    public static void SavePlayerScienceList(Dictionary<string, List<ScienceObj>> columns) =>
        Save(ScienceKey, Columns(columns, entry => entry.curLevel, "0|0|0|0|0|0"));

    /// <summary>
    /// Fills the dictionary that is passed in. The sizes come from Consts, not from the saved text.
    /// </summary>
    public static void LoadPlayerScienceList(Dictionary<string, List<ScienceObj>> columns) =>
        ReadColumns(
            ScienceKey,
            columns,
            Consts.const_science_col_count,
            Consts.const_science_row_count,
            (col, row, level) => new ScienceObj($"science{col}_{row}", col, row, level)
        );

    public static void SaveGuildSkillList(Dictionary<string, List<GuildSkillObj>> columns) =>
        Save(GuildSkillsKey, Columns(columns, entry => entry.curLevel, "0|0|0"));

    public static void LoadGuildSkillList(Dictionary<string, List<GuildSkillObj>> columns) =>
        ReadColumns(
            GuildSkillsKey,
            columns,
            Consts.const_gulid_skill_col_count,
            Consts.const_gulid_skill_row_count,
            (col, row, level) => new GuildSkillObj($"guild_skill_{col}_{row}", col, row, level)
        );

    /// <summary>
    /// Commas part the columns and bars the rows, the reverse of the talents. Levels 1 and 2 in one
    /// column and 3 in the next, with room "0|0|0", give "1|2|0|0|0,3|0|0|0".
    /// </summary>
    private static string Columns<T>(Dictionary<string, List<T>> columns, Func<T, int> level, string room) =>
        string.Join(
            ',',
            Enumerable
                .Range(0, columns.Count)
                .Select(col =>
                    string.Concat(columns["col" + col].Select(entry => Text(level(entry)) + "|")) + room
                )
        );

    private static void ReadColumns<T>(
        string key,
        Dictionary<string, List<T>> into,
        int columns,
        int rows,
        Func<int, int, int, T> make
    )
    {
        var saved = new SavedRecord(key, Load(key), separator: ',');
        for (int col = 0; col < columns; col++)
        {
            var levels = saved.Group(col);
            // Replaces a list already stored for this column. make gets numbers from 1, so "col0"
            // begins with column 1, row 1.
            into["col" + col] =
            [
                .. Enumerable.Range(0, rows).Select(row => make(col + 1, row + 1, levels.Amount(row))),
            ];
        }
    }
}
