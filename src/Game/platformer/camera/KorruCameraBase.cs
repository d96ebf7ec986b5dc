namespace EmberWilds.KorruEngine;

/// <summary>What all cameras of a level have in common.</summary>
public abstract class KorruCameraBase : Component
{
    public bool usePlayerAsTarget = true;

    /// <summary>The lowest and highest place that the picture's middle can have.</summary>
    public Vector2 boundariesMin,
        boundariesMax;

    public Vector2 boundaryObjectPositionMin;

    public Vector2 boundaryObjectPositionMax;

    public Vector2 shakeOffset;

    public SceneObject? focusObject;

    private static KorruCameraBase? main;

    public static KorruCameraBase? Main => main is { Exists: true } ? main : null;

    /// <summary>The middle of what the camera saw at the last time step. Bodies near this place are awake.</summary>
    public virtual Vector2 Seen => World.Camera.Position;

    protected override void OnEnable() => main = this;

    public virtual void SetFocusObject(SceneObject? focus) => focusObject = focus;

    public virtual void NotifyOfShake() { }

    public virtual void CenterOnPlayer() { }

    public virtual void SetCameraBoundary(SceneBoundary.Edge edge, float value)
    {
        switch (edge)
        {
            case SceneBoundary.Edge.Left:
                boundaryObjectPositionMin.X = value;
                break;
            case SceneBoundary.Edge.Right:
                boundaryObjectPositionMax.X = value;
                break;
            case SceneBoundary.Edge.Bottom:
                boundaryObjectPositionMin.Y = value;
                break;
            case SceneBoundary.Edge.Top:
                boundaryObjectPositionMax.Y = value;
                break;
        }
    }

    public void UpdateCameraBoundaries()
    {
        var half = CameraHelper.Instance.screenSizeInUnits / 2;
        boundariesMin = boundaryObjectPositionMin + half;
        boundariesMax = boundaryObjectPositionMax - half;
    }
}
