/*
 * Reacts once to the player entering its zone: the road behind leaves, open_obj appears and the
 * companions are fetched; isStartEvent blocks repeats until reset.
 */
namespace EmberWilds;

/// <summary>Lets the road behind the player fly away.</summary>
public class fly_1_back : PlayerZone, IAreaEvent
{
    public M_bigPit_floor_fly_1 backRoad;

    public SceneObject? open_obj;

    public bool isStartEvent;

    public void reset()
    {
        isStartEvent = false;
        open_obj?.Active = false;
    }

    protected override void PlayerEnters()
    {
        if (isStartEvent)
            return;
        // The road's safe zones vanish one second after this call, even while tiles are still
        // leaving.
        backRoad.FlyAwayAtOnce();
        open_obj?.Active = true;
        isStartEvent = true;
        FetchCompany();
    }

    /// <summary>Brings the companions to the player.</summary>
    private static void FetchCompany()
    {
        Registry.Hero.FetchOtherPlayer();
        if (Registry.Hero.AllowsCompany)
            Registry.Hero.GatherCompany();
    }
}
