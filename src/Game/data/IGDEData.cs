namespace EmberWilds;

/// <summary>The base of every record of the master data. The record classes themselves come from content/data/schemas.txt.</summary>
public abstract class IGDEData
{
    private const string NoSuchText = "child override";

    /// <summary>The record's key; null for a record that was made for a key without data.</summary>
    public string Key { get; set; }

    protected IGDEData() => Key = "";

    /// <summary>Makes a record.</summary>
    protected IGDEData(string key)
    {
        if (MasterData.ValuesOf(key) is { } values)
            LoadFromDict(key, values);
    }

    public abstract void LoadFromDict(string key, FieldValues values);

    public virtual string col_name => NoSuchText;
    public virtual string col_desc => NoSuchText;
    public virtual string col_first_name => NoSuchText;
    public virtual string col_desc_more => NoSuchText;
}

public interface IRecordClass<T>
{
    static abstract string SchemaName { get; }
    static abstract string[] FieldNames { get; }
    static abstract T Create(string key);
}
