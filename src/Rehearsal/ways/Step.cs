namespace EmberWilds.Rehearsal;

/// <summary>One thing that is done on the way to a window. A text is a tap on the key of that name, as <see cref="Session.Find"/> knows it.</summary>
public sealed record Step(Action<Session> Take)
{
    /// <summary>Whether the game offers it at this moment. What needs no key is always possible.</summary>
    public Func<Session, bool> IsOffered { get; init; } = _ => true;

    public static implicit operator Step(string key) =>
        new(session => session.Tap(key)) { IsOffered = session => session.IsOffered(key) };

    /// <summary>Goes to a facility of this map and uses it.</summary>
    public static Step Talk(System_Name_All system) =>
        new(session => session.Talk(system)) { IsOffered = session => session.HasTalkPoint(system) };

    public static Step Press(Key key) => new(session => session.Press(key));

    public static Step Type(string field, string text) => new(session => session.Type(field, text));

    /// <summary>For windows that come up when something happens, not by a key.</summary>
    public static Step Call(Action open) => new(_ => open());
}
