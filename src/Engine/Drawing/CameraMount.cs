namespace Engine;

/// <summary>
/// Moves its object wherever the camera looks, with everything that hangs in front of the lens: fog, rain, or the pictures
/// of a film that is shown.
/// </summary>
public sealed class CameraMount : Component
{
    protected internal override void OnEnable() => World.Camera.Mount = Object;

    protected internal override void OnDisable()
    {
        if (World.Camera.Mount == Object)
            World.Camera.Mount = null;
    }
}
