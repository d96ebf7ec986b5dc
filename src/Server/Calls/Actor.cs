using EmberWilds.Server.Store;

namespace EmberWilds.Server.Calls;

/// <summary>A player who does something, at one moment and within one transaction.</summary>
/// <remarks>The requests of one player are answered one after the other, even by different servers.</remarks>
public class Actor
{
    /// <param name="player">0 before the login to a zone.</param>
    public Actor(Session store, ServerSettings settings, long now, long player)
    {
        (Store, Settings, Now, Player) = (store, settings, now, player);
        if (player != 0)
            store.Lock($"player {player}");
    }

    public Session Store { get; }
    public ServerSettings Settings { get; }

    /// <summary>Whole seconds since 1970.</summary>
    public long Now { get; }

    public long Today => Calendar.Day(Now);

    /// <summary>Comes from the login, never from a field of the request.</summary>
    public long Player { get; }

    public string Zone => field ??= Store.Text($"SELECT zone FROM players WHERE id = {Player}") ?? "";

    /// <summary>Empty until the player has chosen a name.</summary>
    public string PlayerName => Store.Text($"SELECT name FROM players WHERE id = {Player}") ?? "";
}
