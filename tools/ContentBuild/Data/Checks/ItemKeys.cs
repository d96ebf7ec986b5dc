using EmberWilds;

namespace ContentBuild.Data.Checks;

/// <summary>
/// Tells whether a key names an item. An item either has a record, or the game derives it from the record of another
/// level or rarity.
/// </summary>
public static class ItemKeys
{
    private const int HighestRarity = 8;

    public static bool Exists(DataSet data, string key) =>
        Exists(key, record => data["Item"].Find(record) != null);

    public static bool Exists(string key, Func<string, bool> hasRecord)
    {
        if (hasRecord(key))
            return true;
        string[] parts = key.Split('_');
        if (parts.Length != 3 || !int.TryParse(parts[2], out int rarity) || rarity is < 1 or > HighestRarity)
            return false;
        // An x in a key stands for something that the game chooses later: "x" for a level, "3x" and "6x" for one of three or six kinds
        return (Family: parts[0], Level: parts[1]) switch
        {
            ("kit" or "wing", "3x") or ("jijia", "6x") => true,
            (_, "x") => Consts.weapon_level_set.ContainsKey(parts[0])
                || Consts.equip_level_set.ContainsKey(parts[0])
                || hasRecord($"{parts[0]}_10_1"),
            _ => hasRecord($"{parts[0]}_{parts[1]}_1"),
        };
    }
}
