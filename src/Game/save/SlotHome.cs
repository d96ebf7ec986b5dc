namespace EmberWilds;

/// <summary>
/// The server, zone and account to which a role belongs. A role is a player's hero with all his progress. If the player
/// logs in anywhere else, the game asks before it goes on with this role's save.
/// </summary>
/// <param name="Address">"" for the game's own server, whose address changes with each start.</param>
/// <param name="KeyMark">Identifies a server even after it has moved, since it takes its keys along. "" for the game's own server, and in older saves.</param>
/// <param name="Account">"" on the game's own server, which has one player, and in older saves.</param>
/// <param name="ZoneName">The zone's name when the role was last played; "" in older saves.</param>
public sealed record SlotHome(
    string Address,
    string Zone,
    string KeyMark,
    string Account,
    string ZoneName = ""
)
{
    private const char Separator = '|';

    public static SlotHome Now => In(Registry.ZoneId);

    public static SlotHome In(string zone) =>
        Deployment.HasOwnServer
            ? new(Address: "", zone, KeyMark: "", Account: "", ZoneNames.Of(zone))
            : new(
                Build_Set.ServerInPlay,
                zone,
                AESEncryption.Keys.Mark,
                Registry.PlatformAccountId,
                ZoneNames.Of(zone)
            );

    public static SlotHome? Read(string saved) =>
        saved.Split(Separator) is [var address, var zone, .. var rest]
            ? new(
                address,
                zone,
                rest.ElementAtOrDefault(0) ?? "",
                rest.ElementAtOrDefault(1) ?? "",
                rest.ElementAtOrDefault(2) ?? ""
            )
            : null;

    public string Host => Uri.TryCreate(Address, UriKind.Absolute, out var address) ? address.Host : Address;

    /// <summary>
    /// Whether both homes are on the same server. When one of them has no mark of the server's keys, their addresses
    /// are compared.
    /// </summary>
    public bool IsOnServerOf(SlotHome other) =>
        KeyMark.Length > 0 && other.KeyMark.Length > 0 ? KeyMark == other.KeyMark : Address == other.Address;

    public bool Is(SlotHome other) =>
        IsOnServerOf(other)
        && Zone == other.Zone
        && (Account == other.Account || Account.Length == 0 || other.Account.Length == 0);

    public override string ToString() => string.Join(Separator, Address, Zone, KeyMark, Account, ZoneName);
}
