namespace EmberWilds;

/// <summary>Lets no more cars start once the player has come by.</summary>
public class Map_6_race_car_stop : EventStop
{
    public Map_6_race_car map_6_race_car;

    protected override IAreaEvent Stopped => map_6_race_car;
}
