using System.Text;

namespace EmberWilds;

/// <summary>The save store: every value of the game as a text under its key, written at the end of the frame that has changed it.</summary>
public static partial class SaveUtil
{
    private const string IndexKey = "all_keys",
        AsideMark = "aside_";

    /// <summary>The longest record that is saved, far above any honest one. A record that grew without end would slow down every save and spoil the copy on the server.</summary>
    private const int MostCharacters = 4_000_000;

    /// <summary>Full keys that this run of the game knows, in the order in which they were first written.</summary>
    public static readonly List<string> localDataKeyList = [];

    private static readonly Dictionary<string, string> FullKeys = [];
    private static string _slotOfFullKeys = "";

    private static readonly StringBuilder Scratch = new();

    private static Preferences Store => World.Current.Preferences;

    /// <summary>
    /// The keys of this slot's records. After a change of account, <see cref="localDataKeyList"/> still has the keys of
    /// the other accounts' slots, too.
    /// </summary>
    internal static IEnumerable<string> SlotKeys =>
        localDataKeyList.Where(key => key.StartsWith(Registry.SavePrefix, StringComparison.Ordinal));

    private static string FullKeyOf(string key)
    {
        if (_slotOfFullKeys != Registry.SavePrefix)
        {
            FullKeys.Clear();
            _slotOfFullKeys = Registry.SavePrefix;
        }
        if (!FullKeys.TryGetValue(key, out string? full))
            FullKeys[key] = full = _slotOfFullKeys + key;
        return full;
    }

    /// <summary><paramref name="hasSlotPrefix"/>: the key has the slot's prefix already, as in a cloud copy.</summary>
    public static void WriteRecord(string key, string value, bool hasSlotPrefix = false) =>
        saveLocalNow(key, value, hasSlotPrefix);

    public static void saveLocalNow(string key, string value, bool hasSlotPrefix = false)
    {
        string full = hasSlotPrefix ? key : FullKeyOf(key);
        if (!Fits(full, value))
            return;
        checkAddNewKey(full);
        Store.Set(full, value);
    }

    private static void Save(string key, StringBuilder record)
    {
        string full = FullKeyOf(key);
        if (!Fits(full, record))
            return;
        checkAddNewKey(full);
        Store.Set(full, record);
    }

    private static void SaveLater(string key, Action<StringBuilder> write)
    {
        string full = FullKeyOf(key);
        checkAddNewKey(full);
        Store.SetLater(
            full,
            record =>
            {
                write(record);
                return Fits(full, record);
            }
        );
    }

    private static void AddList<T>(
        StringBuilder record,
        char separator,
        IReadOnlyList<T> entries,
        Action<StringBuilder, T> write
    )
    {
        for (int i = 0; i < entries.Count; i++)
        {
            if (i > 0)
                record.Append(separator);
            write(record, entries[i]);
        }
    }

    private static bool Fits(string fullKey, StringBuilder record) =>
        record.Length <= MostCharacters || Fits(fullKey, record.ToString());

    private static bool Fits(string fullKey, string record)
    {
        if (record.Length <= MostCharacters)
            return true;
        SetAside(fullKey, record);
        Log.Error(
            $"{fullKey} has grown to {record.Length} characters: it is set aside, and the record stays as it was"
        );
        return false;
    }

    /// <summary>Keeps a text that the game can't use, so that somebody can rescue it by hand.</summary>
    private static void SetAside(string fullKey, string text) => Store.Set(AsideMark + fullKey, text);

    /// <summary>Returns "" when there is no such record.</summary>
    public static string ReadRecord(string key, bool addsSlotPrefix = true) =>
        getLocalNow(key, addsSlotPrefix);

    public static string getLocalNow(string key, bool addsSlotPrefix = true) =>
        Store.Get(addsSlotPrefix ? FullKeyOf(key) : key);

    /// <param name="key">With the slot in front, as in <see cref="SlotKeys"/>.</param>
    internal static string ReadByFullKey(string key) => ReadRecord(key, addsSlotPrefix: false);

    internal static void WriteByFullKey(string key, string value) =>
        WriteRecord(key, value, hasSlotPrefix: true);

    /// <summary>Empties every record of the slot; their keys stay known.</summary>
    public static void clearAllLocalNow() =>
        AllOrNothing(() =>
        {
            EndSitting();
            foreach (string key in SlotKeys)
                Store.Set(key, "");
        });

    /// <summary>Runs <paramref name="change"/>. If it throws, the records that it has written are undone. Outside a frame, all its records are written in one commit.</summary>
    public static void AllOrNothing(Action change)
    {
        int known = localDataKeyList.Count;
        try
        {
            Store.ChangeAllOrNothing(change);
        }
        catch
        {
            // The records' entries in the index are undone too: the next write has to add them again
            localDataKeyList.RemoveRange(known, localDataKeyList.Count - known);
            throw;
        }
    }

    /// <summary>Saves a value that this machine keeps for the account.</summary>
    public static void saveLocalAccount(string key, string value) =>
        Store.Set($"{Registry.AccountId}_{key}", value);

    public static string getLocalAccount(string key) => Store.Get($"{Registry.AccountId}_{key}");

    /// <summary>The key of the note that somebody has entered the game on this machine before.</summary>
    public const string EnteredBeforeKey = "has_login_one_id";

    /// <summary>Saves a value that all players of this machine share.</summary>
    public static void saveLocalGB(string key, string value) => Store.Set(key, value);

    public static string getLocalGB(string key) => Store.Get(key);
}
