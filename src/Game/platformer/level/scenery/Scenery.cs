/*
 * Hands its three strips to the main camera whenever it is enabled, provided that is a
 * KorruCamera; an unset strip empties its slot.
 */
namespace EmberWilds.KorruEngine;

/// <summary>The strips of scenery behind a level.</summary>
public sealed class Scenery : Component
{
    public SceneObject? far,
        middle,
        near;

    protected override void OnEnable()
    {
        if (KorruCameraBase.Main is KorruCamera camera)
            (camera.cameras.background, camera.cameras.midground, camera.cameras.foreground) = (
                far,
                middle,
                near
            );
    }
}
