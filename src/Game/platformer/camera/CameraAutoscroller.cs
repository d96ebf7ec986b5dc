namespace EmberWilds.KorruEngine;

/// <summary>Moves the view to the right, whatever the player does.</summary>
public sealed class CameraAutoscroller : Stepped
{
    /// <summary>How fast the view catches up with a player who has run ahead, in units a second.</summary>
    private const float CatchesUp = 15;
    private const float FirstStep = 0.1f;

    public float scrollSpeed = 5;
    public KorruCamera? korruCamera;

    /// <summary>The X at which the hero enters the level; null once he has made his first step.</summary>
    private float? _start;

    /// <summary>Begins only when the player is in the level.</summary>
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
            korruCamera.scrolling.willScrollHorizontally = true; // otherwise the next level would begin with a look at this one's end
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
        float ahead = playerX + camera.lookAhead.distance - camera.rawPosition.X,
            stride = Math.Clamp(ahead, scrollSpeed * Clock.StepSeconds, CatchesUp * Clock.StepSeconds);
        ref var at = ref camera.rawPosition;
        at.X = MathF.Max(at.X, MathF.Min(at.X + stride, camera.boundariesMax.X));
        CameraHelper.Instance.MeasureView(at);
    }
}
