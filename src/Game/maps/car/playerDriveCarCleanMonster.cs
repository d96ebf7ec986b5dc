namespace EmberWilds;

/// <summary>Removes all ordinary monsters of the map when the player comes by.</summary>
public class playerDriveCarCleanMonster : PlayerZone
{
    protected override void PlayerEnters()
    {
        var all = Registry.Monsters;
        foreach (
            var monster in all.FindAll(monster =>
                monster is { Exists: true, isDead: false } && !monster.IsBossOrElite()
            )
        )
        {
            all.Remove(monster);
            monster.RemoveFromMap();
        }
    }
}
