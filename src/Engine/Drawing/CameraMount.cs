namespace Engine;

/// <summary>Goes wherever the camera looks, and carries what hangs before the lens: fog, rain, a film.</summary>
public sealed class CameraMount : Component
{
    protected internal override void OnEnable() => World.Camera.Mount = Object;

    protected internal override void OnDisable()
    {
        if (World.Camera.Mount == Object)
            World.Camera.Mount = null;
    }
}
