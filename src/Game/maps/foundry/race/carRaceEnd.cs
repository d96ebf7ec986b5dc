namespace EmberWilds;

/// <summary>The far end of the road with the carts.</summary>
public class carRaceEnd : PlayerZone
{
    protected override void PlayerEnters()
    {
        if (Object.FindInParents<carRace>() is { } race)
            race.eventOver();
        else
            Object.FindInParents<Map_15_car_event>()?.resetEvent(); // the army base has such a road, too
    }
}
