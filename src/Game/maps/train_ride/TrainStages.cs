namespace EmberWilds;

/// <summary>Whoever comes back to a save point on the train finds it as it was there: he needn't fight through all carriages again. It follows the train in the list of its area.</summary>
public sealed class TrainStages : Component, IAreaEvent
{
    /// <summary>By save point of the area: the carriage in which it stands, counted from the front of the train. He comes in at the last one.</summary>
    public int[] carriages = [];

    public void reset()
    {
        int point = Registry.Player.getCurAreaSavePointId();
        if (point > SavePoint.StartOfArea)
            Registry.SubwayTrain!.StartFrom(carriages[point - 1]);
    }
}
