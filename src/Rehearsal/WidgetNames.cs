/*
 * Finds widgets by a path of names. Find goes through the path part by part, and searches below
 * everything the last part has found. Below matches a name against objects, component types and
 * public fields, and Held turns a field's value into objects.
 */
using System.Reflection;
using System.Text.RegularExpressions;

namespace EmberWilds.Rehearsal;

internal static partial class WidgetNames
{
    /// <summary>Finds the widgets that a path names, such as "mailRow[1]/claim_btn". The number counts the shown widgets of that name, from 0.</summary>
    public static List<SceneObject> Find(SceneObject root, string path)
    {
        // For "mailRow[1]/claim_btn" the list goes from the root to all mailRow, then to the
        // second shown one, then to each claim_btn in its subtree.
        List<SceneObject> found = [root];
        foreach (string part in path.Split('/'))
        {
            var step = Step().Match(part);
            string name = step.Groups["name"].Value;
            // An object can be found both by its name and through a field; counted twice, it would
            // shift the numbers.
            found = [.. found.SelectMany(top => Below(top, name)).Distinct()];
            // Hidden widgets drop out only if there is a number. A number that is too high gives
            // an empty list.
            if (step.Groups["number"] is { Success: true } number)
                found = [.. found.Where(o => o.ActiveInHierarchy).Skip(int.Parse(number.Value)).Take(1)];
        }
        return found;
    }

    private static IEnumerable<SceneObject> Below(SceneObject top, string name)
    {
        foreach (var o in top.Subtree())
        {
            if (o.Name == name || o.Components.Any(c => c.GetType().Name == name))
                yield return o;
            foreach (
                var component in o.Components.Where(c => c.GetType().Assembly != typeof(Component).Assembly)
            )
            foreach (
                var held in Held(
                    component
                        .GetType()
                        .GetField(name, BindingFlags.Instance | BindingFlags.Public)
                        ?.GetValue(component)
                )
            )
                yield return held;
        }
    }

    private static IEnumerable<SceneObject> Held(object? value) =>
        value switch
        {
            SceneObject o => [o],
            Component { Object: { } o } => [o],
            IEnumerable<object> many => many.SelectMany(Held),
            _ => [],
        };

    /// <summary>
    /// The name is matched lazily, so that "[1]" at the end becomes the number.
    /// </summary>
    [GeneratedRegex(@"^(?<name>.*?)(\[(?<number>\d+)\])?$")]
    private static partial Regex Step();
}
