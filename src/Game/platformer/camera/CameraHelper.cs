/*
 * Keeps the edges of the visible rectangle in world units, so that other code can compare
 * positions with them. Each fixed step measures it anew around the place that the main camera
 * reports as seen; code that moves the view within a step, as CameraAutoscroller does, passes the
 * new middle to MeasureView.
 */
namespace EmberWilds.KorruEngine;

/// <summary>What the camera sees, in world units.</summary>
public sealed class CameraHelper : Component
{
    private static CameraHelper? instance;

    public Vector2 screenSizeInUnits;
    public float leftEdgeOfCamera,
        rightEdgeOfCamera,
        bottomEdgeOfCamera,
        topEdgeOfCamera;

    public static CameraHelper Instance => Singletons.Find(instance);

    protected override void Awake()
    {
        if (instance is not { Exists: true })
            instance = this;
        MeasureView();
    }

    protected override void FixedUpdate() => MeasureView();

    public void MeasureView() => SetValues();

    public void MeasureView(Vector2 at) => SetValues(at);

    public void SetValues() => SetValues(KorruCameraBase.Main?.Seen ?? World.Camera.Position);

    public void SetValues(Vector2 at)
    {
        var half = World.Camera.HalfSize;
        screenSizeInUnits = half * 2;
        (leftEdgeOfCamera, rightEdgeOfCamera) = (at.X - half.X, at.X + half.X);
        (bottomEdgeOfCamera, topEdgeOfCamera) = (at.Y - half.Y, at.Y + half.Y);
    }

    /// <summary>
    /// The left and bottom edges count as inside, the right and top ones don't: with edges at 0 and
    /// 10 and a margin of 1, -1 is in and 11 is out.
    /// </summary>
    public bool CameraContainsPoint(Vector2 p, float margin) =>
        leftEdgeOfCamera - margin <= p.X
        && p.X < rightEdgeOfCamera + margin
        && bottomEdgeOfCamera - margin <= p.Y
        && p.Y < topEdgeOfCamera + margin;
}
