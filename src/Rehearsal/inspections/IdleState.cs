/*
 * Takes a snapshot of the open windows, veils, time scale and back list, so that one from before a
 * window was opened can be compared with one from after it was closed. DifferenceFrom is called on
 * the later snapshot and returns the first difference it meets.
 */
namespace EmberWilds.Rehearsal;

/// <summary>The part of the game's state that windows change while they are open.</summary>
public sealed record IdleState(string[] Windows, string[] Veils, float TimeScale, string[] BackList)
{
    public static IdleState Of(World world)
    {
        var root = world.Interface.Root;
        var windows = root.Children.Where(o => o.Active && o.Find<Widget>() != null);
        var veils = Front
            .Shown<Panel>(root)
            .Where(panel => panel is { IsSwitchedOn: true, VeilDarkness: > 0 });
        return new(
            [.. windows.Select(o => o.Name)],
            [.. veils.Select(panel => panel.Object.Name)],
            world.Clock.Scale,
            [.. OpenWindows.curOpenWinList]
        );
    }

    /// <summary>Null if no window has left anything behind.</summary>
    public string? DifferenceFrom(IdleState before)
    {
        // Only a lost window counts here, not an additional one. For veils and the back list it is
        // the other way round: only what has been added counts.
        if (before.Windows.Except(Windows).FirstOrDefault() is { } gone)
            return $"\"{gone}\" hasn't come back";
        if (Veils.Except(before.Veils).FirstOrDefault() is { } veil)
            return $"\"{veil}\" still veils the screen";
        if (BackList.Except(before.BackList).FirstOrDefault() is { } name)
            return $"the back key still has \"{name}\"";
        return TimeScale == before.TimeScale ? null : $"the time scale is {TimeScale}";
    }
}
