/*
 * Passes named events to two kinds of listeners: .NET delegates, chained per event in Listeners,
 * and script functions, kept in Functions. The AddListener and RemoveListener overloads pick the
 * store by the type of the function, and the Broadcast overloads all end in Send, which calls the
 * delegates first. CastType stands apart and turns a value into a wanted type.
 */
using System.Globalization;

namespace EmberWilds;

public static class MessageName
{
    public const string MN_TEST_MSG = "MN_TEST_MSG";
}

public static class XLuaMessenger
{
    /// <summary>The type of an event's listeners, by the event's name.</summary>
    public static readonly Dictionary<string, Type> MessageNameTypeMap = [];

    private static readonly Dictionary<string, Delegate?> Listeners = [];
    private static readonly ScriptListeners Functions = new();

    /// <summary>Always null, unless a script replaces this method.</summary>
    public static Delegate? CreateDelegate(string eventType, ScriptFunction? func)
    {
        if (!MessageNameTypeMap.ContainsKey(eventType))
            Log.Error($"You should register eventType : {eventType} first!");
        return null;
    }

    public static void AddListener(string eventType, ScriptFunction func) => Functions.Add(eventType, func);

    public static void RemoveListener(string eventType, ScriptFunction func) =>
        Functions.Remove(eventType, func);

    public static void AddListener(string eventType, Delegate func) =>
        Listeners[eventType] = Delegate.Combine(Listeners.GetValueOrDefault(eventType), func);

    /// <summary>
    /// Removing the last delegate leaves null under the event's name, which Send skips.
    /// </summary>
    public static void RemoveListener(string eventType, Delegate func) =>
        Listeners[eventType] = Delegate.Remove(Listeners.GetValueOrDefault(eventType), func);

    public static void Broadcast(string eventType, object? arg1) => Send(eventType, arg1);

    public static void Broadcast(string eventType, object? arg1, object? arg2) => Send(eventType, arg1, arg2);

    public static void Broadcast(string eventType, object? arg1, object? arg2, object? arg3) =>
        Send(eventType, arg1, arg2, arg3);

    private static void Send(string eventType, params object?[] arguments)
    {
        // DynamicInvoke needs as many arguments as the delegates have parameters, and an exception
        // here keeps the script functions from being told.
        Listeners.GetValueOrDefault(eventType)?.DynamicInvoke(arguments);
        Functions.Tell(eventType, arguments);
    }

    /// <summary>
    /// A double 3.0 wanted as int becomes 3; null and values that aren't IConvertible come back
    /// unchanged.
    /// </summary>
    public static object? CastType(Type type, object? value) =>
        value is IConvertible && !type.IsInstanceOfType(value)
            ? Convert.ChangeType(value, type, CultureInfo.InvariantCulture)
            : value;
}
