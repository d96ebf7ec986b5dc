/*
 * Gives the game one static place to register for events and to send them. The shared instance
 * holds two stores under the same event names, an EventManager for C# listeners and a
 * ScriptListeners for script functions, and the type of the listener decides which overload and so
 * which store is used. Each Dispatch goes to the C# listeners first and then to the scripts, with
 * the same arguments.
 */
namespace EmberWilds;

public class EventDispatcher : Singleton<EventDispatcher>
{
    private readonly EventManager eventCommonManager = new();

    private readonly ScriptListeners _scripts = new();

    public static EventManager MainEventManager => Instance.eventCommonManager;

    /// <summary>Lets a script hear of an event.</summary>
    public static void Register(string eventId, ScriptFunction listener) =>
        Instance._scripts.Add(eventId, listener);

    public static void UnRegister(string eventId, ScriptFunction listener) =>
        Instance._scripts.Remove(eventId, listener);

    public static void Register(string eventId, Action listener) =>
        MainEventManager.AddEventListener(eventId, listener);

    public static void Register<T>(string eventId, Action<T> listener) =>
        MainEventManager.AddEventListener(eventId, listener);

    public static void Register<T, U>(string eventId, Action<T, U> listener) =>
        MainEventManager.AddEventListener(eventId, listener);

    public static void Register<T, U, V>(string eventId, Action<T, U, V> listener) =>
        MainEventManager.AddEventListener(eventId, listener);

    public static void Register<T, U, V, W>(string eventId, Action<T, U, V, W> listener) =>
        MainEventManager.AddEventListener(eventId, listener);

    /// <summary>
    /// Removal goes by delegate equality, so pass the same method on the same object as to
    /// Register; a lambda written anew does not match.
    /// </summary>
    public static void UnRegister(string eventId, Action listener) =>
        MainEventManager.RemoveEventListener(eventId, listener);

    public static void UnRegister<T>(string eventId, Action<T> listener) =>
        MainEventManager.RemoveEventListener(eventId, listener);

    public static void UnRegister<T, U>(string eventId, Action<T, U> listener) =>
        MainEventManager.RemoveEventListener(eventId, listener);

    public static void UnRegister<T, U, V>(string eventId, Action<T, U, V> listener) =>
        MainEventManager.RemoveEventListener(eventId, listener);

    public static void UnRegister<T, U, V, W>(string eventId, Action<T, U, V, W> listener) =>
        MainEventManager.RemoveEventListener(eventId, listener);

    public static void Dispatch(string eventId)
    {
        // An exception from a C# listener passes out of TriggerEvent, and the scripts are then not
        // told.
        MainEventManager.TriggerEvent(eventId);
        Instance._scripts.Tell(eventId);
    }

    /// <summary>
    /// T comes from the argument as the caller typed it: Dispatch(id, 1) looks for listeners that
    /// take an int, and those registered for a long are not called. Scripts get the value as an
    /// object either way.
    /// </summary>
    public static void Dispatch<T>(string eventId, T a)
    {
        MainEventManager.TriggerEvent(eventId, a);
        Instance._scripts.Tell(eventId, a);
    }

    public static void Dispatch<T, U>(string eventId, T a, U b)
    {
        MainEventManager.TriggerEvent(eventId, a, b);
        Instance._scripts.Tell(eventId, a, b);
    }

    public static void Dispatch<T, U, V>(string eventId, T a, U b, V c)
    {
        MainEventManager.TriggerEvent(eventId, a, b, c);
        Instance._scripts.Tell(eventId, a, b, c);
    }

    public static void Dispatch<T, U, V, W>(string eventId, T a, U b, V c, W d)
    {
        MainEventManager.TriggerEvent(eventId, a, b, c, d);
        Instance._scripts.Tell(eventId, a, b, c, d);
    }
}
