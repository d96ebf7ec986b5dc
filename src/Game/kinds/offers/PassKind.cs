namespace EmberWilds;

/// <summary>The pass that a player has for the season; a higher pass includes all that a lower one gives.</summary>
public static class PassKind
{
    public const int Free = 0;
    public const int Ordinary = 1;
    public const int Advanced = 2;
}
