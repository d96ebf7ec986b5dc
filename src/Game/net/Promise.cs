namespace EmberWilds;

/// <summary>The answer to a request. It comes later, and is a value, a failure, or the news that the server couldn't be reached.</summary>
/// <remarks>Everything happens on the main thread. If a window has already told the player why the server refuses, no answer comes.</remarks>
public sealed class Promise<T>
{
    private enum Ending
    {
        None,
        Value,
        Failure,
        Unreached,
    }

    private Ending _ending;
    private T? _value;
    private Exception? _error;
    private readonly List<Action> _waiting = [];

    /// <summary>
    /// Calls <paramref name="success"/> with the value, or <paramref name="failure"/> with what has gone wrong. The message
    /// "serverCode" means that the server refused; the inner message is its code.
    /// </summary>
    public Promise<T> Then(Action<T> success, Action<Exception>? failure = null) =>
        WhenEnded(() =>
        {
            if (_ending == Ending.Value)
                success(_value!);
            else if (_ending == Ending.Failure)
                failure?.Invoke(_error!);
        });

    public Promise<T> Unreached(Action unreached) =>
        WhenEnded(() =>
        {
            if (_ending == Ending.Unreached)
                unreached();
        });

    public void Resolve(T value) => End(Ending.Value, value, error: null);

    public void Fail(Exception error) => End(Ending.Failure, value: default, error);

    public void EndUnreached() => End(Ending.Unreached, value: default, error: null);

    private Promise<T> WhenEnded(Action tell)
    {
        if (_ending == Ending.None)
            _waiting.Add(tell);
        else
            tell();
        return this;
    }

    private void End(Ending ending, T? value, Exception? error)
    {
        if (_ending != Ending.None)
            return;
        (_ending, _value, _error) = (ending, value, error);
        foreach (var tell in _waiting)
        {
            try
            {
                tell();
            }
            catch (Exception fault)
            {
                Log.Error("the code that waited for an answer has failed", fault);
            }
        }
        _waiting.Clear();
    }
}
