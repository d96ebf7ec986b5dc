namespace EmberWilds;

/// <summary>The kind of thing that sits in a socket.</summary>
public static class SocketKind
{
    public const int Stone = 2;
    public const int Gem = 3;
}
