namespace EmberWilds;

/// <summary>Makes signs on the screen paler while they lie over an enemy or the hero, so that both can be seen.</summary>
public sealed class Translucence(World world)
{
    public const float Faint = 0.5f;

    private const float SecondsToPale = 0.12f,
        SecondsToReturn = 0.25f;

    /// <summary>The outer part of a figure that a sign may cover without hiding anybody.</summary>
    private const float Rim = 0.15f;

    /// <summary>
    /// The bodies of the enemies on the screen, in pixels, and of vehicles that may run the hero over.
    /// </summary>
    private readonly List<Box> _enemies = [];

    /// <summary>Null while the hero isn't drawn.</summary>
    private Box? _hero;

    public bool HasEnemies { get; private set; }

    /// <summary>
    /// Finds the hero and the enemies on the screen. Call this in each frame, before anything is made paler.
    /// </summary>
    public void LookForFighters()
    {
        _hero = Registry.Hero is { IsSwitchedOn: true } hero ? BodyOf(hero) : null;
        _enemies.Clear();
        HasEnemies = false;
        foreach (var monster in Registry.Monsters)
            if (monster is { IsSwitchedOn: true, isDead: false } && Note(monster.Figure))
                HasEnemies |= monster.ActsByItself; // a sleeping enemy doesn't count here, but signs mustn't hide it either
        foreach (var vehicle in Registry.VehiclesOnTheirWay)
            if (vehicle.ComesForHero)
                Note(vehicle.Figure);
    }

    /// <returns>False for an enemy beyond the screen.</returns>
    private bool Note(Figure enemy)
    {
        var whole = PixelsOf(enemy);
        var rim = (whole.High - whole.Low) * Rim;
        var body = new Box(whole.Low + rim, whole.High - rim);
        bool isThere = Meet(body, new Box(default, world.Camera.Screen));
        if (isThere)
            _enemies.Add(body);
        return isThere;
    }

    /// <summary>Whether an enemy is behind a widget, even if the widget is transparent itself.</summary>
    public bool HidesEnemy(Widget widget) =>
        _enemies.Count > 0 && HidesEnemy(world.Interface.PixelsOf(widget));

    public bool HidesEnemy(Drawable sign) => _enemies.Count > 0 && HidesEnemy(PixelsOf(sign));

    public void Pale(Widget sign, bool isAllowed)
    {
        if (sign.Alpha == 0)
            return;
        bool isPaled = isAllowed && sign.Object.ActiveInHierarchy && HidesFighter(sign.Object);
        float seconds = isPaled ? -SecondsToPale : SecondsToReturn;
        sign.Alpha = Math.Clamp(sign.Alpha + (1 - Faint) * world.Clock.RealDelta / seconds, Faint, 1);
    }

    private bool HidesFighter(SceneObject o)
    {
        var widget = o.Find<Widget>();
        if (widget is { Alpha: 0 })
            return false;
        bool isBanner = o.Find<Banner>() != null; // a banner's rays reach further than itself, and hide nothing
        if (
            widget != null
            && (isBanner || ShowsSomething(widget))
            && HidesFighter(world.Interface.PixelsOf(widget))
        )
            return true;
        for (int i = 0; i < o.Children.Count && !isBanner; i++)
            if (o.Children[i].Active && HidesFighter(o.Children[i]))
                return true;
        return false;
    }

    private static bool ShowsSomething(Widget widget) =>
        widget is Label { Text.Length: > 0 } or Image { Art.Length: > 0 } or Image { PlainColour: not null };

    private bool HidesFighter(Box box) => (_hero is { } hero && Meet(box, hero)) || HidesEnemy(box);

    private bool HidesEnemy(Box box)
    {
        foreach (var enemy in _enemies)
            if (Meet(enemy, box))
                return true;
        return false;
    }

    private Box BodyOf(V_Player hero)
    {
        const float HalfWidth = 20,
            Height = 80;
        var feet = world.Camera.ToScreen(hero.getFootPos());
        float scale = world.Interface.Scale;
        return new(feet - new Vector2(HalfWidth, Height) * scale, feet + new Vector2(HalfWidth, 0) * scale);
    }

    private Box PixelsOf(Drawable drawn)
    {
        var (from, to) = drawn.Bounds;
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
