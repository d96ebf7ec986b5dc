namespace Engine;

public readonly record struct RayHit(Collider Collider, float Distance, Vector2 Point, Vector2 Normal);

public sealed partial class Contacts
{
    /// <summary>
    /// A body squeezes into gaps that are narrower than its feet by up to this length, in world units.
    /// </summary>
    private const float Squeeze = 0.07f;

    /// <summary>Moves a body out of the walls in which its feet stand, the deepest wall first.</summary>
    internal bool PushOut(Body body, Vector2 begun) => PushOut(body.Object, body, begun);

    private bool PushOut(SceneObject o, Body body, Vector2 begun)
    {
        bool isPushed = false;
        for (int i = 0; i < o.Components.Count; i++)
            if (o.Components[i] is Collider { Solid: true, IsSwitchedOn: true } feet)
                isPushed |= PushOut(feet, body, begun);
        for (int i = 0; i < o.Children.Count; i++)
            if (o.Children[i].ActiveInHierarchy)
                isPushed |= PushOut(o.Children[i], body, begun);
        return isPushed;
    }

    private bool PushOut(Collider feet, Body body, Vector2 begun)
    {
        const int mostWalls = 4;
        ulong meets = layers.Of(feet.Layer).Meets;
        var wayOut = WayOutOfDeepest(feet, body, meets);
        if (wayOut == default)
            return false;
        for (int turn = 0; turn < mostWalls && wayOut != default; turn++)
        {
            body.Object.Position += wayOut;
            wayOut = WayOutOfDeepest(feet, body, meets);
        }
        if (IsBeyondWall(feet, body, begun, meets))
            body.Object.Position = begun;
        else if (wayOut.Length() > Squeeze)
            Unwedge(feet, body, begun, meets);
        return true;
    }

    /// <summary>Whether a wall lies between the feet and where they were.</summary>
    private bool IsBeyondWall(Collider feet, Body body, Vector2 begun, ulong meets)
    {
        var to = (feet.Outline.Low + feet.Outline.High) / 2;
        var way = begun - body.Object.Position;
        var from = to + way;
        float length = way.Length();
        if (length == 0)
            return false;
        FindNear(Vector2.Min(from, to), Vector2.Max(from, to), meets);
        bool isBeyond = false;
        foreach (int at in _near)
        {
            if (!IsWall(at, body, out var wall))
                continue;
            if (wall.Outline.Contains(from))
                return false;
            float distance = wall.Outline.DistanceAlongRay(from, -way / length, out _);
            isBeyond |= distance >= 0 && distance <= length;
        }
        return isBeyond;
    }

    /// <summary>Puts the body back to where its stride began, if the stride has wedged it.</summary>
    private void Unwedge(Collider feet, Body body, Vector2 begun, ulong meets)
    {
        var wedged = body.Object.Position;
        body.Object.Position = begun;
        if (WayOutOfDeepest(feet, body, meets).Length() > Squeeze)
            body.Object.Position = wedged;
    }

    private bool IsWall(int at, Body body, out Collider wall)
    {
        wall = _slots[at].Collider!;
        return _slots[at] is { Collider.Solid: true, IsPlaced: true }
            && wall.Object.FindInParents<Body>() != body;
    }

    private Vector2 WayOutOfDeepest(Collider feet, Body body, ulong meets)
    {
        feet.Place();
        FindNear(feet.Outline.Low, feet.Outline.High, meets);
        Vector2 longest = default;
        foreach (int at in _near)
        {
            if (!IsWall(at, body, out var wall))
                continue;
            var way = feet.Outline.WayOutOf(wall.Outline);
            if (way.LengthSquared() > longest.LengthSquared())
                longest = way;
        }
        return longest;
    }

    /// <summary>Finds only colliders that may touch the layer <paramref name="partnersOf"/>; null = all colliders.</summary>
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
                collider.Place(); // a swept collider is placed only at time steps, so that it covers its whole way between them
            float at = collider.Outline.DistanceAlongRay(from, way, out var normal);
            if (at >= 0 && at <= length)
                hits.Add(new(collider, at, from + way * at, normal));
        }
        hits.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
    }
}
