using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Something that the first four weeks of a server bring, with the window in which one meets it.</summary>
/// <param name="Window">As in <see cref="Ways"/>: a layout, or one page of it.</param>
/// <param name="First">The server's day on which it opens at the latest.</param>
/// <param name="Last">It is still open then.</param>
internal sealed record Occasion(string Window, int First = 1, int Last = Month.Days)
{
    /// <summary>Nothing is given away there.</summary>
    public bool IsOnlyToRead { get; init; }

    /// <summary>Who leads to it in the hub, where the way begins with a journey.</summary>
    public System_Name_All? Guide { get; init; }

    /// <summary>For a window whose usual way makes something happen first: the key that comes with it.</summary>
    public string? Key { get; init; }

    /// <summary>How one gets to its window.</summary>
    public Way Way
    {
        get
        {
            var way = Ways.Find(Window) ?? throw new RehearsalException($"no way leads to \"{Window}\"");
            return Key == null ? way : way with { Steps = [Key] };
        }
    }

    /// <summary>The game offers a way to it now.</summary>
    public bool IsOpen(Session session) =>
        Guide is { } guide ? session.HasTalkPoint(guide) : Way.Steps[0].IsOffered(session);
}
