namespace EmberWilds;

/// <summary>Takes the spare pistol away: who comes past here gets the policeman's.</summary>
public class del_other_usp : PlayerZone
{
    public SceneObject otherUsp;

    protected override void PlayerEnters() => otherUsp.Active = false;
}
