namespace EmberWilds;

/// <summary>
/// Puts the train into the state of a save point, so that a player who comes back there needn't fight through all
/// carriages again. The area's list of events must name this component after the train: the train's own reset begins
/// the ride in the last carriage, and this one then corrects that.
/// </summary>
public sealed class TrainStages : Component, IAreaEvent
{
    /// <summary>
    /// For each save point of the area, the carriage in which it stands, counted from the front of the train. The player starts in the last
    /// carriage.
    /// </summary>
    public int[] carriages = [];

    public void reset()
    {
        int point = Registry.Player.getCurAreaSavePointId();
        if (point > SavePoint.StartOfArea)
            Registry.SubwayTrain!.StartFrom(carriages[point - 1]);
    }
}
