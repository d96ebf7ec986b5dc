/*
 * Switches another object off when the player enters this zone.
 */
namespace EmberWilds;

public class del_other_usp : PlayerZone
{
    public SceneObject otherUsp;

    protected override void PlayerEnters() => otherUsp.Active = false;
}
