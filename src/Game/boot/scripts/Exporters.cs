/*
 * Lists types for use between scripts and the game. XLuaManager.InitLuaEnv passes
 * XLuaHelperExporter.ScriptCallsNative to the script engine's AllowSimpleNames, so a type must be
 * in that list to get its simple name there.
 */
namespace EmberWilds;

// The classes on which scripts may rely

[NoScripts]
public static class XLuaHelperExporter
{
    /// <summary>The types that scripts may use by their simple names.</summary>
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

[NoScripts]
public static class XLuaMessengerExporter
{
    public static readonly List<Type> ScriptCallsNative = [typeof(XLuaMessenger), typeof(MessageName)];
    public static readonly List<Type> NativeCallsScript1 = [];
    /// <summary>
    /// Built anew at each read, so it follows the present content of MessageNameTypeMap. A delegate
    /// type that two messages share appears twice.
    /// </summary>
    public static List<Type> NativeCallsScript2 =>
        [.. XLuaMessenger.MessageNameTypeMap.Values.Where(t => t.IsSubclassOf(typeof(Delegate)))];
}

[NoScripts]
public static class CoroutineRunnerExporter
{
    public static readonly List<Type> ScriptCallsNative = [typeof(Delays), typeof(Routines), typeof(Download)];
}
