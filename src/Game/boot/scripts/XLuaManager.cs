using System.Text.Json;

namespace EmberWilds;

/// <summary>Runs the scripts.</summary>
public partial class XLuaManager : Component
{
    /// <summary>The most instructions that the start of the scripts may run.</summary>
    private const int MostInstructionsOfStart = 500_000_000;

    private const string Chunk = "chunk";

    public static XLuaManager? Instance;

    // Hooks that scripts set
    public Action<float, float>? luaUpdate;
    public Action? luaLateUpdate;
    public Action<float>? luaFixedUpdate;

    /// <summary>The engine that runs the scripts; null before they start and after they have ended.</summary>
    public ScriptHost? luaEnv;

    private Action? onLoginOk;

    public bool IsWaiting => onLoginOk != null;

    /// <summary>Whether something will call the scripts again: a hook, a delayed call, or the reply to a request.</summary>
    public bool IsAtWork =>
        (luaUpdate ?? luaLateUpdate ?? (Delegate?)luaFixedUpdate) != null
        || World.Web.AwaitsReply
        || World.Delays.Has(ScriptHost.IsScripts);

    public ScriptHost? GetLuaEnv() => luaEnv;

    protected override void Awake()
    {
        Instance = this;
        World.Scenes.Keep(Object);
    }

    public void InitLuaEnv()
    {
        luaEnv?.Dispose();
        luaEnv = new ScriptHost(Module, typeof(XLuaManager).Assembly, typeof(World).Assembly)
        {
            MayReplace = ScriptRights.MayReplace,
        };
        luaEnv.AllowSimpleNames(XLuaHelperExporter.ScriptCallsNative);
    }

    /// <summary>
    /// Starts the scripts. They call <see cref="OnLoginOk"/> once the player may go on, and <paramref name="loginOk"/>
    /// is called then.
    /// </summary>
    /// <exception cref="ScriptException">The scripts have no function Init.</exception>
    public void StartLogin(Action loginOk)
    {
        onLoginOk = loginOk;
        Constant._packageVersion =
            FileUtils.ReadAllTextFromStreamingPath("Version.txt") ?? Constant._packageVersion;
        luaEnv?.Limit(MostInstructionsOfStart);
        LoadScript("main");
        var init =
            luaEnv?.Function("Init") ?? throw new ScriptException("the module main has no function Init");
        Safely(() => init([StartMessage()]));
        SafeDoString("Main()", Chunk);
    }

    private static string StartMessage() =>
        JsonSerializer.Serialize(
            new Dictionary<string, string>
            {
                ["version"] = Constant._version,
                ["platform"] = Constant._platform,
                ["packageVersion"] = Constant._packageVersion,
            }
        );

    public void OnLoginOk()
    {
        var next = onLoginOk;
        onLoginOk = null;
        Timeline.Plan(0, () => luaEnv?.Limit(null), ignoreTimeScale: true); // lifts the limit only after the present run of the scripts, which still belongs to the start
        next?.Invoke();
    }

    public void SafeDoString(string scriptContent, string chunkName) =>
        Safely(() => luaEnv?.Run(scriptContent, chunkName));

    /// <summary>Runs a part of the scripts. An error ends it, and is only logged.</summary>
    private static void Safely(Action chunk)
    {
        try
        {
            chunk();
        }
        catch (ScriptException error)
        {
            Log.Error($"{error.Message}\n{error.StackTrace}");
        }
    }

    // ---- frames

    private Action? _update,
        _fixedUpdate;

    protected override void Update()
    {
        if (luaEnv != null && luaUpdate != null)
            Guard(nameof(luaUpdate), _update ??= () => luaUpdate!(Clock.Delta, Clock.RealDelta));
    }

    protected override void LateUpdate()
    {
        if (luaLateUpdate is { } call)
            Guard(nameof(luaLateUpdate), call);
    }

    protected override void FixedUpdate()
    {
        if (luaFixedUpdate != null)
            Guard(nameof(luaFixedUpdate), _fixedUpdate ??= () => luaFixedUpdate!(Clock.Delta));
    }

    private static void Guard(string hook, Action call)
    {
        try
        {
            call();
        }
        catch (Exception error)
        {
            Log.Error($"{hook} err : {error.Message}\n{error.StackTrace}");
        }
    }

    /// <summary>Ends the scripts.</summary>
    public void End()
    {
        (luaUpdate, luaLateUpdate, luaFixedUpdate, onLoginOk) = (null, null, null, null);
        luaEnv?.Dispose();
        luaEnv = null;
    }

    protected override void OnDestroy()
    {
        End();
        if (Instance == this)
            Instance = null;
    }
}
