namespace EmberWilds;

/// <summary>Removes the spare pistol, since a player who comes this way gets the policeman's pistol.</summary>
public class del_other_usp : PlayerZone
{
    public SceneObject otherUsp;

    protected override void PlayerEnters() => otherUsp.Active = false;
}
