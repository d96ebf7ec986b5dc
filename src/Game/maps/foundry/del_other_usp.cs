namespace EmberWilds;

/// <summary>Removes the spare pistol.</summary>
public class del_other_usp : PlayerZone
{
    public SceneObject otherUsp;

    protected override void PlayerEnters() => otherUsp.Active = false;
}
