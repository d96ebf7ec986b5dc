namespace EmberWilds;

/// <summary>The companions who come along when the player is put somewhere.</summary>
public static class WhoComesAlong
{
    public const int Nobody = 1;
    public const int All = 2;
}
