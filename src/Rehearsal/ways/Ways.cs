using System.Reflection;

namespace EmberWilds.Rehearsal;

/// <summary>The ways to all windows, for tests and pictures. Each topic is a property of type Way[] in one of the files Ways.*.cs, and is found automatically.</summary>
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

    /// <summary>Returns the way with the name "layout.page". If there is none, returns the first way to the layout with this name.</summary>
    public static Way? Find(string name) =>
        All.FirstOrDefault(way => way.Name == name) ?? All.FirstOrDefault(way => way.Layout == name);

    /// <summary>Returns a way for a layout that has none. The layout is opened directly, and shows what it contains without any data.</summary>
    public static Way Bare(string layout) =>
        new(layout, Step.Call(() => World.Current.Interface.Open(layout))) { LeavesTraces = true };

    /// <summary>Returns the layouts that have no way.</summary>
    public static IEnumerable<string> Lacking(World world) =>
        world.Interface.Layouts.Windows.Except(All.Select(way => way.Layout));
}
