namespace EmberWilds;

/// <summary>Shows a painted place whole: a wider screen sees less sky, a narrower one less of the sides. The ground stays.</summary>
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
        // The sides that a narrow screen loses are mostly the right ones: whoever sits on the left keeps clear of the keys.
        float lost = width / 2 - camera.HalfSize.X;
        camera.Position = new(-lost / 4, camera.HalfHeight - height / 2);
    }
}
