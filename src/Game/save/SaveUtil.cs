namespace EmberWilds;

/// <summary>The save store: every value of the game as a text under its key, on its way to the disk when the call returns.</summary>
/// <remarks>This file knows keys and texts only; the records of each feature stand in files of their own.</remarks>
public static partial class SaveUtil
{
    private const string IndexKey = "all_keys";

    /// <summary>Full keys of the save slot in the order in which they were first written: what a cloud copy holds.</summary>
    public static readonly List<string> localDataKeyList = [];

    private static readonly HashSet<string> Known = [];

    private static Preferences Store => World.Current.Preferences;

    /// <summary>Writes a record of the save slot. <paramref name="isDownLoad"/>: the key comes whole, from a cloud copy.</summary>
    public static void saveLocalNow(string key, string val, bool isDownLoad)
    {
        string full = isDownLoad ? key : MyGameGolbal.save_local_key + key;
        checkAddNewKey(full);
        Store.Set(full, val);
    }

    /// <summary>Reads a record; <paramref name="isAddFirst"/> puts the slot's prefix in front of the key. "" when there is none.</summary>
    public static string getLocalNow(string key, bool isAddFirst) => Store.Get(isAddFirst ? MyGameGolbal.save_local_key + key : key);

    public static void checkAddNewKey(string key)
    {
        if (key.Length == 0 || key.Contains(IndexKey, StringComparison.Ordinal) || !List(key)) return;
        saveLocalNow(IndexKey, string.Join('|', localDataKeyList), false);
    }

    /// <summary>Adds the keys that the current slot has written before.</summary>
    public static void initList()
    {
        foreach (string key in getLocalNow(IndexKey, true).Split('|', StringSplitOptions.RemoveEmptyEntries)) List(key);
    }

    private static bool List(string key)
    {
        if (Known.Count != localDataKeyList.Count) { Known.Clear(); Known.UnionWith(localDataKeyList); }
        if (!Known.Add(key)) return false;
        localDataKeyList.Add(key);
        return true;
    }

    /// <summary>Empties every record of the slot; their keys stay known.</summary>
    public static void clearAllLocalNow()
    {
        foreach (string key in localDataKeyList) Store.Set(key, "");
    }

    public static void saveLocalAccount(string key, string val) => Store.Set($"{MyGameGolbal.account_id}_{key}", val);
    public static string getLocalAccount(string key) => Store.Get($"{MyGameGolbal.account_id}_{key}");
    public static void saveLocalGB(string key, string val) => Store.Set(key, val);
    public static string getLocalGB(string key) => Store.Get(key);
}
