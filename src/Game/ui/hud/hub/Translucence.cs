namespace EmberWilds;

/// <summary>Pales what lies over an enemy or the hero, so that both can be made out.</summary>
public sealed class Translucence(World world)
{
    private const float Faint = 0.5f,
        Seconds = 0.25f;

    /// <summary>The pixels that each enemy on the screen takes.</summary>
    private readonly List<Box> _enemies = [];

    private Box _hero;

    /// <summary>There are some on the screen.</summary>
    public bool HasEnemies => _enemies.Count > 0;

    /// <summary>To be called in each frame, before anything is paled.</summary>
    public void LookForFighters()
    {
        _hero = Registry.Hero is { IsSwitchedOn: true } hero ? PixelsOf(hero.Figure) : default;
        _enemies.Clear();
        var screen = new Box(default, world.Camera.Screen);
        foreach (var monster in Registry.Monsters)
            if (
                monster is { IsSwitchedOn: true, isDead: false, ActsByItself: true }
                && PixelsOf(monster.Figure) is var enemy
                && Meet(enemy, screen)
            )
                _enemies.Add(enemy);
    }

    /// <summary>An enemy is behind it, also while it is transparent itself.</summary>
    public bool HidesEnemy(Widget widget) => HasEnemies && HidesEnemy(world.Interface.PixelsOf(widget));

    /// <summary>Pales the whole sign while anything that it shows is in the way.</summary>
    public void Pale(Widget sign, bool isAllowed)
    {
        if (sign.Alpha == 0)
            return; // it is hidden, for another reason
        bool isPaled = isAllowed && sign.Object.ActiveInHierarchy && HidesFighter(sign.Object);
        float step = (1 - Faint) * world.Clock.RealDelta / Seconds;
        sign.Alpha = Math.Clamp(sign.Alpha + (isPaled ? -step : step), Faint, 1);
    }

    private bool HidesFighter(SceneObject o)
    {
        var widget = o.Find<Widget>();
        if (widget is { Alpha: 0 })
            return false;
        if (
            widget
                is Label { Text.Length: > 0 }
                    or Image { Art.Length: > 0 }
                    or Image { PlainColour: not null }
            && world.Interface.PixelsOf(widget) is var box
            && (Meet(box, _hero) || HidesEnemy(box))
        )
            return true;
        for (int i = 0; i < o.Children.Count; i++)
            if (o.Children[i].Active && HidesFighter(o.Children[i]))
                return true;
        return false;
    }

    private bool HidesEnemy(Box box)
    {
        foreach (var enemy in _enemies)
            if (Meet(enemy, box))
                return true;
        return false;
    }

    private Box PixelsOf(Figure figure)
    {
        var (from, to) = figure.Bounds;
        Vector2 a = world.Camera.ToScreen(from),
            b = world.Camera.ToScreen(to);
        return new(Vector2.Min(a, b), Vector2.Max(a, b));
    }

    private static bool Meet(Box one, Box other) =>
        one.Low.X < other.High.X
        && one.High.X > other.Low.X
        && one.Low.Y < other.High.Y
        && one.High.Y > other.Low.Y;
}
