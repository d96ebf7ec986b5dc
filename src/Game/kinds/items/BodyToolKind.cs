namespace EmberWilds;

/// <summary>The skill of a body tool: the <c>subType</c> of its item, and the <c>type</c> of its levels.</summary>
public static class BodyToolKind
{
    public const int Saw = 1;
    public const int FloorFire = 2;
    public const int Turret = 3;
    public const int Trap = 4;
}
