namespace EmberWilds;

/// <summary>Marks a place for whoever builds the map; the game shows nothing of it.</summary>
public class showThisPos : Component
{
    /// <summary>Which of the builder's colours the mark has.</summary>
    public int colorId = 1;
}
