namespace EmberWilds;

/// <summary>Removes the platforms that the player has left behind, with their monsters.</summary>
public class M_reset_bigPit_event : PlayerZone
{
    public M_bigPit_floor_fly_2_monster[] eventObjArr = [];
    public SceneObject? endOb;

    public void reset() => endOb?.Active = false;

    protected override void PlayerEnters()
    {
        endOb?.Active = true;
        foreach (var platform in eventObjArr)
        {
            platform.reset();
            platform.clearMonster();
        }
    }
}
