namespace EmberWilds;

/// <summary>Switches on other zones once the player has come by.</summary>
public class M_Open_Box : PlayerZone
{
    public Collider[] boxArr = [];

    protected override void PlayerEnters()
    {
        if (!Registry.IsPlayerDead)
            Array.ForEach(boxArr, box => box.Enabled = true);
    }
}
