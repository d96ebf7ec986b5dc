namespace EmberWilds;

/// <summary>A window that the <see cref="UIManager"/> loads, stacks and closes.</summary>
public abstract class UIBase : Component
{
    /// <summary>An event: the window, its one argument, is now in front.</summary>
    public const string WindowActive = "UIFRAME_ON_WINDOW_ACTIVE";

    private const float ActiveDelay = 0.02f;

    /// <summary>Its template, and how it behaves among other windows.</summary>
    public UIInfoData infoData = UIInfoData.DefaultUI;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public bool IsCanCloseByEscapeKey = true;
    public Panel? _mPanel;
    protected object?[] _saveParam = [];

    /// <summary>In a scene, in the car or after a death there is no HUD to bring back.</summary>
    private bool _hasMovedHud;

    public Panel Panel => _mPanel ??= Object.Find<Panel>() ?? Object.Add(new Panel());
    public bool IsDestoryWhenClosed => infoData.CoreData.IsDestoryOnClosed;

    protected override void Awake() => Object.Active = true;

    /// <summary>Opens with what the caller hands over.</summary>
    public virtual void ShowUI(object?[] arguments)
    {
        _saveParam = arguments;
        Panel.Depth = UIManager.GetPanelDepth(this);
        Object.Active = true;
        _hasMovedHud |= MoveHudAside();
        OpenWindows.Add(Object.Name, CloseSelf);
    }

    /// <summary>The window stands in front, and its event follows.</summary>
    public virtual void ShowUIComplete()
    {
        if (infoData.CoreData.ControlType == UIAddControlType.Add)
            Timeline.Plan(ActiveDelay, () => EventDispatcher.Dispatch(WindowActive, this));
    }

    /// <summary><paramref name="isUncovered"/>: the window in front of it has closed; otherwise it is shown as if anew.</summary>
    public virtual void ReShowUI(bool isUncovered)
    {
        if (!isUncovered)
        {
            // A window that reads its first argument finds none
            ShowUI([null, _saveParam]);
            return;
        }
        Object.Active = true;
        _hasMovedHud |= MoveHudAside(); // the window that has closed brought it back
        ShowUIComplete();
    }

    /// <summary>The window shows even when the HUD refuses.</summary>
    protected static bool MoveHudAside() => Registry.Hud?.MoveHudAside(showsFoodAndWater: true) == true;

    /// <summary>Another window comes in front of it.</summary>
    public virtual void OnCover() { }

    public virtual void HideUI(object?[] arguments)
    {
        if (_hasMovedHud)
            Registry.Hud?.MoveHudBack(lowersFoodAndWaterBars: true, playsClick: false);
        _hasMovedHud = false;
        OpenWindows.Remove(Object.Name);
        if (IsDestoryWhenClosed)
            DestoryUI();
        else
            HideDirectly();
    }

    public virtual void HideDirectly() => Object.Active = false;

    public virtual void DestoryUI() => Object.Destroy();

    public void CloseSelf(SceneObject? button) => UIManager.CloseUI(infoData);
}
