namespace EmberWilds;

/// <summary>Shows objects for good once the player has stepped into this zone.</summary>
public class M_In_show : PlayerZone
{
    public SceneObject[] showArr = [];

    public void showNow() => Array.ForEach(showArr, thing => thing.Active = true);

    public void reset() => Array.ForEach(showArr, thing => thing.Active = false);

    protected override void PlayerEnters() => showNow();
}
