/*
 * Keeps one combined delegate per event name and calls it when the event is triggered. The public
 * overloads only fix the argument types, while Add, Remove and Find do the work on plain
 * delegates. The first listener of an event sets its signature: until all its listeners are gone,
 * one of another type is turned away without an error. A trigger whose arguments do not suit that
 * signature calls nobody.
 */
namespace EmberWilds;

/// <summary>Listeners by the name of their event.</summary>
public class EventManager
{
    private readonly Dictionary<string, Delegate?> _dicEvents = [];

    public void AddEventListener(string eventId, Action listener) => Add(eventId, listener);

    public void AddEventListener<T>(string eventId, Action<T> listener) => Add(eventId, listener);

    public void AddEventListener<T, U>(string eventId, Action<T, U> listener) => Add(eventId, listener);

    public void AddEventListener<T, U, V>(string eventId, Action<T, U, V> listener) => Add(eventId, listener);

    public void AddEventListener<T, U, V, W>(string eventId, Action<T, U, V, W> listener) =>
        Add(eventId, listener);

    public void RemoveEventListener(string eventId, Action listener) => Remove(eventId, listener);

    public void RemoveEventListener<T>(string eventId, Action<T> listener) => Remove(eventId, listener);

    public void RemoveEventListener<T, U>(string eventId, Action<T, U> listener) => Remove(eventId, listener);

    public void RemoveEventListener<T, U, V>(string eventId, Action<T, U, V> listener) =>
        Remove(eventId, listener);

    public void RemoveEventListener<T, U, V, W>(string eventId, Action<T, U, V, W> listener) =>
        Remove(eventId, listener);

    // An event calls the listeners that were registered when the event began
    public void TriggerEvent(string eventId) => Find<Action>(eventId)?.Invoke();

    public void TriggerEvent<T>(string eventId, T a) => Find<Action<T>>(eventId)?.Invoke(a);

    public void TriggerEvent<T, U>(string eventId, T a, U b) => Find<Action<T, U>>(eventId)?.Invoke(a, b);

    public void TriggerEvent<T, U, V>(string eventId, T a, U b, V c) =>
        Find<Action<T, U, V>>(eventId)?.Invoke(a, b, c);

    public void TriggerEvent<T, U, V, W>(string eventId, T a, U b, V c, W d) =>
        Find<Action<T, U, V, W>>(eventId)?.Invoke(a, b, c, d);

    /// <summary>Whether the listener takes the same arguments as the event's other listeners. An unknown event is registered by this call.</summary>
    public bool CheckAddEventListener(string eventId, Delegate listener)
    {
        // The null entry lets Add read _dicEvents[eventId] without a missing key, and makes the
        // check below true for a new event.
        _dicEvents.TryAdd(eventId, null);
        return CheckRemoveEventListener(eventId, listener);
    }

    public bool CheckRemoveEventListener(string eventId, Delegate listener) =>
        _dicEvents.TryGetValue(eventId, out var listeners)
        && (listeners == null || listeners.GetType() == listener.GetType());

    private void Add(string eventId, Delegate listener)
    {
        // Combine keeps duplicates: a listener added twice is called twice and must be removed
        // twice.
        if (CheckAddEventListener(eventId, listener))
            _dicEvents[eventId] = Delegate.Combine(_dicEvents[eventId], listener);
    }

    private void Remove(string eventId, Delegate listener)
    {
        // Takes out the last matching entry only. When none is left the value becomes null, and
        // the event is open to another signature again.
        if (CheckRemoveEventListener(eventId, listener))
            _dicEvents[eventId] = Delegate.Remove(_dicEvents[eventId], listener);
    }

    /// <summary>
    /// The cast yields null for an unknown event, an empty one or a delegate that does not fit T,
    /// and TriggerEvent then skips the call.
    /// </summary>
    private T? Find<T>(string eventId)
        where T : Delegate => _dicEvents.GetValueOrDefault(eventId) as T;
}
