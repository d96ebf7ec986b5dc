namespace EmberWilds.KorruEngine;

/// <summary>Lets a level say whom its camera shows.</summary>
public sealed class KorruCameraSettings : Component
{
    public SceneObject? focusObject;

    protected override void Start() => KorruCameraBase.Main?.SetFocusObject(focusObject);
}
