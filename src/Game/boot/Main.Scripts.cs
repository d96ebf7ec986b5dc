namespace EmberWilds.XLuaFramework;

// The scripts' own start, and what becomes of the game when they can't
public partial class Main
{
    /// <summary>Real seconds after which scripts that haven't said a word are given up.</summary>
    private const float ScriptPatienceSeconds = 20;

    private void StartScripts()
    {
        _masterData.Wait();
        var scripts = XLuaManager.Instance!;
        scripts.InitLuaEnv();
        var these = scripts.luaEnv;
        Timeline.Plan(
            ScriptPatienceSeconds,
            () =>
            {
                if (scripts.luaEnv == these && scripts.IsWaiting)
                    GiveUpScripts("they never call OnLoginOk");
            },
            ignoreTimeScale: true
        );
        try
        {
            scripts.StartLogin(() => GoOn(State.StartGame, 20));
        }
        catch (ScriptException error)
        {
            if (scripts.IsWaiting)
                GiveUpScripts(error.Message);
            else
                Log.Error($"scripts: {error.Message}");
        }
    }

    /// <summary>Downloaded scripts make way for those that came with the game; when these fail too, the game runs without any.</summary>
    private void GiveUpScripts(string why)
    {
        Log.Error($"scripts: {why}");
        XLuaManager.Instance!.End();
        bool areDownloaded = Directory.Exists(PathUtils.PersistentDataPath);
        Screen?.ShowErrorInfo(
            areDownloaded ? V_CheckResourceUpdate.BadScripts : V_CheckResourceUpdate.NoScriptsLeft,
            () =>
            {
                if (areDownloaded)
                {
                    UsePatch(null);
                    AssetsHotFixManager.Instance!.Wipe();
                    AssetsHotFixManager.Instance.ReadVersion();
                }
                JumpToState(areDownloaded ? State.InitAssetBundle : State.StartGame);
            }
        );
    }
}
