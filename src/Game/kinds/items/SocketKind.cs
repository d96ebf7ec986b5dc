namespace EmberWilds;

/// <summary>What a key in a socket of a piece leads to.</summary>
public static class SocketKind
{
    public const int Stone = 2;
    public const int Gem = 3;
}
