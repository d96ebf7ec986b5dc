namespace EmberWilds;

/// <summary>A group of the camp's food plots.</summary>
public partial class Map_998_food : Component
{
    public void init() => NotBuilt.Yet();
}
