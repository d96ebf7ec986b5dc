namespace EmberWilds;

/// <summary>The far end of the road above it: no more carts come.</summary>
public class carRaceEnd : PlayerZone
{
    protected override void PlayerEnters()
    {
        if (Object.FindInParents<carRace>() is { } race)
            race.eventOver();
        else
            Object.FindInParents<Map_15_car_event>()?.resetEvent(); // stops its cars for good: they set out only once
    }
}
