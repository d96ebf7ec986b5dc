using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Something that the first four weeks of a server bring, and the window for it.</summary>
/// <param name="Window">A layout, or one page of it, as in <see cref="Ways"/>.</param>
/// <param name="First">The first server day on which the window is surely open.</param>
/// <param name="Last">The last server day on which the window is surely open.</param>
internal sealed record Occasion(string Window, int First = 1, int Last = Month.Days)
{
    public bool IsOnlyToRead { get; init; }

    /// <summary>The person at home who offers the journey to the window's map; null if no journey is needed.</summary>
    public System_Name_All? Guide { get; init; }

    /// <summary>The only button to tap on the way to the window; null = all steps of the usual way.</summary>
    public string? Key { get; init; }

    public Way Way
    {
        get
        {
            var way = Ways.Find(Window) ?? throw new RehearsalException($"no way leads to \"{Window}\"");
            return Key == null ? way : way with { Steps = [Key] };
        }
    }

    public bool IsOpen(Session session) =>
        Guide is { } guide ? session.HasTalkPoint(guide) : Way.Steps[0].IsOffered(session);
}
