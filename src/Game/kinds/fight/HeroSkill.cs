namespace EmberWilds;

/// <summary>The hero's skills, as the head-up display numbers its buttons.</summary>
public static class HeroSkill
{
    public const int LandMine = 1;
    public const int RageBurst = 2;
    public const int Sprint = 3;
    public const int Shield = 4;

    // Skills of things that the player wears: two devices (see BodyToolKind) and a kit (see KitKind)
    public const int FirstTool = 5;

    public const int SecondTool = 6;

    public const int Kit = 7;
}
