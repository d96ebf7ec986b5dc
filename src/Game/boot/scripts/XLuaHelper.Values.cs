using System.Globalization;

namespace EmberWilds;

// Values whose kind is read from their type; what they are held against counts as lower-case text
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

    /// <summary>False for a value of any other kind.</summary>
    public static bool CompareTypedValue(object value, object obj) =>
        CreateTypedValue(value.GetType(), obj) is { } parsed && value.Equals(parsed);

    /// <summary>Null for any other kind. A text that can't be read as the kind fails.</summary>
    public static object? CreateTypedValue(Type type, object obj) =>
        Kinds.Contains(type) ? Convert.ChangeType(Plain(obj), type, CultureInfo.InvariantCulture) : null;

    /// <summary>Only checks that the text is readable; changes nothing.</summary>
    public static void SetTypedValue(object value, object obj)
    {
        if (value is int or bool or float)
            CreateTypedValue(value.GetType(), obj);
    }

    private static string Plain(object obj) => (obj.ToString() ?? "").ToLowerInvariant().Trim();
}
