namespace EmberWilds;

/// <summary>
/// Puts the train into the state of a save point. In the area's list of events, this component must
/// come later than the train, whose own reset begins the ride in the last carriage.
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
