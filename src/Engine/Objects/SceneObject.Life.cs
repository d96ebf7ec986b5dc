namespace Engine;

public sealed partial class SceneObject
{
    /// <summary>References between parts of the original become references between the same parts of the copy.</summary>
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

    /// <summary>Destroys the object at the end of the frame.</summary>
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

    /// <summary>Uses an object from a pool again. The tweens, routines and waiting calls of its former life end.</summary>
    public void Respawn()
    {
        World.Tweens.KillBelow(this);
        World.Routines.StopBelow(this);
        BeginLife(); // this comes first, because what OnEnable plans belongs to the new life
        Active = true;
        TellSpawned();
    }

    internal int TweenCount;

    internal bool HasTweensWithin => TweenCount > 0 || _children.Exists(static child => child.HasTweensWithin);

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
}
