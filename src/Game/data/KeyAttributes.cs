namespace EmberWilds;

/// <summary>
/// Marks a text that is the key of an item. "ak1_40_5" is a rifle of level 40 and rarity 5, "ak1_x_5" one for the
/// player's own level: see <see cref="GradedKey"/>.
/// </summary>
public sealed class ItemKeyAttribute : NameAttribute;

/// <summary>Marks a text that is the key of a record, in the table that the method's type argument names.</summary>
public sealed class RecordKeyAttribute : NameAttribute;
