namespace EmberWilds;

/// <summary>Marks a place for those who build the map.</summary>
public class showThisPos : Component
{
    public int colorId = 1;
}
