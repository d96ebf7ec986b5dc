namespace EmberWilds;

/// <summary>
/// The kind of thing that sits in a socket. A save names a thing in a socket only by its key.
/// If another kind of thing has the same key by mistake, the kind tells them apart.
/// </summary>
public static class SocketKind
{
    public const int Stone = 2;
    public const int Gem = 3;
}
