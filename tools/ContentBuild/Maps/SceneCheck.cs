/*
 * Reports mistakes in scenes and templates as build faults, each with its file and line. Run first
 * loads the game's assembly and declares the templates, then goes through each scene's components
 * and finally hands the scene to the engine's own check. The three Check methods look at
 * references, fields and needed children, and report through the callback that Run gives them.
 */
using System.Reflection;
using System.Xml.Linq;
using Engine;

namespace ContentBuild.Maps;

/// <summary>Loads every scene and template once with the game's own loader, without starting its objects.</summary>
internal static class SceneCheck
{
    public static void Run(Build build, IReadOnlyList<(string File, XElement Scene)> all)
    {
        using var world = new World(new WorldSetup(build.Output));
        // Must come before the first ComponentTypes.Find, so that the game's components can be
        // found. Without that assembly the check still runs.
        if (build.Game != null && File.Exists(build.Game))
            Assembly.LoadFrom(Path.GetFullPath(build.Game));
        // Declares all templates before any scene is checked, so their order in the list doesn't
        // matter. The file town/lamp.xml below prefabs becomes "town/lamp".
        foreach (var (file, source) in all.Where(m => m.Scene.Name == "obj"))
            world.Templates.Declare(
                Path.ChangeExtension(Path.GetRelativePath(build.SourcePath("prefabs"), file), null)
                    .Replace('\\', '/'),
                source
            );
        foreach (var (file, scene) in all)
        {
            void Fault(XObject where, string what) => build.Faults.Add(file, SceneTree.LineOf(where), what);
            // A lookup keeps all objects that share a name and gives an empty group for an unknown
            // one.
            var named = scene.DescendantsAndSelf("obj").ToLookup(BuiltMap.NameOf);
            foreach (var com in scene.DescendantsAndSelf("com"))
            {
                // Needs no type, so it also runs for components that aren't found. Of those, only
                // names close to a known one are reported here.
                CheckMeanings(com, named, Fault);
                string name = (string?)com.Attribute("is") ?? "";
                if (ComponentTypes.Find(name) is { } type)
                {
                    CheckFields(com, type, Fault);
                    CheckChildren(com.Parent!, type, Fault);
                }
                else if (Slip(name, ComponentTypes.Names) is { } near)
                    Fault(com, $"no component \"{name}\"; did you mean \"{near}\"?");
            }
            world.Scenes.Check(scene, Fault);
        }
    }

    /// <summary>Copies aren't checked, since their template has been.</summary>
    private static void CheckChildren(XElement obj, Type type, Action<XObject, string> fault)
    {
        // A "like" on the object or on anything around it marks a copy.
        if (
            type.GetCustomAttribute<ChildrenAttribute>() is not { } needed
            || obj.AncestorsAndSelf().Attributes("like").Any()
        )
            return;
        foreach (string path in needed.Paths.Where(path => BuiltMap.Child(obj, path) == null))
            fault(obj, $"{type.Name} looks for \"{path}\" below \"{BuiltMap.NameOf(obj)}\"");
    }

    /// <summary>
    /// If several objects have a name that a field refers to, one of them must be inside the component's own object: the
    /// game takes that one.
    /// </summary>
    private static void CheckMeanings(
        XElement com,
        ILookup<string, XElement> named,
        Action<XObject, string> fault
    )
    {
        foreach (var field in com.Attributes().Where(field => field.Value.Contains('#')))
        foreach (string part in field.Value.Split(' ', ',').Where(part => part.StartsWith('#')))
        {
            // A name that nothing bears gives no fault here, and "#parent/name" is looked up
            // whole. With two objects called "lamp", "#lamp" passes if one is the component's
            // object or lies inside it.
            var meant = named[part[1..]];
            if (meant.Skip(1).Any() && !meant.Any(obj => obj.AncestorsAndSelf().Contains(com.Parent)))
                fault(
                    field,
                    $"{meant.Count()} objects are called \"{part[1..]}\": name the one that is meant, or write #parent/name"
                );
        }
    }

    private static void CheckFields(XElement com, Type type, Action<XObject, string> fault)
    {
        // The engine's components have each unknown field reported, others only a likely slip: a
        // name of 6 letters must resemble one of 5 to 7 and differ in at most 2 places.
        foreach (
            var field in com.Attributes()
                .Where(a => a.Name != "is" && ComponentFields.Member(type, a.Name.LocalName) == null)
        )
            if (
                type.Assembly == typeof(Component).Assembly
                || Slip(field.Name.LocalName, ComponentFields.MembersOf(type)) != null
            )
                fault(
                    field,
                    $"{type.Name} has no field \"{field.Name}\""
                        + (
                            Faults.Nearest(field.Name.LocalName, ComponentFields.MembersOf(type)) is { } near
                                ? $"; did you mean \"{near}\"?"
                                : ""
                        )
                );
    }

    /// <summary>Null when no valid name is similar enough.</summary>
    private static string? Slip(string name, IEnumerable<string> valid) =>
        Faults.Nearest(name, valid) is { } near
        && Math.Abs(near.Length - name.Length) < 2
        && near.Zip(name).Count(p => p.First != p.Second) <= Math.Max(1, name.Length / 3)
            ? near
            : null;
}
