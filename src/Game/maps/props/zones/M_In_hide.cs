namespace EmberWilds;

/// <summary>Hides objects when the player steps into this zone.</summary>
public class M_In_hide : PlayerZone
{
    public SceneObject[] hideArr = [];

    public void hideNow() => Array.ForEach(hideArr, thing => thing.Active = false);

    public void reset() => Array.ForEach(hideArr, thing => thing.Active = true);

    protected override void PlayerEnters() => hideNow();
}
