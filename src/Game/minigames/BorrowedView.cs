/*
 * Saves the camera, atmosphere and ambient light in OnEnable before it overwrites them; OnDisable
 * writes the saved values back and shows the hidden objects again. The camera's position and
 * height are saved but not set here, which leaves them to the subclass's Look, called once at the
 * start and then in every LateUpdate.
 */
namespace EmberWilds;

/// <summary>Lends the game's one camera to a mini-game, with another light and without the map's mist and rain.</summary>
public abstract class BorrowedView : Component
{
    private const float CornerStrength = 0.35f;

    /// <summary>
    /// The order of the parts must match both the tuple that OnEnable builds and the one that
    /// OnDisable takes apart.
    /// </summary>
    private (Vector2 Position, float HalfHeight, (Vector2, Vector2)? Edge, Vector2 Shake) _camera;
    private (Colour Mist, Colour Corners, int Sparks) _atmosphere;
    private AmbientLight _air;
    private readonly List<SceneObject> _hidden = [];

    protected abstract AmbientLight AmbientLight { get; }

    protected virtual int EmbersInAir => 0;

    protected override void OnEnable()
    {
        var (camera, atmosphere) = (World.Camera, World.Atmosphere);
        _camera = (camera.Position, camera.HalfHeight, camera.Limits, camera.ShakeOffset);
        _atmosphere = (atmosphere.Mist, atmosphere.CornerShade, atmosphere.SparkCount);
        _air = World.Lights.AmbientLight;

        (camera.Limits, camera.ShakeOffset) = (null, default);
        (atmosphere.Mist, atmosphere.SparkCount) = (Colour.Clear, EmbersInAir);
        // Only the strength changes; the shade keeps the map's own colour.
        atmosphere.CornerShade = atmosphere.CornerShade with { A = CornerStrength };
        World.Lights.AmbientLight = AmbientLight;
        World.Sounds.Ambience.Volume = 0; // silences the room that was left
        HideBeforeLens();
        Look();
    }

    protected override void LateUpdate() => Look();

    protected override void OnDisable()
    {
        var (camera, atmosphere) = (World.Camera, World.Atmosphere);
        (camera.Position, camera.HalfHeight, camera.Limits, camera.ShakeOffset) = _camera;
        (atmosphere.Mist, atmosphere.CornerShade, atmosphere.SparkCount) = _atmosphere;
        World.Lights.AmbientLight = _air;
        World.Sounds.Ambience.Volume = 1;
        foreach (var thing in _hidden)
            thing.Active = true;
        _hidden.Clear();
    }

    protected abstract void Look();

    private void HideBeforeLens()
    {
        // Notes only what is active now, so that OnDisable doesn't switch on things that were
        // hidden before. Without a mount the list stays empty.
        foreach (var thing in World.Camera.Mount?.Children ?? [])
            if (thing.Active)
                _hidden.Add(thing);
        foreach (var thing in _hidden)
            thing.Active = false;
    }
}
