/*
 * Helpers for the object tree: attaching children, finding objects or components below a parent,
 * and setting contact layers. AddChildToParent also hands the parent's contact layer to the child
 * through LayerOf and SetLayer.
 */
namespace EmberWilds;

public static class Utils
{
    /// <summary>Makes an object the child of another one, at the parent's place, without any rotation or scaling.</summary>
    public static void AddChildToParent(SceneObject? parent, SceneObject? child)
    {
        if (parent == null || child == null)
            return;
        // The parent is set first, so that the local values reset next are relative to it.
        child.SetParent(parent);
        (child.LocalPosition, child.LocalScale, child.LocalAngle) = (default, Vector2.One, 0);
        // Without a collider on the parent, the child's colliders keep their layers.
        if (parent.Find<Collider>() is { } collider)
            SetLayer(LayerOf(collider), child);
    }

    public static SceneObject? AddUINullChild(SceneObject? parent, string name)
    {
        if (parent == null)
            return null;
        var made = new SceneObject(parent.World, name, parent);
        // Arrange runs before the return, so callers receive a widget that is already laid out.
        made.Add(
                new Widget
                {
                    Place = new()
                    {
                        Left = 0,
                        Right = 0,
                        Top = 0,
                        Bottom = 0,
                    },
                }
            )
            .Arrange();
        return made;
    }

    /// <summary>
    /// Finds a child by its name. If there is none, the first match further down the tree is returned.
    /// </summary>
    public static SceneObject? FindTheChild(SceneObject goParent, string childName)
    {
        if (goParent.Child(childName) is { } child)
            return child;
        // Searches each branch to its end before the next, so a deep match in the first branch
        // wins over a shallower one in the second.
        foreach (var below in goParent.Children)
            if (FindTheChild(below, childName) is { } found)
                return found;
        return null;
    }

    public static T? GetTheChildComponent<T>(SceneObject goParent, string childName)
        where T : Component => FindTheChild(goParent, childName)?.Find<T>();

    public static T? GetComponentFromTransRecursion<T>(SceneObject goParent)
        where T : Component => goParent.FindBelow<T>();

    public static T? TryAddComponent<T>(SceneObject? obj)
        where T : Component, new() => obj?.Find<T>() ?? obj?.Add<T>();

    /// <summary>
    /// The number is an index into the world's layer names and must lie within that list.
    /// </summary>
    public static void SetLayer(int layerNumber, SceneObject child)
    {
        string layer = child.World.ContactLayers.Names[layerNumber];
        foreach (var collider in child.AllBelow<Collider>())
            collider.Layer = layer;
    }

    private static int LayerOf(Collider collider)
    {
        var names = collider.World.ContactLayers.Names;
        for (int i = 0; i < names.Count; i++)
            if (names[i] == collider.Layer)
                return i;
        // A layer name that isn't listed counts as layer 0.
        return 0;
    }

    /// <summary>
    /// Forces a full blocking collection, which can hold up a frame.
    /// </summary>
    public static void ClearMemory() => GC.Collect();
}
