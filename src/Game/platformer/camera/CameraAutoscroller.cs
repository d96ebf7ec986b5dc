namespace EmberWilds.KorruEngine;

/// <summary>The view moves on to the right by itself and takes along whoever lags behind, until it has come to the level's end.</summary>
public sealed class CameraAutoscroller : Stepped
{
    /// <summary>World units a second.</summary>
    public float scrollSpeed = 5;
    public KorruCamera? korruCamera;

    protected override void Start()
    {
        korruCamera = KorruCameraBase.Main as KorruCamera;
        if (korruCamera == null)
            return;
        korruCamera.SetFocusObject(null);
        korruCamera.scrolling.willScrollHorizontally = false;
    }

    protected internal override void Decide()
    {
        if (korruCamera == null)
            return;
        var camera = World.Camera;
        float end = korruCamera.boundariesMax.X;
        camera.Position = new(
            MathF.Max(camera.Position.X, MathF.Min(camera.Position.X + scrollSpeed * Clock.Delta, end)),
            camera.Position.Y
        );
        CameraHelper.Instance.SetValues();
        float edge = CameraHelper.Instance.leftEdgeOfCamera;
        if (GameManager.Instance.player is { } player && player.Position.X < edge)
            player.SetPosition(new(edge, player.Position.Y));
    }
}
