namespace EmberWilds;

/// <summary>Fits the camera to the title's picture.</summary>
public sealed class TitleView : Component
{
    public float width,
        height;

    private float _before;

    protected override void OnEnable() => _before = World.Camera.HalfHeight;

    protected override void OnDisable() => World.Camera.HalfHeight = _before;

    protected override void Update()
    {
        var camera = World.Camera;
        camera.HalfHeight = Math.Min(height, width * camera.Screen.Y / camera.Screen.X) / 2;
        // On a narrow screen more of the right side is cut off than of the left
        float lost = width / 2 - camera.HalfSize.X;
        camera.Position = new(-lost / 4, camera.HalfHeight - height / 2);
    }
}
