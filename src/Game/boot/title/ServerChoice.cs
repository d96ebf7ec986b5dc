namespace EmberWilds;

/// <summary>The server that the title screen proposes.</summary>
/// <param name="IsForced">True when no server is open, and the newest one has to take in the player all the same.</param>
public readonly record struct ServerChoice(string Id, bool IsForced = false)
{
    public static bool IsOpen(ServerInfo server) => IsOpen(server.status);

    public static bool IsOpen(string status) => status is ServerInfo.Quiet or ServerInfo.Busy;

    /// <summary>Reads a server's number. An id that is no number comes last.</summary>
    public static int Number(string id) => id.ToWhole(otherwise: int.MaxValue);

    /// <param name="stored">The id and name of the last chosen server, with "|" between them; "" when there was none.</param>
    /// <param name="roles">The role that was played last comes last.</param>
    public static ServerChoice Default(
        string stored,
        IReadOnlyList<ServerInfo> servers,
        ServerInfo newest,
        IReadOnlyList<PlayerServer> roles
    )
    {
        if (stored.Length > 0)
        {
            string last = stored.Split('|')[0];
            if (servers.Any(s => s.id == last))
                return new(last);
            if (roles.Count == 0)
                return new(newest.id);
        }
        if (roles.Count > 0)
            return new(roles[^1].zoneid);
        var open = IsOpen(newest) ? newest : servers.FirstOrDefault(IsOpen);
        return open == null ? new(newest.id, IsForced: true) : new(open.id);
    }
}
