namespace EmberWilds;

/// <summary>
/// The open windows, newest first, so that each press of the back key closes one. Most code calls this class
/// <c>OpenWindows</c>.
/// </summary>
/// <remarks>
/// Code that opens a window adds the method that closes it. It must remove that method again whenever the
/// window closes, whatever closes it.
/// </remarks>
public static class V_Close_Win_Manager
{
    /// <summary>
    /// A method that closes a window. It gets the button that was clicked; null when the back key closes the window.
    /// </summary>
    public delegate void ActionFuncDele(SceneObject? button);

    public static List<string> curOpenWinList = [];

    public static Dictionary<string, ActionFuncDele> closeWinFuncDict = [];

    /// <summary>
    /// The name under which a method is kept. It contains the class, since several classes have a <c>closeRankMain</c>.
    /// </summary>
    private static string NameOf(ActionFuncDele closeFunc) =>
        $"{closeFunc.Target?.GetType().Name}.{closeFunc.Method.Name}";

    public static void addOpenWinToList(ActionFuncDele closeFunc) => Add(NameOf(closeFunc), closeFunc);

    public static void Add(ActionFuncDele closeFunc) => addOpenWinToList(closeFunc);

    public static void addOpenWinToList(string funcName, ActionFuncDele closeFunc)
    {
        curOpenWinList.Remove(funcName);
        curOpenWinList.Insert(0, funcName);
        closeWinFuncDict[funcName] = closeFunc;
    }

    public static void Add(string name, ActionFuncDele closeFunc) => addOpenWinToList(name, closeFunc);

    public static void delOpenWinToList(ActionFuncDele closeFunc) => Remove(NameOf(closeFunc));

    public static void Remove(ActionFuncDele closeFunc) => delOpenWinToList(closeFunc);

    public static void delOpenWinToList(string funcName)
    {
        closeWinFuncDict.Remove(funcName);
        int open = curOpenWinList.Count;
        if (curOpenWinList.Remove(funcName))
            Timeline.Plan(seconds: 0, () => SoundClosing(open), ignoreTimeScale: true);
    }

    public static void Remove(string name) => delOpenWinToList(name);

    /// <summary>How many open windows are newer than this one; -1 when it isn't open.</summary>
    public static int CountAbove(ActionFuncDele closeFunc) => curOpenWinList.IndexOf(NameOf(closeFunc));

    /// <summary>Closes the newest window.</summary>
    public static bool CloseTop() => closeTopWin();

    public static bool closeTopWin()
    {
        if (curOpenWinList.Count == 0)
            return false;
        if (closeWinFuncDict.TryGetValue(curOpenWinList[0], out var close))
        {
            close(button: null);
            return true;
        }
        curOpenWinList.RemoveAt(0);
        return false;
    }

    public static void CloseAllWindows()
    {
        for (int open = curOpenWinList.Count; open > 0; open--)
            CloseTop();
    }

    private static void SoundClosing(int openBefore)
    {
        if (curOpenWinList.Count < openBefore && !Audio_Util.IsPlaying("ui_close"))
            Audio_Util.Play("ui_close");
    }

    public static void clearAll()
    {
        curOpenWinList.Clear();
        closeWinFuncDict.Clear();
        // All windows are forgotten when a question opens. Until it is answered, this flag keeps the game from being paused
        Registry.IsTravelling = true;
    }

    public static void ForgetAll() => clearAll();
}
