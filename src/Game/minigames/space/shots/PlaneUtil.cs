namespace EmberWilds.SpaceShooter;

/// <summary>Small services for ship, enemies, shots and effects.</summary>
public static partial class PlaneUtil
{
    private static PlaneGameManager Field => PlaneGameManager.Instance!;

    /// <summary>
    /// Makes an object from a template. Null, with an error in the log, when there is no such template.
    /// </summary>
    public static SceneObject? Make([TemplateName] string template, SceneObject? parent, Vector2 at)
    {
        var made = World.Current.Templates.Make(template, parent);
        if (made != null)
            made.Position = at;
        return made;
    }

    /// <summary>Changes the colliders of the object, but not those of its children.</summary>
    public static void setLayer(string name, SceneObject obj)
    {
        if (!obj.World.ContactLayers.Names.Contains(name))
            return;
        foreach (var component in obj.Components)
            if (component is Collider collider && collider.Layer != name)
                collider.Layer = name;
    }

    public static SceneObject? getChildFrom(string name, SceneObject obj)
    {
        foreach (var child in obj.Children)
            if (child.Name == name)
                return child;
        return null;
    }

    /// <summary>Sets an object's drawing order: what stands lower is drawn in front.</summary>
    public static void setThisZ(SceneObject obj, float furtherUp)
    {
        const int OrdersInUnit = 100;
        if (obj.Find<Sprite>() is { } picture)
            picture.Order = -(int)((obj.Position.Y + furtherUp) * OrdersInUnit);
    }

    public static bool samePosition(SceneObject a, SceneObject b) => a.Position == b.Position;

    public static Vector2 getPointArond(Vector2 position, float radius)
    {
        var (sin, cos) = MathF.SinCos(Util.rndFloat(0, MathF.Tau));
        return position + new Vector2(cos, sin) * (radius * MathF.Sqrt(Util.rndFloat(0, 1)));
    }

    public static Vector2 getPointArond(SceneObject transform, float radius) =>
        getPointArond(transform.Position, radius);

    /// <summary>The angle of a direction in degrees: 0 points right, 90 up.</summary>
    public static float AngleOf(Vector2 way) => MathF.Atan2(way.Y, way.X) * (180 / MathF.PI);

    /// <summary>Turns an object to a target. Its picture has to look to the right.</summary>
    public static void LookAt2D(SceneObject obj, SceneObject target) => LookAt2D(obj, target, share: 1);

    /// <param name="share">The share of the angle by which the object turns now.</param>
    public static void LookAt2D(SceneObject obj, SceneObject target, float share)
    {
        float left = MathF.IEEERemainder(AngleOf(target.Position - obj.Position) - obj.Angle, 360);
        obj.Angle += left * Math.Clamp(share, 0, 1);
    }

    public static Vector2 StepTowards(Vector2 from, Vector2 to, float step)
    {
        var way = to - from;
        float distance = way.Length();
        return distance <= step ? to : from + way * (step / distance);
    }

    public static void addScore(int value) => Registry.SpaceGameWindow?.AddScore(value);

    public static void HitColor(SceneObject obj)
    {
        if (obj.FindBelow<Drawable>() is { } picture)
            picture.Tint = picture.Tint with { G = 0.5f, B = 0.2f };
    }

    public static void NormalColor(SceneObject obj)
    {
        if (obj.FindBelow<Drawable>() is { } picture)
            picture.Tint = Colour.White;
    }
}
