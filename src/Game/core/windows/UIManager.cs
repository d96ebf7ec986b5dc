namespace EmberWilds;

/// <summary>Loads the windows that are made of templates, and keeps the open ones in a stack.</summary>
public partial class UIManager : Component
{
    private const int minPanelDepth = 2510,
        maxPanelDepth = 3095;

    /// <summary>Name of the window that stays when all others are hidden. No window of the game has this name at present.</summary>
    private const string MainWindow = "UI_MainGame_UI";

    public static UIManager? _instance;
    private static int curPanelDepth = minPanelDepth;
    private static UIBase? lastGetDepthUI;

    /// <summary>Parent of all windows; null = the interface itself.</summary>
    public SceneObject? _baseUIRoot;

    private readonly Dictionary<int, UIBase> _allUIDic = [],
        _showUIDic = [];
    private readonly List<UIBase> _showListUI = [];
    private readonly List<UIInfoData> closeUIInfo = [];

    private static UIManager Manager =>
        _instance
        ?? new SceneObject(World.Current, nameof(UIManager), World.Current.Interface.Root).Add(
            new UIManager()
        );

    public static bool IsVaild => _instance != null;

    public static List<UIBase> CurrentOpenUIList => Manager._showListUI;

    public static UIBase? CurrentOpenUI => CurrentOpenUIList.FirstOrDefault();

    protected override void Awake() => _instance = this;

    protected override void OnDestroy()
    {
        if (_instance == this)
            _instance = null;
    }

    public static void ShowUI(UIInfoData? uiInfo, params object?[] arguments)
    {
        if (IsWindow(uiInfo))
            Manager.OnShowUI(uiInfo, arguments);
    }

    public void OnShowUI(UIInfoData uiInfo, object?[] arguments)
    {
        if (LoadShowUI(uiInfo) is not { } window)
            return;
        _showListUI.Remove(window);
        if (uiInfo.CoreData.ControlType == UIAddControlType.Add)
        {
            if (_showListUI is [var front, ..])
                front.OnCover();
            _showListUI.Insert(0, window);
        }
        window.ShowUI(arguments);
        window.ShowUIComplete();
        _showUIDic[uiInfo.UIID] = window;
    }

    /// <summary>Loads a window. One that is already loaded stays as it was left.</summary>
    public UIBase? LoadShowUI(UIInfoData uiInfo)
    {
        if (GetUIBase(uiInfo.UIID) is { } known)
            return known;
        if (
            AssetManager.LoadAsset($"{uiInfo.ResPathStr}/{uiInfo.ResNameStr}.prefab")
            is not SceneObject template
        )
            return null;
        var root = _baseUIRoot ?? World.Interface.Root;
        var copy = template.Clone(root);
        copy.Name = NameFor(uiInfo);
        copy.Active = true;
        if (copy.Find<UIBase>() is not { } window)
        {
            Log.Error($"window \"{copy.Name}\" has no component that is a {nameof(UIBase)}");
            copy.Destroy();
            return null;
        }
        window.infoData = uiInfo;
        Utils.AddChildToParent(root, copy);
        copy.Find<Widget>()?.Arrange();
        return _allUIDic[uiInfo.UIID] = window;
    }

    /// <summary>
    /// The name for the object of a new window. The back key knows windows by this name, so two windows of one template
    /// need different ones.
    /// </summary>
    private string NameFor(UIInfoData uiInfo) =>
        _allUIDic.Values.Any(w => w.Object.Name == uiInfo.ResNameStr)
            ? $"{uiInfo.ResNameStr} {uiInfo.UIID}"
            : uiInfo.ResNameStr;

    public UIBase? GetUIBase(int id) => _allUIDic.GetValueOrDefault(id);

    public static bool IsShowAndActive(UIInfoData uiInfo) =>
        Manager.GetUIBase(uiInfo.UIID) is { } window
        && CurrentOpenUIList.Contains(window)
        && window.Object.Active;

    /// <summary>Returns the depth for a window in front of all others.</summary>
    public static int GetPanelDepth(UIBase window)
    {
        var stack = CurrentOpenUIList;
        if (stack.Count == 1)
            curPanelDepth = minPanelDepth;
        if (curPanelDepth >= maxPanelDepth)
        {
            curPanelDepth = minPanelDepth + stack.Count;
            for (int i = 0; i < stack.Count; i++)
                stack[i].Panel.Depth = curPanelDepth - i;
        }
        if (lastGetDepthUI == window)
            return curPanelDepth;
        lastGetDepthUI = window;
        return ++curPanelDepth;
    }

    public static void CloseUI(UIInfoData? uiInfo)
    {
        if (IsWindow(uiInfo))
            Manager.OnHideUI(uiInfo, []);
    }

    /// <summary>Closes a window without bringing back what it covered.</summary>
    public static void HideUI(UIInfoData uiInfo) => Manager.hideSelfUI(uiInfo, []);

    public void OnHideUI(UIInfoData uiInfo, object?[] arguments)
    {
        bool closed = hideSelfUI(uiInfo, arguments);
        if (closed && uiInfo.CoreData.ControlType == UIAddControlType.Add && _showListUI is [var front, ..])
            front.ReShowUI(isUncovered: true);
    }

    public bool hideSelfUI(UIInfoData uiInfo, object?[] arguments)
    {
        if (!_showUIDic.TryGetValue(uiInfo.UIID, out var window))
            return false;
        if (window.Object.Active)
            _showListUI.Remove(window);
        // the first argument is always empty; the second has the caller's arguments
        window.HideUI([null, arguments]);
        _showUIDic.Remove(uiInfo.UIID);
        if (uiInfo.CoreData.IsDestoryOnClosed)
            _allUIDic.Remove(uiInfo.UIID);
        return true;
    }

    private static bool IsWindow([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] UIInfoData? uiInfo) =>
        uiInfo is { UIID: not UIInfoData.INVAILD_UIID };
}
