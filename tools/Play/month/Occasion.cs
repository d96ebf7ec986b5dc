using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Something that the first four weeks of a server bring, with the window in which one meets it.</summary>
/// <param name="First">The server's day on which it opens at the latest.</param>
/// <param name="Last">It is still open then.</param>
internal sealed record Occasion(string Window, int First = 1, int Last = Month.Days)
{
    /// <summary>Nothing is given away there.</summary>
    public bool IsOnlyToRead { get; init; }

    /// <summary>Who leads to it in the hub, where the way begins with a journey.</summary>
    public System_Name_All? Guide { get; init; }

    /// <summary>The first way that begins with a key or a person: the month's player is helped by nobody.</summary>
    public Way Way =>
        Ways.All.FirstOrDefault(way => way.Layout == Window)
        ?? throw new RehearsalException($"no way leads to \"{Window}\"");

    public bool IsOpen(Session session) =>
        Guide is { } guide ? session.HasTalkPoint(guide) : Way.Steps[0].IsOffered(session);
}
