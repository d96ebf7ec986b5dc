namespace Engine;

/// <summary>Knows which callbacks each component has, and calls them in the order of a frame.</summary>
public sealed class Loop
{
    /// <summary>How many places ahead in the list the loop brings components into the processor's cache.</summary>
    private const int ComponentAhead = 8;

    /// <summary>
    /// How many places ahead the loop fetches the components' objects. A component has to be in the cache first, since
    /// only it knows its object.
    /// </summary>
    private const int ObjectAhead = 4;
    private const int ComponentBytes = 256,
        ObjectBytes = 128;

    private readonly List<Component> _updates = [],
        _steps = [],
        _lates = [],
        _thinks = [],
        _animates = [];
    private List<Component> _toStart = [],
        _starting = [];
    private List<SceneObject> _toDestroy = [],
        _destroying = [];

    internal void Join(Component c)
    {
        Join(c, Callbacks.Update, _updates);
        Join(c, Callbacks.FixedUpdate, _steps);
        Join(c, Callbacks.LateUpdate, _lates);
        Join(c, Callbacks.Think, _thinks);
        Join(c, Callbacks.Animate, _animates);
    }

    private static void Join(Component c, Callbacks callback, List<Component> list)
    {
        if ((c.Overrides & callback) == 0 || (c.LoopsJoined & callback) != 0)
            return;
        c.LoopsJoined |= callback;
        list.Add(c);
    }

    internal void WaitForStart(Component c) => _toStart.Add(c);

    internal void DestroyLater(SceneObject o) => _toDestroy.Add(o);

    /// <summary>Calls Start of all new components. One that is made meanwhile waits for the next call of this method.</summary>
    internal void Starts()
    {
        (_toStart, _starting) = (_starting, _toStart);
        foreach (var c in _starting)
            c.RunStart();
        _starting.Clear();
    }

    internal void FixedUpdates() =>
        Run(_steps, Callbacks.FixedUpdate, nameof(Component.FixedUpdate), static c => c.FixedUpdate());

    internal void Updates() =>
        Run(_updates, Callbacks.Update, nameof(Component.Update), static c => c.Update());

    internal void Thinks() => Run(_thinks, Callbacks.Think, nameof(Component.Think), static c => c.Think());

    internal void Animates() =>
        Run(_animates, Callbacks.Animate, nameof(Component.Animate), static c => c.Animate());

    internal void LateUpdates() =>
        Run(_lates, Callbacks.LateUpdate, nameof(Component.LateUpdate), static c => c.LateUpdate());

    private static void Run(List<Component> list, Callbacks callback, string name, Action<Component> call)
    {
        int kept = 0,
            count = list.Count;
        for (int i = 0; i < count; i++)
        {
            if (i + ComponentAhead < count)
                ProcessorCache.Prefetch(list[i + ComponentAhead], ComponentBytes);
            if (i + ObjectAhead < count)
                ProcessorCache.Prefetch(list[i + ObjectAhead].Object, ObjectBytes);
            var c = list[i];
            if (!c.IsSwitchedOn)
            {
                c.LoopsJoined &= ~callback;
                continue;
            }
            if (kept < i)
                list[kept] = c; // only when the component has moved up in the list, because writing into a list is slow
            kept++;
            // behaviour trees and figures don't wait for Start
            if (c.Started || callback >= Callbacks.Think)
                c.Call(name, call);
        }
        if (kept < count)
            list.RemoveRange(kept, count - kept);
    }

    internal void Destroys()
    {
        (_toDestroy, _destroying) = (_destroying, _toDestroy);
        foreach (var o in _destroying)
            o.DestroyNow();
        _destroying.Clear();
    }
}
