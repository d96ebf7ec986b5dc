/*
 * Starts the scripts and keeps the game from waiting on them for ever. StartScripts begins the
 * login and a watch beside it; the login's callback leads on to StartGame. Scripts that fail or
 * fall silent are ended, and the player goes on with the installed files or, when those were
 * already in use, without scripts.
 */
namespace EmberWilds.XLuaFramework;

public partial class Main
{
    private const float ScriptPatienceSeconds = 20;

    private const float LookAgainSeconds = 1;

    private void StartScripts()
    {
        _masterData.Wait();
        var scripts = XLuaManager.Instance!;
        scripts.InitLuaEnv();
        // Planned before StartLogin, so the watch also covers scripts that return without calling
        // back.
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
            // An error after the login has been answered is only logged, as the game has already
            // moved on.
            if (scripts.IsWaiting)
                GiveUpScripts(error.Message);
            else
                Log.Error($"scripts: {error.Message}");
        }
    }

    private void WatchScripts(ScriptHost these, float seconds, bool isPlayerTold) =>
        Timeline.Plan(
            seconds,
            () =>
            {
                var scripts = XLuaManager.Instance!;
                // Ends the watch when these scripts have answered or a newer environment has
                // replaced them.
                if (scripts.luaEnv != these || !scripts.IsWaiting)
                    return;
                if (!scripts.IsAtWork)
                {
                    GiveUpScripts("they never call OnLoginOk");
                    return;
                }
                // The notice appears once, after 20 seconds; from then on the watch looks again
                // every second without repeating it.
                if (!isPlayerTold)
                    Screen?.ShowErrorInfo(V_CheckResourceUpdate.SlowScripts, GoOnWithoutThem);
                WatchScripts(these, LookAgainSeconds, isPlayerTold: true);
            },
            ignoreTimeScale: true
        );

    /// <summary>Ends the scripts that have failed.</summary>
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
        // Read before SetPatchAside, which sets it to false. When true, the jump goes back to
        // InitAssetBundle so that the installed scripts get their turn; otherwise it goes to
        // StartGame.
        bool areDownloaded = SignedPatches.AreVerified;
        if (areDownloaded)
            SetPatchAside();
        JumpToState(areDownloaded ? State.InitAssetBundle : State.StartGame);
    }
}
