namespace EmberWilds;

/// <summary>Pales what lies over an enemy, so that both can be made out.</summary>
public sealed class Translucence(World world)
{
    private const float Faint = 0.5f,
        Seconds = 0.25f;

    /// <summary>The pixels that each enemy on the screen takes.</summary>
    private readonly List<Box> _enemies = [];

    private bool _arePaled;

    /// <summary>There are some on the screen.</summary>
    public bool HasEnemies => _enemies.Count > 0;

    /// <summary>To be called in each frame, before anything is paled.</summary>
    public void LookForEnemies(bool arePaled)
    {
        _arePaled = arePaled;
        _enemies.Clear();
        var screen = new Box(default, world.Camera.Screen);
        foreach (var monster in Registry.Monsters)
            if (monster is { IsSwitchedOn: true, isDead: false, ActsByItself: true })
            {
                var (from, to) = monster.Figure.Bounds;
                Vector2 a = world.Camera.ToScreen(from),
                    b = world.Camera.ToScreen(to);
                var enemy = new Box(Vector2.Min(a, b), Vector2.Max(a, b));
                if (Meet(enemy, screen))
                    _enemies.Add(enemy);
            }
    }

    /// <summary>An enemy is behind it.</summary>
    public bool Hides(Widget widget)
    {
        if (_enemies.Count == 0)
            return false;
        var box = world.Interface.PixelsOf(widget);
        foreach (var enemy in _enemies)
            if (Meet(enemy, box))
                return true;
        return false;
    }

    private static bool Meet(Box one, Box other) =>
        one.Low.X < other.High.X
        && one.High.X > other.Low.X
        && one.Low.Y < other.High.Y
        && one.High.Y > other.Low.Y;

    public void Pale(Widget widget) => Pale(widget, where: widget);

    /// <param name="where">The part of it that hides something.</param>
    public void Pale(Widget widget, Widget where)
    {
        if (widget.Alpha == 0)
            return; // it is hidden, for another reason
        bool isPaled = _arePaled && where.Object.ActiveInHierarchy && Hides(where);
        float step = (1 - Faint) * world.Clock.Delta / Seconds;
        widget.Alpha = Math.Clamp(widget.Alpha + (isPaled ? -step : step), Faint, 1);
    }
}
