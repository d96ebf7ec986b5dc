/*
 * Gathers the ways of all topics by reflection and finds them by name or layout. A topic joins by
 * being a private static property of type Way[]; methods and single steps are passed over.
 */
using System.Reflection;

namespace EmberWilds.Rehearsal;

/// <summary>The ways to all windows, for tests and pictures.</summary>
public static partial class Ways
{
    public static IReadOnlyList<Way> All =>
        field ??= [
            .. typeof(Ways)
                .GetProperties(BindingFlags.Static | BindingFlags.NonPublic)
                .Where(topic => topic.PropertyType == typeof(Way[]))
                .OrderBy(topic => topic.Name, StringComparer.Ordinal)
                .SelectMany(topic => (Way[])topic.GetValue(null)!),
        ];

    /// <summary>
    /// A name wins over a layout, and among equals the first in All, whose topics are in ordinal
    /// order of name.
    /// </summary>
    public static Way? Find(string name) =>
        All.FirstOrDefault(way => way.Name == name) ?? All.FirstOrDefault(way => way.Layout == name);

    /// <summary>Opens a layout to which no way leads.</summary>
    public static Way Bare(string layout) =>
        new(layout, Step.Call(() => World.Current.Interface.Open(layout))) { LeavesTraces = true };

    public static IEnumerable<string> Lacking(World world) =>
        world.Interface.Layouts.Windows.Except(All.Select(way => way.Layout));
}
