using System.Reflection;

namespace EmberWilds;

/// <summary>Says which methods scripts may replace: those of the game, not of its data, its minds and what starts it.</summary>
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
