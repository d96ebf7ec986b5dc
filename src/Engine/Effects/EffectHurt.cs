/*
 * Gives each hurting layer of an effect a collider, shapes it to the layer's area and switches it
 * on while the layer lasts. Effect.Play calls Begin, which prepares the list of areas with all its
 * colliders off; Animate then calls Frame with the effect's time, and OnDisable calls Close.
 * Outlines are kept in pixels and turned into collider points again whenever the object's angle or
 * scale changes.
 */
namespace Engine;

/// <summary>The colliders of an effect.</summary>
internal sealed class EffectHurt(Effect effect)
{
    private const int Corners = 12;

    /// <param name="Corners">The corners in pixels, before they are turned and made flat; none for a plain circle.</param>
    /// <param name="Round">How many times the collider was switched off and on to hurt again.</param>
    private readonly record struct Area(EffectLayer Layer, Collider Collider, Vector2[] Corners, int Round);

    private readonly List<Area> _areas = [];
    /// <summary>
    /// Angle and scale at the last shaping, which Frame compares with the object's present ones.
    /// </summary>
    private float _angle;
    private Vector2 _scale;

    public void Begin(EffectKind kind)
    {
        _areas.Clear();
        foreach (var layer in kind.Layers)
        {
            if (layer.Shape != EffectShape.Hurt)
                continue;
            var collider = FindOrMakeCollider(layer);
            collider.Enabled = false;
            // Layers that share a name share a collider, and the last one wins. With two entries,
            // Frame would let one switch off what the other has switched on.
            _areas.RemoveAll(a => a.Collider == collider);
            _areas.Add(new(layer, collider, effect.RoundCollider ? [] : [.. Outline(layer)], Round: 0));
            (collider.Shape, collider.Points) = effect.RoundCollider
                ? (ColliderShape.Circle, [])
                : (ColliderShape.Polygon, new Vector2[_areas[^1].Corners.Length]);
        }
        // Needed even if the object never turns: the new point arrays are still all zero, and
        // Frame shapes only after a change.
        Shape();
    }

    /// <summary>
    /// An unnamed layer uses the effect's own object, a named one a child that is made if missing.
    /// Playing again finds the same collider, which keeps the contact layer it has.
    /// </summary>
    private Collider FindOrMakeCollider(EffectLayer layer)
    {
        var owner =
            layer.Name.Length == 0
                ? effect.Object
                : effect.Object.Child(layer.Name) ?? new SceneObject(effect.World, layer.Name, effect.Object);
        return owner.Find<Collider>() ?? owner.Add(new Collider { Enabled = false, Layer = effect.HurtLayer });
    }

    public void Close()
    {
        foreach (var area in _areas)
            area.Collider.Enabled = false;
    }

    /// <summary>Switches the colliders on and off by time.</summary>
    public void Frame(float time)
    {
        if (_angle != effect.Object.Angle || _scale != effect.Object.Scale)
            Shape();
        // For a kind with clips, the layers' times don't switch the colliders; they are only kept
        // in shape.
        if (effect.Kind!.Clips.Length > 0)
            return;
        for (int i = 0; i < _areas.Count; i++)
        {
            var (layer, collider, _, round) = _areas[i];
            float again = layer.Get(EffectWord.Again, otherwise: 0);
            bool open = time >= layer.StartSeconds && time < layer.StartSeconds + layer.LifeSeconds;
            // Counts full repeats since the layer's start: with a start of 0.1 and a repeat of
            // 0.25, time 0.4 gives 0.3 / 0.25 = 1.2, so round 1. This differs from the stored 0
            // and causes a new contact once.
            int now = open && again > 0 ? (int)((time - layer.StartSeconds) / again) : 0;
            if (open && now != round)
                collider.Enabled = false; // switched off and on in one frame, so that everything inside counts as a new contact
            collider.Enabled = open;
            _areas[i] = _areas[i] with { Round = now };
        }
    }

    private void Shape()
    {
        (_angle, _scale) = (effect.Object.Angle, effect.Object.Scale);
        foreach (var (layer, collider, corners, _) in _areas)
        {
            if (effect.RoundCollider)
            {
                // Divides the object's scale out again, because an effect's size doesn't depend on
                // it. Scales of 4 and 1 give a divisor of 2.
                collider.Radius = layer.AreaSize.X * Size / MathF.Sqrt(MathF.Abs(_scale.X * _scale.Y));
                continue;
            }
            // The corners are offsets in world directions, so only turn and scale are undone, not
            // the place. If the matrix can't be inverted, as at scale 0, the old points stay.
            var place = collider.Object.ToWorld;
            place.Translation = default;
            if (!Matrix3x2.Invert(place, out var back))
                continue;
            var points = collider.Points;
            for (int i = 0; i < corners.Length; i++)
                points[i] = Vector2.Transform(Turned(layer, corners[i]) * new Vector2(Size, -Size), back);
            collider.Points = points; // setting the array tells the collider that its points have moved
        }
    }

    /// <summary>
    /// World units for one pixel of the kind's layers.
    /// </summary>
    private float Size => effect.Size * effect.Kind!.Scale / Units.PixelsPerWorldUnit;

    private Vector2 Turned(EffectLayer layer, Vector2 point)
    {
        // A box stays upright whatever the effect's direction. Flattening comes after turning, so
        // it always squeezes the world's vertical and not the shape's own side.
        if (layer.Area != AreaShape.Box)
            point = Vector2.Transform(point, Matrix3x2.CreateRotation(effect.Turn * (MathF.PI / 180)));
        return point * new Vector2(1, layer.CircleHeight);
    }

    /// <summary>
    /// Corners around the layer's place, in pixels. A circle has 12, 30 degrees apart. A fan has
    /// its tip and 11 on the arc, so an angle of 90 runs from -45 to 45 in steps of 9. A line
    /// begins at the place and reaches to the right, while a box is centred on it.
    /// </summary>
    private static IEnumerable<Vector2> Outline(EffectLayer layer)
    {
        var (a, b) = (layer.AreaSize.X, layer.AreaSize.Y);
        static Vector2 Round(float radius, float degrees) =>
            new(
                radius * MathF.Cos(degrees * (MathF.PI / 180)),
                radius * MathF.Sin(degrees * (MathF.PI / 180))
            );
        return layer.Area switch
        {
            AreaShape.Circle => Enumerable
                .Range(0, Corners)
                .Select(i => layer.At + Round(a, i * 360f / Corners)),
            AreaShape.Fan => Enumerable
                .Range(0, Corners - 1)
                .Select(i => layer.At + Round(a, -b / 2 + b * i / (Corners - 2)))
                .Prepend(layer.At),
            AreaShape.Line =>
            [
                layer.At + new Vector2(0, -b / 2),
                layer.At + new Vector2(a, -b / 2),
                layer.At + new Vector2(a, b / 2),
                layer.At + new Vector2(0, b / 2),
            ],
            _ =>
            [
                layer.At + new Vector2(-a, -b) / 2,
                layer.At + new Vector2(a, -b) / 2,
                layer.At + new Vector2(a, b) / 2,
                layer.At + new Vector2(-a, b) / 2,
            ],
        };
    }
}
