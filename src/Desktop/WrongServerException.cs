namespace EmberWilds.Desktop;

/// <summary>A player, or whoever made his shortcut, has mistyped the address of the server.</summary>
internal sealed class WrongServerException(string address)
    : FormatException($"\"{address}\" is no address like https://…; http reaches only this machine")
{
    public string Address { get; } = address;
}
