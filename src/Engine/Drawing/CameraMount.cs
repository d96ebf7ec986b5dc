namespace Engine;

/// <summary>Moves its object wherever the camera looks.</summary>
public sealed class CameraMount : Component
{
    protected internal override void OnEnable() => World.Camera.Mount = Object;

    protected internal override void OnDisable()
    {
        if (World.Camera.Mount == Object)
            World.Camera.Mount = null;
    }
}
