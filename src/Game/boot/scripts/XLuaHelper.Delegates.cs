/*
 * Builds delegates from method names by reflection, as Action or as Callback types. The public
 * Create methods choose the family and whether the search starts from an object or a type, then
 * all go through InnerCreateDelegate. It finds the method and lets the given maker, which relies
 * on Made, supply the delegate type.
 */
using System.Reflection;

namespace EmberWilds;

public static partial class XLuaHelper
{
    /// <summary>
    /// Made uses the number of parameters as the index, so the order matters: Actions[2] must be
    /// Action&lt;,&gt;.
    /// </summary>
    private static readonly Type[] Actions =
    [
        typeof(Action),
        typeof(Action<>),
        typeof(Action<,>),
        typeof(Action<,,>),
    ];
    private static readonly Type[] Callbacks =
    [
        typeof(Callback),
        typeof(Callback<>),
        typeof(Callback<,>),
        typeof(Callback<,,>),
    ];

    public static Delegate CreateActionDelegate(Type type, string methodName, params Type[]? paramTypes) =>
        InnerCreateDelegate(MakeGenericActionType, target: null, type, methodName, paramTypes);

    public static Delegate CreateActionDelegate(object target, string methodName, params Type[]? paramTypes) =>
        InnerCreateDelegate(MakeGenericActionType, target, type: null, methodName, paramTypes);

    public static Delegate CreateCallbackDelegate(Type type, string methodName, params Type[]? paramTypes) =>
        InnerCreateDelegate(MakeGenericCallbackType, target: null, type, methodName, paramTypes);

    public static Delegate CreateCallbackDelegate(
        object target,
        string methodName,
        params Type[]? paramTypes
    ) => InnerCreateDelegate(MakeGenericCallbackType, target, type: null, methodName, paramTypes);

    public static Delegate InnerCreateDelegate(
        Func<Type[]?, Type> maker,
        object? target,
        Type? type,
        string methodName,
        Type[]? paramTypes
    )
    {
        const BindingFlags All =
            BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance;
        // The target's runtime type wins; the type argument counts only when there is no target.
        type = target?.GetType() ?? type!;
        // Parameter types pick one overload. Without them the name alone must be unique, or
        // GetMethod throws an AmbiguousMatchException.
        var method =
            (
                paramTypes is { Length: > 0 }
                    ? type.GetMethod(methodName, All, paramTypes)
                    : type.GetMethod(methodName, All)
            ) ?? throw new MissingMethodException(type.Name, methodName);
        // Throws an ArgumentException if the method doesn't fit the delegate type, for example if
        // it returns an int where Action returns nothing.
        return Delegate.CreateDelegate(maker(paramTypes), target, method);
    }

    public static Type MakeGenericActionType(params Type[]? paramTypes) => Made(Actions, paramTypes);

    public static Type MakeGenericCallbackType(params Type[]? paramTypes) => Made(Callbacks, paramTypes);

    private static Type Made(Type[] kinds, Type[]? parameters)
    {
        int count = parameters?.Length ?? 0;
        if (count >= kinds.Length)
            throw new ArgumentException($"a callback has at most {kinds.Length - 1} parameters, not {count}");
        // For int and string the count is 2, which gives Action<int, string>. The first entry
        // isn't generic, so it is returned as it is.
        return count == 0 ? kinds[0] : kinds[count].MakeGenericType(parameters!);
    }
}
