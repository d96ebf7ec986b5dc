namespace EmberWilds;

/// <summary>Marks a place for whoever builds the map; the game shows nothing of it.</summary>
public class showThisPos : Component
{
    public int colorId = 1;
}
