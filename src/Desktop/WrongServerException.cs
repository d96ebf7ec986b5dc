namespace EmberWilds.Desktop;

/// <summary>The address of the server is mistyped.</summary>
internal sealed class WrongServerException(string address)
    : FormatException($"\"{address}\" is no address like https://…; http reaches only this machine")
{
    public string Address { get; } = address;
}
