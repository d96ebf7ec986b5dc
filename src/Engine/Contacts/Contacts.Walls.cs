namespace Engine;

/// <summary>A place where a ray meets a collider.</summary>
public readonly record struct RayHit(Collider Collider, float Distance, Vector2 Point, Vector2 Normal);

/// <summary>Walls: who walks slides along them, and rays end at them.</summary>
public sealed partial class Contacts
{
    /// <summary>Moves a body out of the walls that its feet stand in, the deepest first.</summary>
    internal void PushOut(Body body) => PushOut(body.Object, body);

    private void PushOut(SceneObject o, Body body)
    {
        for (int i = 0; i < o.Components.Count; i++)
            if (o.Components[i] is Collider { Solid: true, IsSwitchedOn: true } feet)
                PushOut(feet, body);
        for (int i = 0; i < o.Children.Count; i++)
            if (o.Children[i].ActiveInHierarchy)
                PushOut(o.Children[i], body);
    }

    private void PushOut(Collider feet, Body body)
    {
        const int mostWalls = 4; // in a corner the way out of one wall leads into the next
        ulong meets = layers.Of(feet.Layer).Meets;
        for (int turn = 0; turn < mostWalls; turn++)
        {
            feet.Place();
            FindNear(
                new Cells(feet.Outline.Low, feet.Outline.High),
                feet.Outline.Low,
                feet.Outline.High,
                meets
            );
            var wayOut = WayOutOfDeepest(feet, body);
            if (wayOut == default)
                return;
            body.Object.Position += wayOut;
        }
    }

    /// <summary>Leads out of the wall in which the feet stand deepest; zero when they stand in none.</summary>
    private Vector2 WayOutOfDeepest(Collider feet, Body body)
    {
        Vector2 longest = default;
        foreach (int at in _near)
        {
            if (
                _slots[at] is not { Collider: { Solid: true } wall, IsPlaced: true }
                || wall.Object.FindInParents<Body>() == body
            )
                continue;
            var way = feet.Outline.WayOutOf(wall.Outline);
            if (way.LengthSquared() > longest.LengthSquared())
                longest = way;
        }
        return longest;
    }

    /// <summary>All colliders that a ray meets, nearest first: of what touches the layer <paramref name="partnersOf"/>, or without one all there are.</summary>
    public void AllHits(
        Vector2 from,
        Vector2 direction,
        List<RayHit> hits,
        string? partnersOf = ContactLayers.Standard,
        float length = float.MaxValue
    )
    {
        hits.Clear();
        if (direction.LengthSquared() < 1e-12f)
            return;
        var way = Vector2.Normalize(direction);
        ulong meets = partnersOf == null ? ulong.MaxValue : layers.Of(partnersOf).Meets;
        foreach (ref readonly var slot in _slots.AsSpan(0, _used))
        {
            if (slot.Collider is not { } collider || (meets & slot.Bit) == 0)
                continue;
            if (slot.TimesMoved != slot.Object.TimesMoved && !collider.Swept)
                collider.Place(); // moved since the last step; a swept one waits for the next, or its way would be cut short
            float at = collider.Outline.DistanceAlongRay(from, way, out var normal);
            if (at >= 0 && at <= length)
                hits.Add(new(collider, at, from + way * at, normal));
        }
        hits.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
    }
}
