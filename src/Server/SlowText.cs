namespace EmberWilds.Server;

/// <summary>How long the server listens to a text that arrives slowly.</summary>
internal static class SlowText
{
    public static readonly TimeSpan LongestSilence = TimeSpan.FromSeconds(5);

    private static readonly TimeSpan ForPiece = TimeSpan.FromSeconds(5),
        Longest = TimeSpan.FromMinutes(2);

    private const int Piece = 1 << 16,
        SlowestBytesASecond = 1 << 10;

    /// <param name="received">How many bytes have arrived.</param>
    /// <param name="since">How long the sender has been sending.</param>
    /// <param name="hasRoom">Whether few others are sending, so that a player on a slow line keeps nobody out.</param>
    public static bool IsStillHeard(long received, TimeSpan since, Func<bool> hasRoom) =>
        since <= ForPiece * (1 + received / Piece)
        || (since <= Longest && received >= SlowestBytesASecond * since.TotalSeconds && hasRoom());
}
