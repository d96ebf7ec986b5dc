namespace EmberWilds;

// The classes that scripts were promised; all other public ones can be used too

/// <summary>Containers, reflection and helpers.</summary>
[NoScripts]
public static class XLuaHelperExporter
{
    /// <summary>Types that scripts may call by their simple names.</summary>
    public static readonly List<Type> ScriptCallsNative =
    [
        typeof(XLuaHelper),
        typeof(Component),
        typeof(Array),
        typeof(System.Collections.IList),
        typeof(System.Collections.IDictionary),
        typeof(Activator),
        typeof(Type),
        typeof(System.Reflection.BindingFlags),
    ];
    public static readonly List<Type> NativeCallsScript = [];
}

/// <summary>The event bus.</summary>
[NoScripts]
public static class XLuaMessengerExporter
{
    public static readonly List<Type> ScriptCallsNative = [typeof(XLuaMessenger), typeof(MessageName)];
    public static readonly List<Type> NativeCallsScript1 = [];
    public static List<Type> NativeCallsScript2 =>
        [.. XLuaMessenger.MessageNameTypeMap.Values.Where(t => t.IsSubclassOf(typeof(Delegate)))];
}

/// <summary>Waiting.</summary>
[NoScripts]
public static class CoroutineRunnerExporter
{
    public static readonly List<Type> ScriptCallsNative = [typeof(Delays), typeof(Routines), typeof(Download)];
}
