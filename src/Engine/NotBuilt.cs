using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Marks a method whose feature is still to come: calling it fails loudly with the method's name.</summary>
public static class NotBuilt
{
    [DoesNotReturn, MethodImpl(MethodImplOptions.NoInlining)]
    public static void Yet() => throw new NotBuiltException(Caller());

    /// <summary>The same for methods that return something: <c>=> NotBuilt.Yet&lt;int&gt;();</c></summary>
    [DoesNotReturn, MethodImpl(MethodImplOptions.NoInlining)]
    public static T Yet<T>() => throw new NotBuiltException(Caller());

    /// <summary>Whether a method is only such a mark, so that no guide leads a player to it.</summary>
    public static bool Marks(Delegate method)
    {
        const int Call = 0x28;
        byte[] code = method.Method.GetMethodBody()?.GetILAsByteArray() ?? [];
        int call = Array.IndexOf(code, (byte)Call);
        return call is 0 or 1
            && method.Method.Module.ResolveMethod(BitConverter.ToInt32(code, call + 1))?.DeclaringType
                == typeof(NotBuilt);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static string Caller()
    {
        var method = new StackFrame(2).GetMethod();
        return $"{method?.DeclaringType?.Name}.{method?.Name}";
    }
}

public sealed class NotBuiltException(string method) : NotImplementedException($"{method} is not built yet")
{
    public string Method { get; } = method;
}
