namespace EmberWilds;

/// <summary>No more cars set out; those on their way finish their run.</summary>
public class Map_6_race_car_stop : EventStop
{
    public Map_6_race_car map_6_race_car;

    protected override IAreaEvent Stopped => map_6_race_car;
}
