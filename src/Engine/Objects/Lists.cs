/*
 * Tells the item type of an array or List and builds a new one from loose values, which is how
 * Cloning copies such fields.
 */
using System.Collections;

namespace Engine;

/// <summary>Makes the arrays and lists that fields of components hold.</summary>
internal static class Lists
{
    /// <summary>
    /// Gives int for int[] and string for List&lt;string&gt;, but null for IList&lt;string&gt; or a
    /// class derived from List.
    /// </summary>
    public static Type? ItemOf(Type type) =>
        type.IsArray ? type.GetElementType()
        : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>)
            ? type.GetGenericArguments()[0]
        : null;

    public static object Make(Type type, Type item, IEnumerable<object?> items)
    {
        if (type.IsArray)
        {
            // An array's length is fixed when it is made, so the items are gathered first.
            // Array.Copy then unboxes or casts each one.
            object?[] all = [.. items];
            var array = Array.CreateInstance(item, all.Length);
            Array.Copy(all, array, all.Length);
            return array;
        }
        var list = (IList)Activator.CreateInstance(type)!;
        foreach (object? value in items)
            list.Add(value);
        return list;
    }
}
