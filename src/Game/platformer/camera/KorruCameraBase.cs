namespace EmberWilds.KorruEngine;

/// <summary>What all cameras of a level have in common: whom they show, and the lines beyond which there is nothing to see.</summary>
public abstract class KorruCameraBase : Component
{
    /// <summary>Whether the camera shows the player, unless it is told to show something else.</summary>
    public bool usePlayerAsTarget = true;

    /// <summary>The lowest and highest place that the picture's middle can have.</summary>
    public Vector2 boundariesMin,
        boundariesMax;

    /// <summary>Where the level ends on the left and below.</summary>
    public Vector2 boundaryObjectPositionMin;

    /// <summary>Where the level ends on the right and above.</summary>
    public Vector2 boundaryObjectPositionMax;

    /// <summary>How far the picture is shaken aside now.</summary>
    public Vector2 shakeOffset;

    /// <summary>The object that the camera shows.</summary>
    public SceneObject? focusObject;

    private static KorruCameraBase? main;

    /// <summary>The level's camera, if it has one.</summary>
    public static KorruCameraBase? Main => main is { Exists: true } ? main : null;

    /// <summary>
    /// The middle of what the camera saw at the last time step. Bodies near this place are awake. Since it changes only
    /// at fixed time steps, they do the same at every frame rate.
    /// </summary>
    public virtual Vector2 Seen => World.Camera.Position;

    protected override void OnEnable() => main = this;

    public virtual void SetFocusObject(SceneObject? focus) => focusObject = focus;

    public virtual void NotifyOfShake() { }

    public virtual void CenterOnPlayer() { }

    /// <summary>Sets where the level ends on one side.</summary>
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

    /// <summary>Works out how near to the level's edges the picture's middle may come.</summary>
    public void UpdateCameraBoundaries()
    {
        var half = CameraHelper.Instance.screenSizeInUnits / 2;
        boundariesMin = boundaryObjectPositionMin + half;
        boundariesMax = boundaryObjectPositionMax - half;
    }
}
