using System.Globalization;

namespace EmberWilds;

public static partial class XLuaHelper
{
    private static readonly Type[] Kinds =
    [
        typeof(int),
        typeof(bool),
        typeof(float),
        typeof(double),
        typeof(string),
        typeof(long),
    ];

    /// <summary>Returns whether the two values are equal; false for types other than <see cref="Kinds"/>.</summary>
    public static bool CompareTypedValue(object value, object obj) =>
        CreateTypedValue(value.GetType(), obj) is { } parsed && value.Equals(parsed);

    /// <summary>Converts a value to the type; null for types other than <see cref="Kinds"/>.</summary>
    public static object? CreateTypedValue(Type type, object obj) =>
        Kinds.Contains(type) ? Convert.ChangeType(Plain(obj), type, CultureInfo.InvariantCulture) : null;

    /// <summary>Sets nothing. It only checks that the text can be read as the value's type.</summary>
    public static void SetTypedValue(object value, object obj)
    {
        if (value is int or bool or float)
            CreateTypedValue(value.GetType(), obj);
    }

    /// <summary>The text of a script's value. It is lower-case, so a string with capitals never equals it.</summary>
    private static string Plain(object obj) => (obj.ToString() ?? "").ToLowerInvariant().Trim();
}
