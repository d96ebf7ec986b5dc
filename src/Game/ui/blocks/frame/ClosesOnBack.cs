namespace EmberWilds;

/// <summary>Lets the back key close a window for as long as the window is shown.</summary>
public sealed class ClosesOnBack : Component
{
    private OpenWindows.ActionFuncDele _closer = null!;

    /// <summary>Adds the component to a window that lies over another and has no <see cref="WindowDoor"/>.</summary>
    public static void Bind(SceneObject window, OpenWindows.ActionFuncDele closer) =>
        window.Add(new ClosesOnBack { _closer = closer });

    protected override void OnEnable() => OpenWindows.Add(_closer);

    protected override void OnDisable() => OpenWindows.Remove(_closer);
}
