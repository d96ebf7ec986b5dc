namespace EmberWilds;

/// <summary>What kind of thing is looked for by the own key that a saved socket holds.</summary>
public static class SocketKind
{
    /// <summary>An accessory.</summary>
    public const int Stone = 2;
    public const int Gem = 3;
}
