namespace Engine;

/// <summary>Keeps the camera within the painted ground of a place, whose lower left corner is at 0 0.</summary>
public sealed class PlaceEdge : Component
{
    public Vector2 Size { get; set; }

    protected internal override void OnEnable() => World.Camera.Limits = (default, Size);

    protected internal override void OnDisable()
    {
        if (World.Camera.Limits == (default, Size))
            World.Camera.Limits = null; // removes only the limits of this place: the next place may have set others already
    }
}
