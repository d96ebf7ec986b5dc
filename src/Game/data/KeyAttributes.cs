namespace EmberWilds;

/// <summary>The key of an item: of its record, or one that is derived from it, such as "ak1_40_5".</summary>
public sealed class ItemKeyAttribute : NameAttribute;

/// <summary>The key of a record in the table that the method's type argument names.</summary>
public sealed class RecordKeyAttribute : NameAttribute;
