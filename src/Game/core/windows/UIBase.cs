namespace EmberWilds;

/// <summary>A window that the <see cref="UIManager"/> loads, stacks and closes.</summary>
public abstract class UIBase : Component
{
    /// <summary>Name of the event that tells which window is now in front.</summary>
    public const string WindowActive = "UIFRAME_ON_WINDOW_ACTIVE";

    private const float ActiveDelay = 0.02f;

    public UIInfoData infoData = UIInfoData.DefaultUI;

    public bool IsCanCloseByEscapeKey = true;
    public Panel? _mPanel;
    protected object?[] _saveParam = [];

    private bool _hasMovedHud;

    public Panel Panel => _mPanel ??= Object.Find<Panel>() ?? Object.Add(new Panel());
    public bool IsDestoryWhenClosed => infoData.CoreData.IsDestoryOnClosed;

    protected override void Awake() => Object.Active = true;

    public virtual void ShowUI(object?[] arguments)
    {
        _saveParam = arguments;
        Panel.Depth = UIManager.GetPanelDepth(this);
        Object.Active = true;
        _hasMovedHud |= MoveHudAside();
        OpenWindows.Add(Object.Name, CloseSelf);
    }

    /// <summary>Called when the window stands in front. The event <see cref="WindowActive"/> follows.</summary>
    public virtual void ShowUIComplete()
    {
        if (infoData.CoreData.ControlType == UIAddControlType.Add)
            Timeline.Plan(ActiveDelay, () => EventDispatcher.Dispatch(WindowActive, this));
    }

    /// <summary><paramref name="isUncovered"/> is true when the window in front of this one has closed.</summary>
    public virtual void ReShowUI(bool isUncovered)
    {
        if (!isUncovered)
        {
            // A window reads its data from the first argument; here it gets none
            ShowUI([null, _saveParam]);
            return;
        }
        Object.Active = true;
        _hasMovedHud |= MoveHudAside();
        ShowUIComplete();
    }

    protected static bool MoveHudAside() => Registry.Hud?.MoveHudAside(showsFoodAndWater: true) == true;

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
