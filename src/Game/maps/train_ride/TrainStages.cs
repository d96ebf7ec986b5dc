namespace EmberWilds;

/// <summary>
/// Begins the ride in the carriage of the player's save point. The area's list of events must name this component after
/// the train. Otherwise the train's own reset would put the player back into the last carriage.
/// </summary>
public sealed class TrainStages : Component, IAreaEvent
{
    /// <summary>The carriage of each save point, counted from the front of the train.</summary>
    public int[] carriages = [];

    public void reset()
    {
        int point = Registry.Player.getCurAreaSavePointId();
        if (point > SavePoint.StartOfArea)
            Registry.SubwayTrain!.StartFrom(carriages[point - 1]);
    }
}
