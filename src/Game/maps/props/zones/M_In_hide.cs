namespace EmberWilds;

/// <summary>Hides things when the player walks in.</summary>
public class M_In_hide : PlayerZone
{
    public SceneObject[] hideArr = [];

    public void hideNow() => Array.ForEach(hideArr, thing => thing.Active = false);

    public void reset() => Array.ForEach(hideArr, thing => thing.Active = true);

    protected override void PlayerEnters() => hideNow();
}
