namespace Engine;

public sealed partial class Contacts
{
    /// <summary>How far a collider may have moved since the grids were made at the last time step, in world units.</summary>
    private const float MostMoved = 1;

    /// <summary>A collider in which the ray begins isn't found.</summary>
    public bool FirstHit(Vector2 from, Vector2 way, float length, ulong mask, out RayHit hit)
    {
        hit = default;
        float nearest = length;
        Vector2 to = from + way * length,
            low = Vector2.Min(from, to),
            high = Vector2.Max(from, to),
            around = new(MostMoved);
        FindNear(new Cells(low - around, high + around), low - around, high + around, mask);
        foreach (int at in _near)
        {
            ref readonly var slot = ref _slots[at];
            if (slot.Collider is not { } collider)
                continue;
            // A swept collider is placed only at time steps, so that it covers its whole way between them
            if (slot.TimesMoved != slot.Object.TimesMoved && !collider.Swept)
                collider.Place();
            ref readonly var outline = ref collider.Outline;
            if (
                outline.Low.X > high.X
                || outline.High.X < low.X
                || outline.Low.Y > high.Y
                || outline.High.Y < low.Y
                || outline.Contains(from)
            )
                continue;
            float distance = outline.DistanceAlongRay(from, way, out var normal);
            if (distance <= 0 || distance >= nearest)
                continue;
            nearest = distance;
            hit = new(collider, distance, from + way * distance, normal);
        }
        return hit.Collider != null;
    }
}
