namespace EmberWilds;

/// <summary>The skill of a kit: the <c>subType</c> of its item, and the <c>type</c> of its levels.</summary>
public static class KitKind
{
    public const int Giant = 1;
    public const int Defence = 2;
    public const int Lightning = 3;
}
