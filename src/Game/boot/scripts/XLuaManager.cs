using System.Text.Json;

namespace EmberWilds;

/// <summary>Runs the scripts: starts them during the start of the game, then calls what they have hooked into its frames.</summary>
public partial class XLuaManager : Component
{
    /// <summary>Far more than a start needs, and a few seconds of a slow machine.</summary>
    private const int MostInstructionsOfStart = 500_000_000;

    /// <summary>What errors call a text that comes from no file.</summary>
    private const string Chunk = "chunk";

    public static XLuaManager? Instance;

    // Set by scripts
    public Action<float, float>? luaUpdate;
    public Action? luaLateUpdate;
    public Action<float>? luaFixedUpdate;

    /// <summary>Null until the start has come to the scripts.</summary>
    public ScriptHost? luaEnv;

    private Action? onLoginOk;

    /// <summary>The scripts still have to say that their start is done.</summary>
    public bool IsWaiting => onLoginOk != null;

    /// <summary>Something will call the scripts again: a hook, a plan of theirs, or a reply.</summary>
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

    /// <summary>Ends what ran before, and gets ready for scripts.</summary>
    public void InitLuaEnv()
    {
        luaEnv?.Dispose();
        luaEnv = new ScriptHost(Module, typeof(XLuaManager).Assembly, typeof(World).Assembly)
        {
            MayReplace = ScriptRights.MayReplace,
        };
        luaEnv.AllowSimpleNames(XLuaHelperExporter.ScriptCallsNative);
    }

    /// <summary>Runs the scripts' own start. <paramref name="loginOk"/> follows when they call <see cref="OnLoginOk"/>.</summary>
    /// <exception cref="ScriptException">They have no function Init.</exception>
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
        Timeline.Plan(0, () => luaEnv?.Limit(null), ignoreTimeScale: true); // what follows in the same call is still the start
        next?.Invoke();
    }

    /// <summary>Runs a text as a script; a fault in it goes no further than the log.</summary>
    public void SafeDoString(string scriptContent, string chunkName) =>
        Safely(() => luaEnv?.Run(scriptContent, chunkName));

    /// <summary>A fault ends the chunk and goes no further than the log.</summary>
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

    /// <summary>The game goes on without scripts: what they have replaced is its own again.</summary>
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
