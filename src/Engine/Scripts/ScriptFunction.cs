using NLua;

namespace Engine;

/// <summary>
/// A function of a script, which can be called with any arguments. Two objects for the same function are equal.
/// </summary>
public sealed class ScriptFunction : IEquatable<ScriptFunction>
{
    private readonly LuaFunction _function;
    private readonly nint _identity;

    internal ScriptFunction(LuaFunction function, nint identity) =>
        (_function, _identity) = (function, identity);

    /// <summary>Does nothing once the function's scripts have ended.</summary>
    public void Call(params object?[] arguments) => ScriptHost.Guard(() => _function.Call(arguments));

    public bool Equals(ScriptFunction? other) => _identity == other?._identity;

    public override bool Equals(object? other) => Equals(other as ScriptFunction);

    public override int GetHashCode() => _identity.GetHashCode();
}
