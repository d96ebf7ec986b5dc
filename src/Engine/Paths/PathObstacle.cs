namespace Engine;

/// <summary>Blocks the ground under the object's collider, for as long as this component is switched on.</summary>
public sealed class PathObstacle : Component
{
    internal Outline Outline { get; private set; }

    protected internal override void OnEnable()
    {
        var collider = Object.Get<Collider>();
        collider.Place();
        var points = collider.Outline.Points.ToArray(); // a copy, since the obstacle stays where it was put
        Outline = new Outline(points, points.Length, collider.Outline.Radius, isStraightBox: false);
        World.Paths.Add(this);
    }

    protected internal override void OnDisable() => World.Paths.Remove(this);
}
