using System.Collections.Concurrent;
using System.Reflection;
using System.Text;
using NLua;
using NLua.Exceptions;

namespace Engine;

/// <summary>
/// One environment of scripts. Scripts can use every public class of the game by its simple name, with all its public
/// members. So a script can do whatever the game's own code can: run only scripts that you trust as much as that code.
/// </summary>
public sealed class ScriptHost : IDisposable
{
    /// <summary>The script that prepares an environment for all others.</summary>
    private const string Start = """
        for _, assembly in ipairs(host_assemblies) do luanet.load_assembly(assembly) end
        -- Only here, never in the folder that the game was started from
        package.searchers = { package.searchers[1], function(name)
            local text, chunk = host_module(name)
            if not text then return "\n\tno script '" .. name .. "'" end
            return assert(load(text, '=' .. chunk)), chunk
        end }
        function original(...) return host_original()(...) end
        -- After an error of compiled code, the runtime is in disorder until the script returns to compiled code. A second error
        -- before that would end the program. So compiled code calls all that catches errors
        for library, names in pairs({ [_G] = { 'pcall', 'xpcall' }, [coroutine] = { 'resume' } }) do
            for _, name in ipairs(names) do
                local catch = library[name]
                library[name] = function(...)
                    local given, results = table.pack(...), nil
                    host_call(function() results = table.pack(catch(table.unpack(given, 1, given.n))) end)
                    return table.unpack(results, 1, results.n)
                end
            end
        end
        typeof = luanet.ctype
        os.exit = function() error("a script can't end the game", 2) end
        -- What runs longer than so many instructions ends with an error, also within pcall. Each coroutine has as many of its own
        local sethook, most = debug.sethook, nil
        local function stop()
            if not most then return sethook() end
            sethook(stop, '', 1)
            error('it never ends', 2)
        end
        local function limited(run)
            return most and function(...) sethook(stop, '', most) return run(...) end or run
        end
        local create, wrap = coroutine.create, coroutine.wrap
        coroutine.create = function(run) return create(limited(run)) end
        coroutine.wrap = function(run) return wrap(limited(run)) end
        function host_limit(instructions)
            most = instructions
            if most then sethook(stop, '', most) end
        end
        setmetatable(_G, { __index = function(all, name)
            local class = type(name) == 'string' and host_class(name)
            if not class then return nil end
            class = luanet.import_type(class)
            rawset(all, name, class)
            return class
        end })
        """;

    private static readonly ConcurrentDictionary<Assembly, (string Name, string FullName)[]> Classes = [];

    private readonly Lua _lua;
    private readonly Dictionary<string, string> _classes = [];
    private readonly Func<string, (string Text, string Chunk)?> _module;
    private readonly Assembly[] _assemblies;

    /// <summary>For each function of a script that now runs in place of a method: the method's own code.</summary>
    private readonly Stack<object> _originals = [];

    /// <param name="module">Returns the text of a module by its name, and the name that errors show for it.</param>
    /// <param name="assemblies">Where two classes have the same name, the first assembly counts.</param>
    public ScriptHost(Func<string, (string Text, string Chunk)?> module, params Assembly[] assemblies)
    {
        (_module, _assemblies) = (module, assemblies);
        ScriptBridge.CatchExceptionsOfCalls();
        _lua = new(openLibs: true);
        _lua.State.Encoding = Encoding.UTF8;
        foreach (var (name, fullName) in assemblies.SelectMany(a => Classes.GetOrAdd(a, ClassesOf)))
            _classes.TryAdd(name, fullName);
        Give("host_module", FindModule);
        Give("host_class", (string name) => _classes.GetValueOrDefault(name));
        Give("host_original", () => _originals.Peek());
        Give("host_call", (LuaFunction function) => function.Call());
        Give("replace", Replace);
        _lua.NewTable("host_assemblies");
        for (int i = 0; i < assemblies.Length; i++)
            ((LuaTable)_lua["host_assemblies"])[i + 1] = assemblies[i].GetName().Name;
        _lua.DoString(Start, "start");
        _lua["host_assemblies"] = null;
    }

    private static (string, string)[] ClassesOf(Assembly assembly) =>
        [
            .. assembly
                .GetExportedTypes()
                .Where(t => !t.IsNested && !t.ContainsGenericParameters)
                .Select(t => (t.Name, t.FullName!)),
        ];

    private string? FindModule(string name, out string? chunk)
    {
        var found = _module(name);
        chunk = found?.Chunk;
        return found?.Text;
    }

