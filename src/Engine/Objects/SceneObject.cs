namespace Engine;

/// <summary>
/// A thing in a scene: a name, a place, children and components.
/// Places are in world units with y up; the angle is in degrees, counter-clockwise.
/// </summary>
public sealed partial class SceneObject
{
    public World World { get; }
    public string Name { get; set; }

    /// <summary>The kind of thing that this object is, such as "player_tag".</summary>
    public string Tag { get; set; } = "Untagged";

    /// <summary>An object that is switched off or in a pool still exists.</summary>
    public bool Exists { get; private set; } = true;

    /// <summary>True for an object that moves as one with everything below it.</summary>
    internal bool IsActor;

    public SceneObject(World world, string name, SceneObject? parent = null)
    {
        World = world;
        Name = name;
        if (parent == null)
            return;
        Parent = parent;
        parent.Take(this);
        _activeAbove = parent.ActiveInHierarchy;
    }

    public override string ToString() => Path;

    public SceneObject? Parent { get; private set; }
    public IReadOnlyList<SceneObject> Children => _children;
    private List<SceneObject> _children = NoChildren;

    private static readonly List<SceneObject> NoChildren = [];

    private void Take(SceneObject child)
    {
        if (_children == NoChildren)
            _children = [];
        _children.Add(child);
    }

    public string Path => Parent == null ? Name : $"{Parent.Path}/{Name}";

    /// <summary>With <paramref name="keepWorldPlace"/> the object stays where it is in the world.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPlace = true)
    {
        if (parent == Parent)
            return;
        if (parent?.IsWithin(this) == true)
            throw new ArgumentException($"{Path} can't become a child of {parent.Path}, which it carries");
        var (place, angle, scale) = (Position, Angle, Scale);
        if (Parent == null)
            World.Scenes.Forget(this);
        Parent?._children.Remove(this);
        Parent = parent;
        parent?.Take(this);
        if (parent == null)
            World.Scenes.Adopt(this);
        Moved();
        if (keepWorldPlace)
            (Position, Angle, Scale) = (place, angle, scale);
        SetActiveAbove(parent?.ActiveInHierarchy ?? true);
    }

    /// <summary>In windows the last sibling is drawn on top.</summary>
    public int SiblingIndex
    {
        get => Parent?._children.IndexOf(this) ?? 0;
        set
        {
            if (Parent == null)
                return;
            Parent._children.Remove(this);
            Parent._children.Insert(Math.Clamp(value, 0, Parent._children.Count), this);
        }
    }

    /// <summary>The child may be switched off.</summary>
    public SceneObject? Child(string path)
    {
        var at = this;
        foreach (var range in path.AsSpan().Split('/'))
        {
            SceneObject? next = null;
            foreach (var child in at._children)
                if (path.AsSpan()[range].SequenceEqual(child.Name))
                {
                    next = child;
                    break;
                }
            if (next == null)
                return null;
            at = next;
        }
        return at;
    }

    internal bool IsWithin(SceneObject top)
    {
        for (var at = this; at != null; at = at.Parent)
            if (at == top)
                return true;
        return false;
    }

    /// <summary>Parents come before their children.</summary>
    public IEnumerable<SceneObject> Subtree()
    {
        yield return this;
        for (int i = 0; i < _children.Count; i++)
            if (_children[i]._children.Count == 0)
                yield return _children[i];
            else
                foreach (var below in _children[i].Subtree())
                    yield return below;
    }

    public bool Active
    {
        get => _active;
        set
        {
            if (_active == value || !Exists)
                return;
            _active = value;
            if (_activeAbove)
                FollowSwitches();
        }
    }

    public bool ActiveInHierarchy => _active && _activeAbove && Exists;

    private bool _active = true,
        _activeAbove = true;

    /// <summary>Keeps a template from ever starting.</summary>
    internal void KeepAsleep()
    {
        _activeAbove = false;
        PresetActive(_active);
    }

    /// <summary>Starts nothing, so that a loader can fill the fields first.</summary>
    internal void PresetActive(bool active)
    {
        _active = active;
        foreach (var child in _children)
        {
            child._activeAbove = ActiveInHierarchy;
            child.PresetActive(child._active);
        }
    }

    private void SetActiveAbove(bool active)
    {
        if (_activeAbove == active)
            return;
        _activeAbove = active;
        if (_active)
            FollowSwitches();
    }

    private void FollowSwitches()
    {
        for (int i = 0; i < _components.Count; i++)
            _components[i].FollowSwitches();
        bool now = ActiveInHierarchy;
        for (int i = 0; i < _children.Count; i++)
            _children[i].SetActiveAbove(now);
    }
}
