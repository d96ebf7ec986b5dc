/*
 * Keeps an array of script functions per event and calls them in the order in which they were
 * added. Add and Remove put a new array in place and leave the old one as it was, so a script may
 * register or unregister while Tell is still walking through its array.
 */
namespace EmberWilds;

/// <summary>Functions of scripts, by the event for which they wait.</summary>
public sealed class ScriptListeners
{
    private readonly Dictionary<string, ScriptFunction[]> _listeners = [];

    public void Add(string eventId, ScriptFunction listener) =>
        _listeners[eventId] = [.. _listeners.GetValueOrDefault(eventId, []), listener];

    public void Remove(string eventId, ScriptFunction listener)
    {
        var listeners = _listeners.GetValueOrDefault(eventId, []);
        if (Array.LastIndexOf(listeners, listener) is >= 0 and var at)
            _listeners[eventId] = [.. listeners[..at], .. listeners[(at + 1)..]];
    }

    public void Tell(string eventId, params ReadOnlySpan<object?> arguments)
    {
        foreach (var listener in _listeners.GetValueOrDefault(eventId, []))
        {
            try
            {
                // Each listener gets its own copy of the arguments. A ScriptException is logged
                // and the next listener still runs; other exceptions leave Tell.
                listener.Call([.. arguments]);
            }
            catch (ScriptException error)
            {
                Log.Error($"listener of {eventId}: {error.Message}");
            }
        }
    }
}
