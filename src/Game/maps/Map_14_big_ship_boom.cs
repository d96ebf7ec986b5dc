namespace EmberWilds;

/// <summary>The wrecked ship that blows up.</summary>
public partial class Map_14_big_ship_boom : Component
{
    public bool isDead;
}
