namespace Engine;

/// <summary>
/// A thing in a scene: a name, a place, children and components.
/// Places are in world units with y up; the angle is in degrees, counter-clockwise.
/// </summary>
public sealed class SceneObject
{
    public World World { get; }
    public string Name { get; set; }

    /// <summary>What the object is to others ("player_tag"); can change while the game runs.</summary>
    public string Tag { get; set; } = "Untagged";

    /// <summary>False once the object is destroyed; a pooled or switched-off object still lives.</summary>
    public bool Exists { get; private set; } = true;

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

    // ---- the tree

    public SceneObject? Parent { get; private set; }
    public IReadOnlyList<SceneObject> Children => _children;
    private List<SceneObject> _children = NoChildren;

    /// <summary>Most objects carry none, and share this list: it is always at hand, and another for each would have to be fetched.</summary>
    private static readonly List<SceneObject> NoChildren = [];

    private void Take(SceneObject child)
    {
        if (_children == NoChildren)
            _children = [];
        _children.Add(child);
    }

    public string Path => Parent == null ? Name : $"{Parent.Path}/{Name}";

    /// <summary>Hangs the object on another parent; it stays where it is in the world, or keeps its local place.</summary>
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

    /// <summary>Place among the siblings; the last one is drawn on top in windows.</summary>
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

    /// <summary>A child by name or by path ("box/player_pick_box"), switched off or not; null when there is none.</summary>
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

    /// <summary>True for the top itself and everything below it.</summary>
    internal bool IsWithin(SceneObject top)
    {
        for (var at = this; at != null; at = at.Parent)
            if (at == top)
                return true;
        return false;
    }

    /// <summary>This object and everything below it, parents first.</summary>
    public IEnumerable<SceneObject> Subtree()
    {
        yield return this;
        for (int i = 0; i < _children.Count; i++)
            if (_children[i]._children.Count == 0)
                yield return _children[i]; // most are leaves, and need no enumerator of their own
            else
                foreach (var below in _children[i].Subtree())
                    yield return below;
    }

    // ---- on and off

    /// <summary>The object's own switch; it runs only while all its parents are on too.</summary>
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

    /// <summary>Keeps a template from ever waking up; copies of it live.</summary>
    internal void KeepAsleep()
    {
        _activeAbove = false;
        PresetActive(_active);
    }

    /// <summary>Sets the switch without waking anything, so that a loader can fill the fields first.</summary>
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

    // ---- components

    public IReadOnlyList<Component> Components => _components;
    private readonly List<Component> _components = [];

    /// <summary>Adds a component; its Awake and OnEnable run before this returns, if the object is active.</summary>
    public T Add<T>()
        where T : Component, new() => Add(new T());

    public T Add<T>(T component)
        where T : Component
    {
        Attach(component);
        component.FollowSwitches();
        return component;
    }

    /// <summary>Adds without waking it, so that a loader can fill its fields first.</summary>
    internal void Attach(Component component)
    {
        component.Object = this;
        _components.Add(component);
    }

    /// <summary>Switches the object on and tells it and everything below that a pool hands it out once more. Tweens, routines and waiting calls of its last life are over.</summary>
    public void Respawn()
    {
        World.Tweens.KillBelow(this);
        World.Routines.StopBelow(this);
        BeginLife(); // first: what OnEnable plans belongs to the new life
        Active = true;
        TellSpawned();
    }

    /// <summary>How many of the world's tweens are this object's.</summary>
    internal int TweenCount;

    /// <summary>Spares a search through all tweens for the many objects that have none.</summary>
    internal bool HasTweensWithin => TweenCount > 0 || _children.Exists(static child => child.HasTweensWithin);

    /// <summary>How often a pool has handed the object out again.</summary>
    internal int TimesReused { get; private set; }

    private void BeginLife()
    {
        TimesReused++;
        for (int i = 0; i < _children.Count; i++)
            _children[i].BeginLife();
    }

    private void TellSpawned()
    {
        for (int i = 0; i < _components.Count; i++)
            _components[i].Call(nameof(Component.OnSpawned), static c => c.OnSpawned());
        for (int i = 0; i < _children.Count; i++)
            _children[i].TellSpawned();
    }

    internal void WakeSubtree()
    {
        for (int i = 0; i < _components.Count; i++)
            _components[i].FollowSwitches();
        for (int i = 0; i < _children.Count; i++)
            _children[i].WakeSubtree();
    }

    public void Remove(Component component)
    {
        if (_components.Remove(component))
            component.Remove();
    }

    /// <summary>The first component of a type on this object, or null.</summary>
    public T? Find<T>()
        where T : class
    {
        for (int i = 0; i < _components.Count; i++)
            if (_components[i] is T found)
                return found;
        return null;
    }

    /// <summary>The component of a type on this object; it must be there.</summary>
    public T Get<T>()
        where T : class =>
        Find<T>() ?? throw new InvalidOperationException($"\"{Path}\" has no {typeof(T).Name}");

    public T? FindInParents<T>()
        where T : class
    {
        for (var at = this; at != null; at = at.Parent)
            if (at.Find<T>() is { } found)
                return found;
        return null;
    }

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

