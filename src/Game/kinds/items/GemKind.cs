namespace EmberWilds;

/// <summary>The stat that a gem raises: the <c>subType</c> of its item.</summary>
public static class GemKind
{
    public const int Attack = 5001;
    public const int Defence = 5002;
    public const int Health = 5003;
}
