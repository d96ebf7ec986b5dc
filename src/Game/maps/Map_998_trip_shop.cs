namespace EmberWilds;

/// <summary>The merchant who comes to the camp now and then.</summary>
public partial class Map_998_trip_shop : Component
{
    public void init(GetTimeResultData request) => NotBuilt.Yet();
}
