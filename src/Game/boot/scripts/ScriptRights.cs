using System.Reflection;

namespace EmberWilds;

/// <summary>
/// Decides which methods scripts may replace: all methods of the game, except those of its data, of the monsters' AI
/// and of classes marked with <see cref="NoScriptsAttribute"/>.
/// </summary>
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
