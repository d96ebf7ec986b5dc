using NLua;

namespace Engine;

/// <summary>
/// A function of a script. It takes any arguments, and is equal to itself when it is passed again. A method that has a
/// version with this parameter gets the functions of scripts there.
/// </summary>
public sealed class ScriptFunction : IEquatable<ScriptFunction>
{
    private readonly LuaFunction _function;
    private readonly nint _identity;

    internal ScriptFunction(LuaFunction function, nint identity) =>
        (_function, _identity) = (function, identity);

    /// <summary>Calls the function. Does nothing once its scripts have ended.</summary>
    /// <exception cref="ScriptException">The function has failed.</exception>
    public void Call(params object?[] arguments) => ScriptHost.Guard(() => _function.Call(arguments));

    public bool Equals(ScriptFunction? other) => _identity == other?._identity;

    public override bool Equals(object? other) => Equals(other as ScriptFunction);

    public override int GetHashCode() => _identity.GetHashCode();
}
