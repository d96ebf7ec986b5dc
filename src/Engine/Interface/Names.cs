namespace Engine;

/// <summary>The objects of layouts by their names. Objects that share a name keep the order in which the layout lists them.</summary>
internal sealed class Names
{
    private readonly Dictionary<string, List<SceneObject>> _objects = [];

    public IReadOnlyList<SceneObject> this[string name] =>
        _objects.TryGetValue(name, out var found) ? found : [];

    public void Add(string name, SceneObject o)
    {
        if (_objects.TryGetValue(name, out var list))
            list.Add(o);
        else
            _objects[name] = [o];
    }

    public void ForgetDead()
    {
        foreach (var list in _objects.Values)
            list.RemoveAll(o => !o.Exists);
    }
}
