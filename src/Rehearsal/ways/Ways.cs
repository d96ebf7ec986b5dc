using System.Reflection;

namespace EmberWilds.Rehearsal;

/// <summary>The way to every window, for tests and pictures alike. Each topic has a file with a property of type Way[], which is found by itself.</summary>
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

    /// <summary>By "layout.page", or the first way to a layout.</summary>
    public static Way? Find(string name) =>
        All.FirstOrDefault(way => way.Name == name) ?? All.FirstOrDefault(way => way.Layout == name);

    /// <summary>A layout that has no way is opened bare: it shows what its owner shows at first.</summary>
    public static Way Bare(string layout) =>
        new(layout, Step.Call(() => World.Current.Interface.Open(layout))) { LeavesTraces = true };

    /// <summary>The layouts that have no way.</summary>
    public static IEnumerable<string> Lacking(World world) =>
        world.Interface.Layouts.Windows.Except(All.Select(way => way.Layout));
}
