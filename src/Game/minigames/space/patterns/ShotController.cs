namespace EmberWilds.SpaceShooter;

/// <summary>Fires patterns of shots one after the other, from its start to its stop.</summary>
public sealed class ShotController : Component
{
    /// <summary>A pattern has been fired to its end.</summary>
    public event Action? Finished;

    public bool IsShooting { get; private set; }

    public void StartShotRoutine() => NotBuilt.Yet();

    public void StopShotRoutine() => NotBuilt.Yet();

    private void Finish() => Finished?.Invoke();
}
