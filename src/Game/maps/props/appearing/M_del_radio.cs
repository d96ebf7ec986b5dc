namespace EmberWilds;

/// <summary>Hides its object, which calls the player to the shelter, once he has found the shelter.</summary>
public class M_del_radio : Component
{
    protected override void Start()
    {
        if (Registry.Player is { OwnsShelter: true })
            Object.Active = false;
    }
}
