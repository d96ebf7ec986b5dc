/*
 * Shakes an object round a remembered local position by a routine that steps it right, left, up
 * and down. Play sets the count and the distance and starts the routine, which the field _routine
 * holds so that a new Play or Stop can end it. Each way out goes through OnJitterComplete, which
 * puts the object back.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Lets a thing tremble when it is hit.</summary>
public sealed class Jitter : Component
{
    public enum JitterStrength
    {
        Mild,
        Medium,
        Hot,
    }

    private const float MoveSeconds = 0.01f;
    private const int Forever = -1;

    public SceneObject? objectToJitter;

    public Vector2 basePosition;
    public float distancePerJitter;
    public int numberOfJitters = 4;

    private StepRoutine? _routine;

    protected override void Start() => UpdateBasePosition();

    protected override void OnDestroy() => objectToJitter = null;

    /// <summary>
    /// Must run again after the object has been moved elsewhere, or the next tremble pulls it back
    /// to the old place.
    /// </summary>
    public void UpdateBasePosition() => basePosition = objectToJitter?.LocalPosition ?? default;

    public void Play(int numberOfJitters, JitterStrength strength)
    {
        Stop();
        this.numberOfJitters = numberOfJitters;
        distancePerJitter = strength switch
        {
            JitterStrength.Mild => 0.0125f,
            JitterStrength.Medium => 0.05f,
            _ => 0.1f,
        };
        _routine = PhysicsManager.Instance.Routines.Run(this, Tremble());
    }

    public void PlayForever() => Play(Forever, JitterStrength.Medium);

    public void Stop() => OnJitterComplete();

    private IEnumerator<float> Tremble()
    {
        // A count of 4 gives 16 moves. Forever starts at -1 and counts away from zero, so only
        // Stop or a new Play ends it.
        for (; numberOfJitters != 0; numberOfJitters--)
            foreach (var way in (Vector2[])[Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY])
            {
                Put(basePosition + way * distancePerJitter);
                yield return MoveSeconds;
            }
        OnJitterComplete();
    }

    public void OnJitterComplete()
    {
        _routine?.Stop();
        Put(basePosition);
    }

    private void Put(Vector2 place)
    {
        if (objectToJitter != null)
            objectToJitter.LocalPosition = place;
    }
}
