namespace EmberWilds.SpaceShooter;

/// <summary>Lends the game's one camera and its air to the field, and gives them back as they were.</summary>
public sealed class FieldView : Component
{
    public Vector2 Middle = new(8, 0);

    /// <summary>What is always seen, in hundredths of a unit.</summary>
    public Vector2 Size = new(1778, 1000);

    private static readonly Air Space = new(Colour.White, new Colour(0.935f, 0.935f, 0.935f), Colour.Black, 0);
    private const float CornerStrength = 0.35f;

    private (Vector2 Position, float HalfHeight, (Vector2, Vector2)? Edge, Vector2 Shake) _camera;
    private (Colour Mist, Colour Corners, int Sparks) _atmosphere;
    private Air _air;
    private readonly List<SceneObject> _hidden = [];

    protected override void OnEnable()
    {
        var (camera, atmosphere) = (World.Camera, World.Atmosphere);
        _camera = (camera.Position, camera.HalfHeight, camera.Edge, camera.Shake);
        _atmosphere = (atmosphere.Mist, atmosphere.Corners, atmosphere.Sparks);
        _air = World.Lights.Air;

        (camera.Edge, camera.Shake) = (null, default);
        (atmosphere.Mist, atmosphere.Sparks) = (Colour.Clear, 0);
        atmosphere.Corners = atmosphere.Corners with { A = CornerStrength };
        World.Lights.Air = Space;
        HideBeforeLens();
        Look();
    }

    protected override void LateUpdate() => Look();

    protected override void OnDisable()
    {
        var (camera, atmosphere) = (World.Camera, World.Atmosphere);
        (camera.Position, camera.HalfHeight, camera.Edge, camera.Shake) = _camera;
        (atmosphere.Mist, atmosphere.Corners, atmosphere.Sparks) = _atmosphere;
        World.Lights.Air = _air;
        foreach (var thing in _hidden)
            thing.Active = true;
        _hidden.Clear();
    }

    /// <summary>On a narrow screen more is seen above and below, so that the field is always whole.</summary>
    private void Look()
    {
        World.Camera.Position = Middle;
        CameraHelpers.SetOrthographic(Size.X, Size.Y);
    }

    /// <summary>Rain and fog of the map that was left.</summary>
    private void HideBeforeLens()
    {
        foreach (var thing in World.Camera.Mount?.Children ?? [])
            if (thing.Active)
                _hidden.Add(thing);
        foreach (var thing in _hidden)
            thing.Active = false;
    }
}
