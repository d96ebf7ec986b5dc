namespace EmberWilds.Desktop;

/// <summary>Thrown when the server's address is mistyped, or uses http for another machine.</summary>
internal sealed class WrongServerException(string address)
    : FormatException($"\"{address}\" is no address like https://…; http reaches only this machine")
{
    public string Address { get; } = address;
}
