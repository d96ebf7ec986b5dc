namespace Engine;

/// <summary>Lets a wall, a tree or a roof fade while somebody who must be seen stands in a certain place behind or below it.</summary>
public sealed class SeeThrough : Component
{
    /// <summary>Corners of the place behind or below the picture, in the object's own space.</summary>
    public Vector2 Low { get; set; }
    public Vector2 High { get; set; }

    /// <summary>Alpha of the faded picture.</summary>
    public float Alpha { get; set; } = 0.35f;
    public float Seconds { get; set; } = 0.3f;

    /// <summary>How far outside the place somebody must be before the picture comes back.</summary>
    private const float Margin = 0.15f;

    private float _hidden;

    protected internal override void Update()
    {
        float margin = _hidden > 0 ? Margin : 0;
        bool behind =
            (World.Camera.SeenThroughWalls ?? World.Camera.Target) is { Exists: true } subject
            && IsBehind(subject.Position, margin);
        bool isHouse = Alpha == 0; // only houses disappear completely
        var others = World.Camera.AlsoSeenThroughWalls;
        for (int i = 0; i < others.Count && !behind && !isHouse; i++)
            behind = others[i].Exists && IsBehind(others[i].Position, margin);
        float hidden = Math.Clamp(_hidden + (behind ? 1 : -1) * Clock.Delta / Seconds, 0, 1);
        if (hidden == _hidden)
            return;
        _hidden = hidden;
        var components = Object.Components;
        for (int i = 0; i < components.Count; i++)
            if (components[i] is Drawable drawable)
                drawable.Tint = drawable.Tint with { A = 1 + (Alpha - 1) * hidden };
    }

    private bool IsBehind(Vector2 place, float margin) =>
        Object.ToLocal(place) is var at
        && at.X > Low.X - margin
        && at.Y > Low.Y - margin
        && at.X < High.X + margin
        && at.Y < High.Y + margin;
}
