using System.Text.Json;

namespace EmberWilds;

/// <summary>Helps scripts with what they can't do by themselves: containers, callbacks to methods, requests, and the game's data.</summary>
public static partial class XLuaHelper
{
    public static Component AddMissingComponent(SceneObject go, Type cmpType) =>
        go.Components.FirstOrDefault(cmpType.IsInstanceOfType)
        ?? go.Add((Component)Activator.CreateInstance(cmpType)!);

    // ---- containers

    public static Array CreateArrayInstance(Type itemType, int itemCount) =>
        Array.CreateInstance(itemType, itemCount);

    public static System.Collections.IList CreateListInstance(Type itemType) =>
        (System.Collections.IList)Activator.CreateInstance(MakeGenericListType(itemType))!;

    public static Type MakeGenericListType(Type itemType) => typeof(List<>).MakeGenericType(itemType);

    public static System.Collections.IDictionary CreateDictionaryInstance(Type keyType, Type valueType) =>
        (System.Collections.IDictionary)
            Activator.CreateInstance(MakeGenericDictionaryType(keyType, valueType))!;

    public static Type MakeGenericDictionaryType(Type keyType, Type valueType) =>
        typeof(Dictionary<,>).MakeGenericType(keyType, valueType);

    // ---- requests and guarded calls

    /// <summary><paramref name="table"/> holds the values of the form's fields, by their names.</summary>
    public static void CreateRequest(
        string method,
        object? table,
        Action<JsonElement>? succCallBack,
        Action? errorCallBack
    )
    {
        var fields = ScriptHost
            .Pairs(table)
            .ToDictionary(field => field.Key.ToString()!, field => field.Value?.ToString() ?? "");
        ServerService
            .request(method, fields)
            .Then(data => succCallBack?.Invoke(data), _ => errorCallBack?.Invoke())
            .Unreached(() => errorCallBack?.Invoke());
    }

    public static void TryCatch(Action? succCallBack, Action<string>? errorCallBack)
    {
        try
        {
            succCallBack?.Invoke();
        }
        catch (Exception error)
        {
            errorCallBack?.Invoke(error.Message);
        }
    }

    // ---- data

    private static readonly HashSet<Type> Closed =
    [
        typeof(GDEEqGroupRootData),
        typeof(GDESellRootData),
        typeof(GDEPowerUpRootData),
    ];

    /// <summary>Returns a record of the game's data; null when the key is missing, or for the few tables that are closed to scripts.</summary>
    public static IGDEData? GetGDEData(Type type, string key) =>
        Closed.Contains(type) ? null : GetAllGDEData(type)?.Find(record => record.Key == key);

    public static List<IGDEData>? GetAllGDEData(Type type) => GdeRootUtil.GetAllGDEData(type);
}
