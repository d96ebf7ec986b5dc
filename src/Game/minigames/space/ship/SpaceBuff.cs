namespace EmberWilds.SpaceShooter;

/// <summary>The kinds of buffs of the space shooter.</summary>
public static class SpaceBuff
{
    // More shots at once, by where they fly
    public const int Front = 1,
        FrontSlant = 2,
        Sides = 3,
        BackSlant = 4,
        Back = 5,
        Rockets = 6,
        Laser = 7,
        Shield = 8,
        // a saw that circles the ship
        Crusher = 9;
}
