namespace EmberWilds;

/// <summary>The server and zone in which a slot of the save is played.</summary>
/// <param name="Address">"" for the game's own server, whose address changes with each start.</param>
/// <param name="KeyMark">Tells a server that has moved: it takes its keys along. "" for the game's own server, and in older saves.</param>
public sealed record SlotHome(string Address, string Zone, string KeyMark)
{
    private const char Separator = '|';

    /// <summary>Where the player is logged in.</summary>
    public static SlotHome Now =>
        Deployment.HasOwnServer
            ? new(Address: "", Registry.ZoneId, KeyMark: "")
            : new(Build_Set.ServerInPlay, Registry.ZoneId, AESEncryption.Keys.Mark);

    /// <summary>Null when the text tells of none.</summary>
    public static SlotHome? Read(string saved) =>
        saved.Split(Separator) is [var address, var zone, .. var keys]
            ? new(address, zone, keys.FirstOrDefault(""))
            : null;

    public bool IsOnThisServer =>
        Now is var now && (Address == now.Address || (KeyMark.Length > 0 && KeyMark == now.KeyMark));

    public override string ToString() => string.Join(Separator, Address, Zone, KeyMark);
}