    public void AllowSimpleNames(IEnumerable<Type> types)
    {
        foreach (var type in types)
            if (_classes.TryAdd(type.Name, type.FullName!))
                Run($"luanet.load_assembly('{type.Assembly.GetName().Name}')", chunk: "start");
    }

    public void Give(string name, Delegate function) => Give(name, function.Target, function.Method);

    private void Give(string name, object? target, MethodInfo method) =>
        _lua.RegisterFunction(name, target, method);

    public object[] Run(string text, string chunk = "test") => Guard(() => _lua.DoString(text, Plain(chunk)));

    /// <summary>Ends scripts with an error after this many instructions; null lifts the limit.</summary>
    /// <remarks>
    /// Instructions are counted, not seconds, because a slow or sleeping machine must not be taken for an endless loop.
    /// </remarks>
    public void Limit(int? instructions)
    {
        _lua.RemoveDebugHook();
        Function("host_limit")!([instructions]);
    }

    /// <summary>Marks the name of a chunk so that errors show the name itself, not the text.</summary>
    private static string Plain(string chunk) => "=" + chunk;

    public Func<object?[], object[]>? Function(string name) =>
        _lua[name] is LuaFunction function ? arguments => Guard(() => function.Call(arguments)) : null;

    public static bool IsScripts(Delegate callback) => callback.Target is NLua.Method.LuaDelegate;

    /// <summary>By default, scripts may replace all methods.</summary>
    public Func<MethodInfo, bool> MayReplace { get; set; } = static _ => true;

    /// <summary>The function runs for all overloads of the method; nil restores the game's own method.</summary>
    private void Replace(string name, LuaFunction? function)
    {
        int dot = name.LastIndexOf('.');
        var type =
            dot > 0 && _classes.TryGetValue(name[..dot], out string? full)
                ? _assemblies.Select(a => a.GetType(full)).FirstOrDefault(t => t != null)
                : null;
        var versions = MethodVersions.Of(type, name[(dot + 1)..]);
        if (versions.Count == 0)
            throw new ArgumentException($"no method \"{name}\"");
        if (versions.FindAll(m => MayReplace(m)) is not { Count: > 0 } methods)
            throw new ArgumentException($"\"{name}\" can't be replaced");
        if (methods.Find(m => m.IsStatic && m.DeclaringType != type) is { DeclaringType: { } owner })
            throw new ArgumentException($"\"{name}\" belongs to all classes: replace it in {owner.Name}");
        foreach (var method in methods)
            if (function == null)
                Replacements.Remove(method, type!);
            else
                Replacements.Set(method, type!, StandIn(function, method));
    }

    private StandIn StandIn(LuaFunction function, MethodInfo method)
    {
        Give("host_method", target: null, method);
        object original = _lua["host_method"];
        return (self, arguments) =>
        {
            _originals.Push(original);
            try
            {
                return Guard(() => function.Call(method.IsStatic ? arguments : [self, .. arguments]));
            }
            finally
            {
                _originals.Pop();
            }
        };
    }

    internal static object[] Guard(Func<object[]> run)
    {
        try
        {
            return run();
        }
        catch (LuaException error)
        {
            throw new ScriptException(
                error.InnerException is { } inner ? $"{error.Source}{inner.Message}" : error.Message,
                error
            );
        }
    }

    public static IEnumerable<(object Key, object? Value)> Pairs(object? table)
    {
        if (table is not LuaTable pairs)
            yield break;
        foreach (KeyValuePair<object, object?> pair in pairs)
            yield return (pair.Key, pair.Value);
    }

    /// <summary>Null when there is no error.</summary>
    public static string? GrammarFault(string text, string chunk)
    {
        using var lua = new Lua(openLibs: false);
        lua.State.Encoding = Encoding.UTF8;
        try
        {
            lua.LoadString(text, Plain(chunk)).Dispose();
        }
        catch (LuaException error)
        {
            return error.Message;
        }
        return null;
    }

    public void Dispose()
    {
        Replacements.Clear();
        // A script may end its own environment, but the interpreter can't be closed while the script runs
        var running = new KeraLua.LuaDebug();
        if (_lua.State?.GetStack(level: 0, ref running) == 0)
            _lua.Dispose();
    }
}

/// <summary>Thrown when a script has failed.</summary>
public sealed class ScriptException(string message, Exception? inner = null) : Exception(message, inner);
