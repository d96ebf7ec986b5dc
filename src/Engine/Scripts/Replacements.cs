using System.Reflection;
using HarmonyLib;

namespace Engine;

/// <summary>
/// Code that runs in place of a method. It gets the object (null for a static method) and the arguments. It returns the
/// method's result, followed by the values of its out parameters.
/// </summary>
public delegate object?[] StandIn(object? self, object?[] arguments);

/// <summary>Puts other code in the place of compiled methods while the game runs.</summary>
/// <remarks>
/// A short method may already be compiled into its callers, which then keep the old code. So replace it before it is
/// often called, or mark it with <c>MethodImplOptions.NoInlining</c>. Replacing a method while another thread runs it
/// ends the program.
/// </remarks>
public static class Replacements
{
    private static readonly Harmony Patcher = new("game");
    private static readonly Dictionary<MethodBase, Dictionary<Type, StandIn>> Now = [];
    private static readonly HashSet<(MethodBase, Type)> Running = [];

    private static readonly HarmonyMethod ForResult = new(typeof(Replacements), nameof(Instead)),
        ForVoid = new(typeof(Replacements), nameof(InsteadOfVoid));

    /// <summary>
    /// Replaces a method for objects of this class. An earlier stand-in for the same class is dropped. When the
    /// stand-in itself calls the method, the method's own code runs.
    /// </summary>
    /// <param name="type">The class that declares the method, or one that inherits it.</param>
    public static void Set(MethodInfo method, Type type, StandIn standIn)
    {
        if (
            method.ContainsGenericParameters
            || method.IsAbstract
            || method.DeclaringType is { IsValueType: true }
        )
            throw new NotSupportedException($"{Name(method)} can't be replaced");
        if (!Now.TryGetValue(method, out var classes))
        {
            Patcher.Patch(method, prefix: method.ReturnType == typeof(void) ? ForVoid : ForResult);
            Now[method] = classes = [];
        }
        classes[type] = standIn;
    }

    public static void Remove(MethodInfo method, Type type)
    {
        if (Now.TryGetValue(method, out var classes) && classes.Remove(type) && classes.Count == 0)
            GiveBack(method);
    }

    public static void Clear()
    {
        foreach (var method in Now.Keys.ToArray())
            GiveBack(method);
    }

    private static void GiveBack(MethodBase method)
    {
        Now.Remove(method);
        Patcher.Unpatch(method, HarmonyPatchType.Prefix, Patcher.Id);
    }

    private static (Type, StandIn)? Find(MethodBase method, object? self)
    {
        if (!Now.TryGetValue(method, out var classes))
            return null;
        for (var type = self?.GetType() ?? method.DeclaringType; type != null; type = type.BaseType)
            if (classes.TryGetValue(type, out var standIn))
                return (type, standIn);
        return null;
    }

    private static bool InsteadOfVoid(MethodBase __originalMethod, object? __instance, object?[] __args)
    {
        object? nothing = null;
        return Instead(__originalMethod, __instance, __args, ref nothing);
    }

    /// <summary>Returns true when the method's own code must run.</summary>
    private static bool Instead(
        MethodBase __originalMethod,
        object? __instance,
        object?[] __args,
        ref object? __result
    )
    {
        if (
            Find(__originalMethod, __instance) is not var (type, standIn)
            || !Running.Add((__originalMethod, type))
        )
            return true;
        try
        {
            object?[] results = standIn(__instance, __args);
            var kind = ((MethodInfo)__originalMethod).ReturnType;
            int at = 0;
            object? result = kind == typeof(void) ? null : Fit(results.ElementAtOrDefault(at++), kind);
            foreach (var parameter in __originalMethod.GetParameters())
                if (parameter.ParameterType.IsByRef && at < results.Length)
                    __args[parameter.Position] = Fit(results[at++], parameter.ParameterType.GetElementType()!);
            __result = result;
            return false;
        }
        catch (Exception error)
        {
            Log.Error($"replacing {Name(__originalMethod)}", error);
            return true;
        }
        finally
        {
            Running.Remove((__originalMethod, type));
        }
    }

    /// <summary>Converts a script's value to exactly the type that the compiled caller expects.</summary>
    private static object? Fit(object? value, Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (value == null)
            return type.IsValueType ? Activator.CreateInstance(type) : null;
        if (type.IsInstanceOfType(value))
            return value;
        if (type.IsEnum)
            return Enum.ToObject(type, Convert.ToInt64(value));
        if (value is IConvertible && type.IsPrimitive || type == typeof(string))
            return Convert.ChangeType(value, type, System.Globalization.CultureInfo.InvariantCulture);
        throw new InvalidCastException($"a {value.GetType().Name} is no {type.Name}");
    }

    private static string Name(MethodBase method) => $"{method.DeclaringType?.Name}.{method.Name}";
}
