namespace EmberWilds;

/// <summary>Stops the carts when the player reaches the far end of their road.</summary>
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
