namespace EmberWilds;

/// <summary>Stops the dangers of a stretch when the player reaches its far end.</summary>
public abstract class EventStop : PlayerZone
{
    protected abstract IAreaEvent Stopped { get; }

    protected override void PlayerEnters() => Stopped.reset();
}
