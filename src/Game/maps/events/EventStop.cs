namespace EmberWilds;

/// <summary>The far end of a dangerous stretch. It stops the danger when the player has passed.</summary>
public abstract class EventStop : PlayerZone
{
    protected abstract IAreaEvent Stopped { get; }

    protected override void PlayerEnters() => Stopped.reset();
}
