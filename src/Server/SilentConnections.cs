/*
 * Gives each connection a timer that fires once and aborts it unless a player has been noted by
 * then. EndAfter wraps the rest of the connection's pipeline and leaves a Hearing in the
 * connection's items, where NotePlayer finds it through the features of a request and sets its
 * flag for good.
 */
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Connections.Features;
using Microsoft.AspNetCore.Http;

namespace EmberWilds.Server;

/// <summary>
/// Ends connections that bring no request with the server's keys, or they would keep players out. Connections of players
/// may be idle later.
/// </summary>
internal static class SilentConnections
{
    private sealed class Hearing
    {
        /// <summary>
        /// Volatile because a request sets it while the timer's callback reads it on another
        /// thread.
        /// </summary>
        public volatile bool HasHeardPlayer;
    }

    public static Func<ConnectionDelegate, ConnectionDelegate> EndAfter(TimeSpan patience) =>
        next =>
            async connection =>
            {
                var hearing = new Hearing();
                connection.Items[typeof(Hearing)] = hearing;
                using var end = new Timer(
                    _ =>
                    {
                        if (!hearing.HasHeardPlayer)
                            connection.Abort();
                    },
                    state: null,
                    patience,
                    Timeout.InfiniteTimeSpan
                );
                // Has to be awaited here: returning the task directly would dispose the timer
                // before it could fire.
                await next(connection);
            };

    public static void NotePlayer(HttpContext http)
    {
        if (
            http.Features.Get<IConnectionItemsFeature>()?.Items.TryGetValue(typeof(Hearing), out object? found)
                == true
            && found is Hearing hearing
        )
            hearing.HasHeardPlayer = true;
    }
}
