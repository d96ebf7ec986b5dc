namespace EmberWilds;

/// <summary>A way on, such as a gate or an exit, that may still be shut.</summary>
public abstract class WayOn : PlayerZone
{
    private const float PushSeconds = 0.5f;

    protected bool IsPlayerHere { get; private set; }
    private Vector2 _stoodAt;
    private float _pushedFor;

    protected abstract void TryToPass();

    protected sealed override void PlayerEnters()
    {
        IsPlayerHere = true;
        TryToPass();
    }

    protected sealed override void PlayerLeaves() => IsPlayerHere = false;

    protected override void Update()
    {
        if (!IsPlayerHere)
            return;
        bool isPushing = Registry.Hero.Movement.isMoveing && Registry.Hero.Position == _stoodAt;
        _stoodAt = Registry.Hero.Position;
        _pushedFor = isPushing ? _pushedFor + Clock.Delta : 0;
        if (_pushedFor < PushSeconds)
            return;
        _pushedFor = 0;
        // IsAsideForWindow is false again when one of two windows has closed, so the list of open windows is checked, too
        if (!Registry.Hud.IsAsideForWindow && OpenWindows.curOpenWinList.Count == 0)
            TryToPass();
    }
}
