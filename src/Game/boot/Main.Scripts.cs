namespace EmberWilds.XLuaFramework;

// The scripts' own start, and what becomes of the game when they can't
public partial class Main
{
    /// <summary>Real seconds after which the game looks at scripts that haven't said a word.</summary>
    private const float ScriptPatienceSeconds = 20;

    /// <summary>Real seconds until it looks again at scripts that were still at work.</summary>
    private const float LookAgainSeconds = 1;

    private void StartScripts()
    {
        _masterData.Wait();
        var scripts = XLuaManager.Instance!;
        scripts.InitLuaEnv();
        WatchScripts(scripts.luaEnv!, ScriptPatienceSeconds, isPlayerTold: false);
        try
        {
            scripts.StartLogin(() =>
            {
                Screen?.HideErrorInfo();
                GoOn(State.StartGame, percent: 20);
            });
        }
        catch (ScriptException error)
        {
            if (scripts.IsWaiting)
                GiveUpScripts(error.Message);
            else
                Log.Error($"scripts: {error.Message}");
        }
    }

    /// <summary>Scripts that are still at work are waited for; the player sees it, and may go on without them.</summary>
    private void WatchScripts(ScriptHost these, float seconds, bool isPlayerTold) =>
        Timeline.Plan(
            seconds,
            () =>
            {
                var scripts = XLuaManager.Instance!;
                if (scripts.luaEnv != these || !scripts.IsWaiting)
                    return;
                if (!scripts.IsAtWork)
                {
                    GiveUpScripts("they never call OnLoginOk");
                    return;
                }
                if (!isPlayerTold)
                    Screen?.ShowErrorInfo(V_CheckResourceUpdate.SlowScripts, GoOnWithoutThem);
                WatchScripts(these, LookAgainSeconds, isPlayerTold: true);
            },
            ignoreTimeScale: true
        );

    /// <summary>Downloaded scripts make way for those that came with the game; when these fail too, the game runs without any.</summary>
    private void GiveUpScripts(string why)
    {
        Log.Error($"scripts: {why}");
        XLuaManager.Instance!.End();
        Screen?.ShowErrorInfo(
            // true while downloaded files are in use
            SignedPatches.AreVerified
                ? V_CheckResourceUpdate.BadScripts
                : V_CheckResourceUpdate.NoScriptsLeft,
            () =>
            {
                GoOnWithoutThem();
                AssetsHotFixManager.Instance!.Wipe();
            }
        );
    }

    private void GoOnWithoutThem()
    {
        XLuaManager.Instance!.End();
        bool areDownloaded = SignedPatches.AreVerified;
        if (areDownloaded)
            SetPatchAside();
        JumpToState(areDownloaded ? State.InitAssetBundle : State.StartGame);
    }
}
