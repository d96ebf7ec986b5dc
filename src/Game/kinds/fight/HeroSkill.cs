namespace EmberWilds;

/// <summary>The hero's skills, as the head-up display numbers its buttons. On the keyboard they lie on F, C, Shift and V, and then on 4 to 6.</summary>
public static class HeroSkill
{
    public const int LandMine = 1;
    public const int RageBurst = 2;
    public const int Sprint = 3;
    public const int Shield = 4;

    // Skills of what the player wears: two devices (see BodyToolKind) and a kit, which is a set of parts (see KitKind)
    /// <summary>The first of the two devices that the player wears, such as a saw or a turret.</summary>
    public const int FirstTool = 5;

    /// <summary>The second of the two devices that the player wears.</summary>
    public const int SecondTool = 6;

    /// <summary>The skill of the kit, a set of parts that the player wears.</summary>
    public const int Kit = 7;
}
