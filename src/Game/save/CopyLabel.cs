/*
 * Fills a fixed set of list rows from the copies of a save. ShowAll pairs row, labels and carrier
 * by index, and IsByHand decides both the wording and the colour of a name.
 */
namespace EmberWilds;

/// <summary>Writes the rows of a list of saves that were copied to the server.</summary>
public static class CopyLabel
{
    private static readonly Colour AutomaticColour = new(0.26666668f, 1, 1),
        ByHandColour = new(0.3019608f, 1, 0.42352942f);

    /// <summary>
    /// Any value but 1 counts as an automatic backup.
    /// </summary>
    public static bool IsByHand(BigDataObj copy) => copy.byhand == 1;

    public static string TextOf(BigDataObj copy) =>
        $"{(IsByHand(copy) ? "手动上传存档" : "自动备份存档")}  {copy.displayName}";

    public static Colour ColourOf(BigDataObj copy) => IsByHand(copy) ? ByHandColour : AutomaticColour;

    /// <summary>
    /// The labels and carriers need an entry for each row that gets a copy; copies beyond the last
    /// row aren't shown.
    /// </summary>
    public static void ShowAll(
        List<BigDataObj> copies,
        SceneObject[] rows,
        Label[] names,
        Label[] levels,
        Label[] times,
        CopyCarrier[] carriers
    )
    {
        foreach (var (i, row) in rows.Index())
        {
            row.Active = i < copies.Count;
            // Past the last copy, copies[i] would throw; the hidden row keeps its old texts.
            if (!row.Active)
                continue;
            Show(copies[i], names[i], levels[i], times[i]);
            carriers[i].Show(copies[i]);
        }
    }

    private static void Show(BigDataObj copy, Label name, Label level, Label time)
    {
        name.Text = TextOf(copy);
        name.Tint = ColourOf(copy);
        level.Text = LangUtil.getStr("角色等级:{0}", copy.level);
        time.Text = LangUtil.getStr("时间:{0}", ClacUtil.intToTimeStr(copy.updatedat));
    }
}
