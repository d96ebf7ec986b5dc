namespace EmberWilds;

/// <summary>Marks a place for those who build the map. The game doesn't show the mark.</summary>
public class showThisPos : Component
{
    public int colorId = 1;
}
