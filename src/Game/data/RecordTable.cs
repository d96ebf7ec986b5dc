namespace EmberWilds;

/// <summary>A table's records by their keys, in the order of its file.</summary>
public sealed class RecordTable<T> : Dictionary<string, T>, IRecordTable
    where T : IGDEData
{
    private readonly Action<RecordTable<T>> _load;

    /// <summary>The one table of this record class. A static field of the generic class finds it faster than a search by type.</summary>
    public static RecordTable<T>? Only { get; private set; }

    public RecordTable(bool isListed, Action<RecordTable<T>> load)
    {
        (IsListed, _load) = (isListed, load);
        Only = this;
    }

    /// <summary>Whether the game may ask for all records at once: see <see cref="GdeRootUtil.getRootDataAll"/>.</summary>
    public bool IsListed { get; }

    public Type RecordClass => typeof(T);

    public void Load() => _load(this);

    public List<IGDEData> All() => [.. Values];
}

/// <summary>A table of any record class.</summary>
public interface IRecordTable
{
    Type RecordClass { get; }
    void Load();
    List<IGDEData> All();
}
