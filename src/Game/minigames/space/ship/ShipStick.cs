namespace EmberWilds.SpaceShooter;

/// <summary>Borrows the main game's stick, which doesn't move the hero meanwhile.</summary>
public sealed class ShipStick : Component
{
    private Joystick? _stick;
    private Action<Vector2>? _moves;
    private Action? _ends;

    /// <summary>The direction in which the player steers now: at most of length 1, y up.</summary>
    public Vector2 Way => _stick is { IsSwitchedOn: true } stick ? stick.Way : default;

    protected override void Start()
    {
        if (Registry.StickOnScreen is not { } holder || Registry.Hud is not { } hud)
            return;
        holder.Active = true;
        hud.ShowStick();
        _stick = holder.AllBelow<Joystick>().FirstOrDefault(stick => stick.IsSwitchedOn);
        if (_stick is { } borrowed)
            (_moves, _ends, borrowed.Moves, borrowed.Ends) = (borrowed.Moves, borrowed.Ends, null, null);
    }

    protected override void OnDisable()
    {
        if (_stick is not { } stick)
            return;
        (stick.Moves, stick.Ends) = (_moves, _ends);
        _stick = null;
    }
}
