namespace EmberWilds;

/// <summary>A table's records by their keys, in the order of its file.</summary>
public sealed class RecordTable<T> : Dictionary<string, T>, IRecordTable
    where T : IGDEData
{
    private readonly Action<RecordTable<T>> _load;

    /// <summary>The only table with records of this class.</summary>
    public static RecordTable<T>? Only { get; private set; }

    public RecordTable(bool isListed, Action<RecordTable<T>> load)
    {
        (IsListed, _load) = (isListed, load);
        Only = this;
    }

    /// <summary>Whether <see cref="GdeRootUtil.getRootDataAll" /> returns the records.</summary>
    public bool IsListed { get; }

    public Type RecordClass => typeof(T);

    public void Load() => _load(this);

    public List<IGDEData> All() => [.. Values];
}

public interface IRecordTable
{
    Type RecordClass { get; }
    void Load();
    List<IGDEData> All();
}