    public IEnumerable<T> AllBelow<T>()
        where T : class
    {
        foreach (var below in Subtree())
        foreach (var component in below._components)
            if (component is T found)
                yield return found;
    }

    // ---- the place

    public Vector2 LocalPosition
    {
        get => _position;
        set
        {
            if (_position != value)
            {
                _position = value;
                Moved();
            }
        }
    }
    public Vector2 LocalScale
    {
        get => _scale;
        set
        {
            if (_scale != value)
            {
                _scale = value;
                Moved();
            }
        }
    }
    public float LocalAngle
    {
        get => _angle;
        set
        {
            if (_angle != value)
            {
                _angle = value;
                Moved();
            }
        }
    }

    private Vector2 _position,
        _scale = Vector2.One;
    private float _angle;
    private Matrix3x2 _toWorld;
    private bool _stale = true;

    /// <summary>Rises whenever the place in the world may have changed.</summary>
    public int TimesMoved { get; private set; }

    public ref readonly Matrix3x2 ToWorld
    {
        get
        {
            if (_stale)
            {
                float turn = _angle * (MathF.PI / 180),
                    cos = 1,
                    sin = 0;
                if (_angle != 0)
                    (sin, cos) = MathF.SinCos(turn);
                _toWorld = new(
                    cos * _scale.X,
                    sin * _scale.X,
                    -sin * _scale.Y,
                    cos * _scale.Y,
                    _position.X,
                    _position.Y
                );
                if (Parent != null)
                    _toWorld *= Parent.ToWorld;
                _stale = false;
            }
            return ref _toWorld;
        }
    }

    public Vector2 Position
    {
        get => ToWorld.Translation;
        set => LocalPosition = Parent == null ? value : Parent.ToLocal(value);
    }

    /// <summary>Angle in the world; a mirrored parent turns its children the other way.</summary>
    public float Angle
    {
        get => Parent == null ? _angle : Parent.Angle + (Parent.IsMirrored ? -_angle : _angle);
        set => LocalAngle = Parent == null ? value : (value - Parent.Angle) * (Parent.IsMirrored ? -1 : 1);
    }

    /// <summary>Scale in the world, exact while no parent is turned and stretched at once.</summary>
    public Vector2 Scale
    {
        get => Parent == null ? _scale : Parent.Scale * _scale;
        set
        {
            var above = Parent?.Scale ?? Vector2.One;
            LocalScale = new(
                above.X == 0 ? value.X : value.X / above.X,
                above.Y == 0 ? value.Y : value.Y / above.Y
            );
        }
    }

    private bool IsMirrored => Scale is var s && s.X * s.Y < 0;

    public Vector2 ToLocal(Vector2 world) =>
        Matrix3x2.Invert(ToWorld, out var back) ? Vector2.Transform(world, back) : _position;

    private void Moved()
    {
        TimesMoved++;
        if (_stale)
            return; // then everything below is stale too
        _stale = true;
        for (int i = 0; i < _children.Count; i++)
            _children[i].Moved();
    }

    /// <summary>
    /// What a picture of this object is shifted by, so that things moved in fixed steps glide at the display's rate.
    /// </summary>
    public Vector2 DrawOffset
    {
        get
        {
            var sum = OwnDrawOffset;
            for (var above = Parent; above != null; above = above.Parent)
                sum += above.OwnDrawOffset;
            return sum;
        }
    }

    /// <summary>The object's own share of <see cref="DrawOffset"/>; whoever moves it in fixed steps sets it.</summary>
    public Vector2 OwnDrawOffset { get; set; }

    /// <summary>Moves as one with everything below it, and hears of all that touches its parts.</summary>
    internal bool IsActor;

    // ---- copies and the end

    /// <summary>A copy of the object with everything below it, named "NAME(Clone)". References inside the copy point into the copy.</summary>
    public SceneObject Clone(SceneObject? parent = null, bool keepWorldPlace = false)
    {
        var copy = Cloning.Copy(this, parent ?? Parent);
        copy.Name = Name + "(Clone)";
        if (copy.Parent == null)
            World.Scenes.Adopt(copy);
        if (keepWorldPlace)
            (copy.Position, copy.Angle, copy.Scale) = (Position, Angle, Scale);
        copy.WakeSubtree();
        return copy;
    }

    /// <summary>Ends the object when the frame ends; until then it goes on as it was.</summary>
    public void Destroy() => World.Loop.DestroyLater(this);

    public void DestroyNow()
    {
        if (!Exists)
            return;
        if (Parent == null)
            World.Scenes.Forget(this);
        Parent?._children.Remove(this);
        End();
        Parent = null;
    }

    private void End()
    {
        while (_children.Count > 0)
        {
            var child = _children[^1];
            _children.RemoveAt(_children.Count - 1);
            child.End();
        }
        for (int i = 0; i < _components.Count; i++)
            _components[i].Remove();
        Exists = false;
    }

    internal void CopyPlaceOf(SceneObject other)
    {
        (_position, _scale, _angle, _active) = (other._position, other._scale, other._angle, other._active);
        Tag = other.Tag;
        Moved();
    }
}
