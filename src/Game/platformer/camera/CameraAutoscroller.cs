namespace EmberWilds.KorruEngine;

/// <summary>The view moves on to the right by itself, until it has come to the level's end. Nobody gets out of it, neither behind nor ahead.</summary>
public sealed class CameraAutoscroller : Stepped
{
    /// <summary>World units a second.</summary>
    public float scrollSpeed = 5;
    public KorruCamera? korruCamera;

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
        if (korruCamera is { IsAlive: true })
            korruCamera.scrolling.willScrollHorizontally = true; // else the next level begins with a look at this one's end
    }

    private void Begin()
    {
        korruCamera = KorruCameraBase.Main as KorruCamera;
        if (korruCamera == null)
            return;
        korruCamera.SetFocusObject(null);
        korruCamera.scrolling.willScrollHorizontally = false;
    }

    /// <summary>It waits for whoever reads a sign.</summary>
    protected internal override void Decide()
    {
        if (korruCamera == null || GameManager.Instance.player is { timeStop.isTimeStopped: true })
            return;

        float end = korruCamera.boundariesMax.X;
        ref var at = ref korruCamera.rawPosition;
        at.X = MathF.Max(at.X, MathF.Min(at.X + scrollSpeed * Clock.Step, end));
        CameraHelper.Instance.SetValues(at);
        if (GameManager.Instance.player is not { } player)
            return;
        var view = CameraHelper.Instance;
        float within = Math.Clamp(player.Position.X, view.leftEdgeOfCamera, view.rightEdgeOfCamera);
        if (within != player.Position.X)
            player.SetPosition(new(within, player.Position.Y));
    }
}
