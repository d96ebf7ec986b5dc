namespace EmberWilds;

/// <summary>A place that does something when the player walks in.</summary>
public abstract class PlayerZone : Component
{
    protected abstract void PlayerEnters();

    protected virtual void PlayerLeaves() { }

    /// <summary>
    /// Switches the zone on or off. A zone that is switched on also notices a player who stands there already.
    /// </summary>
    public void SwitchZone(bool isOn)
    {
        foreach (var trigger in Object.Components.OfType<Collider>())
            trigger.Enabled = isOn;
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (other.Object.Tag == "player_tag")
            PlayerEnters();
    }

    protected override void OnTriggerExit(Collider mine, Collider other)
    {
        if (other.Object.Tag == "player_tag")
            PlayerLeaves();
    }
}
