namespace EmberWilds.SpaceShooter;

/// <summary>The kinds of buffs of the space shooter.</summary>
public static class SpaceBuff
{
    // More shots in each volley, by their direction
    public const int Front = 1;

    /// <summary>More shots that fly ahead at an angle, one to each side.</summary>
    public const int FrontSlant = 2;

    public const int Sides = 3;

    /// <summary>More shots that fly back at an angle, one to each side.</summary>
    public const int BackSlant = 4;

    public const int Back = 5,
        Rockets = 6,
        Laser = 7,
        Shield = 8;

    /// <summary>A saw that circles the ship.</summary>
    public const int Crusher = 9;
}
