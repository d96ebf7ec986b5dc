using System.Reflection;

namespace EmberWilds;

/// <summary>Decides which methods scripts may replace: those of the game, but not those of its data, of its monsters' minds and of its start.</summary>
internal static class ScriptRights
{
    public static bool MayReplace(MethodInfo method) =>
        method.DeclaringType is { } type
        && type.Assembly == typeof(ScriptRights).Assembly
        && !type.IsDefined(typeof(NoScriptsAttribute), inherit: true)
        && !type.IsSubclassOf(typeof(IGDEData))
        && type != typeof(GdeRootUtil)
        && !type.IsSubclassOf(typeof(TreeTask));
}
