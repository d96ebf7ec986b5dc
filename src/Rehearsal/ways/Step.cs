/*
 * Pairs an action on a session with a test of whether it is offered now; a plain string converts
 * to a tap on that key.
 */
namespace EmberWilds.Rehearsal;

/// <summary>A step on the way to a window.</summary>
public sealed record Step(Action<Session> Take)
{
    /// <summary>
    /// Stays true for presses, typing and calls, which set no test of their own.
    /// </summary>
    public Func<Session, bool> IsOffered { get; init; } = _ => true;

    public static implicit operator Step(string key) =>
        new(session => session.Tap(key)) { IsOffered = session => session.IsOffered(key) };

    public static Step Talk(System_Name_All system) =>
        new(session => session.Talk(system)) { IsOffered = session => session.HasTalkPoint(system) };

    public static Step Press(Key key) => new(session => session.Press(key));

    public static Step Type(string field, string text) => new(session => session.Type(field, text));

    public static Step Call(Action open) => new(_ => open());
}
