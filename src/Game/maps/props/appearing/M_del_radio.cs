namespace EmberWilds;

/// <summary>What calls the player to the shelter is gone once he has found it.</summary>
public class M_del_radio : Component
{
    protected override void Start()
    {
        if (Registry.Player is { OwnsShelter: true })
            Object.Active = false;
    }
}
