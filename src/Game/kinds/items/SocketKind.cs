namespace EmberWilds;

/// <summary>
/// The kind of thing that sits in a socket. The save only has the thing's key, and by mistake a thing of another
/// kind may have the same key.
/// </summary>
public static class SocketKind
{
    /// <summary>An accessory.</summary>
    public const int Stone = 2;
    public const int Gem = 3;
}
