/*
 * Holds the components of a scene object, in the order in which they were added, and searches them
 * by type. Attach only links a component; FollowSwitches then wakes it if the object is active.
 * Add does both at once, while Clone attaches all the parts, fills them, and calls WakeSubtree
 * last.
 */
namespace Engine;

public sealed partial class SceneObject
{
    public IReadOnlyList<Component> Components => _components;
    private readonly List<Component> _components = [];

    /// <summary>If the object is active, Awake and OnEnable run before this returns.</summary>
    public T Add<T>()
        where T : Component, new() => Add(new T());

    public T Add<T>(T component)
        where T : Component
    {
        Attach(component);
        component.FollowSwitches();
        return component;
    }

    /// <summary>Doesn't wake the component, so that a loader can fill its fields first.</summary>
    internal void Attach(Component component)
    {
        // Must be set before FollowSwitches, which asks the object whether it is active.
        component.Object = this;
        _components.Add(component);
    }

    internal void WakeSubtree()
    {
        // Loops by index, because a callback may add components or children meanwhile, which would
        // break a foreach. Parents wake before their children.
        for (int i = 0; i < _components.Count; i++)
            _components[i].FollowSwitches();
        for (int i = 0; i < _children.Count; i++)
            _children[i].WakeSubtree();
    }

    public void Remove(Component component)
    {
        // Taken off the list first, so OnDisable and OnDestroy can no longer find it here. A
        // component of another object is ignored.
        if (_components.Remove(component))
            component.Remove();
    }

    /// <summary>
    /// T may be an interface or a base class; the first match wins, even if it is disabled.
    /// </summary>
    public T? Find<T>()
        where T : class
    {
        for (int i = 0; i < _components.Count; i++)
            if (_components[i] is T found)
                return found;
        return null;
    }

    public T Get<T>()
        where T : class =>
        Find<T>() ?? throw new InvalidOperationException($"\"{Path}\" has no {typeof(T).Name}");

    /// <summary>Searches this object first, then its parents.</summary>
    public T? FindInParents<T>()
        where T : class
    {
        for (var at = this; at != null; at = at.Parent)
            if (at.Find<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>Searches this object first, then everything below it.</summary>
    public T? FindBelow<T>()
        where T : class
    {
        if (Find<T>() is { } own)
            return own;
        for (int i = 0; i < _children.Count; i++)
            if (_children[i].FindBelow<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>
    /// Searches lazily while the caller loops, so adding or removing components of the object being
    /// read makes the loop throw.
    /// </summary>
    public IEnumerable<T> AllBelow<T>()
        where T : class
    {
        foreach (var below in Subtree())
        foreach (var component in below._components)
            if (component is T found)
                yield return found;
    }
}
