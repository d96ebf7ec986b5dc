namespace EmberWilds.KorruEngine;

/// <summary>
/// The view moves on to the right by itself, from the player's first step until it has come to the level's end. It takes along who lags
/// behind, and keeps up with who runs ahead: he must see what he jumps over.
/// </summary>
public sealed class CameraAutoscroller : Stepped
{
    /// <summary>Units a second: more than his run, less than his dash.</summary>
    private const float CatchesUp = 15;
    private const float FirstStep = 0.1f;

    /// <summary>World units a second.</summary>
    public float scrollSpeed = 5;
    public KorruCamera? korruCamera;

    /// <summary>Where he stands until he has looked round; null once he is on his way.</summary>
    private float? _start;

    /// <summary>Once the player is there; before, the level's rules give the view back to him.</summary>
    protected override void OnEnable()
    {
        base.OnEnable();
        KorruSceneManager.Instance.OnPlayerPositioned += Begin;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        if (KorruSceneManager.IfThere is { } scenes)
            scenes.OnPlayerPositioned -= Begin;
        if (korruCamera is { Exists: true })
            korruCamera.scrolling.willScrollHorizontally = true; // else the next level begins with a look at this one's end
    }

    private void Begin()
    {
        korruCamera = KorruCameraBase.Main as KorruCamera;
        if (korruCamera == null)
            return;
        korruCamera.SetFocusObject(focus: null);
        korruCamera.scrolling.willScrollHorizontally = false;
        _start = GameManager.Instance.player?.Position.X;
    }

    /// <summary>It waits for whoever reads a sign.</summary>
    protected internal override void Decide()
    {
        if (korruCamera == null || GameManager.Instance.player is not { timeStop.isTimeStopped: false } player)
            return;
        if (_start is { } start && MathF.Abs(player.Position.X - start) < FirstStep)
            return;
        _start = null;
        MoveOn(korruCamera, player.Position.X);

        var view = CameraHelper.Instance;
        float within = Math.Clamp(player.Position.X, view.leftEdgeOfCamera, view.rightEdgeOfCamera);
        if (within != player.Position.X)
            player.SetPosition(new(within, player.Position.Y));
    }

    private void MoveOn(KorruCamera camera, float playerX)
    {
        float ahead = playerX + camera.lookAhead.distance - camera.rawPosition.X, // then he sees as far as in other levels
            stride = Math.Clamp(ahead, scrollSpeed * Clock.StepSeconds, CatchesUp * Clock.StepSeconds);
        ref var at = ref camera.rawPosition;
        at.X = MathF.Max(at.X, MathF.Min(at.X + stride, camera.boundariesMax.X));
        CameraHelper.Instance.MeasureView(at);
    }
}
