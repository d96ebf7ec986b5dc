namespace EmberWilds;

/// <summary>Lays a wreck flat when it has come to rest.</summary>
public class V_Destroy_Anim_Event : Component
{
    public void deadAnimPlayOver()
    {
        if (Object.FindInParents<V_Destroy>() is not { isDeadToFloor: true } wreck)
            return;
        wreck.sp.Layer = GameWorld.WreckLayer;
        wreck.mySortLiveUtil.stopCheckSort();
        wreck.mySortLiveUtil.StopBeingSorted();
    }
}
