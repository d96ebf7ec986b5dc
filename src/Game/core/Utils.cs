namespace EmberWilds;

/// <summary>Finds, hangs and dresses objects of the scene's tree. Scripts use it by these names.</summary>
public static class Utils
{
    /// <summary>Puts an object right at its new parent's place, unturned and in its own size, where it meets what the parent meets.</summary>
    public static void AddChildToParent(SceneObject? parentTrs, SceneObject? childTrs)
    {
        if (parentTrs == null || childTrs == null)
            return;
        childTrs.SetParent(parentTrs);
        (childTrs.LocalPosition, childTrs.LocalScale, childTrs.LocalAngle) = (default, Vector2.One, 0);
        if (parentTrs.Find<Collider>() is { } collider)
            SetLayer(LayerOf(collider), childTrs);
    }

    /// <summary>An empty widget as large as its parent.</summary>
    public static SceneObject? AddUINullChild(SceneObject? parientTrns, string rootName)
    {
        if (parientTrns == null)
            return null;
        var made = new SceneObject(parientTrns.World, rootName, parientTrns);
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

    /// <summary>A child by name or path, else the first one found below the children.</summary>
    public static SceneObject? FindTheChild(SceneObject goParent, string childNama)
    {
        if (goParent.Child(childNama) is { } child)
            return child;
        foreach (var below in goParent.Children)
            if (FindTheChild(below, childNama) is { } found)
                return found;
        return null;
    }

    public static T? GetTheChildComponent<T>(SceneObject goParent, string childName)
        where T : Component => FindTheChild(goParent, childName)?.Find<T>();

    public static T? GetComponentFromTransRecursion<T>(SceneObject goParent)
        where T : Component => goParent.FindBelow<T>();

    public static T? TryAddComponent<T>(SceneObject? obj)
        where T : Component, new() => obj?.Find<T>() ?? obj?.Add<T>();

    /// <summary>Says for an object and all below it whom they meet, by the number of a contact layer.</summary>
    public static void SetLayer(int parentLayer, SceneObject childTrs)
    {
        string layer = childTrs.World.ContactLayers.Names[parentLayer];
        foreach (var collider in childTrs.AllBelow<Collider>())
            collider.Layer = layer;
    }

    private static int LayerOf(Collider collider)
    {
        var names = collider.World.ContactLayers.Names;
        for (int i = 0; i < names.Count; i++)
            if (names[i] == collider.Layer)
                return i;
        return 0;
    }

    /// <summary>Pictures and sounds make room by themselves; this is for what the code has left behind.</summary>
    public static void ClearMemory() => GC.Collect();
}
