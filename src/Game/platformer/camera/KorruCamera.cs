/*
 * Moves the camera in fixed steps and draws it smoothly between them. Each FixedUpdate lets
 * UpdateCameras turn rawPosition into the next place and keeps the old and new places in _before
 * and _after. LateUpdate blends the two, adds the look towards a falling player and the shake, and
 * lays out the strips of scenery. Look and shake stay out of rawPosition, so the next step doesn't
 * start from them.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Follows the player, and moves the far strips of scenery along more slowly.</summary>
/// <remarks>The camera moves at fixed time steps (0.02 s), since bodies are awake only where it looks.</remarks>
public sealed class KorruCamera : KorruCameraBase
{
    public sealed class Scrolling
    {
        public bool willScrollHorizontally = true,
            willScrollVertically = true;
    }

    public sealed class LookAhead
    {
        public bool useLookAhead = true;

        public float distance = 2;

        /// <summary>At each time step the camera covers a share of the way that is left: this number times 0.02.</summary>
        public float smoothing = 3;
    }

    public sealed class Cameras
    {
        public SceneObject? foreground,
            midground,
            background;
    }

    public sealed class ScrollProperties
    {
        public bool willScrollForegroundX = true,
            willScrollForegroundY = true,
            willScrollMidgroundX = true,
            willScrollMidgroundY = true,
            willScrollBackgroundX = true,
            willScrollBackgroundY = true;

        /// <summary>How fast each strip seems to pass: 1 = like the level.</summary>
        public float backgroundOffset = 0.35f,
            midgroundOffset = 0.5f,
            foregroundOffset = 1.2f;
    }

    /// <summary>So high that the camera reaches its place at once.</summary>
    private const float SmoothingWhileLoading = 1000;
    private static readonly Vector2 LongestStride = new(0.75f, 1.5f);

    private const float Headroom = 1.5f;

    /// <summary>The camera runs ahead of a falling player only when he falls faster than this.</summary>
    private const float FastFall = 12;

    private const float FarBehind = 2.25f;
    private const float Ahead = 2.5f,
        MostAhead = 6,
        RateAhead = 6,
        RateBack = 4;

    public Scrolling scrolling = new();
    public LookAhead lookAhead = new();
    public Cameras cameras = new();

    public bool willTrackFocusObject;
    public ScrollProperties secondaryScrolling = new();
    public Vector2 offsetFromFocusObject;

    /// <summary>Where the camera is without its shake.</summary>
    public Vector2 rawPosition;

    private Vector2 _before,
        _after;

    private float _aheadBefore,
        _ahead;
    private float _focusHeight;

    public override Vector2 Seen => _before;

    private static bool IsLoading => KorruSceneManager.Instance.isLoadingNewScene;

    protected override void Awake()
    {
        World.Camera.Follows = false;
        _before = _after = rawPosition = World.Camera.Position;
    }

    protected override void FixedUpdate()
    {
        _before = _after;
        UpdateCameras();
        _after = rawPosition;
        (_aheadBefore, _ahead) = (_ahead, LookWhereItFalls());
        // Comes after LookWhereItFalls has noted the new height, so a jump to another place during
        // loading neither glides across the screen nor counts as a fast fall afterwards.
        if (IsLoading)
            Rest();
    }

    private void Rest()
    {
        _before = _after = rawPosition;
        _aheadBefore = _ahead = 0;
    }

    protected override void LateUpdate()
    {
        if (Clock.Scale > 0)
            Show();
    }

    public void SetPosition(Vector2 p)
    {
        rawPosition = p;
        UpdateCameras();
        // Makes both ends of the blend equal, so that Show draws the new place without a glide
        // from the old one.
        Rest();
        Show();
    }

    /// <summary>Puts the camera in its place at once.</summary>
    public override void CenterOnPlayer()
    {
        SetPosition(rawPosition);
        CameraHelper.Instance.MeasureView();
    }

    public void UpdateCameras()
    {
        // Works the boundaries out afresh from the level's edges before MakeRoomAbove raises the
        // upper one, so the extra room lasts for one update and doesn't pile up.
        UpdateCameraBoundaries();
        MakeRoomAbove();
        var p = SnapToCameraBoundaries(ApplyLookAhead(FocusOnFocusObject(rawPosition)));
        // A locked axis keeps its value from rawPosition, which still holds the old place here.
        // CameraAutoscroller relies on this to drive X itself.
        rawPosition = StopDirectionalScrollingIfDisabled(p);
    }

    private void MakeRoomAbove()
    {
        if (focusObject == null || PhysicsManager.Instance.gravityScale < 0)
            return;
        // This is half the picture's height. With a half of 7.5, the level's top at 18 and the
        // player at 20, the limit rises from 10.5 to 20 + 1.5 - 7.5 = 14, which leaves 1.5 units
        // above him.
        float half = boundaryObjectPositionMax.Y - boundariesMax.Y;
        boundariesMax.Y = MathF.Max(boundariesMax.Y, focusObject.Position.Y + Headroom - half);
    }

    /// <summary>How far the picture runs ahead of a falling player.</summary>
    private float LookWhereItFalls()
    {
        float height = focusObject?.Position.Y ?? rawPosition.Y,
            speed = (height - _focusHeight) / Clock.StepSeconds,
            behind = height - rawPosition.Y;
        _focusHeight = height;
        // The product is positive only when the player moves away from the picture's middle,
        // whether up or down; on his way back to it no extra look is needed.
        bool isFast = MathF.Abs(speed) > FastFall && MathF.Abs(behind) > FarBehind && speed * behind > 0;
        // A player 3 units below the middle gives -3 - 2.5 = -5.5; at 4 below, -6.5 is held at -6.
        float wanted = isFast ? Math.Clamp(behind + MathF.Sign(behind) * Ahead, -MostAhead, MostAhead) : 0;
        return float.Lerp(_ahead, wanted, (isFast ? RateAhead : RateBack) * Clock.StepSeconds);
    }

    private void Show()
    {
        var picture = Vector2.Lerp(_before, _after, Clock.ShareOfStep);
        float ahead = float.Lerp(_aheadBefore, _ahead, Clock.ShareOfStep);
        // Takes only Y from the snapped place, so X stays as the steps left it. The shake comes
        // after the snapping and may therefore show a little beyond the edge.
        picture.Y = SnapToCameraBoundaries(picture + new Vector2(0, ahead)).Y;
        World.Camera.Position = ApplyShake(picture);
        ScrollSecondaryCameras();
    }

    private Vector2 FocusOnFocusObject(Vector2 position) =>
        willTrackFocusObject && focusObject != null ? focusObject.Position + offsetFromFocusObject : position;

    private Vector2 ApplyLookAhead(Vector2 position)
    {
        // Without look-ahead there is no smoothing either: the camera goes straight to the
        // position it is given.
        if (!lookAhead.useLookAhead || focusObject == null)
            return position;
        position.X += focusObject.LocalScale.X < 0 ? -lookAhead.distance : lookAhead.distance;
        // At a step of 0.02 s, 3 covers 0.06 of the way that is left; 1000 gives 20, which is
        // clamped to 1, the whole way.
        float rate = IsLoading ? SmoothingWhileLoading : lookAhead.smoothing;
        return Vector2.Lerp(rawPosition, position, Math.Clamp(rate * Clock.StepSeconds, 0, 1));
    }

    /// <summary>Keeps the view inside the level.</summary>
    public Vector2 SnapToCameraBoundaries(Vector2 position) =>
        Vector2.Max(Vector2.Min(position, boundariesMax), boundariesMin);

    private Vector2 StopDirectionalScrollingIfDisabled(Vector2 position) =>
        new(
            scrolling.willScrollHorizontally ? position.X : rawPosition.X,
            scrolling.willScrollVertically ? position.Y : rawPosition.Y
        );

    private Vector2 ApplyShake(Vector2 position) => position + shakeOffset;

    /// <summary>
    /// Only returns a place and doesn't move the camera: from (0, 0) towards (5, 1) it gives (0.75,
    /// 1).
    /// </summary>
    public Vector2 LerpToNewPosition(Vector2 position)
    {
        var at = rawPosition;
        return at + Vector2.Clamp(position - at, -LongestStride, LongestStride);
    }

    private void ScrollSecondaryCameras()
    {
        var way = secondaryScrolling;
        Scroll(cameras.foreground, way.foregroundOffset, way.willScrollForegroundX, way.willScrollForegroundY);
        Scroll(cameras.midground, way.midgroundOffset, way.willScrollMidgroundX, way.willScrollMidgroundY);
        Scroll(cameras.background, way.backgroundOffset, way.willScrollBackgroundX, way.willScrollBackgroundY);
    }

    private void Scroll(SceneObject? strip, float factor, bool x, bool y)
    {
        // With the camera at 10, a factor of 0.35 puts the strip at 6.5, so it has slipped back by
        // only 3.5 in the picture; 1.2 puts it at -2, a slip of 12. An axis that is switched off
        // stays at 0 in the level.
        if (strip != null)
            strip.Position = World.Camera.Position * new Vector2(x ? 1 - factor : 0, y ? 1 - factor : 0);
    }
}
