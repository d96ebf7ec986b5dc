using System.Reflection;
using System.Runtime.CompilerServices;
using NLua;
using Door = KeraLua.LuaFunction;
using State = KeraLua.Lua;

namespace Engine;

/// <summary>
/// Guards the places at which scripts call compiled code. An exception that leaves the called code would end the
/// process, since it can't cross the interpreter's frames. Here it becomes an error of the script.
/// </summary>
/// <remarks>This class uses private members of the package NLua.</remarks>
internal static class ScriptBridge
{
    private const BindingFlags Members = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance;

    private static readonly Type Method = typeof(Lua).Assembly.GetType(
        "NLua.Method.LuaMethodWrapper",
        throwOnError: true
    )!;
    private static readonly FieldInfo Versions = Method.GetField("_members", Members)!,
        LastCall = Method.GetField("_lastCalledMethod", Members)!;
    private static readonly PropertyInfo LastVersion = LastCall.FieldType.GetProperty(
        "cachedMethod",
        Members
    )!;

    private static bool _isGuarded;

    /// <summary>Must run before the first Lua interpreter is made.</summary>
    public static void CatchExceptionsOfCalls()
    {
        if (_isGuarded)
            return;
        _isGuarded = true;
        Guard(in MetaFunctions.ExecuteDelegateFunction, PrepareCall);
        Guard(in MetaFunctions.CallConstructorFunction);
        Guard(in MetaFunctions.CallDelegateFunction);
        Guard(in MetaFunctions.IndexFunction);
        Guard(in MetaFunctions.NewIndexFunction);
        Guard(in MetaFunctions.BaseIndexFunction);
        Guard(in MetaFunctions.ClassIndexFunction);
        Guard(in MetaFunctions.ClassNewIndexFunction);
        Guard(in MetaFunctions.ToStringFunction);
        Guard(in MetaFunctions.AddFunction);
        Guard(in MetaFunctions.SubtractFunction);
        Guard(in MetaFunctions.MultiplyFunction);
        Guard(in MetaFunctions.DivisionFunction);
        Guard(in MetaFunctions.ModulosFunction);
        Guard(in MetaFunctions.UnaryNegationFunction);
        Guard(in MetaFunctions.EqualFunction);
        Guard(in MetaFunctions.LessThanFunction);
        Guard(in MetaFunctions.LessThanOrEqualFunction);
    }

    private static void Guard(in Door door, Action<State>? prepare = null)
    {
        var inner = door;
        Unsafe.AsRef(in door) = pointer =>
        {
            var state = State.FromIntPtr(pointer);
            try
            {
                prepare?.Invoke(state);
                return inner(pointer);
            }
            catch (Exception error)
            {
                state.Where(1); // puts the script's name and line on the stack
                state.PushString(
                    state.ToString(index: -1, callMetamethod: false) + error.GetBaseException().Message
                );
            }
            return state.Error(); // this jumps out of the method, which isn't allowed inside a catch
        };
    }

    /// <summary>The method lies at the bottom of the stack, its arguments above it.</summary>
    private static void PrepareCall(State state)
    {
        var translator = TranslatorOf(state);
        if (
            RawObjectAt(translator, state, at: 1) is not Door { Target: { } method }
            || method.GetType() != Method
        )
            return;
        if (Versions.GetValue(method) is not MethodInfo[] versions)
            return;
        // The package remembers the argument types of the last call. If that call had nil in place of a function, the
        // package would now refuse a function.
        LastVersion.SetValue(LastCall.GetValue(method), value: null);
        if (Array.Exists(versions, TakesScriptFunction))
            WrapFunctions(translator, state);
    }

    private static bool TakesScriptFunction(MethodInfo version) =>
        Array.Exists(version.GetParameters(), parameter => parameter.ParameterType == typeof(ScriptFunction));

    private static void WrapFunctions(ObjectTranslator translator, State state)
    {
        for (int at = 2; at <= state.GetTop(); at++)
        {
            if (!state.IsFunction(at))
                continue;
            var function = (LuaFunction)ObjectAt(translator, state, at)!;
            Push(translator, state, new ScriptFunction(function, state.ToPointer(at)));
            state.Replace(at);
        }
    }

    private static ObjectTranslator TranslatorOf(State state)
    {
        const string Pool = "NLua.ObjectTranslatorPool, NLua";
        return Find(Instance(pool: null), state);

        [UnsafeAccessor(UnsafeAccessorKind.StaticMethod, Name = "get_Instance")]
        [return: UnsafeAccessorType(Pool)]
        static extern object Instance([UnsafeAccessorType(Pool)] object? pool);

        [UnsafeAccessor(UnsafeAccessorKind.Method, Name = "Find")]
        static extern ObjectTranslator Find([UnsafeAccessorType(Pool)] object pool, State state);
    }

    [UnsafeAccessor(UnsafeAccessorKind.Method, Name = "GetRawNetObject")]
    private static extern object? RawObjectAt(ObjectTranslator translator, State state, int at);

    [UnsafeAccessor(UnsafeAccessorKind.Method, Name = "GetObject")]
    private static extern object? ObjectAt(ObjectTranslator translator, State state, int at);

    [UnsafeAccessor(UnsafeAccessorKind.Method, Name = "Push")]
    private static extern void Push(ObjectTranslator translator, State state, object? value);
}
