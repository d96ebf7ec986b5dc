namespace EmberWilds;

/// <summary>The kind of thing that a saved socket's key stands for.</summary>
public static class SocketKind
{
    /// <summary>An accessory.</summary>
    public const int Stone = 2;
    public const int Gem = 3;
}
