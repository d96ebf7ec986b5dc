namespace EmberWilds;

/// <summary>The far end of a dangerous stretch.</summary>
public abstract class EventStop : PlayerZone
{
    protected abstract IAreaEvent Stopped { get; }

    protected override void PlayerEnters() => Stopped.reset();
}
